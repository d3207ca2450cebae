import Tavello

/// Says how the uploads go when there are several, or some have failed.
Notice {
    id: summary

    readonly property uploadTotals totals: VideoUploadQueue.totals
    signal failuresRequested

    readonly property int pending: totals.queued + (totals.fileName ? 1 : 0)

    visible: pending > 1 || totals.failed > 0 || totals.message !== ""
    iconName: "upload"
    kind: totals.failed > 0 || totals.message ? Notice.Warning : Notice.Info
    title: totals.message
    text: {
        const parts = [];
        if (totals.fileName && !totals.message)
            parts.push(qsTr("Subiendo \"%2\" %1 %").arg(totals.progress).arg(totals.fileName)); // a name may hold a "%2"
        if (totals.queued > 0)
            parts.push(qsTr("%n en cola", "", totals.queued));
        if (pending > 0)
            parts.push(qsTr("%1 pendientes").arg(InstructorStorageStore.format(totals.bytesLeft)));
        if (totals.failed > 0)
            parts.push(qsTr("%n con error", "", totals.failed));
        return parts.join(" · ") + (pending > 0 ? "  —  " + qsTr("dejá la app abierta") : "");
    }

    Button {
        visible: summary.totals.failed > 0
        kind: Button.Tonal
        size: 12
        text: qsTr("Reintentar errores")
        onClicked: VideoUploadQueue.retryFailed()
    }
    Button {
        visible: summary.totals.failed > 0
        kind: Button.Text
        size: 12
        text: qsTr("Ver errores")
        onClicked: summary.failuresRequested()
    }
}
