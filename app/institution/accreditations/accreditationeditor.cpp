/*
 * Edits an institution's accreditations as rows of drafts, each with its entry, the stored version
 * it came from and logo files still to be uploaded. Loading merges the stored list into the rows
 * by what the entries declare, so that typed changes outlive it. Saving validates, uploads the
 * waiting logos, looks at what is stored now and writes the whole list, unless changes made
 * elsewhere have to be merged first. Logo addresses that rows give up gather in m_dropped and are
 * deleted after a save, except those that a saved entry uses.
 */
#include "accreditationeditor.h"

#include "applog.h"
#include "backendclient.h"
#include "fields.h"
#include "institutionimages.h"
#include "outside.h"
#include "pictures.h"
#include "snackbars.h"

#include <QUuid>

constexpr int mostAccreditations = 10;

static QJsonArray declarationsOf(const QList<Accreditation> &accreditations)
{
    QJsonArray declarations;
    for (const Accreditation &one : accreditations)
        declarations.append(one.declaration());
    return declarations;
}

static QList<Accreditation> entriesOf(const QList<AccreditationDraft> &rows)
{
    QList<Accreditation> entries;
    for (const AccreditationDraft &row : rows)
        entries.append(row.entry);
    return entries;
}

static void requireValid(const QList<Accreditation> &entries)
{
    // Rows count from 1 in the messages. The number is captured by value because the exception
    // carries the lambda out of the loop.
    for (int row = 1; const Accreditation &entry : entries) {
        if (entry.kind.trimmed().isEmpty() || entry.company.trimmed().isEmpty())
            throw Refusal([row] { return AccreditationEditorState::tr("Completá tipo y empresa en la fila %1.").arg(row); });
        const QString web = entry.verifyUrl.trimmed();
        // The address is optional, so an empty one passes. Blanks around it are trimmed before the
        // test, and only those inside are refused.
        if (!web.isEmpty() && (!web.startsWith("https://") || web.contains(' '))) {
            throw Refusal([row] {
                return AccreditationEditorState::tr(
                    "La web de verificación de la fila %1 tiene que empezar con https:// y no llevar espacios.")
                    .arg(row);
            });
        }
        ++row;
    }
    // Ten pass, eleven don't. add() stops at the limit, but merging rows that somebody else saved
    // can take the form beyond it.
    if (entries.size() > mostAccreditations)
        throw Refusal([] {
            return AccreditationEditorState::tr("Puede haber hasta %1 acreditaciones. Quitá alguna.").arg(mostAccreditations);
        });
}

static Task<QString> uploadLogo(QString institutionId, QString path)
{
    const QByteArray picture = co_await requirePicture(path);
    co_return co_await uploadInstitutionImage(institutionId, "accreditation", picture, "logo.png");
}

static Task<> deleteLogos(QString institutionId, QStringList urls)
{
    for (const QString &url : urls) {
        // Caught for each logo, so that one failure doesn't keep the others from being deleted.
        // The entries are saved by then, and a leftover picture is no reason to report an error.
        try {
            co_await backend().upload(
                "upload-org-logo", {{{"variant", "accreditation_delete"}, {"organization_id", institutionId}, {"url", url}}, {}});
        } catch (const std::exception &error) {
            debugLog("ORG", "borrar logo de acreditación: " + QString(error.what()));
        }
    }
}

/// Goes on when the form is closed. `dropped` are the logos that may go with it.
static Task<QList<Accreditation>> store(QString institutionId, QList<Accreditation> entries, QStringList dropped)
{
    shared<AccreditationCache>().forget(institutionId); // the answer may get lost
    const QJsonValue answer =
        co_await backend().call("save_org_accreditations", {{"p_org", institutionId}, {"p_items", declarationsOf(entries)}});
    // Once more after the answer, as the old list may have been cached again while the call ran.
    shared<AccreditationCache>().forget(institutionId);
    dropped.removeDuplicates();
    dropped.removeAll(QString());
    // A dropped address can still be in use: discard() notes those of all rows, including the ones
    // that it brings back.
    for (const Accreditation &entry : entries) {
        dropped.removeAll(entry.lightLogoUrl);
        dropped.removeAll(entry.darkLogoUrl);
    }
    runDetached(deleteLogos(institutionId, dropped));
    co_return parseRows(requireList(answer), parseAccreditation);
}

bool AccreditationDraft::isChanged() const
{
    // A row without a stored version counts as changed even if nothing was typed. Ids don't matter
    // here, just what the entry declares.
    return !lightPath.isEmpty() || !darkPath.isEmpty() || !stored || entry.declaration() != stored->declaration();
}

