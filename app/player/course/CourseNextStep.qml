import QtQuick
import Tavello
import Tavello.Player

/// The step where the student goes on, and the button that opens it.
Rectangle {
    id: next

    required property CourseScreenState course
    property bool done: false
    property bool opening: false

    signal play

    implicitHeight: Math.max(texts.height, button.height) + 28
    radius: Theme.radius
    color: Theme.withAlpha(Theme.accentColor, Theme.light ? 0.08 : 0.14)

    SvgIcon {
        x: 16
        anchors.verticalCenter: parent.verticalCenter
        name: next.done ? "check-circle-2" : ({
            video: "play-circle",
            article: "file-text",
            live_class: "radio",
            assignment: "clipboard-list",
            quiz: "check-square",
            download: "download"
        })[next.course.next.type] ?? "circle"
        color: Theme.accentTextColor
        size: 24
    }
    Column {
        id: texts
        x: 56
        anchors.verticalCenter: parent.verticalCenter
        width: (certificate.visible ? certificate.x : button.x) - x - 16
        spacing: 2

        Label {
            width: parent.width
            visible: !next.done
            text: next.course.completedCount === 0 ? qsTr("Empezás con") : qsTr("Seguís con")
            size: 12
            color: Theme.mutedTextColor
        }
        Label {
            width: parent.width
            text: next.done ? qsTr("Llegaste al final") : next.course.next.name
            size: 16
            weight: Font.Bold
            elide: Text.ElideRight
        }
        Label {
            width: parent.width
            visible: text !== ""
            text: [next.course.nextChapter, next.course.certificate.given ? qsTr("Tu certificado ya está listo.") : ""].filter(text => text).join(" · ")
            size: 12
            color: Theme.mutedTextColor
            elide: Text.ElideRight
        }
    }
    Button {
        id: certificate
        anchors.right: button.left
        anchors.rightMargin: 8
        anchors.verticalCenter: parent.verticalCenter
        visible: next.course.certificate.given
        kind: Button.Outlined
        size: 15
        icon.name: "award"
        text: qsTr("Ver certificado")
        onClicked: HomeShell.open("my_certificates", {atIssued: true})
    }
    Button {
        id: button
        anchors.right: parent.right
        anchors.rightMargin: 14
        anchors.verticalCenter: parent.verticalCenter
        focus: true
        horizontalPadding: 22
        size: 15
        busy: next.opening
        icon.name: "play"
        text: {
            if (next.done)
                return next.course.owesAssignments ? qsTr("Ver trabajos prácticos") : qsTr("Repasar el curso");
            return next.course.completedCount === 0 ? qsTr("Empezar") : qsTr("Continuar");
        }
        onClicked: next.play()
    }
}
