/*
 * Turns a kind and a backend code into the word, tone and icon that stand for them. One constant
 * table holds them all, and both functions read it and change nothing, so calls may come in any
 * order. stateOf goes through the whole table and translates the word of the row it settles on,
 * while States::all hands out kinds and codes without their words. Both depend on the order of the
 * rows: stateOf lets a later row win over an earlier one, and States::all needs the rows of one
 * kind side by side.
 */
#include "states.h"

#include <QCoreApplication>

namespace {

using enum State::Tone;

/// With what tells it apart where another language has two words.
struct Text {
    // Takes both forms that Qt's macros leave in the table: QT_TRANSLATE_NOOP leaves a bare
    // literal, which gets a null sense, and QT_TRANSLATE_NOOP3 leaves text and sense as a pair in
    // braces. It must not become explicit, since the rows convert to Text without naming it.
    // Without a constructor Text would be an aggregate, and after a bare literal it would claim
    // the next value of the row, the tone, as its sense, which does not compile.
    constexpr Text(const char *text, const char *sense = nullptr) : text(text), sense(sense) {}
    const char *text;
    // Part of the translation key and not shown. "Aprobado" stands without a sense for a course
    // and with "a grade" for a submission, so a translator can give each its own word. Rows that
    // share both text and sense share one translation.
    const char *sense;
};

// The rows give their values by position, without field names, so the order of the fields here is
// the order in each row. Everything in it is plain pointers and an enum, which lets the table be
// constexpr: it needs no set-up at start, and no QString is made from a row's word before somebody
// asks for it.
struct Entry {
    const char *kind;
    // An empty code makes the row answer for whatever its kind has no other row for, not just for
    // a missing code. Submission, correction and quiz have such a row.
    const char *code;
    Text text;
    // Chosen for each kind apart, since it depends on who looks. The code "in_review" is Moving
    // for a submission, which lies with somebody else, and Waiting for a correction, where the one
    // who looks has to grade it.
    State::Tone tone;
    const char *iconName;
};

// Two rules of order hold here. Rows of one kind stand without a gap, because States::all closes a
// kind as soon as the next row has another one; a further "course" row at the end would give that
// kind twice there. A row with an empty code comes first in its kind, because stateOf keeps the
// last row that fits; below "approved" it would hide "approved". Of two rows with the same kind
// and code stateOf would find the later one only.
constexpr Entry entries[]{
    {"course", "draft", QT_TRANSLATE_NOOP("States", "Borrador"), Over, "pencil"},
    {"course", "pending_review", QT_TRANSLATE_NOOP("States", "En revisión"), Moving, "eye"},
    {"course", "changes_requested", QT_TRANSLATE_NOOP("States", "Cambios pedidos"), Waiting, "pencil"},
    {"course", "approved", QT_TRANSLATE_NOOP("States", "Aprobado"), Done, "check"},
    {"course", "unpublished", QT_TRANSLATE_NOOP("States", "Pendiente publicación"), Waiting, "eye-off"},
    {"course", "private", QT_TRANSLATE_NOOP("States", "Privado"), Waiting, "lock"},
    {"course", "published", QT_TRANSLATE_NOOP("States", "Publicado"), Done, "check"},
    {"course", "in_store", QT_TRANSLATE_NOOP("States", "En el Store"), Done, "shopping-bag"},
    {"course", "in_catalog", QT_TRANSLATE_NOOP("States", "En catálogo"), Done, "check"},
    {"course", "archived", QT_TRANSLATE_NOOP("States", "Archivado"), Over, "archive"},
    {"course", "trashed", QT_TRANSLATE_NOOP("States", "En la papelera"), Over, "trash-2"},
    {"course", "disabled", QT_TRANSLATE_NOOP("States", "Desactivado"), Failed, "ban"},
    // What is being changed in a published course.
    {"draft", "draft", QT_TRANSLATE_NOOP("States", "Cambios sin enviar"), Over, "pencil"},
    {"draft", "pending_review", QT_TRANSLATE_NOOP("States", "Cambios en revisión"), Moving, "eye"},
    {"draft", "changes_requested", QT_TRANSLATE_NOOP("States", "Cambios pedidos"), Waiting, "pencil"},
    // A course that was offered to an institution.
    {"offer", "pending", QT_TRANSLATE_NOOP("States", "Enviado · esperando respuesta"), Moving, "send"},
    // Whose a course is.
    {"origin", "institution", QT_TRANSLATE_NOOP("States", "Institucional"), Over, "building-2"},
    {"origin", "personal_draft_ceded", QT_TRANSLATE_NOOP("States", "Cesión"), Over, "user-check"},
    {"origin", "personal_draft_loaned", QT_TRANSLATE_NOOP("States", "Préstamo"), Waiting, "clock"},
    {"order", "pending", QT_TRANSLATE_NOOP("States", "Pendiente de pago"), Waiting, "clock"},
    {"order", "payment_reported", QT_TRANSLATE_NOOP("States", "Pago reportado"), Moving, "send"},
    {"order", "in_process", QT_TRANSLATE_NOOP("States", "Pago en proceso"), Moving, "clock"},
    {"order", "paid", QT_TRANSLATE_NOOP("States", "Pagada"), Done, "check"},
    {"order", "expired", QT_TRANSLATE_NOOP("States", "Vencida"), Over, "clock"},
    {"order", "cancelled", QT_TRANSLATE_NOOP3("States", "Cancelada", "an order"), Failed, "x"},
    {"order", "refunded", QT_TRANSLATE_NOOP("States", "Devuelta"), Over, "undo-2"},
    {"withdrawal", "received", QT_TRANSLATE_NOOP("States", "En revisión"), Waiting, "undo-2"},
    {"withdrawal", "accepted", QT_TRANSLATE_NOOP3("States", "Aceptado", "a withdrawal"), Done, "check"},
    {"withdrawal", "rejected", QT_TRANSLATE_NOOP3("States", "Rechazado", "a withdrawal"), Failed, "x"},
    {"enrolment", "awaiting_proof", QT_TRANSLATE_NOOP("States", "Esperando comprobante"), Waiting, "clock"},
    {"enrolment", "in_review", QT_TRANSLATE_NOOP("States", "Comprobante en revisión"), Waiting, "eye"},
    {"enrolment", "approved", QT_TRANSLATE_NOOP("States", "Activo"), Done, "check"},
    {"enrolment", "suspended", QT_TRANSLATE_NOOP("States", "Suspendido"), Waiting, "pause"},
    {"enrolment", "expired", QT_TRANSLATE_NOOP("States", "Vencido"), Failed, "clock"},
    {"enrolment", "cancelled", QT_TRANSLATE_NOOP("States", "Dado de baja"), Over, "x"},
    // A person in the list of an institution.
    {"member", "active", QT_TRANSLATE_NOOP("States", "Activo"), Done, "check"},
    {"member", "inactive", QT_TRANSLATE_NOOP("States", "No activo"), Failed, "clock"},
    {"member", "invited", QT_TRANSLATE_NOOP("States", "Invitado"), Moving, "mail"},
    {"member", "invitation_expired", QT_TRANSLATE_NOOP("States", "Invitación vencida"), Failed, "clock"},
    {"member", "registered", QT_TRANSLATE_NOOP("States", "Registrado"), Moving, "user-check"},
    {"member", "no_account", QT_TRANSLATE_NOOP("States", "Sin cuenta"), Over, "user"},
    // Whether a person still takes something at an institution.
    {"learner", "current", QT_TRANSLATE_NOOP("States", "Cursando"), Done, "play"},
    {"learner", "former", QT_TRANSLATE_NOOP("States", "Ex alumno"), Over, "user"},
    // An account into which an institution is paid.
    {"destination", "primary", QT_TRANSLATE_NOOP("States", "Principal"), Done, "star"},
    {"destination", "inactive", QT_TRANSLATE_NOOP("States", "Inactiva"), Over, "eye-off"},
    // An institution's account at the payment provider.
    {"gateway", "connected", QT_TRANSLATE_NOOP("States", "Conectado"), Done, "check"},
    {"gateway", "disconnected", QT_TRANSLATE_NOOP("States", "Sin conectar"), Over, "unlink"},
    // Whether an institution lets a student study.
    {"student", "active", QT_TRANSLATE_NOOP("States", "Activo"), Done, "check"},
    {"student", "blocked", QT_TRANSLATE_NOOP("States", "Acceso a la formación bloqueado"), Waiting, "lock"},
    {"student", "removed", QT_TRANSLATE_NOOP("States", "Quitado de la institución"), Waiting, "user-x"},
    {"consent", "accepted", QT_TRANSLATE_NOOP("States", "Aceptado"), Done, "check"},
    {"consent", "rejected", QT_TRANSLATE_NOOP("States", "Rechazado"), Failed, "x"},
    // A request to work for an institution, from either side.
    {"membership", "pending", QT_TRANSLATE_NOOP("States", "Pendiente"), Waiting, "clock"},
    {"membership", "approved", QT_TRANSLATE_NOOP("States", "Aprobada"), Done, "check"},
    {"membership", "rejected", QT_TRANSLATE_NOOP("States", "Rechazada"), Failed, "x"},
    {"membership", "cancelled", QT_TRANSLATE_NOOP("States", "Cancelada"), Over, "x"},
    // What a student takes.
    {"access", "open", QT_TRANSLATE_NOOP("States", "Disponible"), Done, "play"},
    {"access", "reserved", QT_TRANSLATE_NOOP("States", "Reservado"), Moving, "calendar"},
    {"access", "locked", QT_TRANSLATE_NOOP("States", "Más adelante"), Over, "lock"},
    {"access", "paused", QT_TRANSLATE_NOOP("States", "Pausado"), Waiting, "lock"},
    {"access", "suspended", QT_TRANSLATE_NOOP("States", "Sin acceso"), Failed, "lock"},
    {"access", "blocked", QT_TRANSLATE_NOOP("States", "Sin acceso"), Failed, "lock"},
    {"access", "withdrawn", QT_TRANSLATE_NOOP("States", "Sin acceso"), Failed, "lock"},
    {"access", "none", QT_TRANSLATE_NOOP("States", "Sin acceso"), Failed, "lock"},
    {"access", "ended", QT_TRANSLATE_NOOP("States", "Vencido"), Failed, "lock"},
    {"learning", "done", QT_TRANSLATE_NOOP("States", "Completado"), Done, "check"},
    {"learning", "owes_assignments", QT_TRANSLATE_NOOP("States", "Quedan trabajos prácticos por aprobar"), Waiting,
        "clipboard-list"},
    {"submission", "", QT_TRANSLATE_NOOP("States", "Sin entregar"), Over, "circle-dashed"},
    {"submission", "draft", QT_TRANSLATE_NOOP("States", "Sin entregar"), Over, "circle-dashed"},
    {"submission", "submitted", QT_TRANSLATE_NOOP("States", "Entregado"), Moving, "send"},
    {"submission", "in_review", QT_TRANSLATE_NOOP("States", "En revisión"), Moving, "eye"},
    {"submission", "approved", QT_TRANSLATE_NOOP3("States", "Aprobado", "a grade"), Done, "check"},
    {"submission", "failed", QT_TRANSLATE_NOOP("States", "Desaprobado"), Failed, "x"},
    {"submission", "needs_correction", QT_TRANSLATE_NOOP("States", "A corregir"), Waiting, "pencil"},
    {"submission", "not_accepted", QT_TRANSLATE_NOOP("States", "Devuelto"), Waiting, "undo-2"},
    // The same for who corrects it.
    {"correction", "", QT_TRANSLATE_NOOP("States", "Sin entregar"), Over, "circle-dashed"},
    {"correction", "draft", QT_TRANSLATE_NOOP("States", "Sin entregar"), Over, "circle-dashed"},
    {"correction", "submitted", QT_TRANSLATE_NOOP("States", "Para admitir"), Waiting, "inbox"},
    {"correction", "in_review", QT_TRANSLATE_NOOP("States", "Para calificar"), Waiting, "pencil"},
    {"correction", "approved", QT_TRANSLATE_NOOP3("States", "Aprobado", "a grade"), Done, "check"},
    {"correction", "failed", QT_TRANSLATE_NOOP("States", "Desaprobado"), Failed, "x"},
    {"correction", "needs_correction", QT_TRANSLATE_NOOP("States", "A corregir"), Moving, "pencil"},
    {"correction", "not_accepted", QT_TRANSLATE_NOOP("States", "No aceptado"), Moving, "undo-2"},
    // What a course ends with.
    {"result", "en_curso", QT_TRANSLATE_NOOP("States", "En curso"), Over, "play"},
    {"result", "en_revision", QT_TRANSLATE_NOOP("States", "En revisión"), Moving, "eye"},
    {"result", "aprobado", QT_TRANSLATE_NOOP3("States", "Aprobado", "a grade"), Done, "check"},
    {"result", "desaprobado", QT_TRANSLATE_NOOP("States", "Desaprobado"), Failed, "x"},
    {"result", "no_completado", QT_TRANSLATE_NOOP("States", "No completado"), Failed, "x"},
    {"quiz", "", QT_TRANSLATE_NOOP("States", "Sin empezar"), Over, "circle-dashed"},
    {"quiz", "passed", QT_TRANSLATE_NOOP3("States", "Aprobado", "a grade"), Done, "check"},
    {"quiz", "failed", QT_TRANSLATE_NOOP("States", "No aprobado"), Failed, "x"},
    {"question", "open", QT_TRANSLATE_NOOP("States", "Abierta"), Waiting, "message-circle"},
    {"question", "unanswered", QT_TRANSLATE_NOOP("States", "Sin respuesta"), Waiting, "clock"},
    {"question", "urgent", QT_TRANSLATE_NOOP("States", "Sin respuesta"), Failed, "clock"},
    {"question", "answered", QT_TRANSLATE_NOOP("States", "Respondida"), Moving, "message-circle"},
    {"question", "resolved", QT_TRANSLATE_NOOP("States", "Resuelta"), Done, "check"},
    {"question", "closed", QT_TRANSLATE_NOOP("States", "Cerrada"), Over, "lock"},
    // A request for support, for who asked.
    {"ticket", "open", QT_TRANSLATE_NOOP("States", "Esperando respuesta"), Waiting, "clock"},
    {"ticket", "answered", QT_TRANSLATE_NOOP("States", "Respondido"), Moving, "message-circle"},
    {"ticket", "closed", QT_TRANSLATE_NOOP("States", "Cerrado"), Over, "lock"},
    // The same for who answers.
    {"support", "open", QT_TRANSLATE_NOOP("States", "Sin responder"), Waiting, "clock"},
    {"support", "answered", QT_TRANSLATE_NOOP("States", "Esperando al alumno"), Moving, "message-circle"},
    {"support", "closed", QT_TRANSLATE_NOOP("States", "Cerrado"), Over, "lock"},
    {"certificate", "issued", QT_TRANSLATE_NOOP("States", "Emitido"), Done, "award"},
    {"certificate", "revoked", QT_TRANSLATE_NOOP("States", "Revocado"), Failed, "ban"},
    // An instructor's title or an institution's accreditation.
    {"accreditation", "pending", QT_TRANSLATE_NOOP("States", "Pendiente"), Waiting, "clock"},
    {"accreditation", "verified", QT_TRANSLATE_NOOP("States", "Verificada"), Done, "badge-check"},
    {"accreditation", "rejected", QT_TRANSLATE_NOOP("States", "No verificada"), Failed, "x"},
    {"title", "pending", QT_TRANSLATE_NOOP("States", "Pendiente"), Waiting, "clock"},
    {"title", "verified", QT_TRANSLATE_NOOP("States", "Verificado"), Done, "badge-check"},
    {"title", "rejected", QT_TRANSLATE_NOOP("States", "No verificado"), Failed, "x"},
    {"institution", "active", QT_TRANSLATE_NOOP("States", "Activa"), Done, "check"},
    {"institution", "suspended", QT_TRANSLATE_NOOP("States", "Suspendida"), Failed, "pause"},
    {"institution", "unpaid", QT_TRANSLATE_NOOP("States", "Suspendida por falta de pago"), Failed, "pause"},
    {"institution", "closed", QT_TRANSLATE_NOOP("States", "Cerrada"), Over, "lock"},
    {"account", "active", QT_TRANSLATE_NOOP("States", "Activo"), Done, "check"},
    {"account", "inactive", QT_TRANSLATE_NOOP("States", "Inactivo"), Over, "pause"},
    {"account", "suspended", QT_TRANSLATE_NOOP("States", "Suspendida"), Failed, "ban"},
    // One time that somebody had the program open.
    {"session", "online", QT_TRANSLATE_NOOP("States", "En línea"), Done, "check"},
    {"session", "displaced", QT_TRANSLATE_NOOP("States", "Desplazada por otro equipo"), Waiting, "monitor"},
    {"session", "closed", QT_TRANSLATE_NOOP("States", "Cerrada"), Over, "log-out"},
    // Where an instructor's room comes from.
    {"quota", "override", QT_TRANSLATE_NOOP("States", "Override"), Moving, "pencil"},
    {"quota", "published", QT_TRANSLATE_NOOP("States", "Default · publicó"), Over, "check"},
    {"quota", "initial", QT_TRANSLATE_NOOP("States", "Default · inicial"), Over, "clock"},
    // An instructor's video library, for who looks after it.
    {"library", "works", QT_TRANSLATE_NOOP("States", "En orden"), Done, "check"},
    {"library", "broken", QT_TRANSLATE_NOOP("States", "A reparar"), Waiting, "alert-triangle"},
    {"library", "repairing", QT_TRANSLATE_NOOP("States", "Reparando…"), Moving, "loader-circle"},
    {"plan", "active", QT_TRANSLATE_NOOP("States", "Activo"), Done, "check"},
    {"plan", "inactive", QT_TRANSLATE_NOOP("States", "Inactivo"), Failed, "pause"},
    // The card subscription of an institution.
    {"billing", "active", QT_TRANSLATE_NOOP("States", "Al día"), Done, "check"},
    {"billing", "trialing", QT_TRANSLATE_NOOP("States", "En prueba"), Moving, "clock"},
    {"billing", "past_due", QT_TRANSLATE_NOOP("States", "Pago vencido"), Failed, "alert-circle"},
    {"billing", "unpaid", QT_TRANSLATE_NOOP("States", "Sin pagar"), Failed, "alert-circle"},
    {"billing", "canceled", QT_TRANSLATE_NOOP("States", "Cancelada"), Over, "x"},
    {"video", "queued", QT_TRANSLATE_NOOP("States", "En cola"), Over, "clock"},
    {"video", "uploading", QT_TRANSLATE_NOOP("States", "Subiendo…"), Moving, "upload"},
    {"video", "handoff", QT_TRANSLATE_NOOP("States", "Conectando con servidor…"), Moving, "upload"},
    {"video", "pending_upload", QT_TRANSLATE_NOOP("States", "Esperando subida"), Waiting, "clock"},
    {"video", "processing", QT_TRANSLATE_NOOP("States", "Procesando"), Moving, "loader-circle"},
    {"video", "ready", QT_TRANSLATE_NOOP("States", "Listo"), Done, "check"},
    {"video", "archived", QT_TRANSLATE_NOOP("States", "Archivado"), Over, "archive"},
    {"video", "unavailable", QT_TRANSLATE_NOOP("States", "No disponible"), Failed, "alert-triangle"},
    {"video", "failed", QT_TRANSLATE_NOOP("States", "Error"), Failed, "alert-circle"},
    {"video", "error", QT_TRANSLATE_NOOP("States", "Error"), Failed, "alert-circle"},
};

}

