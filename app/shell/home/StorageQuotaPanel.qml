import QtQuick
import Tavello

/// How much of their room an instructor's files take. It has no height for anybody else.
Clickable {
    id: control

    property bool compact: false
    readonly property storageOverview overview: InstructorStorageStore.overview
    readonly property string figures: qsTr("%1 de %2").arg(InstructorStorageStore.format(overview.usedBytes)).arg(InstructorStorageStore.format(overview.quotaBytes))

    visible: InstructorStorageStore.loaded
    implicitHeight: compact ? 48 : column.height + 20
    text: compact ? qsTr("Tu espacio — %1").arg(figures) + (overview.overQuota ? " " + qsTr("(superado)") : "")
        : overview.overQuota ? qsTr("Superaste tu espacio") : qsTr("Tu espacio")
    Accessible.description: figures
    onClicked: {
        InstructorStorageStore.refresh();
        details.open();
    }

    contentItem: Item {
        Column {
            id: column
            x: 16
            y: 10
            width: parent.width - 32
            visible: !control.compact
            spacing: 8

            Row {
                spacing: 6

                Label {
                    text: qsTr("TU ESPACIO")
                    size: 11
                    weight: Font.Bold
                    font.letterSpacing: 0.5
                    color: Theme.mutedTextColor
                }
                SvgIcon {
                    visible: control.overview.overQuota
                    size: 14
                    name: "alert-circle"
                    color: Theme.errorTextColor
                }
            }
            StorageBar {
                width: parent.width
            }
            Label {
                width: parent.width
                text: control.figures
                size: 12
                color: control.overview.overQuota ? Theme.errorTextColor : Theme.mutedTextColor
                elide: Text.ElideRight
            }
        }
        Column {
            anchors.centerIn: parent
            visible: control.compact
            spacing: 6

            SvgIcon {
                anchors.horizontalCenter: parent.horizontalCenter
                size: 20
                name: control.overview.overQuota ? "alert-circle" : "hard-drive"
                color: control.overview.overQuota ? Theme.errorTextColor : Theme.mutedTextColor
            }
            StorageBar {
                width: 28
            }
        }
    }

    background: ClickSurface {
        ringGap: -2
    }

    StorageDetailsDialog {
        id: details
    }
    ToolTip {
        text: control.text
        pressed: control.pressed
        focused: control.visualFocus
    }
}
