pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Student

/// Articles about what the courses teach.
Page {
    id: page

    property string search

    readonly property var articles: StudentSamples.articles
    readonly property var found: Array.from(articles).filter(article => (article.title + "\n" + article.excerpt).toLowerCase().includes(search.toLowerCase()))

    title: "Blog"
    subtitle: qsTr("Notas de quienes dictan los cursos.")
    above: SearchField {
        id: field
        visible: page.articles.length > 0
        placeholderText: qsTr("Buscar en las notas")
        onSettled: text => page.search = text
    }

    SampleNotice {
        visible: page.articles.length > 0
        text: qsTr("Estas notas son inventadas.")
    }
    EmptyState {
        visible: page.found.length === 0
        iconName: page.search ? "search" : "file-text"
        title: page.search ? qsTr("Ninguna nota coincide con la búsqueda") : qsTr("Todavía no hay notas")
        actionText: page.search ? qsTr("Borrar la búsqueda") : ""
        onActionRequested: {
            field.clear();
            page.search = "";
        }
    }
    Grid {
        id: grid
        width: parent.width
        columns: width > 900 ? 3 : width > 550 ? 2 : 1
        spacing: 16

        Repeater {
            model: page.found

            Rectangle {
                id: card

                required property article modelData

                width: Math.floor((grid.width - (grid.columns - 1) * 16) / grid.columns)
                height: Theme.textSize(330)
                radius: Theme.radiusLarge
                color: Theme.surfaceColor
                border.color: Theme.borderColor

                Item {
                    width: parent.width
                    height: 112
                    clip: true

                    Rectangle {
                        width: parent.width
                        height: parent.height + radius
                        radius: card.radius
                        color: card.modelData.color
                    }
                    SvgIcon {
                        anchors.centerIn: parent
                        size: 40
                        name: "file-text"
                        color: "#66FFFFFF"
                    }
                }
                Column {
                    x: 16
                    y: 126
                    width: parent.width - 32
                    spacing: 8

                    Label {
                        text: [card.modelData.date, card.modelData.readTime].join(" · ")
                        size: 12
                        color: Theme.mutedTextColor
                    }
                    Label {
                        width: parent.width
                        text: card.modelData.title
                        size: 15
                        weight: Font.Bold
                        wrapMode: Text.Wrap
                        maximumLineCount: 2
                        elide: Text.ElideRight
                        Accessible.role: Accessible.Heading
                    }
                    Label {
                        width: parent.width
                        text: card.modelData.excerpt
                        size: 13
                        color: Theme.mutedTextColor
                        wrapMode: Text.Wrap
                        maximumLineCount: 3
                        elide: Text.ElideRight
                    }
                    MetaItem { iconName: "user"; text: card.modelData.author }
                    Label {
                        width: parent.width
                        text: card.modelData.course
                        size: 12
                        color: Theme.accentTextColor
                        elide: Text.ElideRight
                    }
                }
            }
        }
    }
}