// An unknown code ends in one of two ways. Where the kind has a row with an empty code it gets
// that row: "quiz" with "skipped" gives "Sin empezar" in the tone Over. For other kinds it is
// shown as it came: "order" with "on_hold" gives the text "on_hold", so a code that has no row yet
// can still be read. An unknown kind does the same with whatever code it gets. The word is
// translated during the call, so a State that is kept over a change of language keeps its old
// word.
State stateOf(const QString &kind, const QString &code)
{
    const Entry *found = nullptr;
    // Goes on after a hit, as a later row may fit better. For "submission" and "in_review" the row
    // with the empty code is found first, and then the row of "in_review" takes its place. Leaving
    // at the first hit would answer "Sin entregar" for every submission.
    for (const Entry &entry : entries) {
        // An empty literal starts with its closing zero, so !*entry.code is true just for the rows
        // that take any code. The kind is compared for them too, so the empty row of a quiz does
        // not catch the codes of other kinds.
        if (kind == QLatin1String(entry.kind) && (code == QLatin1String(entry.code) || !*entry.code))
            found = &entry;
    }
    // The context must be the "States" that the macros in the table name, and the sense must be
    // that of the row, or the lookup misses and gives the Spanish source text back. Without a row
    // only the text is set: the tone is then Over by its default and the icon name is empty. An
    // empty code without a row thus gives an empty text as well.
    return found ? State{QCoreApplication::translate("States", found->text.text, found->text.sense), found->tone, found->iconName}
                 : State{.text = code};
}

// Gathers codes in one pass and closes the list at the last row of each kind, so the result keeps
// the order of the table. The three rows of "draft" become one map with that kind and three codes.
// Empty codes are listed too: "quiz" gives "", "passed" and "failed".
QVariantList States::all()
{
    QVariantList kinds;
    QStringList codes;
    for (size_t i = 0; i < std::size(entries); ++i) {
        codes.append(entries[i].code);
        // The test for the last row has to come first, because entries[i + 1] would lie beyond the
        // table there; it also closes the last kind, which has no other one after it. qstrcmp
        // compares the letters, since equal literals need not share an address. std::exchange
        // leaves the list empty for the next kind, or "draft" would carry the codes of "course" as
        // well.
        if (i + 1 == std::size(entries) || qstrcmp(entries[i].kind, entries[i + 1].kind) != 0)
            kinds.append(QVariantMap{{"kind", entries[i].kind}, {"codes", std::exchange(codes, {})}});
    }
    return kinds;
}

#include "moc_states.cpp"
