#pragma once

#include "screenstate.h"
#include "shownrows.h"

#include <QDateTime>
#include <QJsonObject>

/// An institution in the operator's list.
struct ListedInstitution {
    Q_GADGET
    QML_VALUE_TYPE(listedInstitution)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString publicId MEMBER publicId)
    Q_PROPERTY(double number MEMBER number)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString planCode MEMBER planCode)
    Q_PROPERTY(bool active MEMBER active)
    Q_PROPERTY(QString status READ status)
    Q_PROPERTY(QDateTime createdAt MEMBER createdAt)
    Q_PROPERTY(QString createdDay READ createdDay)
    Q_PROPERTY(int admins MEMBER admins)
    Q_PROPERTY(bool runsPlatform READ runsPlatform)

public:
    QString id;
    QString publicId; ///< such as ORG-12, or empty
    double number = 0; ///< the 12 of it; infinite without one
    QString name;
    QString planCode; ///< empty without a plan
    bool active = true;
    QDateTime createdAt;
    int admins = 0; ///< who administers it now

    QString status() const { return active ? "active" : "suspended"; }
    QString createdDay() const;
    /// It is the operator's own.
    bool runsPlatform() const;

    bool operator==(const ListedInstitution &) const = default;
};

ListedInstitution parseListedInstitution(const QJsonObject &row);

/// What the person most likely looks for comes first: names that begin with the letters, then those with a word that does.
/// Otherwise they stand by their numbers, and those without one behind them by name.
QList<ListedInstitution> likeliestFirst(QList<ListedInstitution> institutions, const QString &search);

/// The platform's institutions.
class InstitutionsScreenState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(ShownList *rows READ rows CONSTANT)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)

public:
    InstitutionsScreenState();

    ShownList *rows() { return &m_rows; }
    const Reading &reading() const { return m_reading; }
    Q_INVOKABLE void reload();
    /// The one at the top of those found; without an id when there is none.
    Q_INVOKABLE ListedInstitution first() const { return m_rows.shown().value(0); }

private:
    ShownRows<ListedInstitution> m_rows{{.searched = {&ListedInstitution::name, &ListedInstitution::publicId}}};
    Reading m_reading;
};
