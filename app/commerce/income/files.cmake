add_feature(commerce/income
    SOURCES
        income.cpp income.h
    QML
        IncomeScreen.qml
)
