pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Institution

/// How the institution's courses do: students, hand-ins, instructors and questions.
Page {
    id: page

    readonly property string nothing: qsTr("Sin datos para el período seleccionado.")

    function periodText(filter: statisticsFilter, otherwise: string): string {
        const day = date => isNaN(date) ? "…" : Qt.formatDate(date, "dd/MM/yyyy");
        if (filter.period === "custom")
            return isNaN(filter.from) && isNaN(filter.to) ? otherwise : day(filter.from) + " → " + day(filter.to);
        return ({today: qsTr("Hoy"), week: qsTr("Esta semana"), month: qsTr("Este mes"), year: qsTr("Este año")})[filter.period];
    }
    function number(reading: reading, value: int): string {
        return reading.loaded ? value.toLocaleString(Qt.locale(AppLocaleController.localeName), "f", 0) : "—";
    }
    function average(value: var): string {
        return value === undefined || value === null ? "—" : value.toLocaleString(Qt.locale(AppLocaleController.localeName), "f", 2);
    }

    title: qsTr("Estadísticas")
    subtitle: qsTr("Métricas de cursos, alumnos, instructores y contenido")
    reading: figures.courses
    failureTitle: qsTr("No se pudieron cargar los cursos")
    bodySpacing: 32
    onRetryRequested: figures.reloadCourses()

    StatisticsState {
        id: figures
    }
    Column {
        width: parent.width
        spacing: 12

        Flow {
            width: parent.width
            spacing: 8

            PeriodField {
                id: period
                width: Math.min(parent.width, Array.from(visibleChildren).reduce((sum, field) => sum + field.width + spacing, -spacing))
                period: figures.selected.period
                from: figures.selected.from
                to: figures.selected.to
                minimum: new Date(2020, 0, 1)
                maximum: new Date(new Date().getFullYear() + 1, 0, 1)
                onEdited: (period, from, to) => figures.choosePeriod(period, from, to)
            }
            FilterDropdown {
                width: Math.max(260, Theme.textSize(240))
                label: qsTr("Curso / Programa")
                value: figures.selected.content
                items: [
                    {text: qsTr("Todos"), value: ""},
                    ...figures.courseChoices,
                    ...figures.programChoices.map(program => ({text: qsTr("Programa: %1").arg(program.text), value: program.value}))
                ]
                onChosen: id => figures.selected.content = id
            }
            FilterDropdown {
                id: instructor
                width: Math.max(220, Theme.textSize(205))
                label: qsTr("Instructor")
                value: figures.selected.instructorId
                items: [{text: qsTr("Todos"), value: ""}, ...figures.instructorChoices]
                onChosen: id => figures.selected.instructorId = id
            }
            Item {
                width: apply.width
                height: y === instructor.y ? instructor.height : apply.height

                Button {
                    id: apply
                    anchors.bottom: parent.bottom
                    height: 36
                    size: 13
                    text: qsTr("Aplicar filtros")
                    onClicked: if (period.complete()) figures.apply()
                }
            }
        }
        Label {
            width: parent.width
            text: qsTr("Seleccionado: %1 · Aplicado: %2").arg(page.periodText(figures.selected, qsTr("Elegir rango")))
                .arg(page.periodText(figures.applied, qsTr("Rango personalizado")))
            size: 13
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap
        }
    }
    Section {
        title: qsTr("Resumen general")
        reading: figures.students
        failureTitle: qsTr("No se pudieron contar los alumnos")

        StatTiles {
            StatTile { iconName: "book-open"; label: qsTr("Cursos activos"); value: figures.courseRows.total }
            Figure { iconName: "users"; label: qsTr("Alumnos activos"); source: figures.students; count: figures.totals.activeStudents }
            Figure { iconName: "clock"; label: qsTr("Sin plan / vencidos"); source: figures.students; count: figures.totals.formerStudents }
        }
    }
    Section {
        title: qsTr("Estadísticas de cursos")
        reading: figures.sales
        failureTitle: qsTr("No se pudieron contar las compras")

        Nothing {
            visible: figures.courseRows.empty
        }
        StatTiles {
            visible: !figures.courseRows.empty

            StatTile { iconName: "book-open"; label: qsTr("Visitas a la biblioteca"); caption: qsTr("Todavía no se registran") }
            StatTile { iconName: "store"; label: qsTr("Visitas al Store"); caption: qsTr("Todavía no se registran") }
            Figure {
                iconName: "shopping-cart"
                label: qsTr("Ventas")
                source: figures.sales
                count: figures.totals.sales
                value: source.loaded && figures.students.loaded ? count : "" // whose reading says what a product holds
            }
        }
        Heading {
            visible: !figures.courseRows.empty
            text: qsTr("Alumnos por curso")
        }
        DataTable {
            visible: !figures.courseRows.empty
            model: figures.courseRows
            opens: () => false

            TextColumn { title: qsTr("Curso"); strong: true; text: row => row.name; sortKey: "name" }
            NumberColumn { title: qsTr("Inscriptos"); width: 120; text: row => page.number(figures.students, row.students); sortKey: "students" }
            NumberColumn { title: qsTr("Activos"); width: 110; text: row => page.number(figures.students, row.active); sortKey: "active" }
            NumberColumn { title: qsTr("Finalizados"); width: 130; text: row => page.number(figures.students, row.finished); sortKey: "finished" }
        }
        Heading {
            visible: !figures.courseRows.empty
            text: qsTr("Permanencia y frecuencia")
            note: qsTr("Cuánto tiempo y cada cuánto estudian todavía no se registra.")
        }
    }
    Section {
        title: qsTr("Calificaciones")
        reading: figures.handIns
        failureTitle: qsTr("No se pudieron leer las entregas")

        Nothing {
            visible: figures.handIns.loaded && figures.totals.handIns === 0
        }
        StatTiles {
            visible: !figures.handIns.loaded || figures.totals.handIns > 0

            Figure { iconName: "check-circle-2"; tone: Theme.successColor; label: qsTr("Aprobados"); source: figures.handIns; count: figures.totals.approved }
            Figure { iconName: "x-circle"; tone: Theme.errorColor; label: qsTr("Desaprobados"); source: figures.handIns; count: figures.totals.failed }
            Figure { iconName: "clipboard-list"; label: qsTr("Total entregados"); source: figures.handIns; count: figures.totals.handIns }
        }
        Heading {
            visible: !figures.gradeRows.empty
            text: qsTr("Promedio por curso")
        }
        DataTable {
            visible: !figures.gradeRows.empty
            model: figures.gradeRows
            opens: () => false

            TextColumn { title: qsTr("Curso"); strong: true; text: row => row.name; sortKey: "name" }
            NumberColumn { title: qsTr("Promedio"); width: 120; text: row => page.average(row.average); sortKey: "average" }
            NumberColumn { title: qsTr("Aprobados"); width: 120; text: row => row.approved; sortKey: "approved" }
            NumberColumn { title: qsTr("Desaprobados"); width: 140; text: row => row.failed; sortKey: "failed" }
        }
        Heading {
            text: qsTr("Calificaciones por temas")
            note: qsTr("Las notas todavía no se registran por tema.")
        }
    }
    Section {
        title: qsTr("Instructores")
        reading: figures.names
        failureTitle: qsTr("No se pudieron leer los nombres de los instructores")

        Nothing {
            visible: figures.instructorRows.empty
        }
        DataTable {
            visible: !figures.instructorRows.empty
            model: figures.instructorRows
            opens: () => false

            TextColumn { title: qsTr("Instructor"); strong: true; text: row => row.name || "—"; sortKey: "name" }
            NumberColumn { title: qsTr("Cursos"); width: 100; text: row => row.courses; sortKey: "courses" }
            NumberColumn { title: qsTr("Alumnos"); width: 110; text: row => page.number(figures.students, row.students); sortKey: "students" }
            NumberColumn { title: qsTr("Calificación prom."); width: 170; text: row => page.average(row.average); sortKey: "average" }
        }
    }
    Section {
        title: qsTr("Contenido")

        Heading {
            text: qsTr("Temas más vistos")
            note: qsTr("Las visitas todavía no se registran. Acá van a aparecer los temas que los alumnos abren en el reproductor de cursos.")
        }
        Heading {
            text: qsTr("Temas con mayor engagement")
            note: qsTr("El tiempo en pantalla, lo que se vuelve a ver y las preguntas por tema todavía no se registran.")
        }
    }
    Section {
        title: qsTr("Foro")
        reading: figures.questions
        failureTitle: qsTr("No se pudieron leer las consultas")

        Nothing {
            visible: figures.questions.loaded && figures.totals.questions === 0
        }
        StatTiles {
            visible: !figures.questions.loaded || figures.totals.questions > 0

            Figure { iconName: "message-square"; label: qsTr("Consultas totales"); source: figures.questions; count: figures.totals.questions }
            Figure { iconName: "check-circle-2"; tone: Theme.successColor; label: qsTr("Resueltas"); source: figures.questions; count: figures.totals.resolved }
            Figure { iconName: "clock"; tone: Theme.warningColor; label: qsTr("Sin resolver"); source: figures.questions; count: figures.totals.questions - figures.totals.resolved }
        }
        Heading {
            visible: figures.totals.resolved > 0
            text: qsTr("Resueltas por instructor")
        }
        Repeater {
            model: figures.instructorRows

            Label {
                required property instructorFigures row

                width: parent?.width ?? 0
                visible: row.resolved > 0
                text: (row.name || "—") + ": " + qsTr("%n consultas", "", row.resolved)
                elide: Text.ElideRight
            }
        }
    }

    component Figure: StatTile {
        property reading source
        property int count

        value: source.loaded ? count : ""
        loading: source.busy && !source.loaded
    }
    component Nothing: Label {
        width: parent?.width ?? 0
        text: page.nothing
        color: Theme.mutedTextColor
        wrapMode: Text.Wrap
    }
    component Heading: Column {
        property alias text: heading.text
        property alias note: note.text

        width: parent?.width ?? 0
        topPadding: 8
        spacing: 4

        Label {
            id: heading
            width: parent.width
            weight: Font.DemiBold
            elide: Text.ElideRight
            Accessible.role: Accessible.Heading
        }
        Label {
            id: note
            width: parent.width
            visible: text !== ""
            size: 13
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap
        }
    }
    component Section: Column {
        id: section

        property string title
        property alias reading: failure.reading
        property alias failureTitle: failure.title
        property bool open: true
        default property alias content: body.data

        width: parent?.width ?? 0
        spacing: 12

        Clickable {
            width: parent.width
            height: 40
            text: section.title
            Accessible.checkable: true
            Accessible.checked: section.open
            onClicked: section.open = !section.open

            background: ClickSurface {
                ringGap: -2
            }
            contentItem: Item {
                Label {
                    anchors.verticalCenter: parent.verticalCenter
                    text: section.title
                    size: 16
                    weight: Font.Bold
                    Accessible.ignored: true
                }
                SvgIcon {
                    anchors.right: parent.right
                    anchors.rightMargin: 8
                    anchors.verticalCenter: parent.verticalCenter
                    size: 18
                    name: "chevron-down"
                    color: Theme.mutedTextColor
                    rotation: section.open ? 180 : 0
                }
            }
        }
        Column {
            id: body
            width: parent.width
            visible: section.open
            spacing: 12

            LoadFailureNotice {
                id: failure
                onRetryRequested: figures.reload()
            }
        }
    }
}
