/*
 * Holds a draft and the document it began with; start() has to come before save(), which emits
 * saved() also when there was nothing to change.
 */
#pragma once

#include "forumdraft.h"

/// Changes a post that is in a forum already.
class ForumPostEditorState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(ForumDraft *draft READ draft CONSTANT)
    Q_PROPERTY(Action saving READ saving NOTIFY changed)

public:
    ForumDraft *draft() { return &m_draft; }
    const Action &saving() const { return m_saving; }

    Q_INVOKABLE void start(const ForumPost &post, const QString &courseId);
    Q_INVOKABLE void save() { runDetached(saveChanges()); }

Q_SIGNALS:
    void saved();

private:
    Task<> saveChanges();

    ForumPost m_post;
    QString m_courseId;
    // The draft's document right after start().
    QJsonArray m_before;
    ForumDraft m_draft;
    Action m_saving;
};
