#pragma once

#include "lookup.h"

/// Something that the program holds of the signed-in user. stopUserStores() empties it with all others.
class UserStore : public FlowOwner {
    Q_OBJECT

public:
    UserStore();
    ~UserStore() override;

    static const QList<UserStore *> &all();

    /// Forgets the user. Answers that are still on their way are dropped.
    void stop();

    /// Waits a moment for what the user did last to reach the backend.
    virtual Task<> finishWriting() { co_return; }
    /// The names of what could not be saved yet. A sign-out asks first.
    virtual QStringList unsavedNames() const { return {}; }
    /// Of those what can't be kept on this computer either. The program's end asks first, too.
    virtual QStringList unkeptNames() const { return {}; }

protected:
    virtual void clear() = 0;

    /// Waits until it is done, but not for long.
    Task<> waitShortly(std::function<bool()> isDone);

    /// Waits for a flow of this store. That a newer one has overtaken it doesn't end the caller.
    static Task<> finished(Task<> flow);
};
