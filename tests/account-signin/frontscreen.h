#pragma once

#include "navigator.h"

/// The file of the screen in front.
inline QString frontScreen()
{
    const QAbstractItemModel *routes = shared<Navigator>().routes();
    const QModelIndex last = routes->index(routes->rowCount() - 1, 0);
    return last.data(Qt::UserRole).value<Route>().screen.fileName();
}
