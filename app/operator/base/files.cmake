add_feature(operator/base
    SOURCES
        accountsearch.cpp accountsearch.h
        institutionservices.cpp institutionservices.h
        operatorguard.cpp operatorguard.h
    QML
        AccountSearch.qml
)
