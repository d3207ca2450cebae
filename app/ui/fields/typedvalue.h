#pragma once

#include <QDateTime>
#include <QQmlEngine>

/// A value that somebody types or chooses. A text that isn't one stays as it is, and what was there before it counts on.
class TypedValue : public QObject {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("")
    Q_PROPERTY(QString text READ text NOTIFY changed)
    Q_PROPERTY(bool optional MEMBER m_optional NOTIFY changed)
    Q_PROPERTY(Problem problem READ problem NOTIFY changed)
    Q_PROPERTY(bool valid READ isValid NOTIFY changed)
    /// What was typed hasn't become the value.
    Q_PROPERTY(bool pending READ isPending NOTIFY changed)

public:
    enum Problem { None, Missing, Unreadable, TooEarly, TooLate };
    Q_ENUM(Problem)

    Problem problem() const { return m_problem; }
    QString text() const { return m_typed.isNull() ? written() : m_typed; }
    bool isValid() const { return m_problem == None && (m_optional || !text().isEmpty()); }

    bool isPending() const { return !m_typed.isNull(); }

    Q_INVOKABLE void type(const QString &text);
    /// Reads what was typed.
    Q_INVOKABLE void finish();
    /// Both at once: something was chosen.
    Q_INVOKABLE void choose(const QString &text);

Q_SIGNALS:
    void changed();
    void edited(); ///< by the person, to another value

protected:
    void forgetTyped();

    virtual QString written() const = 0;
    virtual Problem take(const QString &text) = 0;

private:
    QString m_typed; ///< null while the text is that of the value
    Problem m_problem = None;
    bool m_optional = false;
};

class TypedDate : public TypedValue {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QDate date MEMBER m_date WRITE setDate NOTIFY changed)
    Q_PROPERTY(QDate minimum MEMBER m_minimum NOTIFY changed)
    Q_PROPERTY(QDate maximum MEMBER m_maximum NOTIFY changed)
    /// A date that would be right, for the text of the problem.
    Q_PROPERTY(QString example READ example NOTIFY changed)

public:
    void setDate(const QDate &date);
    QString example() const;

protected:
    QString written() const override;
    Problem take(const QString &text) override;

private:
    QDate m_date;
    QDate m_minimum;
    QDate m_maximum;
};

class TypedTime : public TypedValue {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QTime time MEMBER m_time WRITE setTime NOTIFY changed)

public:
    void setTime(const QTime &time);

protected:
    QString written() const override { return m_time.toString("HH:mm"); }
    Problem take(const QString &text) override;

private:
    QTime m_time;
};

/// Day, month and year with any sign between them or, in full, with none: "3/4/27", "03042027". Without a year it is
/// today's. Invalid when there is no such day.
QDate parseTypedDate(const QString &text, const QDate &today);

/// "9", "930", "9:30" or "9.30 hs".
QTime parseTypedTime(const QString &text);
