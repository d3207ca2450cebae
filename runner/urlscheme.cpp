/*
 * Registers the program for its links by way of two files of the user's, a launcher entry and the
 * desktop's list of default programs. Both go through change(), which works out the new text from
 * the old and writes only when they differ. desktopEntry() builds its text from nothing, while
 * withUrlScheme() keeps the other entries.
 */
#include "urlscheme.h"

#include "nativelog.h"
#include "replacefile.h"

#include <QDir>
#include <QStandardPaths>

static void change(const QString &path, const std::function<QString(const QString &)> &changed)
{
    QFile file(path);
    // A missing file counts as empty text, and is then created.
    const QString before = file.open(QIODevice::ReadOnly) ? QString::fromUtf8(file.readAll()) : QString();
    const QString after = changed(before);
    if (after == before)
        return;
    QDir().mkpath(QFileInfo(path).path());
    if (const QString error = replaceFile(path, after.toUtf8()); !error.isEmpty())
        writeNativeLog("no se pudo registrar tavello:// en " + path + ": " + error);
}

void registerUrlScheme(const QString &program)
{
    const QString applications = QStandardPaths::writableLocation(QStandardPaths::ApplicationsLocation);
    const QString settings = QStandardPaths::writableLocation(QStandardPaths::GenericConfigLocation);
    change(applications + "/tavello.desktop", [&](const QString &) { return desktopEntry(program); });
    change(settings + "/mimeapps.list", withUrlScheme);
}

QString desktopEntry(const QString &program)
{
    // Escaped twice: as a quoted argument, and as a text of the file.
    QString command;
    // A $ gets two backslashes in front, a backslash becomes four, and a percent sign is doubled.
    // Reading the file halves the backslashes, and unquoting the argument removes the one that is
    // left.
    for (const QChar c : program) {
        if (c == '%')
            command += '%';
        else if (c == '\\')
            command += "\\\\\\";
        else if (c == '"' || c == '`' || c == '$')
            command += "\\\\";
        command += c;
    }
    return "[Desktop Entry]\n"
           "Type=Application\n"
           "Name=Tavello\n"
           "Exec=\"" +
        command +
        "\" %u\n"
        "MimeType=x-scheme-handler/tavello;\n"
        "StartupNotify=true\n" // or the desktop gives no token to come to the front with
        "NoDisplay=true\n";
}

QString withUrlScheme(const QString &mimeApps)
{
    const QString group = "[Default Applications]";
    const QString key = "x-scheme-handler/tavello=";
    QStringList lines = mimeApps.split('\n');
    qsizetype start = lines.indexOf(group);
    if (start < 0) {
        // split() gives at least one element, even for empty text, so last() is valid here.
        if (lines.last().isEmpty())
            lines.removeLast();
        start = lines.size();
        // The empty element stays behind the inserted key and makes the joined text end with a
        // newline.
        lines << group << "";
    }
    // Stops at the next group, since the same key may also stand in another one with another
    // meaning.
    for (qsizetype i = start + 1; i < lines.size() && !lines[i].startsWith('['); ++i) {
        if (lines[i].startsWith(key)) {
            lines[i] = key + "tavello.desktop";
            return lines.join('\n');
        }
    }
    lines.insert(start + 1, key + "tavello.desktop");
    return lines.join('\n');
}
