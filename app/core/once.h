#pragma once

#include "reading.h"
#include "task.h"

/// Does something that the service stores, though the answer may get lost. After a failure, and before another try at a
/// `what` that nobody knows the end of, `isDone` asks what is stored. It throws a Refusal when somebody decided otherwise.
///
/// Gives false when somebody else had done just that before. Throws the failure when it isn't done.
Task<bool> once(QString what, std::function<Task<>()> send, std::function<Task<bool>()> isDone);
