#pragma once

#include "backendclient.h"
#include "screenstate.h"

/// Whose flow it is. What is still to be done or shown when they have left is not for whoever comes next, nor for themselves
/// when they come back.
class FlowUser {
public:
    QString id = backend().currentUserId();

    bool isHere() const;
    /// Ends the flow unless they are still here; to be called after waiting.
    void check() const
    {
        if (!isHere())
            throw FlowEnded{};
    }

    /// Whoever is signed in leaves.
    static void leave();

private:
    static int s_visit;
    int m_visit = s_visit;
};
