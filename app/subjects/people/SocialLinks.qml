import QtQuick
import Tavello

/// An instructor's pages elsewhere.
Flow {
    id: row

    /// {label, address}
    property var links: []

    visible: links.length > 0
    spacing: 4

    Repeater {
        model: row.links

        Button {
            required property var modelData

            kind: Button.Text
            size: 12.5
            implicitHeight: 30
            icon.name: "external-link"
            text: modelData.label || qsTr("Sitio web")
            onClicked: OutsideLinks.open(modelData.address)
        }
    }
}
