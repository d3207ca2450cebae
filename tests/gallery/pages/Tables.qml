import QtQuick
import Tavello
import TavelloGallery

Column {
    spacing: 28

    readonly property var tones: ({Activa: Theme.successColor, Pendiente: Theme.warningColor, Vencida: Theme.errorColor})

    Column {
        width: parent.width

        DataTable {
            id: table

            width: parent.width
            model: SampleStudents { count: 8 }
            sortedBy: "name"
            openedId: "3"
            onSortRequested: (key, descending) => {
                table.sortedBy = key;
                table.descending = descending;
                table.model.sortBy(key, descending);
            }
            buttonWidth: Theme.textSize(80)
            button: RowTextButton { visible: row.state === "Vencida"; text: "Renovar" }
            menu: RowMenu {
                id: menu

                MenuItem { text: "Ver ficha"; icon.name: "eye" }
                MenuItem { text: "Quitar a " + menu.row.name; icon.name: "trash-2"; danger: true }
            }

            PersonColumn { title: "Alumno"; text: row => row.name; note: row => row.email; sortKey: "name" }
            TextColumn { title: "Curso"; width: 210; text: row => row.course; sortKey: "course" }
            DateColumn { title: "Desde"; text: row => row.since.toLocaleDateString(Qt.locale(), "dd/MM/yyyy"); sortKey: "since" }
            NumberColumn { title: "Pagado"; width: 120; text: row => row.paid ? row.paid.toLocaleString(Qt.locale("es_AR"), "f", 2) : ""; sortKey: "paid" }
            NumberColumn { title: "Nota"; width: 80; text: row => row.grade }
            BadgeColumn { title: "Estado"; width: 130; text: row => row.state; tone: row => tones[row.state] }
        }
        Pager { before: 50; count: 8; total: 312 }
        Pager { before: 0; count: 50; total: 312; busy: true }
    }
    Samples {
        title: "Too narrow for its columns, and 5,000 rows in little height"

        DataTable {
            width: 560
            height: 300
            model: SampleStudents { count: 5000 }
            button: RowButton { icon.name: "send"; text: "Escribir a " + row.name }
            menu: RowMenu { MenuItem { text: "Ver ficha" } }

            TextColumn { title: "Alumno"; strong: true; text: row => row.name; icon: row => row.state === "Vencida" ? "lock" : "" }
            TextColumn { title: "Curso"; width: 210; text: row => row.course }
            NumberColumn { title: "Nota"; width: 80; text: row => row.grade }
            BadgeColumn { title: "Estado"; width: 130; text: row => row.state; tone: row => tones[row.state] }
        }
        DataTable {
            id: choice

            width: 400
            model: SampleStudents { count: 5 }
            ticked: ["1", "3"]
            tickable: row => row.state !== "Vencida"
            onTickToggled: row => ticked = ticked.includes(row.id) ? ticked.filter(id => id !== row.id) : [...ticked, row.id]

            TextColumn { title: "Alumno"; strong: true; text: row => row.name }
            NumberColumn { title: "Nota"; width: 80; text: row => row.grade }
        }
    }
}
