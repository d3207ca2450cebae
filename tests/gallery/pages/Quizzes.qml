import QtQuick
import Tavello.Instructor
import TavelloGallery

Column {
    spacing: 28

    Samples {
        title: "A student's attempts"

        QuizAttempts { width: 680; reviewState: SampleQuizReview {} }
    }
}
