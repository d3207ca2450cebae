/*
 * Turns a product row joined with its pricing plan into a ProductPlanChoice, and puts that plan
 * into one Spanish sentence. Whether there is a plan rests on its currency alone, so a priced row
 * with a blank currency still counts as having none.
 */
#include "planchoice.h"

#include "fields.h"
#include "money.h"

static QString say(const char *text)
{
    return QCoreApplication::translate("ProductPlanChoice", text);
}

QString ProductPlanChoice::summary() const
{
    if (!hasPlan())
        return {};
    const QString length = plan.accessUnit == "lifetime"
        ? say(QT_TRANSLATE_NOOP("ProductPlanChoice", "acceso de por vida"))
        : say(QT_TRANSLATE_NOOP("ProductPlanChoice", "vigencia %1 desde el alta")).arg(plan.durationText());
    // All three values go into one arg() call, so a "%1" typed into a plan's name isn't replaced
    // in turn.
    return say(QT_TRANSLATE_NOOP("ProductPlanChoice", "Plan \"%1\": %2 — %3."))
        .arg(plan.name, formatMoneyAmount(plan.currency, plan.price), length);
}

ProductPlanChoice parsePlanChoiceRow(const QJsonObject &row, bool isProgram, bool isBundle)
{
    const QString name = textOf(row["name"]).trimmed();
    ProductPlanChoice choice{.id = required(row, "id"), .name = name.isEmpty() ? "—" : name, .isProgram = isProgram, .isBundle = isBundle};
    const QJsonValue plan = row["pricing_plans"];
    bool priced = false;
    // Through QVariant a price sent as text, such as "42000", converts too; a missing plan leaves
    // priced false.
    const double price = plan["price"].toVariant().toDouble(&priced);
    if (priced)
        choice.plan = {.name = textOf(plan["name"]),
            .accessValue = plan["access_value"].toInt(),
            .accessUnit = textOf(plan["access_unit"]),
            .price = price,
            .currency = textOf(plan["currency"]).trimmed()};
    return choice;
}

#include "moc_planchoice.cpp"
