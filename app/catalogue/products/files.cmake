add_feature(catalogue/products
    SOURCES
        composedproduct.cpp composedproduct.h
        composition.cpp composition.h
        partpicker.cpp partpicker.h
        producteditor.cpp producteditor.h
        productparts.cpp productparts.h
        productsscreen.cpp productsscreen.h
    QML
        ComposedProductCard.qml
        PartPickerDialog.qml
        ProductEditorDialog.qml
        ProductPartRow.qml
        ProductPartsPanel.qml
        ProductsScreen.qml
)
