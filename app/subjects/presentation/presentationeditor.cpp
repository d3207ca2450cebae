/*
 * Keeps the form of a product's store texts in step with the backend and with typing that was
 * begun earlier. reload() reads the row, puts back kept typing the first time and lets show()
 * merge the stored values into the form; save() reads and merges again, sends the texts and merges
 * what came back. Stored and typed values are compared as JSON from presentationToJson(), so both
 * have to pass through it. Pictures go another way: changeMedia() changes one place at once, and
 * m_changing lists the places under way.
 */
#include "presentationeditor.h"

#include "backendclient.h"
#include "begunwork.h"
#include "courseagreementsstore.h"
#include "coursesstore.h"
#include "evenwhenleft.h"
#include "fields.h"
#include "numbers.h"
#include "once.h"
#include "videolibrary.h"
#include "withdrawnproducts.h"

namespace {
// In seconds, like the length it is compared with in chooseTrailer(). A video of exactly 180
// seconds still passes.
constexpr int longestTrailer = 3 * 60;

// Pairs each place, the key in m_media, with the column that holds its address. reload() goes
// through it twice, to ask for the columns and to read them, so both follow from this one list.
const QList<std::pair<QString, QString>> &columns()
{
    static const QList<std::pair<QString, QString>> places{{"card", "thumbnail_url"}, {"poster", "poster_url"},
        {"icon", "icon_url"}, {"logo", "title_logo_url"}, {"card_video", "banner_video_url"}};
    return places;
}

// One entry for each line that isn't blank, trimmed: "a", an empty line and " b " give "a" and
// "b". Blank lines and outer spaces therefore don't count as a change of the form.
QStringList linesOf(const QString &text)
{
    QStringList lines;
    for (const QString &line : text.split('\n')) {
        if (!line.trimmed().isEmpty())
            lines.append(line.trimmed());
    }
    return lines;
}

const FieldNames fieldNames{"PresentationEditor",
    {
        {"category", QT_TRANSLATE_NOOP("PresentationEditor", "Categoría")},
        {"tagline", QT_TRANSLATE_NOOP("PresentationEditor", "Frase principal")},
        {"level", QT_TRANSLATE_NOOP("PresentationEditor", "Nivel")},
        {"duration_hours", QT_TRANSLATE_NOOP("PresentationEditor", "Duración en horas")},
        {"learnings", QT_TRANSLATE_NOOP("PresentationEditor", "Qué se aprende")},
        {"requirements", QT_TRANSLATE_NOOP("PresentationEditor", "Requisitos")},
        {"copyright_reg", QT_TRANSLATE_NOOP("PresentationEditor", "Registro de propiedad intelectual")},
        {"store_title", QT_TRANSLATE_NOOP("PresentationEditor", "Título del póster")},
        {"poster_line_1", QT_TRANSLATE_NOOP("PresentationEditor", "Segunda línea debajo del título")},
        {"poster_line_2", QT_TRANSLATE_NOOP("PresentationEditor", "Primera línea debajo del título")},
        {"poster_title", QT_TRANSLATE_NOOP("PresentationEditor", "Otro título en el póster")},
        {"trailer_video_id", QT_TRANSLATE_NOOP("PresentationEditor", "Tráiler")},
    },
    [](const QString &column, const QJsonValue &value) {
        // The trailer's value is an id, which would tell a person nothing, so its title stands for
        // it. Other columns, and a trailer that is null, give an empty text.
        if (column != "trailer_video_id" || value.isNull())
            return QString();
        const auto video = shared<VideoLibraryStore>().find(value.toString());
        return video ? video->title()
                     : QCoreApplication::translate("PresentationEditor", "Un video que ya no está en tu biblioteca");
    }};

// Gives a removal the result type that changeMedia() takes, with an empty address as the result.
// When the removal throws, the exception passes through and the old address stays.
Task<QString> nothingLeft(Task<> removal)
{
    co_await removal;
    co_return {};
}
}

