/*
 * Lists the files and links of a course for searching, and changes them through its document.
 * Files lie in the settings of each step, links in one array of the course's material. The rows
 * are never edited directly: a change goes to the document as a whole new content or array, and
 * the document's changed signal leads back to show(), which builds the rows again.
 */
#include "coursematerial.h"

#include "names.h"
#include "stepmaterial.h"

#include <QUuid>

// An empty text is contained in every name, so without a search all valid entries are listed.
// Where the step's title matches, all its valid entries are listed, whatever their names.
QList<CourseFileRow> listCourseFiles(const CourseContent &content, const QString &text)
{
    QList<CourseFileRow> rows;
    const QString key = plainLetters(text.trimmed());
    int number = 0;
    for (const ContentItem &step : content) {
        if (step.isChapter) {
            number = 0;
            continue;
        }
        // Counts titled steps too, and starts again at each chapter: an untitled step after a
        // titled one is "Paso 2".
        ++number;
        QString title = step.fields["title"].toString().trimmed();
        if (title.isEmpty())
            title = CourseFilesState::tr("Paso %1").arg(number);
        const QJsonObject settings = step.settings();
        for (const bool isFolder : {true, false}) {
            const char *idKey = isFolder ? "folder_id" : "file_id";
            const QJsonArray entries = settings[isFolder ? "folders" : "files"].toArray();
            const QStringList valid = linkedIds(entries, idKey);
            for (const QJsonValue &entry : entries) {
                CourseFileRow row{.id = {},
                    .itemId = entry[QLatin1String(idKey)].toString(),
                    .name = entry["name"].toString(),
                    .isFolder = isFolder,
                    .stepId = step.id,
                    .step = title};
                // The same file may be in several steps, so its id alone wouldn't tell the rows
                // apart. File "f7" in step "s1" becomes "s1/file_id/f7".
                row.id = step.id + '/' + idKey + '/' + row.itemId;
                if (valid.contains(row.itemId) && (plainLetters(row.name).contains(key) || plainLetters(title).contains(key)))
                    rows.append(row);
            }
        }
    }
    return rows;
}

// Works on a copy and hands it to the document in a single change. A step that is no longer there
// changes nothing, and a list that doesn't exist yet reaches the callback empty. The callback has
// run by the time this returns, so it may hold references to the caller's variables.
void changeStepList(
    CourseDocument &document, const QString &stepId, const QString &key, const std::function<void(QJsonArray &entries)> &change)
{
    CourseContent content = document.content();
    const int at = indexOf(content, stepId);
    if (at < 0)
        return;
    QJsonObject settings = content[at].settings();
    QJsonArray entries = settings.value(key).toArray();
    change(entries);
    settings[key] = entries;
    content[at].fields["config"] = settings;
    document.change(content);
}

static QJsonArray without(const QJsonArray &entries, const char *key, const QString &id)
{
    QJsonArray left;
    for (const QJsonValue &entry : entries) {
        if (entry[QLatin1String(key)] != id)
            left.append(entry);
    }
    return left;
}

void CourseFilesState::setDocument(CourseDocument *document)
{
    if (std::exchange(m_document, document) == document)
        return; // its binding says so at each letter
    connect(document, &CourseDocument::changed, this, [this] {
        // The signal also tells of other things, such as the state of saving. Listing again is
        // needed only when the content differs from what is shown.
        if (m_document->content() != m_shown)
            show();
    });
    show();
}

void CourseFilesState::search(const QString &text)
{
    m_query = text;
    show();
}

void CourseFilesState::show()
{
    if (!m_document)
        return;
    m_shown = m_document->content();
    m_rows.set(listCourseFiles(m_shown, m_query));
    // Without a query the rows are already everything, which spares a second listing.
    m_total = m_query.isEmpty() ? count() : int(listCourseFiles(m_shown).size());
    Q_EMIT changed();
}

