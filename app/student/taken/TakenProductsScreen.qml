pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Student

/// The careers, programs or bundles that the student takes, each with its courses.
Page {
    id: screen

    required property string kind
    /// Open from the beginning.
    property string productId
    property int count: 0
    /// Opening the page reads everything anew as well, but quietly.
    property bool refreshing: false

    title: ({bundle: qsTr("Bundles"), career: qsTr("Carreras")})[kind] ?? qsTr("Programas")
    subtitle: ({
        bundle: qsTr("Los bundles que compraste, con todo lo que incluyen."),
        career: qsTr("Tus carreras, programa por programa.")
    })[kind] ?? qsTr("Tus programas y el orden de sus cursos.")
    actions: Button {
        kind: Button.Outlined
        busy: screen.refreshing && screen.reading.busy
        text: qsTr("Actualizar")
        icon.name: "refresh-cw"
        onClicked: {
            screen.refreshing = true;
            StudentLearning.reload();
            for (let i = 0; i < cards.count; ++i)
                (cards.itemAt(i) as TakenProductCard)?.refresh();
        }
    }
    reading: kind === "bundle" ? StudentLearning.bundlesReading : StudentLearning.reading
    failureTitle: qsTr("No se pudo cargar lo que estás cursando")
    skeleton: SkeletonProductRows { size: 80 }
    above: SuspendedInstitutionNotices {}
    bodySpacing: 8
    onRetryRequested: StudentLearning.reload()
    Component.onCompleted: StudentLearning.reload()

    EmptyLearning {
        visible: screen.count === 0
        iconName: ProductKinds.icon(screen.kind)
        title: ({bundle: qsTr("Todavía no tenés bundles"), career: qsTr("Todavía no estás en una carrera")})[screen.kind] ?? qsTr("Todavía no tenés programas")
        text: qsTr("Cuando te inscribas, lo vas a encontrar acá.")
    }
    Repeater {
        id: cards
        model: StudentLearning.products

        TakenProductCard {
            shown: row.kind === screen.kind
            openAtFirst: row.productId === screen.productId
            Component.onCompleted: screen.count += Number(row.kind === screen.kind)
            Component.onDestruction: screen.count -= Number(row.kind === screen.kind)
        }
    }
}
