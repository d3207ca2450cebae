#pragma once

#include <QJsonObject>
#include <QObject>
#include <QStringList>

/// What the program remembers on this computer. A value is a bool, a number, a text or a list of texts.
class Preferences : public QObject {
    Q_OBJECT

public:
    Preferences();

    /// The kept value, or the fallback when there is none of this type.
    template <class T> T get(const QString &key, const T &fallback = {}) const { return read(m_values.value(key), fallback); }

    /// Keeps a value and writes the file before it returns. When that fails the value holds for this run.
    void set(const QString &key, const QJsonValue &value);
    void set(const QString &key, const QStringList &texts);
    void remove(const QString &key);
    /// Whether the file has all of it.
    bool areKept() const { return m_kept; }

private:
    static bool read(const QJsonValue &value, bool fallback) { return value.toBool(fallback); }
    static double read(const QJsonValue &value, double fallback) { return value.toDouble(fallback); }
    static QString read(const QJsonValue &value, const QString &fallback) { return value.toString(fallback); }
    static QStringList read(const QJsonValue &value, const QStringList &fallback);
    void save();

    QJsonObject m_values;
    bool m_kept = true;
};

Preferences &preferences();
