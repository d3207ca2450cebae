#include "sections.h"

#include "navigator.h"

#include <QDirIterator>
#include <QFile>
#include <QJsonDocument>
#include <QJsonObject>

static QHash<QString, Section> readSections()
{
    QHash<QString, Section> sections;
    for (QDirIterator lists(":/sections", QDir::Files, QDirIterator::Subdirectories); lists.hasNext();) {
        QFile list(lists.next());
        if (!list.open(QFile::ReadOnly))
            continue;
        const QJsonObject entries = QJsonDocument::fromJson(list.readAll()).object();
        for (auto entry = entries.begin(); entry != entries.end(); ++entry) {
            QVariantMap properties = entry->toObject().toVariantMap();
            const QString screen = entry->isString() ? entry->toString() : properties.take("screen").toString();
            if (sections.contains(entry.key()))
                qFatal("Two screens are listed for the section %s.", qPrintable(entry.key()));
            sections[entry.key()] = {screenUrl(screen + ".qml"), properties};
        }
    }
    return sections;
}

Section findSection(const QString &key, Role role)
{
    static const QHash<QString, Section> sections = readSections();
    const auto own = sections.constFind(key + ':' + roleCode(role));
    return own != sections.constEnd() ? *own : sections.value(key, {screenUrl("ComingSectionScreen.qml"), {}});
}
