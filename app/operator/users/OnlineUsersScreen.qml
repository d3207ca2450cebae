import QtQuick
import Tavello
import Tavello.Operator

/// Who has the program open now.
Page {
    title: qsTr("Sesiones")
    subtitle: qsTr("Quiénes tienen Tavello abierto ahora.")
    reading: users.reading
    failureTitle: users.reading.loaded ? qsTr("No se pudo actualizar la lista") : qsTr("No se pudieron cargar las sesiones")
    skeleton: SkeletonListRows { count: 8; rowHeight: 56; leadingSize: 32 }
    onRetryRequested: users.load()
    Component.onCompleted: users.ask({onlineOnly: true})
    above: UserSearch {
        list: people
    }

    OperatorUsersState {
        id: users
    }
    UsersTable {
        id: people
        people: users
        visible: users.page.total > 0
    }
    EmptyState {
        visible: users.page.total === 0
        iconName: "users"
        title: users.question.search ? qsTr("No encontramos a nadie") : qsTr("Nadie tiene Tavello abierto ahora")
    }
}
