add_feature(operator/quota
    SOURCES
        instructorquota.cpp instructorquota.h
    QML
        InstructorQuotaDialog.qml
)
