import QtQuick
import Tavello
import Tavello.Operator

/// Who has the program open now.
Page {
    title: qsTr("Sesiones")
    subtitle: qsTr("Quiénes tienen Tavello abierto ahora.")
    reading: platform.reading
    failureTitle: platform.reading.loaded ? qsTr("No se pudo actualizar la lista") : qsTr("No se pudieron cargar las sesiones")
    skeleton: SkeletonTable { leadingSize: 32 }
    onRetryRequested: platform.load()
    Component.onCompleted: platform.ask({onlineOnly: true})
    above: UserSearch {
        table: list
    }

    OperatorUsersState {
        id: platform
    }
    UsersTable {
        id: list
        users: platform
        visible: platform.page.total > 0
    }
    EmptyState {
        visible: platform.reading.loaded && platform.page.total === 0
        iconName: "users"
        title: platform.question.search ? qsTr("No encontramos a nadie") : qsTr("Nadie tiene Tavello abierto ahora")
    }
}
