/*
 * Reads the rows of list_org_users into RosterRow values and derives names, products and standing
 * from them. loadInstitutionRoster() only sets up the paged call; its rows are meant for
 * parseRosterRow(). Defaults for missing fields are filled in at parsing, so the derived texts
 * need nothing but the stored members.
 */
#include "institutionroster.h"

#include "fields.h"
#include "names.h"

static RosterProduct parseRosterProduct(const QJsonObject &row)
{
    return {
        .id = typed(row, "id", "").toString(),
        .kind = typed(row, "kind", "course").toString(),
        .name = typed(row, "name", QCoreApplication::translate("InstitutionRoster", "Producto")).toString(),
        .current = row["vigente"].toBool(),
    };
}

QStringList RosterRow::names() const
{
    // One filled contact name is enough for both to be taken as they are, so the other may be
    // empty.
    if (!contactFirstName.isEmpty() || !contactLastName.isEmpty())
        return {contactFirstName, contactLastName};
    // parseRosterRow() puts the address where there is no name, and that mustn't pass for a first
    // name: both parts are then empty. Otherwise the first space divides, so "Ana María Paz" gives
    // "Ana" and "María Paz".
    const QString whole = name == email ? QString() : name.simplified();
    return {whole.section(' ', 0, 0), whole.section(' ', 1)};
}

static QString namesOf(const QList<RosterProduct> &products, bool current)
{
    QStringList names;
    for (const RosterProduct &product : products) {
        if (product.current == current)
            names.append(product.name);
    }
    return names.join(", ");
}

QString RosterRow::content() const
{
    return namesOf(products, true);
}

QString RosterRow::pastContent() const
{
    return namesOf(products, false);
}

QString RosterRow::standing() const
{
    // The order matters: what somebody takes or took goes before having an account, and that
    // before the invitation. An unregistered contact without status whose contactStatus is
    // "expirado" gives "invitation_expired".
    if (!status.isEmpty())
        return status;
    if (registered)
        return "registered";
    return contactStatus == "invitado" ? "invited" : contactStatus == "expirado" ? "invitation_expired" : "no_account";
}

RosterRow parseRosterRow(const QJsonObject &row)
{
    const auto text = [&row](const char *column) { return typed(row, column, "").toString(); };
    const auto number = [&row](const char *column) { return int(typed(row, column, 0).toDouble()); };
    const QString userId = text("user_id"), contactId = text("contact_id"), email = text("email"),
                  name = shownName(text("full_name")), status = text("status");
    // A status other than active or inactive is dropped, so that standing() goes on to the account
    // and the invitation.
    return {
        .id = contactId.isEmpty() ? userId : contactId, // stays when they get an account
        .userId = userId,
        .contactId = contactId,
        .email = email,
        .name = name.isEmpty() ? email : name,
        .phone = text("phone").trimmed(),
        .registered = row["is_registered"].toBool(),
        .contactStatus = typed(row, "contact_status", "registrado").toString(),
        .status = status == "active" || status == "inactive" ? status : QString(),
        .activeCount = number("active_count"),
        .expiredCount = number("expired_count"),
        .totalEnrolments = number("total_enrollments"),
        .firstSeen = parseTimestamp(row["first_seen_at"]),
        .nextExpiry = parseTimestamp(row["next_expiry_at"]),
        .contactFirstName = text("contact_first_name"),
        .contactLastName = text("contact_last_name"),
        .canManage = row["can_manage"].toBool(),
        .products = parseEach(row, "products", parseRosterProduct),
    };
}

Pages loadInstitutionRoster(const QString &institutionId, Pages::Wanted wanted)
{
    return Pages("list_org_users", {{"p_org", institutionId}}, std::move(wanted));
}

#include "moc_institutionroster.cpp"
