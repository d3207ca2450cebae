#pragma once

#include <QObject>

/// Qt's microphones and speakers let all events pass while they are deleted. Nothing else may be halfway then.
struct DeleteLater {
    void operator()(QObject *object) const { object->deleteLater(); }
};
