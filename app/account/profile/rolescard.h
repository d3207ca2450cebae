#pragma once

#include "ownprofile.h"
#include "rows.h"
#include "screenstate.h"

/// A role that the person has, or could have.
struct RoleRow {
    Q_GADGET
    QML_VALUE_TYPE(roleRow)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString institution MEMBER institution)
    Q_PROPERTY(bool on MEMBER on)
    Q_PROPERTY(bool possible MEMBER possible)
    Q_PROPERTY(bool another MEMBER another)
    Q_PROPERTY(bool saving MEMBER saving)

public:
    enum Kind {
        Membership, ///< held in an institution
        Instructor, ///< by one's own registration
        Student,
        NewInstructor, ///< begins the registration
        Institution, ///< begins one
    };

    Kind kind = Membership;
    QString id;
    QString name;
    QString institution; ///< its name
    bool on = false;
    bool possible = true;
    bool another = false; ///< besides the institution that the person administers already
    bool saving = false;
    QString institutionId;
    Role role = Roles::Guest;

    bool operator==(const RoleRow &) const = default;
};

/// What the person can turn on and off, in the order shown.
QList<RoleRow> roleRows(const RoleRecords &roles);

/// The roles that somebody may begin in, in the order of their codes.
QList<Role> defaultRoleChoices(const RoleRecords &roles);

/// The person's first institution without an active plan, which must get one before there can be another.
QString institutionWithoutPlan(const RoleRecords &roles);

/// Turns the person's roles on and off, and chooses the one to begin in. Each change shows at once and is taken back
/// when it can't be saved.
class RolesCardState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    /// As last read from the backend.
    Q_PROPERTY(RoleRecords stored MEMBER m_roles WRITE setStored NOTIFY changed)
    Q_PROPERTY(QAbstractItemModel *rows READ rows CONSTANT)
    Q_PROPERTY(QStringList defaultChoices READ defaultChoices NOTIFY changed)
    /// -1 when the one chosen before is not to be had any more.
    Q_PROPERTY(int defaultIndex READ defaultIndex NOTIFY changed)
    Q_PROPERTY(Action savingDefault READ savingDefault NOTIFY changed)
    Q_PROPERTY(QString institutionWithoutPlan READ institutionWithoutPlan NOTIFY changed)

public:
    RolesCardState();

    void setStored(const RoleRecords &roles);
    QAbstractItemModel *rows() { return &m_rows; }
    QStringList defaultChoices() const;
    int defaultIndex() const;
    const Action &savingDefault() const { return m_savingDefault; }
    QString institutionWithoutPlan() const { return ::institutionWithoutPlan(m_roles); }

    Q_INVOKABLE void turn(const QString &id, bool on) { runDetached(turnRole(id, on)); }
    Q_INVOKABLE void chooseDefault(int index) { runDetached(changeDefault(index)); }
    Q_INVOKABLE void becomeInstructor() { runDetached(openForm("InstructorRegistrationPage.qml")); }
    Q_INVOKABLE void openInstitution() { runDetached(openForm("InstitutionSetupForm.qml")); }

Q_SIGNALS:
    void instructorAsked();
    void institutionAsked();
    /// The person has been elsewhere, where things may have changed.
    void outdated();

private:
    Task<> turnRole(QString id, bool on);
    Task<> changeDefault(int index);
    Task<bool> saveDefault(Role role);
    Task<> moveDefault();
    Task<> openForm(QString screen);
    void apply(const RoleRow &row, bool on);
    void syncSession() const;
    void update();

    RoleRecords m_roles;
    Rows<RoleRow> m_rows;
    std::map<QString, Action> m_turning; ///< by the row's id
    Action m_savingDefault;
};
