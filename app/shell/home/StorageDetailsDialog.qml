import QtQuick
import Tavello

/// What an instructor's room is used for, and how to get more.
Dialog {
    id: dialog

    readonly property storageOverview overview: InstructorStorageStore.overview
    readonly property bool loaded: InstructorStorageStore.loaded

    title: qsTr("Tu espacio")

    BusyIndicator {
        anchors.horizontalCenter: parent?.horizontalCenter
        visible: !dialog.loaded
        running: visible
    }
    Item {
        width: parent?.width ?? 0
        height: used.height
        visible: dialog.loaded

        Label {
            id: used
            text: InstructorStorageStore.format(dialog.overview.usedBytes) + " / " + InstructorStorageStore.format(dialog.overview.quotaBytes)
            size: 18
            weight: Font.Bold
            color: dialog.overview.overQuota ? Theme.errorTextColor : Theme.textColor
        }
        Badge {
            anchors.right: parent.right
            anchors.verticalCenter: used.verticalCenter
            visible: dialog.overview.overQuota
            text: qsTr("Superado")
            tone: Theme.errorColor
        }
    }
    StorageBar {
        width: parent?.width ?? 0
        visible: dialog.loaded
    }
    StorageShare {
        width: parent?.width ?? 0
        visible: dialog.loaded && dialog.overview.videoBytes > 0
        iconName: "video"
        name: qsTr("Video")
        bytes: dialog.overview.videoBytes
    }
    Notice {
        width: parent?.width ?? 0
        visible: dialog.loaded && text !== ""
        kind: dialog.overview.overQuota ? Notice.Error : Notice.Info
        text: {
            const overview = dialog.overview;
            if (overview.overQuota)
                return overview.canUpgradeByPublishing
                    ? qsTr("Tenés más material del que permite tu espacio. No vas a poder subir archivos nuevos hasta liberar espacio o publicar un curso con una institución.")
                    : qsTr("Tenés más material del que permite tu espacio. No vas a poder subir archivos nuevos hasta liberar espacio.");
            if (!overview.videoCounts && overview.quotaBytes < overview.usedBytes)
                return qsTr("Tu video todavía no descuenta de este espacio — lo estamos midiendo antes de aplicar el límite. Por ahora podés seguir subiendo.");
            if (overview.canUpgradeByPublishing && overview.upgradeBytes >= 0)
                return qsTr("Publicá tu primer curso con una institución y tu espacio pasa a %1.").arg(InstructorStorageStore.format(overview.upgradeBytes));
            return "";
        }
    }
    Label {
        visible: dialog.loaded && dialog.overview.institutions.length > 0
        text: qsTr("EN INSTITUCIONES")
        size: 11
        weight: Font.Bold
        font.letterSpacing: 0.5
        color: Theme.mutedTextColor
    }
    Repeater {
        model: dialog.overview.institutions

        StorageShare {
            required property institutionStorageUsage modelData

            width: parent?.width ?? 0
            name: modelData.name
            bytes: modelData.bytesUsed
        }
    }
    Label {
        width: parent?.width ?? 0
        text: qsTr("Al ceder o prestar un curso a una institución, su material pasa a ocupar el espacio de esa institución.")
        size: 12
        color: Theme.mutedTextColor
        wrapMode: Text.Wrap
    }
}
