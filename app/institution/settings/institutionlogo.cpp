/*
 * Replaces, crops and removes one institution logo. Each invokable method starts an action through
 * act, and the storing work passes through change, which emits stored with the resulting address.
 * Before a write, the stored address is compared with the one that the page shows, so that a
 * different logo isn't overwritten unseen. Replacing and cropping end in the same upload and share
 * m_changing. Cropping needs openToCrop first, since that fills m_toCrop.
 */
#include "institutionlogo.h"

#include "backendclient.h"
#include "evenwhenleft.h"
#include "fields.h"
#include "formrow.h"
#include "institutionimages.h"
#include "nextsignal.h"
#include "once.h"
#include "ornothing.h"
#include "outside.h"
#include "pictureformat.h"

#include <QBuffer>
#include <QCoroFuture>
#include <QFileInfo>
#include <QtConcurrentRun>

using namespace std::chrono_literals;

static QString notUploaded(const std::exception &error)
{
    return InstitutionLogoState::tr("No se pudo subir el logo: %1").arg(errorUserText(error));
}

static QString notCropped(const std::exception &error)
{
    return InstitutionLogoState::tr("No se pudo recortar: %1").arg(errorUserText(error));
}

static QString notRemoved(const std::exception &error)
{
    return InstitutionLogoState::tr("No se pudo eliminar: %1").arg(errorUserText(error));
}

using SeenLogo = InstitutionLogoState::Seen;

/// Empty when the institution has none of its own.
static Task<QString> loadLogo(SeenLogo logo)
{
    // The variant picks the column: "dark" reads logo_dark_url.
    const QString column = "logo_" + logo.variant + "_url";
    const auto row = co_await backend().from("organizations").select(column).eq("id", logo.institutionId).maybeRow();
    co_return row ? textOf((*row)[column]) : QString();
}

/// Gives the one that it has. Refuses when that is another one than the person has seen.
static Task<QString> requireSame(SeenLogo logo)
{
    const QString now = co_await loadLogo(logo);
    // An empty address isn't compared: a logo deleted in the meantime doesn't stop the write, only
    // a different one does.
    if (!now.isEmpty())
        requireSame(logo.url, now, [] { return InstitutionLogoState::tr("Logo: otro, que se subió mientras tanto"); });
    co_return QString(now);
}

static Task<QString> upload(SeenLogo logo, QByteArray picture, QString fileName)
{
    // The address from before the write is kept because isStored recognises success by a change
    // from it.
    const QString before = co_await requireSame(logo);
    QString url;
    const auto send = [&]() -> Task<> {
        url = co_await uploadInstitutionImage(logo.institutionId, logo.variant, picture, fileName);
    };
    // Also sets url, so the new address is known even when send didn't get to assign it.
    const auto isStored = [&]() -> Task<bool> {
        url = co_await loadLogo(logo);
        co_return !url.isEmpty() && url != before;
    };
    co_await detached::once("logo " + logo.institutionId + logo.variant + before, send, isStored);
    co_return std::move(url);
}

static Task<QString> uploadFile(SeenLogo logo, QString path)
{
    const FlowUser user;
    const QByteArray picture = co_await requirePicture(path);
    // Reading the picture suspends the coroutine, so the user is checked after that wait and
    // before anything is uploaded.
    user.check();
    const QString url = co_await upload(logo, picture, QFileInfo(path).fileName());
    snackBars().show(InstitutionLogoState::tr("Logo actualizado."), SnackBars::Success);
    co_return QString(url);
}

void InstitutionLogoState::replace()
{
    act(m_changing, [this] { return pick(); }, notUploaded);
}

Task<> InstitutionLogoState::pick()
{
    const QString path = co_await choice(m_changing, outside().pickFile(tr("Elegí el logo"), {tr("Imágenes PNG (*.png)")}));
    // Without a path the action ends quietly, with no message and nothing changed.
    if (path.isEmpty())
        co_return;
    QFile file(path);
    if (!file.open(QFile::ReadOnly))
        throw Refusal([] { return tr("No se pudo leer el archivo."); });
    // The content decides, not the file's name: a JPEG renamed to .png is refused. Eight bytes are
    // enough, as that is the length of the PNG signature.
    if (Platform::pictureFormat(file.read(8)) != "png")
        throw Refusal([] { return tr("Solo se aceptan archivos PNG."); });
    co_await change(uploadFile(seen(), path), notUploaded);
}

