/*
 * Does what reaches beyond the program: picking and saving files, the clipboard, and opening
 * links. System describes each dialog in a line of QML, so the desktop's dialogs and the program's
 * own go through the same OpenDialog, which opens one, waits until it is no longer visible and
 * tells whether it was accepted. UsualFolder chooses where a dialog starts and remembers where the
 * last one ended. Callers reach System through outside(), unless replaceOutside() has put another
 * object in its place.
 */
#include "outside.h"

#include "authclient.h"
#include "backendclient.h"
#include "downloads.h"
#include "nextsignal.h"
#include "platform.h"
#include "preferences.h"

#include <QClipboard>
#include <QDir>
#include <QGuiApplication>
#include <QMimeDatabase>
#include <QQmlComponent>
#include <QQmlEngine>
#include <QQuickItem>
#include <QQuickWindow>
#include <QStandardPaths>

namespace {

/// One dialog, given as its QML, over the window in use.
class OpenDialog : public QObject {
    Q_OBJECT

public:
    OpenDialog(const QByteArray &dialog, const QVariantMap &properties)
    {
        auto *window = qobject_cast<QQuickWindow *>(QGuiApplication::focusWindow());
        if (!window || !qmlEngine(window)) {
            // Without a focused QML window the last visible one in the list is used. If there is
            // no window at all, m_dialog stays empty and run() gives false at once.
            for (QWindow *other : QGuiApplication::topLevelWindows()) {
                if (other->isVisible() && qmlEngine(other))
                    window = qobject_cast<QQuickWindow *>(other);
            }
        }
        if (!window)
            return;
        // Taken before the dialog opens, since that moves the focus; run() gives it back.
        m_focused = window->activeFocusItem();
        QQmlComponent component(qmlEngine(window));
        component.setData(dialog, {});
        // The properties are set as part of the creation, so title, mode and folder are there
        // before the dialog is complete.
        m_dialog.reset(component.createWithInitialProperties(properties));
        if (!m_dialog) {
            qWarning().noquote() << component.errorString();
            return;
        }
        // A window of its own, or one within this window.
        m_dialog->setProperty("parentWindow", QVariant::fromValue<QWindow *>(window));
        // Setting a property that an object doesn't declare merely adds a dynamic one, so both are
        // set without asking which kind of dialog this is.
        m_dialog->setProperty("parent", QVariant::fromValue(window->contentItem()));
        // What one person was about to pick or save is nothing for the next.
        connect(&backend().auth(), &AuthClient::stateChanged, this, [this](AuthClient::Event event) {
            // Closing turns visible off, which ends run(); as nobody accepted, the caller gets
            // false.
            if (event == AuthClient::Event::SignedOut)
                QMetaObject::invokeMethod(m_dialog.get(), "close");
        });
        // The dialog's type is known only from its QML, so its signals are connected by name. The
        // slots have to keep these names and stay declared as slots, or the connection fails only
        // when the program runs.
        connect(m_dialog.get(), SIGNAL(accepted()), this, SLOT(accept()));
        connect(m_dialog.get(), SIGNAL(visibleChanged()), this, SLOT(notice()));
    }

    /// Whether the user agreed.
    Task<bool> run()
    {
        if (!m_dialog)
            co_return false;
        QMetaObject::invokeMethod(m_dialog.get(), "open");
        co_await nextSignal(this, &OpenDialog::ended);
        if (m_focused)
            m_focused->forceActiveFocus();
        co_return m_accepted;
    }

    // Only for use after run() gave true: without a window, or with QML that doesn't load, there
    // is no m_dialog to ask.
    QVariant value(const char *property) const { return m_dialog->property(property); }

Q_SIGNALS:
    void ended();

private Q_SLOTS:
    // Only takes note; run() gives the answer once the dialog has gone.
    void accept() { m_accepted = true; }
    // visibleChanged comes on opening as well, so only the change to hidden ends the wait.
    void notice()
    {
        if (!value("visible").toBool())
            Q_EMIT ended();
    }

private:
    std::unique_ptr<QObject> m_dialog;
    // The item may be destroyed while the dialog is open, and then this becomes null.
    QPointer<QQuickItem> m_focused;
    bool m_accepted = false;
};

/// Where files of one kind are picked or saved.
struct UsualFolder {
    QString key; ///< of the folder of the last time
    QString otherwise;

    QUrl url() const
    {
        // An empty path is tested for by itself because QDir takes it for the current directory,
        // which exists. A remembered folder that is gone, say on a drive that was unplugged, gives
        // way to the usual one, and that one to the home folder.
        const QString last = preferences().get<QString>(key);
        const QString folder = !last.isEmpty() && QDir(last).exists() ? last : otherwise;
        return QUrl::fromLocalFile(QDir(folder).exists() ? folder : QDir::homePath());
    }
    // Keeps the folder that contains the path. For a picked folder that is its parent:
    // "/data/photos" leaves "/data".
    void remember(const QString &file) const { preferences().set(key, QFileInfo(file).path()); }
};

UsualFolder usualFolder(const QStringList &nameFilters)
{
    static const QRegularExpression firstEnding("\\*(\\.\\w+)");
    // The first ending decides: "Imágenes (*.png *.jpg)" makes "x.png", which is image/png and
    // leads to the pictures. Without filters the example is a bare "x", and the documents are
    // used.
    const QString example = 'x' + firstEnding.match(nameFilters.join(' ')).captured(1);
    const QString type = QMimeDatabase().mimeTypeForFile(example, QMimeDatabase::MatchExtension).name();
    if (type.startsWith("image/"))
        return {"folder_pictures", QStandardPaths::writableLocation(QStandardPaths::PicturesLocation)};
    if (type.startsWith("video/"))
        return {"folder_videos", QStandardPaths::writableLocation(QStandardPaths::MoviesLocation)};
    return {"folder_files", QStandardPaths::writableLocation(QStandardPaths::DocumentsLocation)};
}

class System : public Outside {
    Q_DECLARE_TR_FUNCTIONS(Outside)

public:
    void revealInExplorer(const QString &path) override { Platform::revealFile(path); }

