pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Student

/// A student's work of one kind, such as assignments. First the products that it belongs to, then the chosen one's
/// courses with what is to be done in each. What is written into it stands below.
Page {
    id: page

    required property ProductChoice choice
    property string heading
    property string explanation
    /// How much there is, in words: `count => qsTr("%n cuestionarios", "", count)`.
    required property var countText
    /// The work of a course, by its id: `courseId => state.quizzes.filter(quiz => quiz.courseId === courseId)`.
    required property var workOf
    /// Shows one piece of work, its `modelData`.
    required property Component delegate

    readonly property learningProduct product: choice.chosen
    readonly property bool chosen: product.id !== ""
    /// With an institution suspended, having nothing here doesn't mean that there is nothing.
    readonly property bool mayBeMissing: suspended.needed
    property real productsY: 0

    title: chosen ? product.name || "—" : heading
    subtitle: chosen ? ProductKinds.label(product.kind) : explanation
    backText: chosen ? heading : ""
    above: SuspendedInstitutionNotices {
        id: suspended
        withShut: true
    }
    onBackRequested: {
        choice.chosenId = "";
        // Once the products are there again.
        Qt.callLater(() => page.contentY = Math.min(page.productsY, Math.max(0, page.contentHeight - page.height)));
    }

    ListMemory {
        view: page
        choice: page.choice.chosenId
        onBroughtBack: id => page.choice.chosenId = id
    }
    Column {
        width: parent.width
        visible: !page.chosen
        spacing: 8

        TabStop {}
        Repeater {
            model: page.choice.products

            ProductProgressCard {
                count: page.countText(row.total)
                onClicked: {
                    page.productsY = page.contentY;
                    page.choice.chosenId = row.id;
                    page.contentY = 0;
                }
            }
        }
    }
    LoadingArea {
        visible: page.chosen
        reading: page.choice.reading
        skeleton: SkeletonProductRows { count: 6 }
        contentHeight: courses.height

        Column {
            id: courses
            width: parent.width
            spacing: 32

            Repeater {
                model: page.product.courseIds

                Column {
                    id: course

                    required property string modelData
                    readonly property var work: page.workOf(modelData)

                    width: courses.width
                    spacing: 12

                    Row {
                        width: parent.width
                        visible: page.product.kind !== "course" // it is the page's title
                        spacing: 8

                        SvgIcon {
                            anchors.verticalCenter: parent.verticalCenter
                            size: 16
                            name: "book-open"
                            color: Theme.mutedTextColor
                        }
                        Label {
                            width: Math.min(implicitWidth, parent.width - count.width - 40)
                            text: course.work[0]?.courseName ?? ""
                            size: 16
                            weight: Font.Bold
                            elide: Text.ElideRight
                            Accessible.role: Accessible.Heading
                        }
                        Label {
                            id: count
                            anchors.verticalCenter: parent.verticalCenter
                            text: page.countText(course.work.length)
                            size: 12
                            color: Theme.mutedTextColor
                        }
                    }
                    Repeater {
                        model: course.work
                        delegate: page.delegate
                    }
                }
            }
        }
    }
}
