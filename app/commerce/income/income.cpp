/*
 * Loads an institution's orders and derives from them the month's income, the best sellers and the
 * number of orders awaiting payment. load() fills m_orders and m_best; the texts are computed from
 * m_orders whenever they are asked for. Amounts are summed per currency and never converted. A
 * change of institution empties everything before it reads again, a new day only reads again, and
 * the number of students comes from a store of its own.
 */
#include "income.h"

#include "clock.h"
#include "fields.h"
#include "institutioncontextstore.h"
#include "institutionusagestore.h"
#include "money.h"
#include "orderqueries.h"

namespace {
/// Amounts of several currencies, in the order in which they were first met.
class Sums {
public:
    void add(const Order &order)
    {
        // Courtesy orders add no amount and not even their currency, so with nothing else the text
        // is "0". bestSellers() still counts them as sales.
        if (order.paymentMethod == "courtesy")
            return;
        // ARS 1000, USD 20 and ARS 500 become two entries, ARS 1500 and USD 20, in that order.
        const auto sum = std::ranges::find(m_sums, order.currency, &std::pair<QString, double>::first);
        if (sum == m_sums.end())
            m_sums.append({order.currency, order.amount});
        else
            sum->second += order.amount;
    }
    QString text() const
    {
        QStringList parts;
        for (const auto &[currency, amount] : m_sums)
            parts.append(formatMoneyAmount(currency, amount));
        return parts.isEmpty() ? "0" : parts.join(" · ");
    }

private:
    QList<std::pair<QString, double>> m_sums;
};

const QDateTime &paidAt(const Order &order)
{
    // An order without a valid confirmation counts from its creation. The result refers into the
    // order, so it mustn't outlive it.
    return order.confirmedAt.isValid() ? order.confirmedAt : order.createdAt;
}

Task<QList<Order>> loadAllOrders(QString institutionId)
{
    OrderPages pages(institutionId);
    QList<Order> orders;
    while (!pages.ended())
        orders += parseRows(co_await pages.next(), parseOrder);
    // Newest first, over all pages. bestSellers() depends on it: among products with equal sales,
    // the one with the latest order comes first.
    std::ranges::stable_sort(orders, std::ranges::greater(), &Order::createdAt);
    co_return orders;
}
}

QString incomeOf(const QList<Order> &orders, const QDate &month)
{
    Sums sums;
    for (const Order &order : orders) {
        // The month is that of the local clock: three hours behind UTC, an order confirmed on 1
        // May at 01:00 UTC counts for April.
        const QDate day = paidAt(order).toLocalTime().date();
        if (order.status == "paid" && day.year() == month.year() && day.month() == month.month())
            sums.add(order);
    }
    return sums.text();
}

QList<BestSeller> bestSellers(const QList<Order> &orders)
{
    QList<std::pair<BestSeller, Sums>> products;
    // Holds positions rather than pointers, because appending to the list can move its entries.
    QHash<QString, qsizetype> places;
    for (const Order &order : orders) {
        if (order.status != "paid")
            continue;
        const QString name = order.productName.trimmed();
        // Orders with the same trimmed name count as one product, whatever their ids. The id steps
        // in only where the name is missing, and orders with neither share one entry.
        const QString key = name.isEmpty() ? order.productId : name;
        if (!places.contains(key)) {
            places[key] = products.size();
            // While the institution is suspended its team can't read what it sells.
            const QString text = !name.isEmpty() ? name
                : order.productId.isEmpty()      ? IncomeScreenState::tr("(producto eliminado)")
                                                 : IncomeScreenState::tr("%1 que ahora no podés ver").arg(order.kindText());
            products.append({{.name = text}, {}});
        }
        auto &[product, sums] = products[places[key]];
        ++product.sales;
        sums.add(order);
    }
    // Ranked by number of sales, as amounts in different currencies can't be compared. Being
    // stable, the sort keeps the order of first appearance among equals.
    std::ranges::stable_sort(products, std::ranges::greater(), [](const auto &product) { return product.first.sales; });
    QList<BestSeller> best;
    for (auto &[product, sums] : products.mid(0, 5)) {
        product.amountText = sums.text();
        best.append(product);
    }
    return best;
}

IncomeScreenState::IncomeScreenState() : m_orders({.searched = {&Order::studentName, &Order::studentEmail, &Order::productName}})
{
    connect(&shared<InstitutionContextStore>(), &InstitutionContextStore::changed, this, &IncomeScreenState::followInstitution);
    // A new day can begin a new month, for which monthText() has to start over.
    connect(&shared<Today>(), &Today::changed, this, &IncomeScreenState::load);
    connect(&shared<InstitutionUsageStore>(), &InstitutionUsageStore::changed, this, &IncomeScreenState::changed);
    followInstitution();
}

void IncomeScreenState::followInstitution()
{
    const QString current = shared<InstitutionContextStore>().current().id;
    // Stores the new id and compares the old one, so a change in the store that leaves the
    // institution the same doesn't empty the screen.
    if (std::exchange(m_institutionId, current) == current)
        return;
    // Emptied before loading, so that the orders of the previous institution never stand under the
    // new one.
    m_orders.set({});
    m_best.clear();
    m_reading.forget();
    load();
}

void IncomeScreenState::load()
{
    // Nothing is read without an institution, so the screen has to be told here that the lists are
    // empty.
    if (m_institutionId.isEmpty())
        return void(Q_EMIT changed());
    read(m_reading, loadAllOrders(m_institutionId), [this](const QList<Order> &orders) {
        m_orders.set(orders);
        m_best = bestSellers(orders);
    });
    shared<InstitutionUsageStore>().reload();
}

QString IncomeScreenState::monthText() const
{
    // Once loaded, the figure stays during a later read. Before that it is "…" while reading and
    // "—" when nothing is being read, as without an institution.
    return m_reading.loaded ? incomeOf(m_orders.all(), Clock::now().toLocalTime().date()) : m_reading.busy ? "…" : "—";
}

QString IncomeScreenState::studentsText() const
{
    const InstitutionUsageStore &usage = shared<InstitutionUsageStore>();
    const std::optional<int> students = usage.studentCount();
    return students ? formatWhole(*students) : usage.reading().busy ? "…" : "—";
}

QString IncomeScreenState::waitingText() const
{
    return m_reading.loaded ? formatWhole(std::ranges::count_if(m_orders.all(), &Order::awaitsPayment))
        : m_reading.busy    ? "…"
                            : "—";
}

#include "moc_income.cpp"
