/*
 * Reads the lists of sections from the resources under :/sections and answers which screen,
 * permissions and way back belong to a key. The lists are read once, at the first question, and
 * kept for the rest of the run. Mistakes in them, such as a key listed twice, end the program at
 * that moment.
 */
#include "sections.h"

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
            // take() removes what is meant for the Section itself; whatever remains is handed to
            // the screen as its properties.
            QVariantMap properties = entry->toObject().toVariantMap();
            const QString screen = properties.take("screen").toString();
            const QString permission = properties.take("permission").toString();
            if (sections.contains(entry.key()))
                qFatal("Two screens are listed for the section %s.", qPrintable(entry.key()));
            if (permission.isEmpty())
                qFatal("The section %s doesn't say which permission it needs, \"any\" or \"none\".", qPrintable(entry.key()));
            const QString parent = properties.take("parent").toString();
            const bool needsPayment = properties.take("paid").toBool();
            const bool toOpener = properties.take("toOpener").toBool();
            // "none" gives no keys and isn't of the institution, "any" gives no keys but is, and
            // another value becomes the one key needed.
            sections[entry.key()] = {.screen = screen + ".qml",
                .ofInstitution = permission != "none",
                .needsPayment = needsPayment,
                .permissions = permission == "none" || permission == "any" ? QStringList() : QStringList{permission},
                .parent = parent,
                .toOpener = toOpener,
                .properties = properties};
        }
    }
    return sections;
}

const QHash<QString, Section> &listedSections()
{
    static const QHash<QString, Section> sections = readSections();
    return sections;
}

std::optional<Section> findListedSection(const QString &key, Role role)
{
    const QHash<QString, Section> &sections = listedSections();
    // The role's own entry has to be tried first: "stats:org_admin" wins over "stats", which
    // serves the other roles.
    for (const QString &listed : {key + ':' + roleCode(role), key}) {
        if (const auto section = sections.constFind(listed); section != sections.constEnd())
            return *section;
    }
    return {};
}

Section findSection(const QString &key, Role role)
{
    return findListedSection(key, role).value_or(Section{.screen = "ComingSectionScreen.qml"});
}

PermissionDecision sectionPermissionDecision(const QString &key, Role role)
{
    return permissionDecisionForKeys(findSection(key, role).permissions);
}
