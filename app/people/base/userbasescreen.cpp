/*
 * Holds the list of people an institution knows, and invites, deletes or updates them. Changes are
 * first shown by patching the rows in memory where possible, and load() then reads the list again
 * from the service. Two fields tie these steps together: take() leaves an address in m_written for
 * read() to reveal, and read() stamps m_readAt, from which the expiry filter counts.
 */
#include "userbasescreen.h"

#include "clock.h"
#include "contactinvitation.h"
#include "flowuser.h"
#include "institutioncontextstore.h"
#include "names.h"
#include "outside.h"
#include "outsidelinks.h"
#include "snackbars.h"

QStringList actionsFor(const RosterRow &person)
{
    QStringList actions;
    // Without a contact id nothing is offered, since inviting and deleting work on that id.
    // Somebody unregistered who can be managed gets all four.
    if (!person.registered && !person.contactId.isEmpty())
        actions << "account" << "invite";
    if (person.canManage && !person.contactId.isEmpty())
        actions << "edit" << "delete";
    return actions;
}

UserBaseScreenState::UserBaseScreenState()
    : m_institutionId(shared<InstitutionContextStore>().current().id),
      m_people({
          .searched = {&RosterRow::name, &RosterRow::email},
          .filters =
              {
                  {"product",
                      [](const RosterRow &person, const QVariant &id) {
                          return std::ranges::find(person.products, id.toString(), &RosterProduct::id) != person.products.end();
                      }},
                  {"daysLeft",
                      [this](const RosterRow &person, const QVariant &days) {
                          // For 7 days the limit is 604,800 seconds after m_readAt. What expired
                          // before gives a negative number and passes too; somebody without an
                          // expiry doesn't.
                          return person.nextExpiry.isValid() && m_readAt.secsTo(person.nextExpiry) <= days.toInt() * 86'400;
                      }},
              },
      })
{
    load();
}

void UserBaseScreenState::load()
{
    if (!m_institutionId.isEmpty())
        read();
}

Task<> UserBaseScreenState::read()
{
    m_readAt = Clock::ofService();
    QHash<QString, RosterProduct> products;
    // Refers to a local of this coroutine, which stays alive because readPages() is awaited below.
    const auto parse = [&products](const QJsonObject &row) {
        RosterRow person = parseRosterRow(row);
        for (RosterProduct &product : person.products) {
            // Adds an empty entry for an id not met before, which the empty id then gives away.
            // The first row that names a product settles its kind and name for everybody.
            RosterProduct &known = products[product.id];
            if (known.id.isEmpty())
                known = product;
            product = {known.id, known.kind, known.name, product.current}; // once in memory for all who take it
        }
        return person;
    };
    co_await readPages(m_reading, m_people, loadInstitutionRoster(m_institutionId), parse, contactErrorText);
    // After a failure m_written and the products stay as they were, for the next read to use.
    if (!m_reading.failure().isEmpty())
        co_return;
    // Emptied as it is handed over, so the person is revealed once and later reads don't do it
    // again.
    if (!m_written.isEmpty())
        m_people.reveal({{"email", std::exchange(m_written, {})}});
    QList<RosterProduct> sorted = products.values();
    std::ranges::sort(sorted, nameComesBefore, &RosterProduct::name);
    m_products.clear();
    for (const RosterProduct &product : std::as_const(sorted))
        m_products.append(QVariantMap{{"id", product.id}, {"kind", product.kind}, {"name", product.name}});
    Q_EMIT productsChanged();
}

QString UserBaseScreenState::searchedEmail() const
{
    const QString text = m_people.search().trimmed();
    return isEmailAddress(text) ? text : QString();
}