/// The form after somebody else may have saved: what is stored now, with what was typed here and isn't saved yet. `known` is
/// what was stored before.
static QList<AccreditationDraft> withStored(
    const QList<AccreditationDraft> &rows, const QList<Accreditation> &known, const QList<Accreditation> &now)
{
    // Each save may give all of them new ids: they are known by what they say.
    QList<Accreditation> left = now;
    // Takes the match out of `left`. Two rows that say the same thus claim two different entries,
    // and what remains at the end belongs to no row.
    const auto claim = [&left](const Accreditation &one) -> std::optional<Accreditation> {
        const auto same = std::ranges::find(left, one.declaration(), &Accreditation::declaration);
        return same == left.end() ? std::nullopt : std::optional(left.takeAt(same - left.begin()));
    };
    QList<AccreditationDraft> next;
    QList<qsizetype> placesBefore;
    for (AccreditationDraft row : rows) {
        if (row.stored)
            placesBefore.append(known.indexOf(*row.stored));
        // What was typed is tried first, since a save whose answer got lost has already stored it.
        // Then comes the version that the row began with.
        auto stored = claim(row.entry);
        if (!stored && row.stored)
            stored = claim(*row.stored);
        if (!stored && !row.isChanged())
            continue; // somebody else removed or changed it
        // A row changed here whose stored version is gone goes on without one, and so counts as
        // unsaved.
        row.stored = stored;
        next.append(row);
    }
    const QJsonArray declared = declarationsOf(known);
    for (const Accreditation &other : std::as_const(left)) {
        if (!declared.contains(other.declaration())) // otherwise it was removed here
            next.append({.id = other.id, .entry = other, .stored = other, .lightPath = {}, .darkPath = {}});
    }
    // Rows A, B, C that were moved to C, A, B give the places 2, 0, 1. Out of order means that the
    // person arranged them, and the form's order stays.
    if (!std::ranges::is_sorted(placesBefore))
        return next;
    // Who moved nothing sees the order of now. A new one stays behind the one before it.
    QHash<QString, qsizetype> places;
    // Say the form has A, a new N, then B, and B now comes before A. The places are A 1, N 1, B 0,
    // which sorts to B, A, N. A new row with none stored before it gets -1 and stays in front.
    for (qsizetype last = -1; const AccreditationDraft &row : std::as_const(next)) {
        if (row.stored)
            last = now.indexOf(*row.stored);
        places[row.id] = last;
    }
    // The sort has to be stable: a new row shares its place with the one before it and must stay
    // behind it.
    std::ranges::stable_sort(next, {}, [&places](const AccreditationDraft &row) { return places[row.id]; });
    return next;
}

bool AccreditationEditorState::isFull() const
{
    return count() >= mostAccreditations;
}

bool AccreditationEditorState::isUnsaved() const
{
    // The lists as a whole reveal rows that were removed or moved, which no single row can tell.
    // The rows reveal chosen logo files, which aren't in the entries yet.
    return declarationsOf(entriesOf(all())) != declarationsOf(m_stored) ||
        std::ranges::any_of(all(), &AccreditationDraft::isChanged);
}

AccreditationDraft AccreditationEditorState::row(const QString &id) const
{
    const auto found = std::ranges::find(all(), id, &AccreditationDraft::id);
    return found == all().end() ? AccreditationDraft() : *found;
}

void AccreditationEditorState::set(const QList<AccreditationDraft> &rows)
{
    m_rows.set(rows);
    m_saving.clearFailure();
    Q_EMIT changed();
}

void AccreditationEditorState::update(const AccreditationDraft &row)
{
    m_rows.update(row);
    m_saving.clearFailure();
    Q_EMIT changed();
}

void AccreditationEditorState::setInstitutionId(const QString &id)
{
    const bool isKnown = std::exchange(m_institutionId, id) == id;
    if (!isKnown && !id.isEmpty())
        load();
}

void AccreditationEditorState::load()
{
    read(m_reading, loadAccreditations(m_institutionId), [this](const QList<Accreditation> &now) { show(now); });
}

void AccreditationEditorState::show(const QList<Accreditation> &now)
{
    // The merge needs the former m_stored to tell what was removed here from what others added, so
    // that is replaced afterwards.
    m_rows.set(withStored(all(), m_stored, now));
    m_stored = now;
}

void AccreditationEditorState::add()
{
    if (isFull())
        return;
    AccreditationDraft added;
    // The row needs an id before it is ever saved, because row(), update() and remove() go by it.
    added.id = QUuid::createUuid().toString();
    set(all() + QList{added});
}

void AccreditationEditorState::move(int from, int to)
{
    QList<AccreditationDraft> rows = all();
    rows.move(from, to);
    set(rows);
}

void AccreditationEditorState::remove(const QString &id)
{
    const Accreditation entry = row(id).entry;
    // Just noted, not deleted: the stored list refers to these logos until a save succeeds. Empty
    // addresses are sorted out in store().
    m_dropped << entry.lightLogoUrl << entry.darkLogoUrl;
    QList<AccreditationDraft> rows = all();
    rows.removeIf([&id](const AccreditationDraft &row) { return row.id == id; });
    set(rows);
}

void AccreditationEditorState::write(const QString &id, const QString &field, const QString &text)
{
    AccreditationDraft changed = row(id);
    const QMetaObject &fields = Accreditation::staticMetaObject;
    // Written by name through the meta-object, so `field` has to be the name of a property of
    // Accreditation.
    fields.property(fields.indexOfProperty(qPrintable(field))).writeOnGadget(&changed.entry, text);
    update(changed);
}

