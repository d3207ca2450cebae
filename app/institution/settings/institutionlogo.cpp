#include "institutionlogo.h"

#include "backendclient.h"
#include "fields.h"
#include "formrow.h"
#include "institutionimages.h"
#include "nextsignal.h"
#include "once.h"
#include "outside.h"
#include "pictureformat.h"
#include "snackbars.h"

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

/// Empty when the institution has none of its own.
static Task<QString> loadLogo(QString institutionId, QString variant)
{
    const QString column = "logo_" + variant + "_url";
    const auto row = co_await backend().from("organizations").select(column).eq("id", institutionId).maybeRow();
    co_return row ? textOf((*row)[column]) : QString();
}

void InstitutionLogoState::replace()
{
    act(m_changing, [this] { return pick(); }, notUploaded);
}

Task<> InstitutionLogoState::pick()
{
    const QString path = co_await choice(m_changing, outside().pickFile(tr("Elegí el logo"), {tr("Imágenes PNG (*.png)")}));
    if (path.isEmpty())
        co_return;
    QFile file(path);
    if (!file.open(QFile::ReadOnly))
        throw Refusal([] { return tr("No se pudo leer el archivo."); });
    if (Platform::pictureFormat(file.read(8)) != "png")
        throw Refusal([] { return tr("Solo se aceptan archivos PNG."); });
    const QByteArray picture = co_await whileShown(requirePicture(path));
    co_await upload(picture, QFileInfo(path).fileName());
    snackBars().show(tr("Logo actualizado."), SnackBars::Success);
}

Task<QString> InstitutionLogoState::requireSame()
{
    static const FieldNames names{.context = "InstitutionLogoState",
        .names = {{"logo", QT_TRANSLATE_NOOP("InstitutionLogoState", "Logo")}},
        .say = [](const QString &, const QJsonValue &) { return tr("otro, que se subió mientras tanto"); }};
    const QString seen = m_url, now = co_await whileShown(loadLogo(m_institutionId, m_variant));
    if (!now.isEmpty() && now != seen) {
        Q_EMIT stored(now);
        requireSeen({{"logo", seen}}, {{"logo", now}}, names);
    }
    co_return QString(now);
}

Task<> InstitutionLogoState::upload(QByteArray picture, QString fileName)
{
    const QString before = co_await requireSame();
    QString url;
    const auto send = [&]() -> Task<> {
        url = co_await whileShown(uploadInstitutionImage(m_institutionId, m_variant, picture, fileName));
    };
    const auto isStored = [&]() -> Task<bool> {
        url = co_await whileShown(loadLogo(m_institutionId, m_variant));
        co_return !url.isEmpty() && url != before;
    };
    co_await once("logo " + m_institutionId + m_variant + before, send, isStored);
    Q_EMIT stored(url);
}

void InstitutionLogoState::openToCrop()
{
    act(m_changing, [this] { return open(); });
}

Task<> InstitutionLogoState::open()
{
    m_toCrop = shared<Pictures>().at(m_url);
    if (m_toCrop->status == Picture::Loading)
        co_await whileShown(nextSignal(m_toCrop.get(), &Picture::finished, 20s));
    if (m_toCrop->status != Picture::Ready)
        throw Refusal([] { return tr("No se pudo recortar: el logo no se pudo descargar."); });
    Q_EMIT openedToCrop(m_toCrop->size);
}

void InstitutionLogoState::crop(const QRect &part)
{
    act(m_changing, [this, part] { return cut(part); }, notCropped);
}

static QByteArray pngOf(const QImage &image)
{
    QBuffer file;
    return image.save(&file, "png") ? file.data() : QByteArray();
}

static Task<QByteArray> cutOut(std::shared_ptr<Picture> picture, QRect part)
{
    const QImage image = co_await shared<Pictures>().draw(*picture, {picture->size, part});
    co_return co_await QtConcurrent::run(pngOf, image);
}

Task<> InstitutionLogoState::cut(QRect part)
{
    const QByteArray file = co_await whileShown(cutOut(m_toCrop, part));
    if (file.isEmpty())
        throw Refusal([] { return tr("No se pudo recortar el logo. Probá con otra imagen."); });
    co_await upload(file, "logo_" + m_variant + "_cropped.png");
    snackBars().show(tr("Logo recortado."), SnackBars::Success);
}

void InstitutionLogoState::remove()
{
    act(m_removing, [this] { return takeAway(); }, notRemoved);
}

Task<> InstitutionLogoState::takeAway()
{
    const auto send = [this]() -> Task<> {
        co_await requireSame();
        co_await whileShown(deleteInstitutionLogo(m_institutionId, m_variant));
    };
    const auto isGone = [this]() -> Task<bool> {
        co_return (co_await whileShown(loadLogo(m_institutionId, m_variant))).isEmpty();
    };
    co_await once("no logo " + m_institutionId + m_variant, send, isGone);
    Q_EMIT stored({});
    snackBars().show(tr("Logo eliminado."), SnackBars::Success);
}

#include "moc_institutionlogo.cpp"
