#pragma once

#include "refusedanswer.h"

/// Why an order can't be made, paid or decided.
extern const RefusalTexts orderRefusals;

/// What a refused sale is called, such as a product that isn't out yet; empty for any other error.
QString saleRuleErrorText(const std::exception &error);
