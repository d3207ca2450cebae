import QtQuick
import Tavello

/// Says on a picture what kind of product it is.
Badge {
    property storeProduct product

    solid: true
    size: 10
    text: product.kindText
}
