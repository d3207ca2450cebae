#pragma once

#include "onedrive.h"
#include "screenstate.h"

/// Goes through the folders of the cloud drive to choose the one that is copied.
class OneDriveFolders : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QStringList path READ path NOTIFY changed)
    Q_PROPERTY(QString folder READ folder NOTIFY changed)
    Q_PROPERTY(bool isTop READ isTop NOTIFY changed)
    Q_PROPERTY(QList<OneDriveFolder> folders READ folders NOTIFY changed)
    Q_PROPERTY(int fileCount READ fileCount NOTIFY changed)
    Q_PROPERTY(bool isCut READ isCut NOTIFY changed)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(Action choosing READ choosing NOTIFY changed)

public:
    OneDriveFolders() { goUpTo(0); }

    /// The names from the top of the drive down to the open folder.
    QStringList path() const;
    QString folder() const { return m_reading.loaded ? m_listing.folder.name : path().last(); }
    bool isTop() const { return m_reading.loaded ? m_listing.isTop : m_trail.isEmpty(); }
    const QList<OneDriveFolder> &folders() const { return m_listing.folders; }
    int fileCount() const { return m_listing.fileCount; }
    bool isCut() const { return m_listing.isCut; }
    const Reading &reading() const { return m_reading; }
    const Action &choosing() const { return m_choosing; }

    Q_INVOKABLE void open(const OneDriveFolder &folder);
    Q_INVOKABLE void goUpTo(int depth);
    Q_INVOKABLE void reload();
    /// Ends with chosen().
    Q_INVOKABLE void choose();

Q_SIGNALS:
    void chosen(const QString &name);

private:
    Task<> setRoot();

    QList<OneDriveFolder> m_trail; ///< below the top
    OneDriveListing m_listing;
    Reading m_reading;
    Action m_choosing;
};