Task<> InstitutionLogoState::change(Task<QString> url, Action::Say say)
{
    std::exception_ptr failure;
    try {
        Q_EMIT stored(co_await whileShown(evenWhenLeft(this, tr("Logo"), std::move(url), say)));
    } catch (const Refusal &) {
        // C++ doesn't allow co_await inside a catch block, so the refusal is kept and the logo is
        // read again after it. Other exceptions leave the method at once.
        failure = std::current_exception();
    }
    if (!failure)
        co_return;
    const auto now = co_await whileShown(unlessItFails("LOGO", "logo", loadLogo(seen())));
    if (now && !now->isEmpty())
        Q_EMIT stored(*now); // it may be a colleague's
    // Thrown again after the page has got the current address, so that the action still ends as
    // failed.
    std::rethrow_exception(failure);
}

void InstitutionLogoState::openToCrop()
{
    act(m_changing, [this] { return open(); });
}

// Leaves the picture in m_toCrop for crop to cut from. The status is read again after the wait, so
// a picture that had failed before and one that fails while loading meet the same refusal.
Task<> InstitutionLogoState::open()
{
    m_toCrop = shared<Pictures>().at(m_url);
    if (m_toCrop->status == Picture::Loading)
        co_await whileShown(nextSignal(m_toCrop.get(), &Picture::finished, 20s));
    if (m_toCrop->status != Picture::Ready)
        throw Refusal([] { return tr("No se pudo recortar: el logo no se pudo descargar."); });
    Q_EMIT openedToCrop(m_toCrop->size);
}

// A failed encoding gives an empty array, which uploadPart turns into a refusal.
static QByteArray pngOf(const QImage &image)
{
    QBuffer file;
    return image.save(&file, "png") ? file.data() : QByteArray();
}

static Task<QByteArray> cutOut(std::shared_ptr<Picture> picture, QRect part)
{
    const QImage image = co_await shared<Pictures>().draw(*picture, {picture->size, part});
    // Encoding runs on a pool thread, so a large picture doesn't hold up the interface.
    co_return co_await QtConcurrent::run(pngOf, image);
}

static Task<QString> uploadPart(SeenLogo logo, std::shared_ptr<Picture> picture, QRect part)
{
    const FlowUser user;
    const QByteArray file = co_await cutOut(picture, part);
    user.check();
    if (file.isEmpty())
        throw Refusal([] { return InstitutionLogoState::tr("No se pudo recortar el logo. Probá con otra imagen."); });
    const QString url = co_await upload(logo, file, "logo_" + logo.variant + "_cropped.png");
    snackBars().show(InstitutionLogoState::tr("Logo recortado."), SnackBars::Success);
    co_return QString(url);
}

void InstitutionLogoState::crop(const QRect &part)
{
    // The coroutine gets its own shared pointer, so its picture stays alive even if openToCrop
    // replaces m_toCrop.
    act(m_changing, [this, part] { return change(uploadPart(seen(), m_toCrop, part), notCropped); }, notCropped);
}

static Task<QString> takeAway(SeenLogo logo)
{
    const auto send = [&]() -> Task<> {
        // Compared inside send, so that the check comes directly before the deletion.
        co_await requireSame(logo);
        co_await deleteInstitutionLogo(logo.institutionId, logo.variant);
    };
    const auto isGone = [&]() -> Task<bool> { co_return (co_await loadLogo(logo)).isEmpty(); };
    co_await detached::once("no logo " + logo.institutionId + logo.variant, send, isGone);
    snackBars().show(InstitutionLogoState::tr("Logo eliminado."), SnackBars::Success);
    // The empty address travels through change to stored, where it means that the logo is gone.
    co_return QString();
}

void InstitutionLogoState::remove()
{
    act(m_removing, [this] { return change(takeAway(seen()), notRemoved); }, notRemoved);
}

#include "moc_institutionlogo.cpp"