/// Says how it went also when the list has been left by then. False when there is no invitation.
static Task<bool> inviteContact(QString channel, QString contactId)
{
    // Created before the wait and checked after it, ahead of anything that is shown, opened or
    // copied.
    const FlowUser user;
    ContactInviteResult result;
    QString problem;
    try {
        result = co_await sendContactInvite(channel, contactId);
        // A result can hold a problem without an exception. Both kinds end up in the same text, so
        // empty means success from here on.
        problem = inviteProblem(channel, result);
    } catch (const std::exception &error) {
        problem = contactInviteErrorText(error);
    }
    user.check();
    if (!problem.isEmpty()) {
        snackBars().show(problem, SnackBars::Error);
    } else if (channel == "whatsapp") {
        OutsideLinks::open(result.whatsAppUrl);
    } else if (channel == "copy_link") {
        outside().copyText(result.link);
        snackBars().show(UserBaseScreenState::tr("Enlace de invitación copiado al portapapeles."), SnackBars::Success);
    } else {
        snackBars().show(UserBaseScreenState::tr("Invitación enviada por email."), SnackBars::Success);
    }
    co_return problem.isEmpty();
}

void UserBaseScreenState::invite(const RosterRow &person, const QString &channel)
{
    // Blocks by person, not by channel: while an e-mail is under way, a whatsapp invitation for
    // the same person is ignored.
    if (!m_busy.contains(person.id))
        sendInvitation(person, channel);
}

// Takes copies, since it goes on after invite() has returned and references might no longer hold.
Task<> UserBaseScreenState::sendInvitation(RosterRow person, QString channel)
{
    m_busy.append(person.id);
    Q_EMIT changed();
    const bool invited = co_await whileShown(inviteContact(channel, person.contactId));
    load(); // also after a refusal: somebody else may have been faster
    m_busy.removeOne(person.id);
    Q_EMIT changed();
    // With the other channels the message has yet to be sent by hand, so the status isn't touched.
    if (invited && channel == "email") {
        person.contactStatus = "invitado";
        m_people.update(person);
    }
}

void UserBaseScreenState::remove(const RosterRow &person)
{
    removeContact(person);
}

Task<> UserBaseScreenState::removeContact(RosterRow person)
{
    co_await act(
        m_deleting,
        [this, person]() -> Task<> {
            co_await whileShown(deleteInstitutionContact(person.contactId));
            // Works on a copy of all the rows, not only those that match the search, since set()
            // replaces the whole list.
            QList<RosterRow> left = m_people.all();
            left.removeIf([&person](const RosterRow &other) { return other.id == person.id; });
            m_people.set(left);
            snackBars().show(tr("Usuario eliminado."), SnackBars::Success);
        },
        contactErrorText);
    load();
}

void UserBaseScreenState::take(const InstitutionContact &contact)
{
    const auto known = std::ranges::find(m_people.all(), contact.id, &RosterRow::contactId);
    const bool isNew = known == m_people.all().end();
    RosterRow person = isNew ? RosterRow{.id = contact.id, .contactId = contact.id, .canManage = true} : *known;
    if (person.email != contact.email)
        person.contactStatus.clear(); // whoever was invited was somebody else
    person.email = contact.email;
    person.name = contact.firstName + ' ' + contact.lastName;
    person.phone = contact.phone;
    person.contactFirstName = contact.firstName;
    person.contactLastName = contact.lastName;
    // A known row is replaced in place. A new one is added only when the list is complete;
    // otherwise it is left to the read that load() starts.
    if (!isNew)
        m_people.update(person);
    else if (m_people.isComplete() && !contact.id.isEmpty())
        m_people.add({person}, true);
    // Has to be set before load(), whose read looks for it at its end.
    m_written = contact.email;
    snackBars().show(isNew ? tr("Contacto agendado en la base.") : tr("Datos actualizados."), SnackBars::Success);
    load();
}

void UserBaseScreenState::takeAccount(const RosterRow &person, const StudentAccountResult &account)
{
    RosterRow now = person;
    now.registered = !account.invited;
    now.contactStatus = account.invited ? "invitado" : "registrado";
    m_people.update(now);
    // When there is a password, no message appears here. A lost one gets a neutral message for 20
    // seconds instead of 4; an invitation whose e-mail didn't go out is neutral as well.
    if (account.password.isEmpty()) {
        snackBars().show(SnackBar{.text = account.text(),
            .look = account.passwordLost || (account.invited && !account.emailSent) ? SnackBar::Neutral : SnackBar::Success,
            .duration = std::chrono::seconds(account.passwordLost ? 20 : 4)});
    }
    load();
}

#include "moc_userbasescreen.cpp"
