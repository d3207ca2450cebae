#pragma once

#include <QDateTime>
#include <QQmlEngine>
#include <limits>
#include <optional>

/// A value that somebody types or chooses. It follows each letter; while the text isn't one it is what it was before.
class TypedValue : public QObject {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("")
    Q_PROPERTY(QString text READ text NOTIFY changed)
    Q_PROPERTY(bool optional MEMBER m_optional NOTIFY changed)
    /// It doesn't follow before the person has finished typing: for what reads a lot by it.
    Q_PROPERTY(bool patient MEMBER m_patient NOTIFY changed)
    Q_PROPERTY(Problem problem READ problem NOTIFY changed)
    Q_PROPERTY(bool valid READ isValid NOTIFY changed)

public:
    enum Problem { None, Missing, Unreadable, TooEarly, TooLate };
    Q_ENUM(Problem)

    /// Nobody is told of it before the text is left.
    Problem problem() const { return m_problem; }
    QString text() const { return m_typed.value_or(write(m_value)); }
    bool isValid() const { return m_problem == None && (m_optional || !text().isEmpty()); }

    Q_INVOKABLE void type(const QString &text);
    Q_INVOKABLE void finish();
    /// Both at once: something was chosen.
    Q_INVOKABLE void choose(const QString &text);

Q_SIGNALS:
    void changed();
    void edited(); ///< by the person, to another value

protected:
    explicit TypedValue(const QVariant &none) : m_value(none) {}

    const QVariant &value() const { return m_value; }
    void setValue(const QVariant &value);

    virtual QString write(const QVariant &value) const = 0;
    /// An empty text is no value.
    virtual Problem read(const QString &text, QVariant &value) const = 0;

private:
    Problem take(const QString &text);

    QVariant m_value;
    QVariant m_before; ///< the value when the typing began
    std::optional<QString> m_typed; ///< nothing while the text is that of the value
    Problem m_problem = None;
    bool m_optional = false;
    bool m_patient = false;
};

class TypedDate : public TypedValue {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QDate date READ date WRITE setDate NOTIFY changed)
    Q_PROPERTY(QDate minimum MEMBER m_minimum NOTIFY changed)
    Q_PROPERTY(QDate maximum MEMBER m_maximum NOTIFY changed)
    /// A date that would be right, for the text of the problem.
    Q_PROPERTY(QString example READ example NOTIFY changed)

public:
    TypedDate() : TypedValue(QDate()) {}

    QDate date() const { return value().toDate(); }
    void setDate(const QDate &date) { setValue(date); }
    QString example() const;

protected:
    QString write(const QVariant &value) const override;
    Problem read(const QString &text, QVariant &value) const override;

private:
    QDate m_minimum;
    QDate m_maximum;
};

class TypedTime : public TypedValue {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QTime time READ time WRITE setTime NOTIFY changed)

public:
    TypedTime() : TypedValue(QTime()) {}

    QTime time() const { return value().toTime(); }
    void setTime(const QTime &time) { setValue(time); }

protected:
    QString write(const QVariant &value) const override { return value.toTime().toString("HH:mm"); }
    Problem read(const QString &text, QVariant &value) const override;
};

class TypedNumber : public TypedValue {
    Q_OBJECT
    QML_ELEMENT
    /// undefined when there is none.
    Q_PROPERTY(QVariant number READ number WRITE setNumber NOTIFY changed)
    Q_PROPERTY(double least MEMBER m_least NOTIFY changed)
    Q_PROPERTY(double most MEMBER m_most NOTIFY changed)
    /// With them a single comma or point is always the decimal one.
    Q_PROPERTY(bool decimals MEMBER m_decimals NOTIFY changed)

public:
    TypedNumber() : TypedValue(QVariant()) {}

    QVariant number() const { return value(); }
    void setNumber(const QVariant &number);

protected:
    QString write(const QVariant &value) const override;
    Problem read(const QString &text, QVariant &value) const override;

private:
    double m_least = 0;
    double m_most = std::numeric_limits<int>::max();
    bool m_decimals = false;
};

/// Day, month and year with any sign between them or, in full, with none: "3/4/27", "03042027". Without a year it is
/// today's. Invalid when there is no such day.
QDate parseTypedDate(const QString &text, const QDate &today);

/// "9", "930", "9:30" or "9.30 hs".
QTime parseTypedTime(const QString &text);
