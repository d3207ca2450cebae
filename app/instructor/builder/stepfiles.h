#pragma once

#include "lookup.h"
#include "storedfile.h"

/// What goes with a step, or with the course as a whole, beyond the files and folders that its settings name.
class StepFilesState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString courseId MEMBER m_courseId NOTIFY changed)
    Q_PROPERTY(QString courseName MEMBER m_courseName NOTIFY changed)
    Q_PROPERTY(QString stepId MEMBER m_stepId NOTIFY changed)
    Q_PROPERTY(QList<StoredFile> older MEMBER m_older NOTIFY changed)
    Q_PROPERTY(bool foldersRefused MEMBER m_foldersRefused NOTIFY changed)
    Q_PROPERTY(Action adding READ adding NOTIFY changed)
    Q_PROPERTY(Action removing READ removing NOTIFY changed)

public:
    StepFilesState();

    /// With `folders` also whether the course may have synced ones.
    Q_INVOKABLE void start(bool folders);
    const Action &adding() const { return m_adding; }
    const Action &removing() const { return m_removing; }

    /// Has the person choose files of this computer. They go into the course's folder, and into the step once they are there,
    /// also when another one is open by then.
    Q_INVOKABLE void upload();
    /// Deletes an older upload for good.
    Q_INVOKABLE void removeOlder(const QString &fileId);

    Q_INVOKABLE static QString sizeText(double bytes) { return fileSizeText(qint64(bytes)); }

private:
    Task<QList<StoredFile>> loadOlder() const;
    Task<> pickAndUpload();
    static Task<> send(QStringList paths, QString courseId, QString courseName, QString stepId);
    Task<> deleteOlder(QString fileId);

    QString m_courseId;
    QString m_courseName;
    QString m_stepId; ///< empty for the course's own files
    QList<StoredFile> m_older; ///< stored for the step itself, before there were resources
    LookUp m_olderLookUp;
    bool m_foldersRefused = false;
    LookUp m_foldersLookUp;
    Action m_adding;
    Action m_removing;
};
