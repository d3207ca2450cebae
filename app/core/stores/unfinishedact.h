#pragma once

#include <QPointer>

class UnfinishedActs;

/// Something that the person has asked for and that goes on though its page is left. The sign-out and the program's end wait a
/// moment for it, and ask before they leave it undone:
///
///     const UnfinishedAct act(course.name);
class UnfinishedAct {
public:
    /// What it is about, as the question calls it.
    explicit UnfinishedAct(const QString &name);
    ~UnfinishedAct();
    Q_DISABLE_COPY_MOVE(UnfinishedAct)

private:
    QPointer<UnfinishedActs> m_all;
};
