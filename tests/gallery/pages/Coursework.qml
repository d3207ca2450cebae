pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import TavelloGallery

Column {
    spacing: 28

    Samples {
        title: "Files of a hand-in"

        Repeater {
            model: SampleRecords.attempts[0].files

            SubmissionFile {
                required property storedFile modelData
                required property int index

                width: 520
                file: modelData
                removable: index === 1
            }
        }
    }
    Samples {
        title: "Earlier attempts"

        SubmissionHistory { width: 620; attempts: SampleRecords.attempts }
        SubmissionAttempt { width: 620; attempt: SampleRecords.attempts[0]; open: true }
    }
}
