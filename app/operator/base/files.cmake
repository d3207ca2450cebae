add_feature(operator/base
    SOURCES
        accountsearch.cpp accountsearch.h
        clientinstitutions.cpp clientinstitutions.h
        institutionservices.cpp institutionservices.h
        operatorguard.cpp operatorguard.h
    QML
        AccountSearch.qml
)
