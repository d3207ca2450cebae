import Tavello

/// Says that what stands below is made up.
Notice {
    title: qsTr("Esto es un ejemplo")
}
