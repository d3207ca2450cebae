add_feature(account/legal
    SOURCES
        birthdate.cpp birthdate.h
        birthdategate.cpp birthdategate.h
        legalcopy.cpp legalcopy.h
        legaldocument.cpp legaldocument.h
        legaldocumentdialog.cpp legaldocumentdialog.h
        legaldocumentsgate.cpp legaldocumentsgate.h
        legalpdf.cpp legalpdf.h
    QML
        BirthDateGate.qml
        BirthDateScreen.qml
        EntryGate.qml
        HomeShellScreen.qml
        LegalCopyButton.qml
        LegalDocumentDialog.qml
        LegalDocumentPage.qml
        LegalDocumentsGate.qml
        LegalDocumentsScreen.qml
)
