pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Operator

/// Makes a new institution, with its first administrator when that person has an account. It closes once that is done.
Dialog {
    id: dialog

    property string planCode: "MW4"
    readonly property real half: (width - leftPadding - rightPadding - 16) / 2

    /// There may be a new institution, also when it failed: then without an id.
    signal tried(institutionId: string)

    title: qsTr("Crear institución")
    maximumWidth: 560
    acceptText: qsTr("Crear institución")
    closeOnAccept: false
    busy: form.creating.busy
    failure: form.creating.failure
    onAccepted: {
        if (admin.email.trim() && !admin.found.id) {
            person.search(); // it is first shown who that is
            return;
        }
        form.create({
            name: name.text,
            description: description.text,
            website_url: website.text,
            email: email.text,
            phone: phone.text,
            address: address.text
        }, planCode, admin.found.id);
    }

    NewInstitutionState {
        id: form
        onTried: institutionId => {
            if (institutionId)
                dialog.close();
            dialog.tried(institutionId);
        }
    }
    AccountSearchState {
        id: admin
    }
    TextField {
        id: name
        width: parent.width
        enabled: !dialog.busy
        mandatory: true
        label: qsTr("Nombre")
        refusal: form.creating.problemOf("name")
    }
    TextArea {
        id: description
        width: parent.width
        enabled: !dialog.busy
        label: qsTr("Descripción (opcional)")
    }
    Row {
        spacing: 16

        TextField { id: website; width: dialog.half; enabled: !dialog.busy; label: qsTr("Sitio web"); placeholderText: "https://…"; inputMethodHints: Qt.ImhUrlCharactersOnly }
        TextField { id: email; width: dialog.half; enabled: !dialog.busy; label: qsTr("Email"); placeholderText: "admin@…"; inputMethodHints: Qt.ImhEmailCharactersOnly }
    }
    Row {
        spacing: 16

        TextField { id: phone; width: dialog.half; enabled: !dialog.busy; label: qsTr("Teléfono"); placeholderText: "+54 …" }
        TextField { id: address; width: dialog.half; enabled: !dialog.busy; label: qsTr("Dirección") }
    }
    LoadFailureNotice {
        title: qsTr("No se pudieron cargar los planes")
        reading: form.plansReading
        onRetryRequested: form.loadPlans()
    }
    ComboBox {
        id: plan
        width: parent.width
        enabled: !dialog.busy
        mandatory: true
        label: qsTr("Plan")
        textRole: "text"
        valueRole: "code"
        model: form.plans.map(plan => ({code: plan.code, text: qsTr("%1 · %2").arg(plan.label || plan.code).arg(plan.monthlyText)}))
        // Its model is made anew with every change of the form.
        onModelChanged: currentIndex = form.plans.findIndex(plan => plan.code === dialog.planCode)
        onActivated: dialog.planCode = currentValue
    }
    AccountSearch {
        id: person
        enabled: !dialog.busy
        account: admin
        label: qsTr("Email del admin inicial (opcional)")
    }
}
