pragma ComponentBehavior: Bound

import QtQuick
import Tavello.Instructor

/// What students have handed in: courses, the assignments of one, the students of one, and the review of a hand-in. Each page
/// stays as it is below the next one, so that the way back leads to the same place.
FocusScope {
    id: screen

    property var pages: []

    function show(page: Item) {
        page.visible = true;
        page.forceActiveFocus();
    }
    function open(kind: Component, properties: var) {
        const page = kind.createObject(place, properties) as Item;
        const below = pages[pages.length - 1];
        if (below)
            below.visible = false;
        pages.push(page);
        show(page);
        // The keys go on from one list to the next.
        (page["rows"] as Item)?.forceActiveFocus();
    }
    /// Leads back to the page that so many others lie below.
    function back(depth: int) {
        while (pages.length > depth + 1) {
            const page = pages.pop() as Item;
            const state = page["ownState"] as QtObject;
            page.destroy();
            state?.destroy();
        }
        show(pages[depth]);
    }

    Keys.onPressed: event => {
        event.accepted = pages.length > 1 && (event.key === Qt.Key_Escape || event.matches(StandardKey.Back));
        if (event.accepted)
            back(pages.length - 2);
    }
    Component.onCompleted: open(courses, {})

    // Before the states, which have to outlive the pages.
    Item {
        id: place
        anchors.fill: parent
    }
    InstructorAssignmentsScreenState {
        id: overview
    }
    Component {
        id: courses

        InboxCoursesPage {
            anchors.fill: parent
            inbox: overview
            onOpened: course => {
                overview.openCourse(course.id);
                screen.open(assignments, {course: course});
            }
        }
    }
    Component {
        id: assignments

        InboxAssignmentsPage {
            anchors.fill: parent
            inbox: overview
            onTrailChosen: index => screen.back(index)
            onOpened: work => screen.open(students, {work: work})
        }
    }
    Component {
        id: students

        StudentWorkPage {
            anchors.fill: parent
            onTrailChosen: index => screen.back(index)
            onOpened: student => {
                const opened = reviewState.createObject(overview) as SubmissionReviewState;
                opened.open(work.course.id, student);
                screen.open(review, {work: work, handIn: opened});
            }
        }
    }
    Component {
        id: reviewState

        SubmissionReviewState {}
    }
    Component {
        id: review

        SubmissionReview {
            anchors.fill: parent
            onBackRequested: screen.back(2)
        }
    }
}
