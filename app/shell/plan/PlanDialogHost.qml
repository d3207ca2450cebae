pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// Opens the dialogs of PlanDialogs in its window.
Item {
    id: host

    Connections {
        target: PlanDialogs
        function onLimitReached(limitKey: string) {
            (limit.createObject(host, {limitKey: limitKey}) as Dialog).open();
        }
        function onLocked(decision: permissionDecision, title: string) {
            (lock.createObject(host, {decision: decision, title: title}) as Dialog).open();
        }
        function onRefusedByRule(text: string, offersPlans: bool) {
            (rule.createObject(host, {text: text, offersPlans: offersPlans}) as Dialog).open();
        }
    }

    component PlanDialog: Dialog {
        property bool offersPlans: true

        acceptText: ShellNavigation.available && offersPlans ? qsTr("Ver planes") : ""
        rejectText: qsTr("Cerrar")
        onAccepted: ShellNavigation.requestSection("org_tvlo_plans")
        onClosed: destroy()
    }

    Component {
        id: limit
        PlanDialog {
            required property string limitKey

            title: qsTr("Llegaste al límite de tu plan")
            text: {
                switch (limitKey) {
                case "max_students":
                    return qsTr("Para seguir sumando alumnos, necesitás un plan con más capacidad.");
                case "max_instructors":
                    return qsTr("Para seguir sumando instructores, necesitás un plan con más capacidad.");
                case "max_coordinators":
                    return qsTr("Para seguir sumando coordinadores, necesitás un plan con más capacidad.");
                case "max_admins":
                    return qsTr("Para seguir sumando administradores, necesitás un plan con más capacidad.");
                case "max_courses":
                    return qsTr("Para seguir sumando cursos, necesitás un plan con más capacidad.");
                default:
                    return qsTr("Para seguir sumando elementos, necesitás un plan con más capacidad.");
                }
            }
        }
    }
    Component {
        id: rule
        PlanDialog {
            title: qsTr("No se puede con el plan actual")
        }
    }
    Component {
        id: lock
        PlanDialog {
            id: dialog

            required property permissionDecision decision
            readonly property string planCode: InstitutionContextStore.current.planCode

            onPlanCodeChanged: {
                if (visible)
                    reject(); // it may be unlocked by now
            }

            Repeater {
                model: dialog.decision.missingFeatures

                Column {
                    required property planFeature modelData

                    width: parent?.width
                    spacing: 2

                    Label {
                        width: parent.width
                        visible: text !== dialog.title
                        text: parent.modelData.label
                        weight: Font.Bold
                        wrapMode: Text.Wrap
                    }
                    Label {
                        width: parent.width
                        visible: text !== ""
                        text: parent.modelData.description
                        color: Theme.mutedTextColor
                        wrapMode: Text.Wrap
                    }
                }
            }
            Label {
                width: parent?.width
                visible: dialog.decision.planName !== ""
                text: qsTr("Se desbloquea con el plan %1.").arg(dialog.decision.planName)
                wrapMode: Text.Wrap
            }
        }
    }
}
