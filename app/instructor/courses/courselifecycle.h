#pragma once

#include "screenstate.h"
#include "shared.h"

/// Archives courses, throws them away, brings them back, and takes back an offer to an institution. It says by itself how
/// that went. While one of these is under way for a course, the same can't be started again.
class CourseLifecycle : public FlowOwner {
    Q_OBJECT

public:
    enum Step { Archive, Restore, Trash, Recover };

    void go(const QString &courseId, Step step) { runDetached(change(courseId, step)); }
    Task<> withdraw(QString agreementId);

private:
    friend CourseLifecycle &shared<CourseLifecycle>();
    CourseLifecycle() = default;

    Task<> change(QString courseId, Step step);
};
