/*
 * Connects the program with the desktop: file dialogs, clipboard, downloads folder, web pages and
 * mail. Callers get the interface from outside(), which is System unless replaceOutside() has put
 * another in its place. System's pickers each create a SystemDialog, wait for run() and read the
 * chosen paths from it only when the user agreed.
 */
#include "outside.h"

#include "nextsignal.h"
#include "platform.h"

#include <QClipboard>
#include <QDir>
#include <QGuiApplication>
#include <QQmlComponent>
#include <QQmlEngine>
#include <QQuickWindow>
#include <QStandardPaths>

namespace {

/// One dialog of Qt Quick, given as its QML, over the window in use.
class SystemDialog : public QObject {
    Q_OBJECT

public:
    // Leaves m_dialog empty when no window has a QML engine or the QML can't be created. run()
    // then answers as if the user had cancelled.
    SystemDialog(const QByteArray &dialog, const QVariantMap &properties)
    {
        QWindow *window = QGuiApplication::focusWindow();
        // The window in focus may be missing or not be one of Qt Quick. Then the last visible
        // top-level window with an engine is taken.
        if (!qobject_cast<QQuickWindow *>(window) || !qmlEngine(window)) {
            for (QWindow *other : QGuiApplication::topLevelWindows()) {
                if (other->isVisible() && qmlEngine(other))
                    window = other;
            }
        }
        QQmlEngine *engine = window ? qmlEngine(window) : nullptr;
        if (!engine)
            return;
        QQmlComponent component(engine);
        component.setData("import QtQuick.Dialogs\n" + dialog, {});
        m_dialog.reset(component.createWithInitialProperties(properties));
        if (!m_dialog) {
            qWarning().noquote() << component.errorString();
            return;
        }
        m_dialog->setProperty("parentWindow", QVariant::fromValue(window));
        // The dialog's type is known only from the QML, so its signals are connected by name.
        connect(m_dialog.get(), SIGNAL(accepted()), this, SLOT(accept()));
        connect(m_dialog.get(), SIGNAL(rejected()), this, SIGNAL(ended()));
    }

    /// Whether the user agreed.
    Task<bool> run()
    {
        if (!m_dialog)
            co_return false;
        QMetaObject::invokeMethod(m_dialog.get(), "open");
        // The waiting coroutine holds the dialog as a local object, so it lives until the answer
        // has been read and goes away with it.
        co_await nextSignal(this, &SystemDialog::ended);
        co_return m_accepted;
    }

    // Only for use after run() has given true, as there may be no dialog otherwise.
    QVariant value(const char *property) const { return m_dialog->property(property); }

Q_SIGNALS:
    void ended();

private Q_SLOTS:
    void accept()
    {
        // Set before the signal, because run() reads it when ended() wakes it. A rejected dialog
        // emits ended() directly and leaves it false.
        m_accepted = true;
        Q_EMIT ended();
    }

private:
    std::unique_ptr<QObject> m_dialog;
    bool m_accepted = false;
};

class System : public Outside {
    Q_DECLARE_TR_FUNCTIONS(Outside)

public:
    void revealInExplorer(const QString &path) override { Platform::revealFile(path); }

    Task<QString> pickFile(QString title, QStringList nameFilters) override
    {
        SystemDialog dialog("FileDialog {}", {{"title", title}, {"nameFilters", nameFilters}});
        co_return co_await dialog.run() ? dialog.value("selectedFile").toUrl().toLocalFile() : QString();
    }

    Task<QStringList> pickFiles(QString title, QStringList nameFilters) override
    {
        // Cancelling gives an empty list.
        SystemDialog dialog(
            "FileDialog { fileMode: FileDialog.OpenFiles }", {{"title", title}, {"nameFilters", nameFilters}});
        QStringList paths;
        if (co_await dialog.run()) {
            for (const QUrl &file : dialog.value("selectedFiles").value<QList<QUrl>>())
                paths.append(file.toLocalFile());
        }
        co_return paths;
    }

    Task<QString> pickFolder(QString title) override
    {
        SystemDialog dialog("FolderDialog {}", {{"title", title}});
        co_return co_await dialog.run() ? dialog.value("selectedFolder").toUrl().toLocalFile() : QString();
    }

    Task<QString> pickSavePath(QString title, QString suggestedName) override
    {
        // With "report.pdf" suggested, a typed "march" becomes "march.pdf", while "march.PDF"
        // stays as it is.
        const QString suffix = '.' + QFileInfo(suggestedName).suffix();
        QDir().mkpath(downloadsFolder()); // a new account may have none yet
        QFileInfo file(QDir(downloadsFolder()), suggestedName);
        // Goes round again when the user declines to replace a file. The dialog then opens with
        // the name chosen last, since file has been set to it. Cancelling the file dialog itself
        // ends with an empty path.
        for (;;) {
            SystemDialog dialog(
                "FileDialog { fileMode: FileDialog.SaveFile; options: FileDialog.DontConfirmOverwrite }",
                {{"title", title}, {"acceptLabel", tr("Guardar")},
                    {"selectedFile", QUrl::fromLocalFile(file.filePath())}});
            if (!co_await dialog.run())
                co_return {};
            // Qt's own dialog gives a typed name as a plain path, adds no suffix and replaces a file without asking.
            const QUrl chosen = dialog.value("selectedFile").toUrl();
            const QString path = chosen.isLocalFile() ? chosen.toLocalFile() : chosen.toString();
            file.setFile(path.endsWith(suffix, Qt::CaseInsensitive) ? path : path + suffix);
            // Checked only now that the suffix is on: "march" may be free while "march.pdf"
            // exists. This is why the dialog's own question is switched off above.
            if (!file.exists())
                co_return file.filePath();
            SystemDialog question("MessageDialog { buttons: MessageDialog.Yes | MessageDialog.No }",
                {{"title", title}, {"text", tr("Ya existe \"%1\". ¿Querés reemplazarlo?").arg(file.fileName())}});
            if (co_await question.run())
                co_return file.filePath();
        }
    }

    void copyText(const QString &text) override { QGuiApplication::clipboard()->setText(text); }
    QString downloadsFolder() override { return QStandardPaths::writableLocation(QStandardPaths::DownloadLocation); }

protected:
    bool open(const QUrl &url) override { return Platform::openUrl(url); }
};

// Not owned: whoever sets it keeps it alive as long as it is in use.
Outside *replacement = nullptr;

}

// Other schemes, such as "file", and addresses without a host give false and never reach open().
bool Outside::openWebPage(const QUrl &url)
{
    return (url.scheme() == "https" || url.scheme() == "http") && !url.host().isEmpty() && open(url);
}

bool Outside::openMail(const QUrl &url)
{
    return url.scheme() == "mailto" && open(url);
}

// Asks for the replacement at each call, so a change takes effect at once for callers that don't
// keep the reference.
Outside &outside()
{
    static System system;
    return replacement ? *replacement : system;
}

// A null pointer brings the system's own back.
void replaceOutside(Outside *other)
{
    replacement = other;
}

#include "outside.moc"
