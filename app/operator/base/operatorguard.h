#pragma once

#include "task.h"

/// Ends when the signed-in person looks after the platform, and refuses everybody else. Each action of the operator
/// asks anew, since the right may have been taken away meanwhile.
Task<> requireOperator();
