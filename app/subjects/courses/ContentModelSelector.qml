pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// Chooses whether a product's content is fixed or keeps growing.
Column {
    id: selector

    property string contentModel: "fixed"
    /// course, program, career or bundle
    property string productKind: "course"
    /// They were promised what there is: the choice stays.
    property bool hasStudents: false

    signal chosen(contentModel: string)

    width: parent?.width ?? 0
    spacing: 10

    component Option: Choice {
        id: option

        required property string value
        required property string iconName
        required property string explanation

        width: (selector.width - 10) / 2
        height: Math.max(fixed.implicitHeight, evolving.implicitHeight)
        implicitHeight: implicitContentHeight + 28
        padding: 14
        checked: selector.contentModel === value
        opacity: enabled ? 1 : 0.55
        Accessible.description: explanation
        onClicked: selector.chosen(value)

        contentItem: Column {
            spacing: 6

            Row {
                spacing: 8

                SvgIcon {
                    anchors.verticalCenter: parent.verticalCenter
                    size: 16
                    name: option.iconName
                    color: option.checked ? Theme.accentTextColor : Theme.mutedTextColor
                }
                Label {
                    text: option.text
                    weight: Font.DemiBold
                }
            }
            Label {
                width: parent.width
                text: option.explanation
                size: 12
                color: Theme.mutedTextColor
                wrapMode: Text.Wrap
            }
        }
        background: ClickSurface {
            color: option.checked ? Theme.withAlpha(Theme.accentColor, 0.1) : "transparent"
            border.width: option.checked ? 2 : 1
            border.color: option.checked ? Theme.accentTextColor : Theme.outlineColor
        }
        SvgIcon {
            anchors.right: parent.right
            anchors.rightMargin: 12
            y: 12
            visible: option.checked
            size: 18
            name: "check-circle-2"
            color: Theme.accentTextColor
        }
    }

    Label {
        text: qsTr("Modelo de contenido")
        size: 13
        weight: Font.DemiBold
    }
    Row {
        spacing: 10

        TabStop {}
        Option {
            id: fixed
            value: "fixed"
            iconName: "lock"
            text: qsTr("Fijo")
            explanation: qsTr("El contenido no cambia después de publicarlo.")
        }
        Option {
            id: evolving
            value: "evolving"
            iconName: "trending-up"
            text: qsTr("Evolutivo")
            explanation: qsTr("Podés sumar y actualizar contenido cuando quieras.")
        }
    }
    Notice {
        width: parent.width
        visible: selector.enabled || selector.hasStudents
        kind: Notice.Warning
        text: {
            if (selector.hasStudents)
                return qsTr("Ya hay alumnos inscriptos: el modelo de contenido no se puede cambiar.");
            switch (selector.productKind) {
            case "program":
                return qsTr("Elegilo con cuidado: cuando el programa tenga alumnos ya no se puede cambiar.");
            case "career":
                return qsTr("Elegilo con cuidado: cuando la carrera tenga alumnos ya no se puede cambiar.");
            case "bundle":
                return qsTr("Elegilo con cuidado: cuando el bundle tenga alumnos ya no se puede cambiar.");
            default:
                return qsTr("Elegilo con cuidado: cuando el curso tenga alumnos ya no se puede cambiar.");
            }
        }
    }
}
