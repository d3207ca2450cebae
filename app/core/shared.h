#pragma once

#include <QObject>

QObject *sharedObject(const QMetaObject *type, QObject *(*make)());

/// The one object of its type in the program, made at its first use.
template <class T> T &shared()
{
    return *static_cast<T *>(sharedObject(&T::staticMetaObject, []() -> QObject * { return new T; }));
}

/// Deletes all shared objects, the newest first. The program calls it before it ends, a test after each case.
void deleteSharedObjects();
