#pragma once

#include "screenstate.h"

/// What a question says that an act does: a paragraph for each thing that it concerns, in the order of their names.
struct Consequences : QJsonObject {
    /// A paragraph that has to be found out; `unknown` says so when it can't be.
    Task<> find(QString name, Task<QString> paragraph, QString unknown);

    std::exception_ptr failure; ///< of what can't be found out
};

/// A page that asks before it does something to others, and does no more than its question says.
class ConsideredState : public ScreenState {
    Q_OBJECT
    QML_ANONYMOUS
    Q_PROPERTY(QString question READ question NOTIFY changed)

public:
    QString question() const;

protected:
    /// Has the question say this.
    void say(const Consequences &found);
    /// Finds out what the act does, then `ask`s.
    void consider(Task<Consequences> finding, std::function<void()> ask);
    /// Before it is done: refuses, and says what is new, when it does something by now that wasn't said. The question says it
    /// then. What can't be found out any more fails, and leaves the question as it is.
    Task<> requireSaid(Task<Consequences> finding);

private:
    Reading m_considering;
    Consequences m_said;
};
