/*
 * Holds the preferences as one JSON object in memory and writes the whole of it to
 * preferences.json on each change. The constructor reads the file; one that holds no JSON object
 * is moved aside, and the preferences start empty.
 */
#include "preferences.h"

#include "applog.h"
#include "datafolder.h"
#include "shared.h"

#include <QFile>
#include <QJsonArray>
#include <QJsonDocument>

static QString path()
{
    return dataFolder().filePath("preferences.json");
}

Preferences::Preferences()
{
    QFile file(path());
    if (!file.exists())
        return;
    const bool opened = file.open(QIODevice::ReadOnly);
    const QJsonDocument document = QJsonDocument::fromJson(file.readAll());
    if (document.isObject()) {
        m_values = document.object();
        return;
    }
    const QString aside = path() + ".broken";
    // QFile::rename() doesn't overwrite, so an earlier broken file has to go first. Only the
    // latest is kept.
    QFile::remove(aside);
    const bool kept = QFile::rename(path(), aside);
    writeAppLog("las preferencias no se pueden leer" + (opened ? QString() : ": " + file.errorString()) +
        (kept ? "; el archivo quedó en " + aside : QString()));
}

void Preferences::set(const QString &key, const QJsonValue &value)
{
    // An equal value is skipped only if the last save worked; after a failed one, setting it again
    // is another try.
    if (m_kept && m_values.value(key) == value)
        return;
    m_values[key] = value;
    save();
}

void Preferences::set(const QString &key, const QStringList &texts)
{
    set(key, QJsonValue(QJsonArray::fromStringList(texts)));
}

void Preferences::remove(const QString &key)
{
    if (m_values.contains(key)) {
        m_values.remove(key);
        save();
    }
}

QStringList Preferences::read(const QJsonValue &value, const QStringList &fallback)
{
    // An empty array is a valid answer and gives an empty list, not the fallback.
    if (!value.isArray())
        return fallback;
    QStringList texts;
    for (const QJsonValue &text : value.toArray())
        texts.append(text.toString());
    return texts;
}

void Preferences::save()
{
    const QString error = keepFile(path(), QJsonDocument(m_values).toJson());
    m_kept = error.isEmpty();
    if (!m_kept)
        writeAppLog("las preferencias no se pueden guardar: " + error);
}

Preferences &preferences()
{
    return shared<Preferences>();
}

#include "moc_preferences.cpp"