QJsonObject presentationToJson(const CoursePresentation &presentation, bool withTrailer)
{
    // A duration of 0 becomes null and isn't left out, so the keys are the same however much is
    // filled in and two presentations can be compared key by key.
    QJsonObject data{
        {"category", orNull(presentation.category)},
        {"tagline", orNull(presentation.tagline)},
        {"level", orNull(presentation.level)},
        {"duration_hours", presentation.durationHours > 0 ? QJsonValue(presentation.durationHours) : QJsonValue()},
        {"learnings", QJsonArray::fromStringList(presentation.learnings)},
        {"requirements", QJsonArray::fromStringList(presentation.requirements)},
        {"copyright_reg", orNull(presentation.copyrightRegistration)},
        {"store_title", orNull(presentation.storeTitle)},
        {"poster_line_1", orNull(presentation.posterLine1)},
        {"poster_line_2", orNull(presentation.posterLine2)},
        {"poster_title", presentation.customPosterTitle ? QJsonValue("custom") : QJsonValue()},
    };
    // Without the trailer the key is absent, not null. Both sides of a comparison have to be made
    // with the same choice, as write() does.
    if (withTrailer)
        data["trailer_video_id"] = orNull(presentation.trailerVideoId);
    return data;
}

// trailerTitle() and isOffered() are worked out from these two stores, so their changes are passed
// on as this object's own. keepTyped() answers every changed() and must not emit it itself, or it
// would call itself without end.
PresentationEditorState::PresentationEditorState()
{
    connect(&shared<VideoLibraryStore>(), &FlowOwner::changed, this, &FlowOwner::changed);
    connect(&shared<CourseAgreementsStore>(), &FlowOwner::changed, this, &FlowOwner::changed);
    connect(this, &FlowOwner::changed, this, &PresentationEditorState::keepTyped);
}

void PresentationEditorState::keepTyped()
{
    // Before the first read isUnsaved() is false, so going on would replace the kept typing with
    // an empty object before reload() has taken it.
    if (!m_reading.loaded)
        return;
    // The hours are kept as text too, because "typed" holds just the number and text that can't be
    // read is 0 there. "stored" is what the typing started from.
    const QJsonObject form{{"typed", presentationToJson(typed())}, {"stored", m_row.toKeep()}, {"hours", m_hours}};
    shared<BegunWork>().keep(formKey(), isUnsaved() ? form : QJsonObject());
}

bool PresentationEditorState::isOffered() const
{
    return shared<CourseAgreementsStore>().findPending(m_productId).has_value();
}

QString PresentationEditorState::trailerTitle() const
{
    const auto video = shared<VideoLibraryStore>().find(m_form.trailerVideoId);
    return video ? video->title() : QString();
}

void PresentationEditorState::reload()
{
    QStringList wanted{"name", "presentation"};
    for (const auto &[place, column] : columns())
        wanted.append(column);
    // The table is the kind with an s: "course" reads from "courses".
    read(m_reading, backend().from(m_kind + 's').select(wanted.join(", ")).eq("id", m_productId).row(),
        [this](const QJsonObject &row) {
            m_name = textOf(row["name"]);
            for (const auto &[place, column] : columns()) {
                // This row may have been read before a change that is under way has ended.
                // changeMedia() sets the new address itself.
                if (!m_changing.contains(place))
                    m_media[place] = textOf(row[column]);
            }
            // Kept typing is taken on the first read only. Later the form already holds what was
            // typed, and older text would overwrite it.
            const QJsonObject form = m_reading.loaded ? QJsonObject() : shared<BegunWork>().at(formKey());
            if (!form.isEmpty()) {
                // The old stored values go in first, so that show() below compares the fresh row
                // with what the typing was based on. The hours come before fill(), which looks at
                // them.
                m_row.take(form["stored"].toObject(), {});
                m_hours = form["hours"].toString();
                fill(parseCoursePresentation(form["typed"]));
            }
            show(row["presentation"]);
        });
}

