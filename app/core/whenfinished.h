#pragma once

#include <QFutureWatcher>

/// Hands over what another thread gives, unless the receiver is gone by then. QFuture::then(receiver, …) ends the program there.
template <class T, class Take> void whenFinished(const QFuture<T> &future, QObject *receiver, Take take)
{
    auto *watcher = new QFutureWatcher<T>(receiver);
    QObject::connect(watcher, &QFutureWatcherBase::finished, receiver, [watcher, take] {
        watcher->deleteLater();
        if (!watcher->isCanceled())
            take(watcher->result());
    });
    watcher->setFuture(future);
}
