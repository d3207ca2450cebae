#pragma once

#include "assignmentsubmission.h"

/// The hand-ins whose pages are open, and those that end what the student asked for after a look elsewhere.
class HandIns : public UserStore {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON

public:
    static HandIns *create(QQmlEngine *, QJSEngine *) { return &shared<HandIns>(); }

    Q_INVOKABLE AssignmentSubmissionState *open(const Assignment &assignment);
    /// Its page is gone.
    Q_INVOKABLE void close(AssignmentSubmissionState *handIn);

protected:
    void clear() override;

private:
    friend HandIns &shared<HandIns>();
    HandIns() = default;

    void endIfLeft(AssignmentSubmissionState *handIn);

    QList<AssignmentSubmissionState *> m_handIns;
};
