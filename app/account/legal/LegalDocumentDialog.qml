import QtQuick
import Tavello
import Tavello.Account

/// Shows one legal document over the screen. Its type is like "platform_terms".
Dialog {
    id: viewer

    required property string type

    maximumWidth: 720
    height: Math.min(720, maximumHeight)
    title: state.document.title
    text: state.found ? "v" + state.document.version : ""

    actions: [
        LegalCopyButton {
            visible: state.found
            document: state.document
        },
        Button {
            text: qsTr("Cerrar")
            onClicked: viewer.close()
        }
    ]

    LegalDocumentDialogState {
        id: state
        type: viewer.type
    }
    LegalTextView {
        // Clear of the scroll bar.
        width: (parent?.width ?? 0) - 16
        visible: state.found
        text: state.document.content
    }
    Item {
        width: parent?.width
        height: visible ? viewer.availableHeight - 120 : 0
        visible: !state.found

        BusyIndicator {
            anchors.centerIn: parent
            visible: !state.reading.loaded && !state.reading.failure
        }
        Column {
            anchors.centerIn: parent
            width: parent.width
            visible: state.reading.loaded || state.reading.failure !== ""
            spacing: 10

            Label {
                width: parent.width
                text: state.reading.failure || qsTr("Este documento no está disponible en la app.")
                horizontalAlignment: Text.AlignHCenter
                wrapMode: Text.Wrap

                Spoken {}
            }
            Button {
                anchors.horizontalCenter: parent.horizontalCenter
                kind: Button.Text
                icon.name: "external-link"
                text: qsTr("Ver en la web")
                onClicked: state.openOnWeb()
            }
        }
    }
}
