pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// The files of the cloud drive that aren't copied, with the reasons.
Dialog {
    id: dialog

    /// Each {state, files}.
    required property var groups
    readonly property var reasons: ({
        not_allowed: qsTr("Estos archivos no se pueden sincronizar porque no son formatos admitidos por la plataforma. Se admiten PDF, Word, Excel, PowerPoint, texto, imágenes PNG, JPG y WEBP, DWG, DXF, RVT, RFA, RTE, RFT, IFC, SKP y ZIP. Los videos van en Mis videos."),
        too_large: qsTr("Estos archivos no se sincronizan porque pesan más de 250 MB."),
        quota: qsTr("Estos archivos no se sincronizaron porque no queda espacio en tu almacenamiento."),
        held: qsTr("Estos archivos cambiaron en OneDrive, pero los usa un curso de una institución: queda la versión que el curso usa."),
        error: qsTr("Estos archivos no se pudieron sincronizar por un error. Se vuelve a intentar solo, una vez por hora.")
    })

    maximumWidth: 560
    title: qsTr("Archivos de OneDrive sin sincronizar")

    Repeater {
        model: dialog.groups

        Column {
            id: group

            required property var modelData

            width: parent?.width ?? 0
            spacing: 8

            Label {
                width: parent.width
                text: dialog.reasons[group.modelData.state]
                size: 13
                color: Theme.mutedTextColor
                wrapMode: Text.Wrap
            }
            Repeater {
                model: group.modelData.files

                Item {
                    id: file

                    required property var modelData

                    width: group.width
                    height: 28

                    Label {
                        anchors.verticalCenter: parent.verticalCenter
                        width: parent.width - size.width - 16
                        text: file.modelData.name
                        size: 13
                        weight: Font.Medium
                        elide: Text.ElideMiddle
                    }
                    Label {
                        id: size
                        anchors.right: parent.right
                        anchors.verticalCenter: parent.verticalCenter
                        text: file.modelData.size
                        size: 13
                        color: Theme.mutedTextColor
                    }
                }
            }
        }
    }
}
