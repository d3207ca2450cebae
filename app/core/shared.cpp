/*
 * Keeps one object for each meta-object in a list, made on demand and deleted from the end.
 */
#include "shared.h"

#include <QList>
#include <QQmlEngine>

namespace {
struct Made {
    const QMetaObject *type;
    QObject *object;
};
QList<Made> objects;
}

QObject *sharedObject(const QMetaObject *type, QObject *(*make)())
{
    for (const Made &made : std::as_const(objects)) {
        if (made.type == type)
            return made.object;
    }
    // Objects that this constructor asks for are listed before it, and so deleted after it.
    QObject *object = make();
    QJSEngine::setObjectOwnership(object, QJSEngine::CppOwnership);
    objects.append({type, object});
    return object;
}

void deleteSharedObjects()
{
    while (!objects.isEmpty()) {
        // Listed until it is gone: its destructor may still use the others.
        delete objects.last().object;
        objects.removeLast();
    }
}
