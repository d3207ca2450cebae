import QtQuick
import Tavello
import Tavello.Catalogue

/// Says in a row that the platform's operator has taken the product out of the store: nobody can buy or open it.
Badge {
    property catalogueProduct product

    visible: product.isPublished && WithdrawnProducts.all.holds(product.kind, product.id)
    tone: Theme.errorTextColor
    iconName: "lock"
    text: qsTr("Retirado por Tavello")
}
