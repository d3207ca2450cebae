#pragma once

#include "backendclient.h"
#include "screenstate.h"

/// Whose flow it is. What is still to be done or shown when somebody else has signed in meanwhile is not for them.
class FlowUser {
public:
    const QString id = backend().currentUserId();

    /// Ends the flow unless it is still the same person's; to be called after waiting.
    void check() const
    {
        if (backend().currentUserId() != id)
            throw FlowEnded{};
    }
};
