import Tavello

/// Says that the student's courses couldn't be read. Those from before stay on screen.
Notice {
    visible: StudentLearning.failure !== ""
    kind: Notice.Error
    title: qsTr("No pudimos cargar lo que estás cursando")
    text: StudentLearning.failure

    Button {
        kind: Button.Outlined
        size: 12
        busy: StudentLearning.loading
        text: qsTr("Reintentar")
        onClicked: StudentLearning.reload()
    }
}
