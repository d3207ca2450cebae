pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Student

/// Everything that the signed-in student takes now.
Page {
    id: screen

    /// Opening the page reads everything anew as well, but quietly.
    property bool refreshing: false

    title: qsTr("Resumen")
    subtitle: qsTr("Todo lo que estás cursando, en un solo lugar.")
    actions: Button {
        kind: Button.Outlined
        busy: screen.refreshing && StudentLearning.reading.busy
        text: qsTr("Actualizar")
        icon.name: "refresh-cw"
        onClicked: {
            screen.refreshing = true;
            StudentLearning.reload();
        }
    }
    reading: StudentLearning.reading
    failureTitle: qsTr("No se pudo cargar lo que estás cursando")
    skeleton: SkeletonProductRows { size: 80 }
    above: [
        SuspendedInstitutionNotices {},
        LoadFailureNotice {
            width: parent?.width ?? 0
            title: qsTr("No se pudieron cargar tus bundles")
            reading: StudentLearning.bundlesReading
            onRetryRequested: StudentLearning.reload()
        },
        StatTiles {
            visible: StudentLearning.reading.loaded || StudentLearning.reading.failure === ""

            Repeater {
                model: [
                    {icon: "graduation-cap", label: qsTr("Carreras"), kind: "career"},
                    {icon: "layers", label: qsTr("Programas"), kind: "program"},
                    {icon: "book-open", label: qsTr("Cursos"), kind: "course"}
                ]

                StatTile {
                    required property var modelData

                    iconName: modelData.icon
                    label: modelData.label
                    value: StudentLearning.counts[modelData.kind]
                    loading: !StudentLearning.reading.loaded
                }
            }
        }
    ]
    bodySpacing: 12
    onRetryRequested: StudentLearning.reload()
    Component.onCompleted: StudentLearning.reload()

    Label {
        topPadding: 8
        text: qsTr("Estás cursando")
        size: 16
        weight: Font.Bold
        Accessible.role: Accessible.Heading
    }
    EmptyLearning {
        width: parent.width
        visible: StudentLearning.currentCount === 0 && StudentLearning.bundlesReading.loaded
        title: qsTr("No estás cursando nada por ahora")
        text: qsTr("En el Store hay cursos, programas y carreras para empezar.")
    }
    Column {
        width: parent.width
        spacing: 8

        Repeater {
            model: StudentLearning.current

            LearningRow {
                showKind: true
            }
        }
    }
}
