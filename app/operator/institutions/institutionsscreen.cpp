/*
 * Loads all institutions for the operator, the operator's own included, and counts the active
 * administrators of each. The rows then go through likeliestFirst, which puts the best matches for
 * the search text on top, and into the list that the screen shows. A change in that list sorts the
 * same rows again without asking the backend.
 */
#include "institutionsscreen.h"

#include "allrows.h"
#include "dates.h"
#include "fields.h"
#include "names.h"
#include "operatorguard.h"
#include "plancodes.h"

#include <QRegularExpression>
#include <limits>

QString ListedInstitution::createdDay() const
{
    return createdAt.isValid() ? formatLocalDate(createdAt) : QString();
}

bool ListedInstitution::runsPlatform() const
{
    return isOperatorPlanCode(planCode);
}

ListedInstitution parseListedInstitution(const QJsonObject &row)
{
    static const QRegularExpression numbered("\\AORG-(\\d+)\\z");
    const QString publicId = row["public_id"].toString();
    const QRegularExpressionMatch number = numbered.match(publicId);
    return {
        .id = required(row, "id"),
        .publicId = publicId,
        .number = number.hasMatch() ? number.captured(1).toDouble() : std::numeric_limits<double>::infinity(),
        .name = shownName(row["name"].toString()),
        .planCode = planCodeForTier(row["plan_code"].toString(), row["plan"].toString()),
        .active = row["is_active"].toBool(true),
        .createdAt = parseTimestamp(row["created_at"]),
    };
}

/// Of what is found 0 is the likeliest.
static int unlikeliness(const ListedInstitution &institution, const QString &wanted)
{
    // A search for 12 gives 0 for ORG-12 but 2 for ORG-112, unless its name matches. A name in
    // which a later word starts with the text gives 1.
    const QString name = plainLetters(institution.name);
    if (wanted.isEmpty() || name.startsWith(wanted) || institution.publicId.endsWith('-' + wanted) ||
        plainLetters(institution.publicId) == wanted)
        return 0;
    return name.contains(' ' + wanted) ? 1 : 2;
}

QList<ListedInstitution> likeliestFirst(QList<ListedInstitution> institutions, const QString &search)
{
    const QString wanted = plainLetters(search.trimmed());
    QHash<QString, int> order;
    // Worked out once for each institution, not at each comparison of the sort.
    for (const ListedInstitution &institution : std::as_const(institutions))
        order[institution.id] = unlikeliness(institution, wanted);
    // Numbers compare as numbers, so ORG-9 comes before ORG-10. The id decides last, which keeps
    // the order the same when all else is equal.
    std::ranges::sort(institutions, [&order](const ListedInstitution &one, const ListedInstitution &other) {
        return std::tuple(order[one.id], one.number, one.name, one.id) <
            std::tuple(order[other.id], other.number, other.name, other.id);
    });
    return institutions;
}

static Task<QList<ListedInstitution>> loadInstitutions()
{
    const Task<> allowed = requireOperator();
    auto institutions = allRows(backend().from("organizations").select("id,public_id,name,plan_code,plan,is_active,created_at"));
    // There are a few of them among any number of members.
    auto admins = allRows(
        backend().from("organization_members").select("organization_id,user_id").eq("role", "org_admin").eq("is_active", true),
        {"organization_id", "user_id"});
    // Nothing that was read is used before the right is confirmed.
    co_await allowed;
    QList<ListedInstitution> list = parseRows(co_await institutions, parseListedInstitution);
    QHash<QString, int> counts;
    // One row for each active administrator; institutions without any get 0 below.
    for (const QJsonValue admin : co_await admins)
        ++counts[textOf(admin["organization_id"])];
    for (ListedInstitution &institution : list)
        institution.admins = counts.value(institution.id);
    co_return std::move(list);
}

InstitutionsScreenState::InstitutionsScreenState()
{
    // The likeliest depend on the search text, so the order has to be made anew from the rows at
    // hand.
    connect(&m_rows, &ShownList::turned, this, [this] { m_rows.set(likeliestFirst(m_rows.all(), m_rows.search())); });
    reload();
}

void InstitutionsScreenState::reload()
{
    read(m_reading, loadInstitutions(),
        [this](const QList<ListedInstitution> &institutions) { m_rows.set(likeliestFirst(institutions, m_rows.search())); });
}

#include "moc_institutionsscreen.cpp"
