import Tavello

/// How far a video is that was uploaded for a step.
UploadRow {
    property VideoArrival arrival

    readonly property videoUpload upload: arrival?.upload ?? none
    readonly property libraryVideo video: arrival?.video ?? nothing
    readonly property bool deleted: !isNaN(video.deliveryDeletedAt)
    readonly property var sending: ({
        queued: {stage: UploadRow.Waiting, text: ""},
        uploading: {stage: UploadRow.Sending, text: ""},
        handoff: {stage: UploadRow.Checking, text: qsTr("Conectando con servidor…")},
        error: {stage: UploadRow.Failed, text: qsTr("No se pudo completar la subida.")}
    })
    readonly property var now: upload.id ? sending[upload.state]
        : deleted ? {stage: UploadRow.Failed, text: qsTr("Este video ya no está disponible.")}
        : video.status === "failed" ? {stage: UploadRow.Failed, text: video.errorMessage || qsTr("El procesamiento falló en el servidor.")}
        : video.status === "ready" ? {stage: UploadRow.Done, text: qsTr("Llega al paso cuando el curso se pueda editar.")}
        : {stage: UploadRow.Checking, text: ""}

    property videoUpload none
    property libraryVideo nothing

    name: upload.fileName || video.title
    stage: now.stage
    progress: upload.progress / 100
    message: upload.message || now.text
    removable: stage === UploadRow.Failed
}
