/*
 * Keeps one page of the platform's users on the screen and up to date. What is wanted stands in
 * m_question; load, turnTo and the timer's refresh pass a copy of it to readPage, and show puts
 * the answer into m_page, m_question.before and m_rows together. Each of the three has a Reading
 * of its own, so that a silent refresh can give way to a turn of the page, and both to a new
 * question. Repairing a library runs beside them and ends with a refresh.
 */
#include "operatorusers.h"

#include "allrows.h"
#include "clientinstitutions.h"
#include "operatorguard.h"
#include "refusedanswer.h"
#include "snackbars.h"

// Being static, the table is built before a translator is installed, so its texts are only marked
// here and must be translated when they are shown.
static const RefusalTexts refusals{"LibraryRepair",
    {
        {"forbidden", QT_TRANSLATE_NOOP("LibraryRepair", "No tenés permiso para reparar esta biblioteca.")},
        {"instructor_profile_not_found", QT_TRANSLATE_NOOP("LibraryRepair", "El usuario no tiene perfil de instructor.")},
        {"no_library_provisioned",
            QT_TRANSLATE_NOOP("LibraryRepair", "El instructor todavía no tiene una biblioteca de videos.")},
        {"security_key_unavailable",
            QT_TRANSLATE_NOOP(
                "LibraryRepair", "El servidor de video no devolvió la clave de seguridad. Reintentá en unos minutos.")},
        {"bunny_api_failed", QT_TRANSLATE_NOOP("LibraryRepair", "El servidor de video falló. Reintentá más tarde.")},
        {"db_update_failed", QT_TRANSLATE_NOOP("LibraryRepair", "No se pudo guardar la clave de seguridad.")},
        {"missing_user_id", QT_TRANSLATE_NOOP("LibraryRepair", "Solicitud inválida.")},
        {"invalid_json", QT_TRANSLATE_NOOP("LibraryRepair", "Solicitud inválida.")},
        {"unauthorized", QT_TRANSLATE_NOOP("LibraryRepair", "Sesión inválida. Reingresá.")},
        {"invalid_token", QT_TRANSLATE_NOOP("LibraryRepair", "Sesión inválida. Reingresá.")},
    },
    QT_TRANSLATE_NOOP("LibraryRepair", "No se pudo reparar la biblioteca.")};

static Task<QVariantList> readInstitutions()
{
    co_await requireOperator();
    QVariantList choices;
    for (const QJsonValue &row : co_await allRows(clientInstitutions().select("id,name").eq("is_active", true), {"name", "id"}))
        choices.append(QVariantMap{{"text", row["name"].toString()}, {"value", row["id"].toString()}});
    co_return choices;
}

/// The page that was asked for, or the last one when so many are no longer there.
static Task<UsersPage> readPage(UsersQuestion question)
{
    UsersPage page = co_await loadOperatorUsersPage(question);
    while (page.rows.isEmpty() && question.before > 0) {
        // With 120 rows and a limit of 50 the last page begins at 119 / 50 * 50 = 100. With
        // exactly 100 rows it begins at 50, which is why 1 is taken off.
        const int last = std::max(0, page.total - 1) / question.limit * question.limit;
        // Going back at least one page each time ends the loop even when the total promises rows
        // that don't come: from 100 it tries 50, then 0.
        question.before = std::max(0, std::min(last, question.before - question.limit));
        page = co_await loadOperatorUsersPage(question);
    }
    co_return page;
}

OperatorUsersState::OperatorUsersState()
    : m_institutionsLookUp(this, readInstitutions, [this](const QVariantList &institutions) {
          m_institutions = institutions;
          Q_EMIT institutionsChanged();
      })
{
    m_pause.callOnTimeout(this, &OperatorUsersState::refresh);
    m_pause.start(std::chrono::seconds(30));
}

void OperatorUsersState::ask(const QVariantMap &wishes)
{
    // Set before the wishes are written, so that a wish for "before" still wins.
    m_question.before = 0;
    for (const auto &[name, value] : wishes.asKeyValueRange()) {
        // A name that is no property of UsersQuestion gives -1 and an invalid property, and the
        // wish is dropped silently. The limit is no property, so it can't be changed here.
        const int property = UsersQuestion::staticMetaObject.indexOfProperty(name.toUtf8().constData());
        UsersQuestion::staticMetaObject.property(property).writeOnGadget(&m_question, value);
    }
    load();
}

void OperatorUsersState::turnTo(int before)
{
    if (m_reading.busy) // with what may be another list
        return;
    // A refresh under way asked for the old page, and its answer must not put that page back after
    // the turn.
    m_refreshing.forget();
    // The new place goes into a copy. m_question moves only in show, so after a failed turn it
    // still fits the page that is shown.
    UsersQuestion question = m_question;
    question.before = std::max(0, before);
    read(m_turning, readPage(question), [this](const UsersPage &page) {
        show(page);
        Q_EMIT turned();
    });
}

void OperatorUsersState::load()
{
    m_refreshing.forget();
    m_turning.forget();
    read(m_reading, readPage(m_question), [this](const UsersPage &page) {
        show(page);
        Q_EMIT turned();
    });
}

void OperatorUsersState::refresh()
{
    if (m_reading.busy || m_turning.busy)
        return;
    read(m_refreshing, readPage(m_question), [this](const UsersPage &page) {
        show(page);
        // Fresh rows make up for an earlier load or turn that failed. There is no turned signal,
        // as it is the same list at the same place.
        m_reading.loaded = true;
        m_reading.clearFailure();
        m_turning.clearFailure();
    });
}

void OperatorUsersState::show(const UsersPage &page)
{
    m_page = page;
    // readPage may have ended on an earlier page than was asked for, and the next refresh has to
    // start from that one.
    m_question.before = page.before;
    m_rows.set(page.rows);
}

void OperatorUsersState::repairLibrary(const OperatorUserRow &user)
{
    if (!m_repairing.contains(user.id))
        repair(user);
}

// Takes the user by value, because the id and the name are still needed after the wait.
Task<> OperatorUsersState::repair(OperatorUserRow user)
{
    m_repairing.append(user.id);
    Q_EMIT changed();
    try {
        const bool repaired = co_await whileShown(repairVideoLibrary(user.id));
        const QString text = repaired ? tr("Biblioteca de %1 reparada.") : tr("La biblioteca de %1 ya estaba en orden.");
        snackBars().show(text.arg(user.name()), SnackBars::Success);
        refresh();
    } catch (const std::exception &error) {
        snackBars().show(libraryRepairErrorText(error), SnackBars::Error);
    }
    // Reached after a failure too, or repairLibrary would ignore this user from then on.
    m_repairing.removeOne(user.id);
    Q_EMIT changed();
}

Task<bool> repairVideoLibrary(QString userId)
{
    const QJsonValue answer = co_await backend().invoke("bunny-fix-instructor-library", {{"user_id", userId}});
    // Comes before the field is read: an answer without "repaired" reads as false, which repair
    // reports as a library already in order.
    refusals.check(answer);
    co_return answer["repaired"].toBool();
}

QString libraryRepairErrorText(const std::exception &error)
{
    return refusals.textFor(error);
}

#include "moc_operatorusers.cpp"
