add_feature(operator/plans
    SOURCES
        institutionbilling.cpp institutionbilling.h
        plancataloguescreen.cpp plancataloguescreen.h
        planchange.cpp planchange.h
        planeditor.cpp planeditor.h
    QML
        InstitutionBillingCard.qml
        InstitutionPlanTab.qml
        PlanCatalogueCard.qml
        PlanCatalogueScreen.qml
        PlanEditorDialog.qml
)
