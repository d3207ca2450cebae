add_feature(people/person
    SOURCES
        assigncontent.cpp assigncontent.h
        studentcertificates.cpp studentcertificates.h
        studentdata.cpp studentdata.h
        studentprofile.cpp studentprofile.h
        studentprofilescreen.cpp studentprofilescreen.h
        studentstanding.cpp studentstanding.h
    QML
        AssignContentDialog.qml
        AssignedProductRow.qml
        AssignedProducts.qml
        StudentActionsButton.qml
        StudentCertificatesTab.qml
        StudentDataEditDialog.qml
        StudentDataTab.qml
        StudentProfileScreen.qml
        TabHeading.qml
)
