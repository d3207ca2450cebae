#pragma once

#include <QCoroTask>

/// Something that takes a while. Await it, or hand it to runDetached().
template <class T = void> using Task = QCoro::Task<T>;
