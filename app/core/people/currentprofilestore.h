#pragma once

#include "shared.h"
#include "userstore.h"

#include <QQmlEngine>

/// Who is signed in. Missing texts are empty.
struct CurrentProfile {
    Q_GADGET
    QML_VALUE_TYPE(currentProfile)
    Q_PROPERTY(QString userId MEMBER userId)
    Q_PROPERTY(QString firstName MEMBER firstName)
    Q_PROPERTY(QString lastName MEMBER lastName)
    Q_PROPERTY(QString fullName MEMBER fullName)
    Q_PROPERTY(QString email MEMBER email)
    Q_PROPERTY(QString phone MEMBER phone)

public:
    QString userId;
    QString firstName;
    QString lastName;
    QString fullName;
    QString email;
    QString phone;

    bool operator==(const CurrentProfile &) const = default;
};

/// The signed-in user's own profile.
class CurrentProfileStore : public UserStore {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(CurrentProfile profile READ profile NOTIFY changed)

public:
    static CurrentProfileStore *create(QQmlEngine *, QJSEngine *) { return &shared<CurrentProfileStore>(); }

    const CurrentProfile &profile() const { return m_profile; }
    /// Reads the profile again, and ends with that attempt. A failure keeps what was there.
    Task<> hydrate() { return m_lookUp.run(); }

protected:
    void clear() override { m_profile = {}; }

private:
    friend CurrentProfileStore &shared<CurrentProfileStore>();
    CurrentProfileStore();

    LookUp m_lookUp;
    CurrentProfile m_profile;
};

/// Whether the signed-in user has registered as an instructor.
Task<bool> hasInstructorProfile();
