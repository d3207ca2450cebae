import Tavello

/// How a question stands, as ForumQuestionsState.statesOf() names it.
Badge {
    required property string modelData
    readonly property var look: ({
        resolved: {text: qsTr("Resuelta"), tone: Theme.successColor},
        closed: {text: qsTr("Cerrada"), tone: Theme.mutedTextColor},
        open: {text: qsTr("Abierta"), tone: Theme.warningColor},
        answered: {text: qsTr("Respondida"), tone: "#1565C0"},
        unanswered: {text: qsTr("Sin respuesta"), tone: Theme.warningColor},
        urgent: {text: qsTr("Sin respuesta"), tone: Theme.errorColor}
    })[modelData]

    text: look.text
    tone: look.tone
}
