pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Review

/// The changes that wait for the institution's answer.
ListPage {
    id: page

    property bool placed: false

    /// Whoever comes back from one of them goes on at the next.
    function place() {
        if (placed || !list.visible || list.count === 0)
            return;
        placed = true;
        if (drafts.next >= 0) {
            list.currentIndex = drafts.next;
            list.forceActiveFocus();
        }
    }

    title: qsTr("Cambios pendientes")
    subtitle: qsTr("Borradores enviados por instructores esperando tu revisión. Aprobalos para publicarlos o devolvelos con feedback.")
    actions: Button {
        kind: Button.Outlined
        busy: drafts.reading.busy && drafts.reading.loaded
        text: qsTr("Actualizar")
        icon.name: "refresh-cw"
        onClicked: drafts.reload()
    }
    reading: drafts.reading
    failureTitle: qsTr("No se pudieron cargar los cambios pendientes.")
    empty: list.count === 0
    skeleton: SkeletonProductRows {}
    emptyView: EmptyState {
        iconName: "inbox"
        title: qsTr("No hay cambios pendientes de revisión.")
    }
    onRetryRequested: drafts.reload()

    PendingDraftsScreenState {
        id: drafts
    }
    ListView {
        id: list
        anchors.fill: parent
        anchors.rightMargin: -page.gutter
        spacing: 8
        model: drafts.drafts
        Accessible.name: page.title
        onCountChanged: Qt.callLater(page.place)
        onVisibleChanged: Qt.callLater(page.place)
        delegate: ProductRow {
            id: item

            required property pendingDraft row

            width: ListView.view.width - page.gutter
            productId: row.courseId
            text: row.courseName || qsTr("Curso")
            pictureUrl: row.iconUrl
            badges: ContentModelBadge {
                compact: true
                contentModel: item.row.contentModel
            }
            facts: [
                qsTr("Instructor: %1").arg(author.name || "…"),
                qsTr("Enviado el %1").arg(isNaN(row.sentAt) ? "—" : Qt.formatDate(row.sentAt, "dd/MM/yyyy"))
            ]
            onClicked: drafts.open(row)

            NameOf {
                id: author
                userId: item.row.authorId
            }
        }
    }
}
