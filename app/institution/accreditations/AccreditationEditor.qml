import QtQuick
import Tavello
import Tavello.Institution

/// The card in which an institution declares whose authorised centre it is: `AccreditationEditor { institutionId: id }`.
Card {
    id: card

    property string institutionId
    readonly property bool unsaved: forms.count > 0 && (forms.itemAt(0) as AccreditationForm).unsaved

    width: parent?.width ?? 0
    title: qsTr("Acreditaciones")
    subtitle: qsTr("Si la institución es centro autorizado o partner de alguna empresa, cargalo acá: tipo, empresa, ID, su logo (PNG, versión clara y oscura) y la web del fabricante donde figura el centro. Con todo completo, la institución muestra en el Store el sello de Centro autorizado. Si no subís el logo oscuro, se usa el claro en los dos temas.")

    // Another institution gets a form of its own.
    Repeater {
        id: forms
        model: card.institutionId === "" ? [] : [card.institutionId]

        AccreditationForm {
            required property string modelData

            institutionId: modelData
        }
    }
}