void CourseFilesState::remove(const CourseFileRow &row)
{
    if (!m_document || !m_document->isEditable())
        return;
    // Goes by the row's step, so the same file stays in the other steps that name it.
    changeStepList(*m_document, row.stepId, row.isFolder ? "folders" : "files",
        [&row](QJsonArray &entries) { entries = without(entries, row.isFolder ? "folder_id" : "file_id", row.itemId); });
}

void CourseLinksState::setDocument(CourseDocument *document)
{
    if (std::exchange(m_document, document) == document)
        return; // its binding says so at each letter
    connect(document, &CourseDocument::changed, this, &CourseLinksState::show);
    show();
}

// Remembers the ids that match now, and show() goes by these. A link found by its title therefore
// stays in view while that title is being rewritten, until the next search.
void CourseLinksState::search(const QString &text)
{
    m_query = text;
    m_found.clear();
    const QString key = plainLetters(text.trimmed());
    const QJsonArray links = this->links();
    for (const QJsonValue &link : links) {
        if (plainLetters(link["title"].toString() + '\n' + link["description"].toString() + '\n' + link["url"].toString())
                .contains(key))
            m_found.insert(link["id"].toString());
    }
    show();
}

// Gives each link an id that edit(), remove() and the search can go by. One without gets its
// position, so the third becomes "link-2". Those ids are made on a copy, but the methods that
// change links pass the whole array to set(), which stores them with the first change and keeps
// them through later moves.
QJsonArray CourseLinksState::links() const
{
    QJsonArray links = m_document ? m_document->material()["course_links"].toArray() : QJsonArray();
    for (int at = 0; at < links.size(); ++at) {
        QJsonObject link = links[at].toObject();
        if (!link.value("id").toString().isEmpty())
            continue;
        link["id"] = QString("link-%1").arg(at); // older ones have none
        links[at] = link;
    }
    return links;
}

void CourseLinksState::set(const QJsonArray &links)
{
    if (m_document) // a field that loses the keyboard at a sign-out comes too late
        m_document->changeMaterial("course_links", links);
}

void CourseLinksState::show()
{
    QList<CourseLinkRow> rows;
    const QJsonArray links = this->links();
    for (const QJsonValue &link : links) {
        const CourseLinkRow row{
            link["id"].toString(), link["title"].toString(), link["description"].toString(), link["url"].toString()};
        // An empty query shows everything without asking m_found, so a link just added appears
        // too.
        if (m_query.isEmpty() || m_found.contains(row.id))
            rows.append(row);
    }
    m_rows.set(rows);
    Q_EMIT changed();
}

void CourseLinksState::add()
{
    QJsonArray next = links();
    // The random id can't clash with those made from positions.
    next.append(
        QJsonObject{{"id", QUuid::createUuid().toString(QUuid::WithoutBraces)}, {"title", ""}, {"description", ""}, {"url", ""}});
    set(next);
}

// Keys that aren't among the changes keep their values. Assigning to the reference writes the link
// back into the array.
void CourseLinksState::edit(const QString &id, const QJsonObject &changes)
{
    QJsonArray next = links();
    for (QJsonValueRef link : next) {
        QJsonObject changed = link.toObject();
        if (changed.value("id") != id)
            continue;
        for (auto change = changes.begin(); change != changes.end(); ++change)
            changed[change.key()] = change.value();
        link = changed;
    }
    set(next);
}

void CourseLinksState::remove(const QString &id)
{
    set(without(links(), "id", id));
}

void CourseLinksState::move(int from, int to)
{
    QJsonArray next = links();
    // Positions count in the full list. While a query hides some links, a row's position would
    // point to another link, so nothing moves then.
    if (!m_query.isEmpty() || from < 0 || to < 0 || from >= next.size() || to >= next.size())
        return;
    // The target is the position once the link has been taken out: moving 0 to 2 in A, B, C leaves
    // B, C and then gives B, C, A.
    next.insert(to, next.takeAt(from));
    set(next);
}

#include "moc_coursematerial.cpp"
