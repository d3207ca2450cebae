pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Institution

/// What there is to say of one accreditation, and how it stands with Tavello.
ReorderItem {
    id: item

    required property accreditationDraft row
    required property AccreditationEditorState form

    readonly property bool last: index === (list?.count ?? 0) - 1

    component Field: TextField {
        required property string name

        text: item.row.entry[name]
        onTextEdited: item.form.write(item.row.id, name, text)
        Component.onCompleted: cursorPosition = 0 // or it would show the end of a long text
    }
    component Logo: CoverImageSlot {
        property bool dark: false

        title: dark ? qsTr("Logo oscuro") : qsTr("Logo claro")
        ground: dark ? Theme.darkLogoGround : Theme.lightLogoGround
        whole: true
        ratio: 1.5
        pictureHeight: 80
        address: dark ? item.row.entry.darkLogoUrl : item.row.entry.lightLogoUrl
        localFile: dark ? item.row.darkFile : item.row.lightFile
        busy: item.form.uploading.busy && item.form.logoRow === item.row.id
        waiting: item.form.uploading.busy
        hint: localFile.toString() && !busy ? qsTr("Se sube al guardar.") : ""
        onUploadRequested: item.form.chooseLogo(item.row.id, dark)
        onRemoveRequested: item.form.removeLogo(item.row.id, dark)
    }

    text: row.entry.company || qsTr("Acreditación %1").arg(index + 1)

    ReorderHandle {
        id: handle
        y: 26
    }
    Column {
        x: handle.visible ? 36 : 0
        width: parent.width - x
        spacing: 16

        Row {
            id: names
            width: parent.width
            spacing: 12

            readonly property real share: (width - 3 * spacing - remove.width) / 11

            Field {
                width: 4.5 * names.share
                name: "kind"
                label: qsTr("Tipo")
                placeholderText: "Authorized Training Center"
                maximumLength: 80
                mandatory: true
            }
            Field {
                width: 4 * names.share
                name: "company"
                label: qsTr("Empresa")
                maximumLength: 80
                mandatory: true
            }
            Field {
                width: 2.5 * names.share
                name: "code"
                label: "ID"
                placeholderText: "AB123456"
                maximumLength: 40
            }
            IconButton {
                id: remove
                y: 26
                waiting: item.form.uploading.busy
                icon.name: "trash-2"
                text: qsTr("Quitar %1").arg(item.text)
                onClicked: item.form.remove(item.row.id)
            }
        }
        Row {
            width: parent.width
            spacing: 24

            Column {
                width: parent.width - logos.width - 24
                spacing: 12

                Field {
                    width: parent.width
                    name: "verifyUrl"
                    label: qsTr("Web de verificación")
                    placeholderText: qsTr("https://… (página del fabricante donde figura el centro)")
                    inputMethodHints: Qt.ImhUrlCharactersOnly
                    maximumLength: 300
                    ownError: /^(https:\/\/\S*)?$/.test(text.trim()) || activeFocus && "https://".startsWith(text.trim()) ? "" : qsTr("Tiene que empezar con https:// y no llevar espacios.")
                }
                Badge {
                    visible: !item.row.changed
                    kind: "accreditation"
                    code: item.row.review.reviewStatus
                }
                Label {
                    width: parent.width
                    visible: text !== ""
                    size: 13
                    wrapMode: Text.Wrap
                    color: item.row.changed && !item.row.isNew ? Theme.readable(Theme.warningColor) : Theme.mutedTextColor
                    text: {
                        const review = item.row.review;
                        if (item.row.isNew)
                            return qsTr("Nueva: al guardar queda pendiente de verificación de Tavello.");
                        if (item.row.changed)
                            return qsTr("Modificada: al guardar vuelve a verificación de Tavello y el sello se oculta hasta que se apruebe.");
                        if (review.reviewStatus === "rejected" && review.reviewNote)
                            return review.reviewNote;
                        return review.complete ? "" : qsTr("Incompleta: para el sello faltan ID, logo claro o web.");
                    }
                }
            }
            Row {
                id: logos
                spacing: 16

                Logo {}
                Logo { dark: true }
            }
        }
        ErrorLine {
            text: item.form.logoRow === item.row.id ? item.form.uploading.failure : ""
        }
        Divider {
            width: parent.width
            visible: !item.last
        }
    }
}
