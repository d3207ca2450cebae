#pragma once

#include "formrow.h"
#include "institutioncontact.h"
#include "screenstate.h"

/// Puts somebody into the institution's list, or corrects what stands there until they register.
class ContactEditorState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    /// Of the contact to correct; empty for a new one.
    Q_PROPERTY(QString contactId MEMBER m_contactId REQUIRED)
    /// To which an invitation may have been sent.
    Q_PROPERTY(QString storedEmail READ storedEmail NOTIFY changed)
    Q_PROPERTY(Action saving READ saving NOTIFY changed)

public:
    ContactEditorState();

    Q_INVOKABLE static QString emailProblem(const QString &email);
    /// Says with what the form begins.
    Q_INVOKABLE void begin(const QString &firstName, const QString &lastName, const QString &email, const QString &phone);
    /// Reads the contact again, which may have been changed since the list was read.
    Q_INVOKABLE void load();
    /// Whoever is known needs no form.
    Q_INVOKABLE void lookForRemoved(const QString &email);
    Q_INVOKABLE void save(const QString &firstName, const QString &lastName, const QString &email, const QString &phone);

    QString storedEmail() const { return m_row.stored()["email"].toString(); }
    const Action &saving() const { return m_saving; }

Q_SIGNALS:
    void loaded(const InstitutionContact &contact);
    /// What a colleague has changed meanwhile belongs into the form.
    void merged(const InstitutionContact &contact);
    void saved(const InstitutionContact &contact);
    /// It is somebody whom the institution removed. The list doesn't have them, but their page lets them in again.
    void foundRemoved(const QString &userId, const QString &email);

private:
    Task<> look(QString email);
    Task<> create(InstitutionContact contact);
    Task<> change(InstitutionContact contact);

    const QString m_institutionId;
    QString m_contactId;
    FormRow m_row;
    Reading m_reading;
    Action m_saving;
};
