/*
 * Asks the backend about an instructor's OneDrive connection and turns its answers into typed
 * values. Connection and files are read from tables, while signing in, browsing and changes go
 * through the functions onedrive-start and onedrive-manage. The status builds on the connection
 * and asks for files only once a folder is chosen. Failures are thrown to the caller, who gets the
 * words for them from oneDriveErrorText().
 */
#include "onedrive.h"

#include "backendclient.h"
#include "config.h"
#include "dates.h"
#include "fields.h"
#include "names.h"

// Upper limit on the files fetched for a status; with more than that, the list holds only a part.
constexpr int mostItems = 500;

namespace {

// Gives the free functions below a tr() with a translation context of their own.
struct Texts {
    Q_DECLARE_TR_FUNCTIONS(OneDrive)
};

}

// Pending and copying belong to isUnderWay() instead. A state that neither function lists is
// neither skipped nor under way.
bool OneDriveItem::isSkipped() const
{
    static const QStringList states{"not_allowed", "too_large", "quota", "held", "error"};
    return states.contains(state);
}

bool OneDriveStatus::isSyncing() const
{
    // A request counts even before a file is listed, so the synchronisation shows as soon as it is
    // asked for. Without a connection the answer is false, whatever the items say.
    return connection && (connection->requestedAt.isValid() || std::ranges::any_of(items, &OneDriveItem::isUnderWay));
}

static OneDriveConnection parseConnection(const QJsonObject &row)
{
    const QString account = textOf(row["account_name"]);
    return {.account = account.isEmpty() ? Texts::tr("Cuenta de Microsoft") : account,
        .folderId = textOf(row["root_item_id"]),
        .folder = textOf(row["root_name"]),
        .needsReconnect = row["status"] == "needs_reconnect",
        .connectedAt = parseTimestamp(row["connected_at"]),
        .syncedAt = parseTimestamp(row["last_sync_at"]),
        .requestedAt = parseTimestamp(row["sync_requested_at"]),
        .failure = textOf(row["last_error"])};
}

Task<std::optional<OneDriveConnection>> loadOneDriveConnection()
{
    const QString userId = backend().currentUserId();
    std::optional<OneDriveConnection> connection;
    // Nobody signed in gives the same result as no connection, without a query.
    if (userId.isEmpty())
        co_return connection;
    const auto row = co_await backend()
                         .from("onedrive_connections")
                         .select("account_name, root_item_id, root_name, status, last_sync_at, connected_at, "
                                 "sync_requested_at, last_error")
                         .eq("user_id", userId)
                         .maybeRow();
    // A missing row means that this user has connected nothing, which is no error.
    if (row)
        connection = parseConnection(*row);
    co_return std::move(connection);
}

Task<OneDriveStatus> loadOneDriveStatus()
{
    OneDriveStatus status;
    status.connection = co_await loadOneDriveConnection();
    // Without a folder there is nothing to copy, so the items stay empty.
    if (!status.connection || !status.connection->hasFolder())
        co_return std::move(status);
    // Leaves out the states ready and detach, so what remains is under way, skipped or in a state
    // that isn't known here.
    const QJsonArray rows = co_await backend()
                                .from("onedrive_items")
                                .select("name, size_bytes, state")
                                .eq("user_id", backend().currentUserId())
                                .neq("state", "ready")
                                .neq("state", "detach")
                                .order("name", TableQuery::Descending)
                                .limit(mostItems)
                                .rows();
    for (const QJsonValue &row : rows) {
        // Sizes are read as 64-bit numbers, because toInt() gives 0 for one that doesn't fit an
        // int.
        status.items.append({.name = textOf(row["name"]), .size = row["size_bytes"].toInteger(), .state = textOf(row["state"])});
    }
    co_return std::move(status);
}