    Task<QString> pickFile(QString title, QStringList nameFilters) override
    {
        // A cancelled dialog gives an empty list, which value(0) turns into an empty path.
        co_return (co_await open(OpenFile, title, nameFilters)).value(0);
    }

    Task<QStringList> pickFiles(QString title, QStringList nameFilters) override { return open(OpenFiles, title, nameFilters); }

    Task<QString> pickFolder(QString title) override
    {
        const UsualFolder usual = usualFolder({});
        OpenDialog dialog(m_module + "FolderDialog {}", {{"title", title}, {"currentFolder", usual.url()}});
        if (!co_await dialog.run())
            co_return {};
        const QString folder = dialog.value("selectedFolder").toUrl().toLocalFile();
        usual.remember(folder);
        co_return folder;
    }

    Task<QString> pickSavePath(QString title, QString suggestedName) override
    {
        QDir().mkpath(downloadsFolder()); // a new account may have none yet
        const UsualFolder usual{"folder_saved", downloadsFolder()};
        // "informe.pdf" gives the suffix ".pdf" and the filter "PDF (*.pdf)".
        const QString suffix = '.' + QFileInfo(suggestedName).suffix();
        const QStringList filters{suffix.mid(1).toUpper() + " (*" + suffix + ')'};
        QFileInfo file(QDir(usual.url().toLocalFile()), cleanFileName(suggestedName));
        // Goes round until the name is free or may be replaced. file lives outside the loop, so
        // after a refusal the next dialog begins with the name just chosen.
        do {
            OpenDialog dialog(m_fileDialog,
                {{"title", title}, {"fileMode", SaveFile}, {"nameFilters", filters},
                    {"selectedFile", QUrl::fromLocalFile(file.filePath())}});
            if (!co_await dialog.run())
                co_return {};
            const QString path = dialog.value("selectedFile").toUrl().toLocalFile();
            // The suffix has to be added before exists() is asked: a typed "informe" becomes
            // "informe.pdf", and that is the file that could be lost. "informe.PDF" is kept as it
            // is.
            file.setFile(path.endsWith(suffix, Qt::CaseInsensitive) ? path : path + suffix);
        } while (file.exists() && !co_await mayReplace(file.fileName()));
        usual.remember(file.filePath());
        co_return file.filePath();
    }

    void copyText(const QString &text) override { QGuiApplication::clipboard()->setText(text); }
    QString downloadsFolder() override { return QStandardPaths::writableLocation(QStandardPaths::DownloadLocation); }

protected:
    bool open(const QUrl &url) override { return Platform::openUrl(url); }

private:
    // FileDialogState::FileMode begins with the same three in the same order, so it has to change
    // along with these.
    enum { OpenFile, OpenFiles, SaveFile }; // as in Qt's FileDialog

    Task<QStringList> open(int mode, QString title, QStringList nameFilters)
    {
        const UsualFolder usual = usualFolder(nameFilters);
        OpenDialog dialog(
            m_fileDialog, {{"title", title}, {"fileMode", mode}, {"nameFilters", nameFilters}, {"currentFolder", usual.url()}});
        if (!co_await dialog.run())
            co_return {};
        QStringList paths;
        for (const QUrl &file : dialog.value("selectedFiles").value<QList<QUrl>>())
            paths.append(file.toLocalFile());
        usual.remember(paths.value(0));
        co_return paths;
    }

    /// Asked here, since a dialog doesn't know of the suffix that its name still gets.
    Task<bool> mayReplace(QString name)
    {
        OpenDialog question("import Tavello\nDialog { danger: true }",
            {{"title", tr("¿Reemplazar el archivo?")}, {"acceptText", tr("Reemplazar")},
                {"text", tr("Ya existe \"%1\". Si lo reemplazás, se pierde lo que hay en él.").arg(name)}});
        co_return co_await question.run();
    }

    // The desktop's own dialogs, or the program's, which are asked in the same way.
    const bool m_native = Platform::hasFileDialogs();
    // Members are initialised in the order of their declaration, so m_native must stay above
    // m_module, and both above m_fileDialog.
    const QByteArray m_module = m_native ? "import QtQuick.Dialogs\n" : "import Tavello\n";
    // Without DontConfirmOverwrite the desktop's dialog could ask about replacing too, and the
    // person would answer twice.
    const QByteArray m_fileDialog =
        m_module + (m_native ? "FileDialog { options: FileDialog.DontConfirmOverwrite }" : "FileDialog {}");
};

Outside *replacement = nullptr;

}

bool Outside::openWebPage(const QUrl &url)
{
    return (url.scheme() == "https" || url.scheme() == "http") && !url.host().isEmpty() && open(url);
}

bool Outside::openMail(const QUrl &url)
{
    return url.scheme() == "mailto" && open(url);
}

Outside &outside()
{
    // Built on the first call, even when a replacement is what the caller gets.
    static System system;
    return replacement ? *replacement : system;
}

void replaceOutside(Outside *other)
{
    // The object isn't owned here: it must live for as long as it is set. A null pointer brings
    // back System.
    replacement = other;
}

#include "outside.moc"
