pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Operator

/// The instructors' titles one below the other, to decide on.
Dialog {
    id: dialog

    maximumWidth: 820
    title: qsTr("Títulos de instructor")
    unsaved: false // notes are kept

    Label {
        id: explanation
        width: parent?.width ?? 0
        text: qsTr("Lo que el instructor muestra bajo su nombre en la ventana del curso. Revisalo contra sus badges, su matrícula o la web del fabricante. Verificado = lleva la tilde. No verificado = no se muestra. Si el instructor lo cambia, vuelve a pendiente.")
        color: Theme.mutedTextColor
        wrapMode: Text.Wrap
        lineHeight: 1.35
    }
    Item {
        width: parent?.width ?? 0
        height: 32

        Label {
            anchors.verticalCenter: parent.verticalCenter
            text: TitleReviews.pending > 0 ? qsTr("%n pendientes", "", TitleReviews.pending) : qsTr("No hay títulos pendientes.")
            size: 13
            weight: TitleReviews.pending > 0 ? Font.DemiBold : Font.Normal
            color: TitleReviews.pending > 0 ? Theme.warningTextColor : Theme.mutedTextColor
        }
        Button {
            anchors.right: parent.right
            anchors.verticalCenter: parent.verticalCenter
            visible: TitleReviews.reviewed > 0
            kind: Button.Text
            size: 13
            text: TitleReviews.reviewedShown ? qsTr("Ocultar revisados") : qsTr("Ver revisados (%1)").arg(TitleReviews.reviewed)
            onClicked: TitleReviews.reviewedShown = !TitleReviews.reviewedShown
        }
    }
    ListView {
        id: list

        function goOn(index: int) {
            (itemAtIndex(index) as InstructorTitleRow)?.begin();
        }

        width: parent?.width ?? 0
        height: Math.min(contentHeight, Math.max(220, dialog.maximumHeight - explanation.height - 206 - Theme.textSize(40)))
        model: TitleReviews.rows
        keyNavigationEnabled: false // the keyboard writes notes
        currentIndex: -1 // the current row would take the keyboard
        spacing: 16
        cacheBuffer: 800

        delegate: InstructorTitleRow {
            id: title

            required property int index
            readonly property Item focused: Window.activeFocusItem

            width: ListView.view.width - 12
            onDecided: status => {
                list.goOn(index + 1);
                TitleReviews.decide(row, status);
            }
            onFocusedChanged: showFocused()
            onIndexChanged: Qt.callLater(showFocused) // those above it have gone

            function showFocused() {
                let item = focused;
                while (item && item !== title)
                    item = item.parent;
                if (item)
                    list.positionViewAtIndex(index, ListView.Contain);
            }
        }
    }
}
