pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Catalogue

/// Chooses the approved courses that enter the catalogue.
Dialog {
    id: dialog

    required property bool external
    readonly property Component termsDialog: Component { StoreTermsDialog {} }

    signal imported(courseId: string)

    title: external ? qsTr("Importar contenido externo al catálogo") : qsTr("Importar contenido propio al catálogo")
    maximumWidth: 720
    acceptText: courses.courses.total > 0 ? qsTr("Importar seleccionados") : ""
    acceptEnabled: courses.courses.ticked.length > 0
    closeOnAccept: false
    busy: courses.importing.busy
    failure: courses.importing.failure
    onAccepted: courses.importTicked()

    CourseImportState {
        id: courses
        external: dialog.external
        onImported: courseId => {
            dialog.imported(courseId);
            dialog.close();
        }
        onTermsAsked: institutionId => {
            const terms = Dialogs.showAppDialog(dialog.contentItem, dialog.termsDialog, {institutionId: institutionId}) as StoreTermsDialog;
            terms.agreed.connect(courses.importTicked);
        }
    }
    LoadFailureNotice {
        width: parent.width
        title: qsTr("No se pudieron cargar los cursos")
        reading: CoursesStore.reading
        onRetryRequested: CoursesStore.reload()
    }
    Label {
        width: parent.width
        visible: courses.courses.total === 0 && (CoursesStore.reading.loaded || CoursesStore.reading.busy)
        text: CoursesStore.reading.loaded ? qsTr("No hay cursos aprobados pendientes de incorporar.") : qsTr("Cargando…")
        color: Theme.mutedTextColor
        wrapMode: Text.Wrap
    }
    SearchField {
        width: parent.width
        visible: courses.courses.total > 8
        list: courses.courses
        take: row => courses.courses.ticked.includes(row.id) ? dialog.tryAccept() : courses.courses.tick(row.id)
        placeholderText: qsTr("Buscar curso por nombre…")
    }
    ListView {
        id: list
        width: parent.width
        height: Math.min(contentHeight, 420)
        visible: courses.courses.total > 0
        model: courses.courses
        delegate: ItemDelegate {
            id: item

            required property catalogueCourse row
            readonly property bool ticked: courses.courses.ticked.includes(row.id)

            width: list.width
            height: Math.max(56, texts.height + 16)
            text: row.name
            Accessible.checkable: true
            Accessible.checked: ticked
            onClicked: courses.courses.tick(row.id)

            contentItem: Item {
                CheckBox {
                    id: box
                    anchors.verticalCenter: parent.verticalCenter
                    focusPolicy: Qt.NoFocus
                    checked: item.ticked
                    Accessible.ignored: true
                    onToggled: {
                        courses.courses.tick(item.row.id);
                        checked = Qt.binding(() => item.ticked);
                    }
                }
                Column {
                    id: texts
                    x: box.width + 12
                    anchors.verticalCenter: parent.verticalCenter
                    width: parent.width - x
                    spacing: 2

                    Row {
                        width: parent.width
                        spacing: 8

                        Label {
                            width: Math.min(implicitWidth, parent.width - origin.width - 8)
                            text: item.row.name
                            weight: Font.DemiBold
                            elide: Text.ElideRight
                        }
                        Badge {
                            id: origin
                            anchors.verticalCenter: parent.verticalCenter
                            kind: "origin"
                            code: item.row.origin
                        }
                    }
                    Label {
                        width: parent.width
                        text: [item.row.instructorId && qsTr("Instructor: %1").arg(courses.instructorNames[item.row.instructorId] || "…"), item.row.description].filter(text => text).join(" · ")
                        size: 12.5
                        color: Theme.mutedTextColor
                        elide: Text.ElideRight
                        maximumLineCount: 1
                    }
                }
            }
        }
    }
    Label {
        visible: courses.courses.total > 0
        text: qsTr("%n seleccionados", "", courses.courses.ticked.length)
        size: 13
        color: Theme.mutedTextColor
    }
}
