pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Operator

/// Changes a platform plan. It closes once that is stored.
Dialog {
    id: dialog

    required property string code
    property string label

    signal saved

    title: qsTr("Editar %1 (%2)").arg(label).arg(code)
    maximumWidth: 560
    acceptText: qsTr("Guardar")
    acceptEnabled: form.reading.loaded
    closeOnAccept: false
    unsaved: form.unsaved
    busy: form.saving.busy
    failure: form.saving.failure
    onAccepted: form.save()
    Component.onCompleted: form.load()

    PlanEditorState {
        id: form
        code: dialog.code
        onSaved: {
            dialog.saved();
            dialog.close();
        }
    }
    LoadFailureNotice {
        title: qsTr("No se pudo leer el plan")
        reading: form.reading
        onRetryRequested: form.load()
    }
    SkeletonListRows {
        width: parent.width
        visible: !form.reading.loaded && form.reading.busy
    }
    Column {
        width: parent.width
        visible: form.reading.loaded
        enabled: !dialog.busy
        spacing: 16

        Row {
            width: parent.width
            spacing: 12

            TextField {
                width: (parent.width - 12) / 2
                label: qsTr("Por mes (%1)").arg(form.currency)
                inputMethodHints: Qt.ImhFormattedNumbersOnly
                text: form.monthly
                errorText: form.tried ? form.problemOfPrice(text) : ""
                onTextEdited: form.monthly = text
            }
            TextField {
                width: (parent.width - 12) / 2
                label: qsTr("Por mes, pago anual (%1)").arg(form.currency)
                inputMethodHints: Qt.ImhFormattedNumbersOnly
                text: form.annual
                errorText: form.tried ? form.problemOfPrice(text) : ""
                onTextEdited: form.annual = text
            }
        }
        Label {
            width: parent.width
            text: qsTr("Ambos son precios mensuales. El total anual se calcula como el segundo × 12.")
            size: 12
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap
        }
        Label {
            text: qsTr("Cuotas — vacío = ilimitado")
            weight: Font.Bold
            Accessible.role: Accessible.Heading
        }
        Flow {
            id: quotas
            width: parent.width
            spacing: 12

            Repeater {
                // By number: what is typed changes the list.
                model: form.quotas.length

                TextField {
                    required property int index
                    readonly property typedQuota quota: form.quotas[index]

                    width: index < 3 ? (quotas.width - 24) / 3 : (quotas.width - 12) / 2
                    label: quota.label
                    placeholderText: qsTr("Ilimitado")
                    inputMethodHints: Qt.ImhDigitsOnly
                    text: quota.text
                    errorText: form.tried ? form.problemOfQuota(text) : ""
                    onTextEdited: form.setQuota(quota.key, text)
                }
            }
        }
        Label {
            text: qsTr("Funciones")
            weight: Font.Bold
            Accessible.role: Accessible.Heading
        }
        Column {
            width: parent.width
            spacing: 10

            Repeater {
                model: form.features

                Column {
                    id: feature

                    required property planFeature modelData

                    width: parent?.width ?? 0

                    CheckBox {
                        width: parent.width
                        text: feature.modelData.label || feature.modelData.code
                        checked: form.selected.includes(feature.modelData.code)
                        Accessible.description: feature.modelData.description
                        onClicked: {
                            form.select(feature.modelData.code, checked);
                            checked = Qt.binding(() => form.selected.includes(feature.modelData.code));
                        }
                    }
                    Label {
                        x: 30
                        width: parent.width - x
                        visible: text !== ""
                        text: feature.modelData.description
                        size: 12
                        color: Theme.mutedTextColor
                        wrapMode: Text.Wrap
                    }
                }
            }
        }
        SwitchRow {
            title: qsTr("Plan activo")
            checked: form.active
            onToggled: on => form.active = on
        }
    }
}
