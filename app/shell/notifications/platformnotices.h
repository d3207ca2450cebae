#pragma once

#include "rows.h"
#include "shared.h"
#include "userstore.h"

#include <QColor>
#include <QQmlEngine>

/// A message of the platform to its operator or to an institution.
struct PlatformNotice {
    Q_GADGET
    QML_VALUE_TYPE(platformNotice)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString type MEMBER type)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(QString message MEMBER message)
    Q_PROPERTY(QString createdAt MEMBER createdAt)
    Q_PROPERTY(bool read MEMBER read)

public:
    QString id;
    QString scope; ///< "master", or an institution
    QString type;
    QString title;
    QString message;
    QString createdAt; ///< "2026-04-09 09:00"
    bool read = false;

    bool operator==(const PlatformNotice &) const = default;
};

/// The notices of everybody, as far as this program has any, with the person's marks and preferences.
class PlatformNotices : public UserStore {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON

public:
    static PlatformNotices *create(QQmlEngine *, QJSEngine *) { return &shared<PlatformNotices>(); }

    /// The newest first.
    QList<PlatformNotice> of(const QString &scope) const;
    Q_INVOKABLE void toggleRead(const QString &id);
    Q_INVOKABLE void markRead(const QString &scope);

    Q_INVOKABLE bool wants(const QString &type) const { return m_wanted.contains(type); }
    Q_INVOKABLE void setWanted(const QString &type, bool wanted);

    Q_INVOKABLE static QString iconOf(const QString &type);
    /// The accent for a type without a colour of its own.
    Q_INVOKABLE static QColor colorOf(const QString &type);

protected:
    void clear() override;

private:
    friend PlatformNotices &shared<PlatformNotices>();
    PlatformNotices() { clear(); }

    QList<PlatformNotice> m_notices;
    QSet<QString> m_wanted;
};

/// The notices of one scope.
class NotificationsPanelState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString scope MEMBER m_scope WRITE setScope NOTIFY changed)
    Q_PROPERTY(QAbstractItemModel *notices READ notices CONSTANT)
    Q_PROPERTY(Reading reading READ reading CONSTANT)
    Q_PROPERTY(int unread READ unread NOTIFY changed)
    Q_PROPERTY(int total READ total NOTIFY changed)

public:
    NotificationsPanelState();

    void setScope(const QString &scope);
    QAbstractItemModel *notices() { return &m_notices; }
    const Reading &reading() const { return m_reading; }
    int unread() const;
    int total() const { return int(m_notices.all().size()); }

private:
    void reload();

    QString m_scope;
    Reading m_reading;
    Rows<PlatformNotice> m_notices;
};
