add_feature(student/products
    SOURCES
        learningproduct.cpp learningproduct.h
        productchoice.cpp productchoice.h
        steplocks.cpp steplocks.h
    QML
        ProductProgressCard.qml
        ProductWorkPage.qml
)
