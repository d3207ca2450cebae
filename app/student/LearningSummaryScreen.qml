pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Student

/// Everything that the signed-in student takes now.
ScrollView {
    id: screen

    /// Opening the page reads everything anew as well, but quietly.
    property bool refreshing: false

    padding: 32
    spacing: 24
    maximumWidth: 1080

    Component.onCompleted: StudentLearning.reload()

    PageHeader {
        title: qsTr("Resumen")
        subtitle: qsTr("Todo lo que estás cursando, en un solo lugar.")

        Button {
            kind: Button.Outlined
            busy: screen.refreshing && StudentLearning.loading
            text: qsTr("Actualizar")
            icon.name: "refresh-cw"
            onClicked: {
                screen.refreshing = true;
                StudentLearning.reload();
            }
        }
    }
    SuspendedInstitutionNotices {}
    LearningFailure {}
    LoadingStateSwitcher {
        width: parent?.width ?? 0
        stateKey: !StudentLearning.loaded ? (StudentLearning.failure === "" ? "loading" : "error") : "content"
        loading: Column {
            spacing: 24

            SkeletonCardRow { count: 3 }
            SkeletonListRows {
                count: 4
                leadingSize: 90
                trailing: true
                rowHeight: 122
            }
        }
        content: Column {
            spacing: 24

            Row {
                id: counts
                width: parent.width
                spacing: 16

                Repeater {
                    model: [
                        {icon: "graduation-cap", label: qsTr("Carreras"), kind: "career"},
                        {icon: "layers", label: qsTr("Programas"), kind: "program"},
                        {icon: "book-open", label: qsTr("Cursos"), kind: "course"}
                    ]

                    LearningCount {
                        required property var modelData
                        width: (counts.width - 2 * counts.spacing) / 3
                        iconName: modelData.icon
                        label: modelData.label
                        value: StudentLearning.counts[modelData.kind]
                    }
                }
            }
            Label {
                text: qsTr("Estás cursando")
                size: 18
                weight: Font.Bold
                Accessible.role: Accessible.Heading
            }
            EmptyLearning {
                width: parent.width
                visible: StudentLearning.currentCount === 0
                heading: qsTr("No estás cursando nada por ahora")
                text: qsTr("En la tienda hay cursos, programas y carreras para empezar.")
            }
            Column {
                width: parent.width
                spacing: 12

                Repeater {
                    model: StudentLearning.current

                    LearningRow {
                        showKind: true
                    }
                }
            }
        }
    }
}
