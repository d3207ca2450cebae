#pragma once

#include "institutioncontact.h"
#include "screenstate.h"

/// Puts somebody into the institution's list, or corrects what stands there until they register.
class ContactEditorState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    /// Of the contact to correct; empty for a new one.
    Q_PROPERTY(QString contactId MEMBER m_contactId REQUIRED)
    Q_PROPERTY(Action saving READ saving NOTIFY changed)

public:
    ContactEditorState();

    Q_INVOKABLE static QString emailProblem(const QString &email);
    Q_INVOKABLE void save(const QString &firstName, const QString &lastName, const QString &email, const QString &phone);

    const Action &saving() const { return m_saving; }

Q_SIGNALS:
    void saved(const InstitutionContact &contact);
    /// It is somebody whom the institution removed. The list doesn't have them, but their page lets them in again.
    void foundRemoved(const QString &userId);

private:
    Task<> create(InstitutionContact contact);

    const QString m_institutionId;
    QString m_contactId;
    Action m_saving;
};
