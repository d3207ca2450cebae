pragma ComponentBehavior: Bound

import QtQuick
import Tavello

Column {
    spacing: 12

    Repeater {
        model: States.all()

        Flow {
            id: line

            required property var modelData

            width: parent.width
            spacing: 8

            Label {
                width: 120
                text: line.modelData.kind
                size: 13
                color: Theme.mutedTextColor
            }
            Repeater {
                model: line.modelData.codes

                Badge {
                    required property string modelData

                    kind: line.modelData.kind
                    code: modelData
                }
            }
        }
    }
}
