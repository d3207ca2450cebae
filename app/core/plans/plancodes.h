#pragma once

#include <QString>

/// Whether a plan is that of the institution that runs the platform.
inline bool isOperatorPlanCode(const QString &planCode)
{
    return planCode == QLatin1String("MW_OP");
}

/// The plan of an institution that may be known by its tier alone; empty when neither says it.
inline QString planCodeForTier(const QString &planCode, const QString &tier)
{
    if (!planCode.isEmpty())
        return planCode;
    if (tier == "operator")
        return "MW_OP";
    return tier == "premium" ? "MW3" : tier == "standard" ? "MW2" : tier == "basic" ? "MW1" : "";
}
