#pragma once

#include "screenstate.h"
#include "storedfile.h"

/// The picture of a chapter while it is being changed. One that is on its way still arrives when the chapter is left.
class ChapterPictureState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString courseId MEMBER m_courseId REQUIRED)
    Q_PROPERTY(QString chapterId MEMBER m_chapterId REQUIRED)
    Q_PROPERTY(Action changing READ changing NOTIFY changed)

public:
    const Action &changing() const { return m_changing; }
    /// Has the person choose a file of this computer.
    Q_INVOKABLE void choose() { runDetached(pick()); }
    Q_INVOKABLE void useStoredFile(const StoredFile &file);

private:
    Task<> pick();
    static Task<> bring(QPointer<ChapterPictureState> state, QString courseId, QString chapterId, Task<QString> picture);

    QString m_courseId;
    QString m_chapterId;
    Action m_changing;
};