void AccreditationEditorState::setLogo(const QString &id, bool dark, const QString &url, const QString &path)
{
    AccreditationDraft changed = row(id);
    QString &address = dark ? changed.entry.darkLogoUrl : changed.entry.lightLogoUrl;
    // Noted before the assignment below, which overwrites it through the reference.
    m_dropped.append(address);
    address = url;
    (dark ? changed.darkPath : changed.lightPath) = path;
    update(changed);
}

void AccreditationEditorState::choose(const QString &id, bool dark, const QString &path)
{
    // Only the file is remembered. The entry keeps its present logo address until the upload has
    // given a new one.
    AccreditationDraft changed = row(id);
    (dark ? changed.darkPath : changed.lightPath) = path;
    update(changed);
}

void AccreditationEditorState::removeLogo(const QString &id, bool dark)
{
    setLogo(id, dark, {}, {});
}

void AccreditationEditorState::chooseLogo(const QString &id, bool dark)
{
    if (m_uploading.busy)
        return;
    m_logoRow = id;
    act(m_uploading, [=, this] { return pickLogo(id, dark); });
}

Task<> AccreditationEditorState::pickLogo(QString id, bool dark)
{
    const QString path = co_await choice(m_uploading, outside().pickFile(tr("Elegí el logo"), {tr("Imágenes (*.png)")}));
    if (path.isEmpty())
        co_return;
    // Checked before it is chosen, so that a picture that is refused here leaves the row as it
    // was.
    co_await whileShown(requirePicture(path));
    choose(id, dark, path);
    try {
        // Uploads every waiting logo, including those of other rows that failed earlier.
        co_await uploadLogos();
    } catch (const BackendError &error) {
        if (error.isRefusal())
            choose(id, dark, {}); // it would be refused again
        throw;
    }
}

/// Those that were chosen. One that fails stays chosen for the next time.
Task<> AccreditationEditorState::uploadLogos()
{
    // Goes through a copy, since setLogo() changes the rows while the loop runs.
    for (const AccreditationDraft &one : QList(all())) {
        for (const bool dark : {false, true}) {
            const QString path = dark ? one.darkPath : one.lightPath;
            if (path.isEmpty())
                continue;
            const QString url = co_await whileShown(uploadLogo(m_institutionId, path));
            // Looks the row up again by its id, which keeps text typed during the upload. The
            // empty path marks the logo as no longer waiting.
            setLogo(one.id, dark, url, {});
        }
    }
}

void AccreditationEditorState::discard()
{
    // Logos uploaded since the last save are in no stored entry, so all addresses are noted. The
    // next save spares those that its entries use.
    for (const AccreditationDraft &row : all())
        m_dropped << row.entry.lightLogoUrl << row.entry.darkLogoUrl;
    m_rows.set({});
    // m_stored has to be empty during the merge. Otherwise entries without a row would be taken
    // for removed here, and the form would stay empty.
    show(std::exchange(m_stored, {}));
    m_changedElsewhere = false;
    m_saving.clearFailure();
    m_uploading.clearFailure();
    Q_EMIT changed();
}

void AccreditationEditorState::save()
{
    if (!m_uploading.busy && isUnsaved())
        act(m_saving, [this] { return write(); });
}

Task<> AccreditationEditorState::write()
{
    m_changedElsewhere = false;
    m_uploading.clearFailure();
    requireValid(entriesOf(all()));
    co_await uploadLogos();
    // Collected after the uploads, which put the new logo addresses into the entries.
    const QList<Accreditation> entries = entriesOf(all());
    const auto now = co_await whileShown(loadAccreditations(m_institutionId));
    const QJsonArray storedNow = declarationsOf(now);
    // A stored list equal to the typed one also goes on, as an earlier save may have succeeded
    // without its answer arriving. With anything else the form is merged and nothing is written
    // until the person saves again.
    if (storedNow != declarationsOf(m_stored) && storedNow != declarationsOf(entries)) {
        m_changedElsewhere = true;
        show(now);
        co_return;
    }
    const auto stored = co_await whileShown(store(m_institutionId, entries, m_dropped));
    // Reached only when store() has succeeded. If it throws, the addresses stay noted for the next
    // attempt.
    m_dropped.clear();
    // The answer is matched to the rows by position, which needs equal counts; otherwise the list
    // is loaded again. Entry and stored version both take the answer, so the rows count as
    // unchanged.
    if (stored.size() == entries.size()) {
        QList<AccreditationDraft> rows = all();
        for (qsizetype i = 0; i < rows.size(); ++i)
            rows[i].stored = rows[i].entry = stored[i];
        m_rows.set(rows);
        m_stored = stored;
    } else {
        load();
    }
    snackBars().show(tr("Acreditaciones guardadas. Las nuevas o modificadas quedan pendientes de verificación de Tavello."),
        SnackBars::Success);
}

#include "moc_accreditationeditor.cpp"
