pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.People

/// What the institution has given a student, with the ways to give more, to pause it and to take it away.
Column {
    id: assigned

    required property StudentProfileScreenState student

    component Heading: Label {
        topPadding: 8
        weight: Font.DemiBold
        Accessible.role: Accessible.Heading
    }

    function change(product: assignedProduct, action: string) {
        const name = product.productName.trim() || qsTr("este contenido");
        const way = student.otherWayTo(product);
        const question = {
            remove: {
                title: qsTr("Quitar acceso"),
                text: way ? qsTr("La inscripción en \"%1\" queda dada de baja, pero el alumno sigue accediendo por \"%2\".").arg(name).arg(way) : qsTr("El alumno deja de acceder a \"%1\" y la inscripción queda dada de baja. Para devolverle el acceso, asignáselo de nuevo.").arg(name),
                acceptText: qsTr("Quitar")
            },
            suspend: {
                title: qsTr("Suspender acceso"),
                text: way ? qsTr("La inscripción en \"%1\" queda suspendida, pero el alumno sigue accediendo por \"%2\".").arg(name).arg(way) : qsTr("El alumno no va a poder entrar a \"%1\" hasta que lo reactives. El plazo de acceso sigue corriendo.").arg(name),
                acceptText: qsTr("Suspender")
            },
            resume: {
                title: qsTr("Reactivar acceso"),
                text: qsTr("El alumno vuelve a acceder a \"%1\" hasta su fecha de fin.").arg(name),
                acceptText: qsTr("Reactivar")
            }
        }[action];
        question.progress = Qt.binding(() => student.changing);
        if (action !== "resume") {
            question.danger = true;
            question.hintLabel = qsTr("Motivo (opcional, no lo ve el alumno)");
            question.most = 500;
        }
        Dialogs.ask(assigned, question, reason => student.changeAccess(product, action, reason));
    }

    width: parent?.width ?? 0
    spacing: 12

    Component {
        id: assignment

        AssignContentDialog {
            userId: assigned.student.profile.id
            studentName: assigned.student.profile.name
            onClosed: assigned.student.reload() // also when nobody knows whether it was done
        }
    }
    TabHeading {
        title: qsTr("Contenido asignado")

        Button {
            icon.name: "plus"
            text: qsTr("Asignar contenido")
            onClicked: Dialogs.showAppDialog(assigned, assignment, {})
        }
    }
    Heading {
        text: qsTr("Cursos activos")
    }
    Repeater {
        model: assigned.student.current
        delegate: AssignedProductRow {
            onChangeRequested: (product, action) => assigned.change(product, action)
        }
    }
    Card {
        width: parent.width
        visible: assigned.student.currentCount === 0

        Label {
            width: parent.width
            text: qsTr("Este alumno no tiene cursos activos en la institución.")
            size: 13
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap
        }
    }
    Heading {
        visible: assigned.student.endedCount > 0
        text: qsTr("Cursos finalizados")
    }
    Repeater {
        model: assigned.student.ended
        delegate: AssignedProductRow {}
    }
}
