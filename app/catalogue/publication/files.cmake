add_feature(catalogue/publication
    SOURCES
        catalogueproduct.cpp catalogueproduct.h
        consequences.cpp consequences.h
        publication.cpp publication.h
        publicationrule.cpp publicationrule.h
        storeterms.cpp storeterms.h
    QML
        PlanButton.qml
        PlanChooser.qml
        ProductPublication.qml
        PublicationSwitches.qml
        StoreTermsDialog.qml
        WithdrawnBadge.qml
)