void PresentationEditorState::fill(const CoursePresentation &presentation)
{
    m_form = presentation;
    // Text that already means this number stays as it was typed. Text that can't be read counts as
    // 0, so it also stays when the duration is 0.
    if (parseNumber(m_hours).value_or(0) != presentation.durationHours)
        m_hours = presentation.durationHours > 0 ? typedNumber(presentation.durationHours) : QString();
    m_learnings = presentation.learnings.join('\n');
    m_requirements = presentation.requirements.join('\n');
}

// Merges stored values into the form: take() returns the keys with news, those replace the form's
// values, and the other keys keep what was typed. The stored value is parsed and written again
// first, which gives it the same keys and nulls as the form.
void PresentationEditorState::show(const QJsonValue &stored)
{
    QJsonObject values = presentationToJson(typed());
    const QJsonObject news = m_row.take(presentationToJson(parseCoursePresentation(stored)), values);
    for (const QString &key : news.keys())
        values[key] = news.value(key);
    // fill() writes the line texts anew without their blank lines, so with no news it is skipped
    // and somebody's typing isn't disturbed.
    if (!news.isEmpty())
        fill(parseCoursePresentation(values));
}

CoursePresentation PresentationEditorState::typed() const
{
    // Starts from m_form, but the duration and both lists come from the text fields, since those
    // in m_form may be older.
    CoursePresentation presentation = m_form;
    for (QString *text : {&presentation.category, &presentation.tagline, &presentation.copyrightRegistration,
             &presentation.storeTitle, &presentation.posterLine1, &presentation.posterLine2})
        *text = text->trimmed();
    presentation.durationHours = parseNumber(m_hours).value_or(0);
    presentation.learnings = linesOf(m_learnings);
    presentation.requirements = linesOf(m_requirements);
    return presentation;
}

// An empty field is readable and means no duration. typed() gives 0 for both cases, so the
// difference can be told only here.
bool PresentationEditorState::isUnreadable() const
{
    return !m_hours.trimmed().isEmpty() && !parseNumber(m_hours);
}

void PresentationEditorState::save()
{
    act(m_saving, [this] { return write(); });
}

void PresentationEditorState::discard()
{
    // Taken before forget(), because show() needs the stored values afterwards.
    const QJsonObject stored = m_row.stored();
    m_row.forget();
    // fill() would leave unreadable hours standing when the stored duration is 0, so the text is
    // emptied first.
    m_hours.clear();
    show(stored);
    m_saving.clearFailure();
    Q_EMIT changed();
}

Task<> PresentationEditorState::write()
{
    // Without this check, hours such as "abc" would be sent as null and the stored duration lost.
    if (isUnreadable())
        throw Refusal([] { return tr("La duración tiene que ser un número de horas."); }, "hours");
    const QString table = m_kind + 's';
    // The call below sends all the texts and not just the changed ones. Reading the row again and
    // merging it first keeps older values in the form from overwriting what was changed elsewhere.
    const QJsonObject product = co_await whileShown(
        backend().from(table).select("presentation, is_published, store_visible").eq("id", m_productId).row());
    show(product["presentation"]);
    // m_row works with all twelve keys, so written has the trailer for every kind, while sent has
    // it for courses only.
    const QJsonObject written = presentationToJson(typed()), sent = presentationToJson(typed(), m_kind == "course");
    // With nothing to save the call is left out, but the message at the end is still shown.
    if (!m_row.toSave(written, fieldNames).isEmpty()) {
        QJsonValue stored;
        // Both lambdas use locals of this coroutine by reference, which is fine because once() is
        // awaited here. Each sets stored, so show() gets the stored row from either.
        const auto send = [&]() -> Task<> {
            // For a course this calls update_course_presentation with p_course and p_data.
            stored = co_await whileShown(
                backend().call("update_" + m_kind + "_presentation", {{"p_" + m_kind, m_productId}, {"p_data", sent}}));
        };
        const auto isSaved = [&]() -> Task<bool> {
            const auto row = co_await whileShown(backend().from(table).select("presentation").eq("id", m_productId).row());
            stored = row["presentation"];
            // The row counts as saved when it equals what was sent, after the same parsing and
            // with the same choice about the trailer.
            co_return presentationToJson(parseCoursePresentation(stored), m_kind == "course") == sent;
        };
        co_await once("presentation " + m_productId, send, isSaved);
        m_row.take(written, presentationToJson(typed())); // what was typed meanwhile is still to be saved
        show(stored);
        tellStores();
    }
    // A withdrawn product gets the first message whatever is_published says. For the others
    // store_visible decides between the Store and the link. Both flags come from the row read at
    // the start.
    const bool isWithdrawn = shared<WithdrawnProducts>().all().holds(m_kind, m_productId);
    shared<SnackBars>().show(isWithdrawn || !product["is_published"].toBool()
            ? tr("Presentación guardada. Se va a ver así cuando esté a la venta.")
            : product["store_visible"].toBool() ? tr("Presentación guardada. Ya se ve así en el Store.")
                                                : tr("Presentación guardada. Ya la ve así quien tiene el enlace."),
        SnackBars::Success);
}

