#pragma once

#include "institutioncontact.h"
#include "institutionroster.h"
#include "screenstate.h"
#include "shownrows.h"
#include "studentaccount.h"

/// What an institution can do with somebody in its list: account, invite, edit and delete.
QStringList actionsFor(const RosterRow &person);

/// Everybody whom an institution knows, and how they become its students.
class UserBaseScreenState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(ShownList *people READ people CONSTANT)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    /// What these people take or took, by name, as {id, kind, name}.
    Q_PROPERTY(QVariantList products MEMBER m_products NOTIFY productsChanged)
    /// The ids of those who are being invited.
    Q_PROPERTY(QStringList busy MEMBER m_busy NOTIFY changed)
    Q_PROPERTY(Action deleting READ deleting NOTIFY changed)

public:
    UserBaseScreenState();

    Q_INVOKABLE void load();
    Q_INVOKABLE static QStringList actions(const RosterRow &person) { return actionsFor(person); }
    /// What the person searches for, when it is an e-mail address.
    Q_INVOKABLE QString searchedEmail() const;
    /// By email, whatsapp or copy_link.
    Q_INVOKABLE void invite(const RosterRow &person, const QString &channel);
    Q_INVOKABLE void remove(const RosterRow &person);
    /// Shows a contact as it was just stored.
    Q_INVOKABLE void take(const InstitutionContact &contact);
    /// The same for somebody for whom an account was made.
    Q_INVOKABLE void takeAccount(const RosterRow &person, const StudentAccountResult &account);

    ShownList *people() { return &m_people; }
    const Reading &reading() const { return m_reading; }
    const Action &deleting() const { return m_deleting; }

Q_SIGNALS:
    void productsChanged();

private:
    Task<> read();
    Task<> sendInvitation(RosterRow person, QString channel);
    Task<> removeContact(RosterRow person);

    const QString m_institutionId;
    QDateTime m_readAt;
    ShownRows<RosterRow> m_people;
    QString m_written; ///< who is shown once the list has been read with them
    Reading m_reading;
    Action m_deleting;
    QVariantList m_products;
    QStringList m_busy;
};
