/*
 * Holds what a contacts screen shows. Reading starts with the object, and QML follows it through
 * the list and the reading, both of which stay owned by the state.
 */
#pragma once

#include "screenstate.h"
#include "shownrows.h"

/// Somebody whom an institution knows.
struct Contact {
    Q_GADGET
    QML_VALUE_TYPE(contact)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString email MEMBER email)
    Q_PROPERTY(QString city MEMBER city)
    Q_PROPERTY(QString status MEMBER status)

public:
    QString id;
    QString name;
    QString email;
    QString city;
    QString status; ///< registrado, invitado or expirado

    bool operator==(const Contact &) const = default;
};

Contact parseContact(const QJsonObject &row);

class ContactsScreenState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(ShownList *contacts READ contacts CONSTANT)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)

public:
    // Both members are ready before this body runs, so reload can fill them.
    ContactsScreenState() { reload(); }

    Q_INVOKABLE void reload();

    ShownList *contacts() { return &m_contacts; }
    const Reading &reading() const { return m_reading; }

private:
    // A search looks at name and email, not at city or status.
    ShownRows<Contact> m_contacts{{.searched = {&Contact::name, &Contact::email}}};
    Reading m_reading;
};