void PresentationEditorState::chooseMedia(const QString &place)
{
    if (!m_changing.contains(place))
        runDetached(pickMedia(place));
}

// The place is taken by value, since the coroutine goes on after chooseMedia() has returned and a
// reference might no longer be valid.
Task<> PresentationEditorState::pickMedia(QString place)
{
    const QString path = co_await whileShown(pickCoverImage(place));
    if (!path.isEmpty())
        uploadMedia(place, path);
}

void PresentationEditorState::uploadMedia(const QString &place, const QString &path)
{
    runDetached(changeMedia(place, uploadCoverImage({m_kind, m_productId}, place, path)));
}

void PresentationEditorState::useStoredFile(const QString &place, const StoredFile &file)
{
    if (!m_changing.contains(place))
        runDetached(changeMedia(place, reuseCoverImage({m_kind, m_productId}, place, file)));
}

void PresentationEditorState::removeMedia(const QString &place)
{
    if (!m_changing.contains(place))
        runDetached(changeMedia(place, nothingLeft(removeCoverImage({m_kind, m_productId}, place))));
}

// Uploads, reused files and removals all end here: the awaited task gives the new address, which
// is empty after a removal. A failure leaves the old address and puts its text under the place
// until the next change there.
Task<> PresentationEditorState::changeMedia(QString place, Task<QString> change)
{
    m_changing.append(place);
    m_mediaFailures.remove(place);
    Q_EMIT changed();
    try {
        m_media[place] = co_await whileShown(evenWhenLeft(this, m_name, std::move(change)));
        tellStores();
    } catch (const std::exception &error) {
        m_mediaFailures[place] = errorUserText(error);
    }
    // Reached after success and failure alike. A place left in the list would be ignored by the
    // choosing, reusing and removing methods from then on.
    m_changing.removeAll(place);
    Q_EMIT changed();
}

// Changes only the form, so the trailer is stored with the next save(). A refused video leaves the
// earlier choice in place: one of 185 seconds is refused as "3:05", the seconds being padded to
// two digits.
void PresentationEditorState::chooseTrailer(const QString &videoId, int seconds)
{
    m_trailerFailure.clear();
    // An empty id with 0 seconds passes both checks and so clears the trailer.
    if (!videoId.isEmpty() && seconds <= 0)
        m_trailerFailure = tr("Todavía no se sabe cuánto dura ese video. Probá cuando termine de procesarse.");
    else if (seconds > longestTrailer)
        m_trailerFailure = tr("El tráiler puede durar hasta 3 minutos, y ese video dura %1:%2.")
                               .arg(seconds / 60)
                               .arg(seconds % 60, 2, 10, QChar('0'));
    else
        m_form.trailerVideoId = videoId;
    Q_EMIT changed();
}

void PresentationEditorState::tellStores()
{
    // The refresh runs detached, so saving doesn't wait for it. A store that isn't ready is left
    // alone.
    if (m_kind == "course" && shared<CoursesStore>().ready())
        runDetached(shared<CoursesStore>().refresh(m_productId));
}

#include "moc_presentationeditor.cpp"
