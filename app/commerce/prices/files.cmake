add_feature(commerce/prices
    SOURCES
        extensionrequests.cpp extensionrequests.h
        extensionsettings.cpp extensionsettings.h
        planorders.cpp planorders.h
        planstorage.cpp planstorage.h
        pricingplaneditor.cpp pricingplaneditor.h
        pricingplansscreen.cpp pricingplansscreen.h
    QML
        ExtensionRequestRow.qml
        ExtensionRequestsDialog.qml
        PlanExtensionFields.qml
        PricingPlanCard.qml
        PricingPlanEditorDialog.qml
        PricingPlansScreen.qml
)
