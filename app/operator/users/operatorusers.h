#pragma once

#include "lookup.h"
#include "operatoruser.h"
#include "role.h"
#include "rows.h"

#include <QTimer>

/// The platform's users, a page at a time. It reads the page anew by itself, without a sign of it.
class OperatorUsersState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QAbstractItemModel *rows READ rows CONSTANT)
    /// The codes of all roles, to choose from.
    Q_PROPERTY(QStringList roles READ roles CONSTANT)
    /// Whom the operator wants to see now. The page may still be that of an earlier question.
    Q_PROPERTY(UsersQuestion question READ question NOTIFY changed)
    Q_PROPERTY(UsersPage page READ page NOTIFY changed)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    /// Of another page of the same list. When it fails the page stays.
    Q_PROPERTY(Reading turning READ turning NOTIFY changed)
    /// To choose from, as {text, value}.
    Q_PROPERTY(QVariantList institutions MEMBER m_institutions NOTIFY institutionsChanged)
    Q_PROPERTY(Reading institutionsReading READ institutionsReading NOTIFY changed)
    /// The ids of those whose video library is being repaired.
    Q_PROPERTY(QStringList repairing MEMBER m_repairing NOTIFY changed)

public:
    OperatorUsersState();

    /// Changes parts of the question, such as {status: "active"}, and shows its first page, unless it names another.
    Q_INVOKABLE void ask(const QVariantMap &wishes);
    Q_INVOKABLE void showPrevious() { turnTo(m_page.before - m_question.limit); }
    Q_INVOKABLE void showNext() { turnTo(m_page.before + m_question.limit); }
    Q_INVOKABLE void load();
    /// Reads the page anew, unless another is on its way. Nobody hears of a failure: the next time comes soon.
    Q_INVOKABLE void refresh();
    Q_INVOKABLE void loadInstitutions() { m_institutionsLookUp.run(); }
    Q_INVOKABLE void repairLibrary(const OperatorUserRow &user);

    Q_INVOKABLE OperatorUserRow first() const { return m_page.rows.value(0); }
    Q_INVOKABLE static QString roleText(const QString &code) { return ::roleText(code); }

    QAbstractItemModel *rows() { return &m_rows; }
    static const QStringList &roles() { return userRoleCodes(); }
    const UsersQuestion &question() const { return m_question; }
    const UsersPage &page() const { return m_page; }
    const Reading &reading() const { return m_reading; }
    const Reading &turning() const { return m_turning; }
    const Reading &institutionsReading() const { return m_institutionsLookUp.reading(); }

Q_SIGNALS:
    void institutionsChanged();
    /// Another page is shown, or the answer to another question.
    void turned();

private:
    void turnTo(int before);
    void show(const UsersPage &page);
    Task<> repair(OperatorUserRow user);

    UsersQuestion m_question;
    UsersPage m_page;
    Rows<OperatorUserRow> m_rows;
    Reading m_reading;
    Reading m_turning;
    Reading m_refreshing;
    QTimer m_pause;
    QVariantList m_institutions;
    LookUp m_institutionsLookUp;
    QStringList m_repairing;
};

/// Gives an instructor's video library back what it lacks; false when it lacked nothing.
Task<bool> repairVideoLibrary(QString userId);
QString libraryRepairErrorText(const std::exception &error);
