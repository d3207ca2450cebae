#pragma once

#include "screenstate.h"
#include "shownrows.h"

/// A course in the store, or an institution with such courses.
struct ModeratedEntry {
    Q_GADGET
    QML_VALUE_TYPE(moderatedEntry)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(bool isInstitution MEMBER isInstitution)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString institutionName MEMBER institutionName)
    Q_PROPERTY(int courses MEMBER courses)
    Q_PROPERTY(int students MEMBER students)
    Q_PROPERTY(bool disabled MEMBER disabled)
    Q_PROPERTY(QString reason MEMBER reason)
    Q_PROPERTY(QString code READ code)

public:
    QString id;
    bool isInstitution = false;
    QString name;
    QString institutionName; ///< of a course
    int courses = 0; ///< of an institution
    int students = 0;
    bool disabled = false; ///< the operator took it out of the store
    QString reason;

    /// One of the states of a "course".
    QString code() const { return disabled ? "disabled" : "in_store"; }
    bool operator==(const ModeratedEntry &) const = default;
};

/// What the public store shows, for whoever takes out of it what breaks its terms.
class StoreModerationState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(ShownList *courses READ courses CONSTANT)
    Q_PROPERTY(ShownList *institutions READ institutions CONSTANT)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(Action deciding READ deciding NOTIFY changed)

public:
    StoreModerationState() { load(); }

    Q_INVOKABLE void load();
    /// Takes it out of the store for a reason, or puts it back.
    Q_INVOKABLE void decide(const ModeratedEntry &entry, bool disabled, const QString &reason);

    ShownList *courses() { return &m_courses; }
    ShownList *institutions() { return &m_institutions; }
    const Reading &reading() const { return m_reading; }
    const Action &deciding() const { return m_deciding; }

Q_SIGNALS:
    /// Putting something back failed, about which no dialog is open.
    void notPutBack(const QString &text);

private:
    Task<> write(ModeratedEntry entry, bool disabled, QString reason);

    ShownRows<ModeratedEntry> m_courses{{.searched = {&ModeratedEntry::name, &ModeratedEntry::institutionName}}};
    ShownRows<ModeratedEntry> m_institutions{{.searched = {&ModeratedEntry::name}}};
    Reading m_reading;
    Action m_deciding;
};
