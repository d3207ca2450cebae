pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Instructor

/// A step's video: one of the instructor's library, or one that another provider hosts.
Column {
    id: form

    required property StepEditor step

    readonly property var settings: step.settings
    /// Older courses may name one that was never made.
    readonly property string videoId: (settings.server_status ?? "ready") === "ready" ? settings.video_id || settings.library_video_id || "" : ""
    readonly property bool linked: settings.video_source === "link"
    readonly property bool empty: linked ? !settings.link_embed_url : videoId === ""
    readonly property externalVideoLink link: ExternalVideos.find(settings.link_url || settings.link_embed_url || "")
    readonly property libraryVideo video: VideoLibraryStore.ready ? step.builder.libraryVideo(videoId) : step.builder.libraryVideo("")
    readonly property VideoArrival arrival: StepVideos.expected[step.itemId] ?? null
    readonly property bool arriving: arrival !== null
    readonly property bool choosing: picking && step.editable && !arriving
    property bool picking: false

    function pasteLink() {
        const dialog = Dialogs.showAppDialog(form, Qt.createComponent(Navigator.urlOf("ExternalVideoDialog.qml")), linked ? {edited: link} : {});
        dialog.accepted.connect(() => form.step.set(Object.assign(StepVideos.noVideo(), {
            video_source: "link",
            link_url: dialog.link.originalUrl,
            link_embed_url: dialog.link.embedUrl,
            link_provider: dialog.link.provider
        })));
    }

    width: parent?.width ?? 0
    spacing: 20

    Card {
        width: parent.width
        spacing: 12

        Row {
            width: parent.width
            visible: !form.empty || !form.arriving
            spacing: 16

            Rectangle {
                id: tile
                width: 72
                height: 48
                radius: Theme.radius
                color: Theme.subtleOverlayColor

                SizedNetworkImage {
                    anchors.fill: parent
                    radius: tile.radius
                    source: form.linked ? "" : form.video.thumbnailUrl

                    SvgIcon {
                        anchors.centerIn: parent
                        size: 24
                        name: form.linked ? "link" : "film"
                        color: Theme.mutedTextColor
                    }
                }
            }
            Column {
                anchors.verticalCenter: parent.verticalCenter
                width: parent.width - tile.width - parent.spacing
                spacing: 2

                Label {
                    width: parent.width
                    text: form.empty ? qsTr("Este paso todavía no tiene video")
                        : form.linked ? qsTr("Video de %1").arg(form.link.providerName || form.settings.link_provider || "")
                        : form.video.title || form.settings.original_filename || qsTr("Video de la biblioteca")
                    weight: Font.Medium
                    elide: Text.ElideMiddle
                }
                Label {
                    width: parent.width
                    visible: text !== ""
                    text: !form.empty && form.arriving ? qsTr("Queda hasta que llegue el nuevo.")
                        : form.empty ? form.step.editable ? qsTr("MP4, MOV o WEBM — máximo 2 GB") : ""
                        : form.linked ? form.settings.link_url ?? ""
                        : [form.settings.duration_seconds > 0 ? qsTr("%1 min").arg(Math.ceil(form.settings.duration_seconds / 60)) : "", "id: " + form.videoId].filter(Boolean).join(" · ")
                    size: 13
                    color: Theme.mutedTextColor
                    elide: Text.ElideMiddle
                }
            }
        }
        Flow {
            width: parent.width
            visible: form.step.editable && !form.arriving
            spacing: 8

            Button {
                kind: form.empty ? Button.Tonal : Button.Outlined
                size: 13
                busy: form.step.builder.choosingVideo.busy
                text: form.empty ? qsTr("Subir un video") : qsTr("Reemplazar")
                icon.name: "upload"
                onClicked: form.step.builder.replaceVideo(form.step.itemId)
            }
            Button {
                id: choose
                kind: form.choosing ? Button.Tonal : Button.Outlined
                size: 13
                text: qsTr("Elegir de mis videos")
                icon.name: "film"
                onClicked: form.picking = !form.picking
            }
            Button {
                kind: Button.Outlined
                size: 13
                text: form.linked ? qsTr("Cambiar el enlace") : qsTr("Pegar un enlace")
                icon.name: "link"
                onClicked: form.pasteLink()
            }
            Button {
                visible: !form.empty
                kind: Button.Text
                size: 13
                text: qsTr("Quitar")
                Accessible.name: qsTr("Quitar el video")
                onClicked: form.step.builder.takeOut(qsTr("Video quitado"), () => form.step.set(StepVideos.noVideo()))
            }
        }
        LoadFailureNotice {
            visible: form.choosing && text !== ""
            text: VideoLibraryStore.failure
            onRetryRequested: VideoLibraryStore.reload()
        }
        LibraryVideoList {
            visible: form.choosing && VideoLibraryStore.ready
            videos: form.choosing && VideoLibraryStore.ready ? form.step.builder.offeredVideos() : []
            chosenId: form.videoId
            onChosen: video => {
                form.picking = false;
                choose.forceActiveFocus();
                form.step.builder.takeVideo(form.step.itemId, video.id);
            }
        }
        VideoArrivalRow {
            visible: form.arriving
            arrival: form.arrival
            retryable: form.step.editable
            onRetryRequested: {
                if (form.arrival.upload.id)
                    VideoUploadQueue.retry(form.arrival.upload.id);
                else
                    form.step.builder.replaceVideo(form.step.itemId);
            }
            onCancelRequested: StepVideos.cancel(form.step.itemId)
            onRemoveRequested: StepVideos.cancel(form.step.itemId)
        }
    }
    StepText {
        step: form.step
        label: qsTr("Descripción")
        placeholderText: qsTr("Qué se ve en el video, qué hay que hacer después…")
    }
}
