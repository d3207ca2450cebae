add_feature(operator/plans
    SOURCES
        institutionplan.cpp institutionplan.h
        plancataloguescreen.cpp plancataloguescreen.h
        planeditor.cpp planeditor.h
    QML
        InstitutionBillingCard.qml
        InstitutionPlanTab.qml
        PlanCatalogueCard.qml
        PlanCatalogueScreen.qml
        PlanEditorDialog.qml
)
