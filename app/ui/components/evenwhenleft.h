#pragma once

#include "flowuser.h"
#include "snackbars.h"
#include "unfinishedact.h"

/// What the person has asked a page for, and what is done though they leave it; a failure is told in a snack bar then:
///
///     const QString url = co_await whileShown(evenWhenLeft(this, tr("Logo"), uploadLogo(id, file)));
///
/// `name` is what the sign-out calls it, should it have to ask.
template <class T> Task<T> evenWhenLeft(QPointer<QObject> page, QString name, Task<T> task, Action::Say say = errorUserText)
{
    const FlowUser user;
    const UnfinishedAct act(name);
    try {
        co_return co_await std::move(task);
    } catch (const std::exception &error) {
        if (!page && user.isHere())
            snackBars().show(say(error), SnackBars::Error);
        throw;
    }
}