Task<QUrl> startOneDriveSignIn()
{
    const QJsonValue answer = co_await backend().invoke("onedrive-start");
    // The address has to begin with the configured one followed by a slash. Without the slash, a
    // longer host name that merely starts the same would pass too. The error is of the kind State,
    // so that its own message reaches the person.
    const QString url = textOf(answer["url"]);
    // Nothing else is ever opened, whatever the answer says.
    if (!url.startsWith(config().driveSignInUrl + '/'))
        throw BackendError(BackendError::Kind::State, "no_url", Texts::tr("Microsoft no devolvió el enlace."));
    co_return QUrl(url);
}

static OneDriveFolder parseFolder(const QJsonValue &row)
{
    return {.id = textOf(row["id"]), .name = textOf(row["name"]), .children = row["children"].toInt()};
}

Task<OneDriveListing> listOneDriveFolder(QString folderId)
{
    QJsonObject body{{"action", "browse"}};
    // For the top of the drive the key is left out rather than sent empty.
    if (!folderId.isEmpty())
        body["item_id"] = folderId;
    const QJsonValue answer = co_await backend().invoke("onedrive-manage", body);
    OneDriveListing listing{.folder = parseFolder(answer["current"]),
        .isTop = answer["current"]["is_root"].toBool(),
        .folders = {},
        .fileCount = answer["files"].toInt(),
        .isCut = answer["truncated"].toBool()};
    // Gives the listing a heading when the answer has no name for the current folder.
    if (listing.folder.name.isEmpty())
        listing.folder.name = "OneDrive";
    for (const QJsonValue &folder : answer["folders"].toArray()) {
        // Entries that aren't objects are dropped, as they would turn into folders without an id.
        if (folder.isObject())
            listing.folders.append(parseFolder(folder));
    }
    // Stable, so folders that compare as equal keep the order of the answer.
    std::ranges::stable_sort(listing.folders, nameComesBefore, &OneDriveFolder::name);
    co_return std::move(listing);
}

// An action that concerns no folder, such as sync, is sent without item_id.
Task<> changeOneDrive(QString action, QString folderId)
{
    QJsonObject body{{"action", action}};
    if (!folderId.isEmpty())
        body["item_id"] = folderId;
    co_await backend().invoke("onedrive-manage", body);
}

// The kind is checked before the code. Exceptions of other types and connection failures share one
// text, and a State error brings its own: no_url from startOneDriveSignIn() is shown with the
// message it was thrown with. For the rest the code decides, and an unknown one gets the general
// text at the end.
QString oneDriveErrorText(const std::exception &failure)
{
    // Cast as a pointer, so another type of exception gives null instead of throwing.
    const auto *error = dynamic_cast<const BackendError *>(&failure);
    if (!error || error->kind == BackendError::Kind::Connection)
        return Texts::tr("No se pudo conectar. Probá de nuevo.");
    if (error->kind == BackendError::Kind::State)
        return error->message;
    const QString &code = error->code;
    if (code == "onedrive_not_configured")
        return Texts::tr("La conexión con OneDrive todavía no está habilitada.");
    if (code == "forbidden")
        return Texts::tr("Solo los instructores pueden conectar OneDrive.");
    if (code == "mfa_required")
        return Texts::tr("Esta acción pide la verificación en dos pasos. Activala en tu perfil.");
    if (code == "rate_limited")
        return Texts::tr("Demasiados intentos seguidos. Esperá un momento.");
    if (code == "not_connected")
        return Texts::tr("OneDrive no está conectado.");
    if (code == "needs_reconnect")
        return Texts::tr("Microsoft pidió volver a conectar la cuenta. Tocá \"Volver a conectar\".");
    if (code == "not_found")
        return Texts::tr("Esa carpeta ya no está en tu OneDrive.");
    if (code == "onedrive_managed")
        return Texts::tr("Este archivo viene de OneDrive: se cambia en OneDrive.");
    if (code == "ms_error" || code == "ms_unreachable")
        return Texts::tr("Microsoft no respondió. Probá de nuevo en un momento.");
    return Texts::tr("No se pudo completar. Probá de nuevo.");
}

#include "moc_onedrive.cpp"
