import Tavello

/// People whom an institution knows: who they are, what they take and how they stand.
DataTable {
    PersonColumn {
        title: qsTr("Nombre")
        sortKey: "name"
        text: row => row.name
        note: row => row.email
    }
    TextColumn {
        title: qsTr("Contenido")
        text: row => [
            row.activeCount > 0 ? qsTr("%n vigentes", "", row.activeCount) : "",
            row.expiredCount > 0 ? qsTr("%n vencidos", "", row.expiredCount) : ""
        ].filter(text => text).join(" · ")
        note: row => row.content
    }
    BadgeColumn {
        title: qsTr("Estado")
        width: 170
        kind: "member"
        code: row => row.standing
    }
}
