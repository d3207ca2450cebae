add_feature(student/products
    SOURCES
        productchoice.cpp productchoice.h
        steplocks.cpp steplocks.h
    QML
        ProductProgressCard.qml
        ProductWorkPage.qml
)
