#pragma once

#include "rows.h"
#include "screenstate.h"

#include <QGuiApplication>
#include <QQmlEngine>
#include <QUrl>

/// A file or folder as a person sees it.
struct FolderEntry {
    Q_GADGET
    QML_VALUE_TYPE(folderEntry)
    Q_PROPERTY(QString path MEMBER id CONSTANT)
    Q_PROPERTY(QString name MEMBER name CONSTANT)
    Q_PROPERTY(QString icon MEMBER icon CONSTANT)
    Q_PROPERTY(QUrl picture READ picture CONSTANT)
    Q_PROPERTY(QString size MEMBER size CONSTANT)
    Q_PROPERTY(QString modified MEMBER modified CONSTANT)

public:
    QString id; ///< its path
    QString name;
    QString icon;
    bool isFolder = true;
    QString size;
    QString modified;

    QUrl picture() const { return icon == "image" ? QUrl::fromLocalFile(id) : QUrl(); }
    bool operator==(const FolderEntry &) const = default;
};

/// The program's own file dialog, for desktops that bring none. It is asked, and answers, as Qt's FileDialog is.
class FileDialogState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(FileMode fileMode MEMBER m_mode NOTIFY changed)
    Q_PROPERTY(QStringList nameFilters MEMBER m_filters NOTIFY changed)
    Q_PROPERTY(QUrl currentFolder READ currentFolder WRITE setCurrentFolder NOTIFY changed)
    Q_PROPERTY(QUrl selectedFile READ selectedFile WRITE setSelectedFile NOTIFY changed)
    Q_PROPERTY(QList<QUrl> selectedFiles READ selectedFiles NOTIFY changed)

    Q_PROPERTY(QList<FolderEntry> places READ places CONSTANT)
    Q_PROPERTY(QString folder READ folder NOTIFY changed)
    Q_PROPERTY(QAbstractItemModel *entries READ entries CONSTANT)
    Q_PROPERTY(QStringList selection MEMBER m_selection NOTIFY changed)
    Q_PROPERTY(QString name MEMBER m_name NOTIFY changed)
    Q_PROPERTY(bool loading MEMBER m_loading NOTIFY changed)
    Q_PROPERTY(QString note MEMBER m_note NOTIFY changed)

public:
    enum FileMode { OpenFile, OpenFiles, SaveFile, OpenFolder };
    Q_ENUM(FileMode)

    QUrl currentFolder() const { return QUrl::fromLocalFile(m_folder); }
    void setCurrentFolder(const QUrl &folder) { m_folder = folder.toLocalFile(); }
    QUrl selectedFile() const { return selectedFiles().value(0); }
    void setSelectedFile(const QUrl &file);
    QList<QUrl> selectedFiles() const;

    static QList<FolderEntry> places();
    QString folder() const { return m_folder; }
    QAbstractItemModel *entries() { return &m_entries; }

    Q_INVOKABLE void open(const QString &folder);
    /// Lists the open folder, with the files that one of the name filters lets through.
    Q_INVOKABLE void list(int filter = 0);

    /// Selects a row, or with Control and Shift several where several can be chosen.
    Q_INVOKABLE void select(int row, int modifiers = Qt::NoModifier);
    Q_INVOKABLE void selectAll();
    Q_INVOKABLE void click(int row) { select(row, QGuiApplication::keyboardModifiers()); }
    /// The first row whose name begins so, or -1.
    Q_INVOKABLE int find(const QString &start) const;

    /// These give what is in the way, or nothing.
    /// Opens the selected folder, or goes on with the selected files; without any with this row.
    Q_INVOKABLE QString activate(int row);
    /// Goes on with what is selected, or with the name to save.
    Q_INVOKABLE QString accept();
    Q_INVOKABLE QString acceptTyped(const QString &path);

Q_SIGNALS:
    /// The row is that of the folder that the person comes from, or the first one.
    void listed(int row);
    void accepted();

private:
    Task<> read();
    bool openSelected();

    FileMode m_mode = OpenFile;
    QStringList m_filters;
    QStringList m_patterns;
    QString m_folder;
    QString m_left; ///< the folder that was open before
    Rows<FolderEntry> m_entries;
    QStringList m_selection;
    int m_anchor = 0; ///< where a selection with Shift begins
    QString m_name;
    bool m_loading = false;
    QString m_note; ///< in place of entries, when there are none
    Newest m_read = 0;
};
