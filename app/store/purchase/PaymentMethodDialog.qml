import QtQuick
import Tavello

/// How somebody wants to pay.
Dialog {
    id: dialog

    signal answered(var value)

    title: qsTr("¿Cómo querés pagar?")
    rejectText: qsTr("Cancelar")

    Way {
        iconName: "landmark"
        text: qsTr("Pagar ahora")
        explanation: qsTr("Te mostramos los datos para hacerlo.")
        onClicked: dialog.choose("bank_transfer")
    }
    Way {
        iconName: "store"
        text: qsTr("En la institución")
        explanation: qsTr("Reservás el lugar y pagás en persona.")
        onClicked: dialog.choose("in_person")
    }

    function choose(method: string) {
        answered(method);
        close();
    }

    component Way: ItemDelegate {
        property string iconName
        property string explanation

        width: parent.width
        icon.name: iconName
        subtitle: explanation
    }
}
