pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Catalogue

/// Asks for the store's terms: `accepted` comes once the acceptance is stored.
Dialog {
    id: dialog

    required property string institutionId
    readonly property bool atEnd: terms.version !== "" && text.text === terms.content && view.contentY + view.height >= view.contentHeight - 8
    property bool read: false

    signal agreed

    title: qsTr("Términos de publicación en el Store público")
    maximumWidth: 560
    acceptText: qsTr("Acepto los términos")
    rejectText: qsTr("Rechazar")
    acceptEnabled: read
    closeOnAccept: false
    dismissible: false // declining is a decision too
    busy: terms.accepting.busy
    failure: terms.accepting.failure
    onAtEndChanged: read = read || atEnd
    onAccepted: terms.accept()

    StoreTermsState {
        id: terms
        institutionId: dialog.institutionId
        Component.onCompleted: load()
        onAccepted: {
            dialog.agreed();
            dialog.close();
        }
    }
    Label {
        visible: terms.version !== ""
        text: qsTr("Versión %1").arg(terms.version)
        color: Theme.mutedTextColor
    }
    LoadFailureNotice {
        width: parent.width
        reading: terms.reading
        onRetryRequested: terms.load()
    }
    Rectangle {
        width: parent.width
        height: 320
        visible: terms.reading.busy || terms.version !== ""
        radius: Theme.radiusSmall
        color: "transparent"
        border.color: Theme.borderColor
        activeFocusOnTab: true
        Keys.onPressed: event => event.accepted = wheel.scrollByKey(event.key)

        BusyIndicator {
            anchors.centerIn: parent
            visible: terms.reading.busy
        }
        Flickable {
            id: view
            anchors { fill: parent; margins: 12 }
            clip: true
            interactive: false
            contentHeight: text.height
            boundsBehavior: Flickable.StopAtBounds
            ScrollBar.vertical: ScrollBar {}

            Label {
                id: text
                width: view.width - 12
                wrapMode: Text.Wrap
                lineHeight: 1.5
                text: terms.content
            }
            SmoothWheel {
                id: wheel
                flickable: view
            }
        }
        FocusRing {
            control: parent
        }
    }
    Label {
        visible: terms.version !== "" && !dialog.read
        text: qsTr("Desplazate hasta el final para habilitar el botón Acepto.")
        color: Theme.mutedTextColor
    }
}
