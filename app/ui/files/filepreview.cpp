/*
 * Goes through a list of stored files and prepares the one at m_index for showing. show(),
 * setIndex() and step() lead to load(), which drops what the last file left and, going by view(),
 * fetches a PDF or a text; for other views it only announces the change. A text passes through
 * showText(), which limits its bytes, has decodeText() decode them and cuts the result at
 * shownLength().
 */
#include "filepreview.h"

#include "backenderror.h"
#include "httpclient.h"
#include "institutionstorage.h"
#include "shared.h"

#include <QStringDecoder>

constexpr qint64 largest = 60 << 20;
constexpr qsizetype longestText = 300'000; // more would hold up the window

void FilePreviewState::show(const QList<StoredFile> &files, const StoredFile &file)
{
    m_files = files;
    // A file that isn't found gives an index equal to the size. as_const keeps the search from
    // detaching the list, so both iterators belong to the same array.
    m_index = int(std::ranges::find(std::as_const(m_files), file.id, &StoredFile::id) - m_files.cbegin());
    if (m_index == m_files.size()) {
        m_files.prepend(file);
        m_index = 0;
    }
    load();
}

void FilePreviewState::setIndex(int index)
{
    if (index == m_index || index < 0 || index >= m_files.size())
        return;
    m_index = index;
    load();
}

void FilePreviewState::step(int by)
{
    // Adding count() keeps the remainder from being negative: from index 0 of 3, a step of -1
    // gives (0 - 1 + 3) % 3 = 2.
    if (count() > 1)
        setIndex((m_index + by + count()) % count());
}

QString FilePreviewState::ending() const
{
    const QString name = file().name;
    return name.contains('.') ? name.section('.', -1).toLower() : QString();
}

FilePreviewState::View FilePreviewState::view() const
{
    const StoredFile file = this->file();
    if (!file.isReady)
        return Unfinished;
    const View view = file.kind() == "picture" ? Picture : ending() == "pdf" ? Pages : ending() == "txt" ? Text : Unknown;
    // Only a file that could otherwise be shown is called too large, and one of exactly the
    // largest size still passes.
    return view != Unknown && file.size > largest ? TooLarge : view;
}

static Task<QByteArray> fetch(QString fileId)
{
    const QUrl link = co_await getInstitutionFileDownloadUrl(fileId);
    const HttpAnswer answer = co_await shared<HttpClient>().get(QNetworkRequest(link), {.largest = largest});
    if (answer.status != 200)
        throw BackendError(BackendError::Kind::State, "preview_failed",
            FilePreviewState::tr("No se pudo abrir la vista previa. Revisá tu conexión."), answer.status);
    co_return QByteArray(answer.body);
}

static Task<OpenPdf> fetchPdf(QString fileId)
{
    const OpenPdf pages = co_await openPdf(co_await fetch(fileId));
    // A document that opens but has no pages counts as a failure.
    if (pages.count() == 0)
        throw Refusal([] { return FilePreviewState::tr("No se pudo abrir la vista previa."); });
    co_return OpenPdf(pages);
}

void FilePreviewState::load()
{
    m_reading.forget(); // what was on its way is of another file
    m_pages = {};
    m_text.clear();
    if (view() == Pages)
        read(m_reading, fetchPdf(file().id), [this](const OpenPdf &pages) { m_pages = pages; });
    else if (view() == Text)
        read(m_reading, fetch(file().id), [this](const QByteArray &content) { showText(content); });
    else
        Q_EMIT changed();
}

void FilePreviewState::showText(const QByteArray &content)
{
    // A letter has four bytes at most. None is cut in two.
    qsizetype end = std::min(content.size(), 4 * longestText);
    // content[end] is the first byte left out. While it continues a UTF-8 letter (10xxxxxx) the
    // cut moves back; otherwise decodeText() would find a broken last letter and read the whole
    // text as windows-1252.
    while (end > 0 && end < content.size() && (content[end] & 0xc0) == 0x80)
        --end;
    m_text = decodeText(content.first(end));
    const qsizetype shown = shownLength(m_text);
    m_isTextCut = shown < m_text.size();
    m_text.truncate(shown);
}

qsizetype shownLength(const QString &text)
{
    constexpr int mostTurns = 5000;
    const qsizetype end = std::min(text.size(), longestText);
    int turns = 0;
    bool toLeft = false;
    for (qsizetype i = 0; i < end; ++i) {
        const QChar::Direction letter = text[i].direction();
        const bool left = letter == QChar::DirR || letter == QChar::DirAL;
        const bool right = letter == QChar::DirL || letter == QChar::DirEN || letter == QChar::DirAN;
        const bool mark = (text[i] >= u'\u202a' && text[i] <= u'\u202e') || (text[i] >= u'\u2066' && text[i] <= u'\u2069');
        // The text is taken to begin left to right, and spaces and signs keep the direction. A
        // Latin word, a Hebrew word and a number make two turns, as digits run to the right. Each
        // explicit direction mark counts as a turn too.
        if ((mark || (toLeft ? right : left)) && ++turns > mostTurns)
            return i;
        toLeft = left || (toLeft && !right);
    }
    return end;
}

QString decodeText(const QByteArray &content)
{
    const auto marked = QStringConverter::encodingForData(content);
    // A last letter that lacks its end is an error as well.
    QStringDecoder decoder(marked.value_or(QStringConverter::Utf8), QStringConverter::Flag::Stateless);
    // The decoder works only when its result is turned into a QString, so this must not become
    // auto: hasError() would then be asked before anything was decoded.
    const QString text = decoder(content);
    // A byte order mark settles the encoding even if there are errors. Without one, "año" saved as
    // windows-1252 has the byte f1, which in UTF-8 begins a letter of four bytes that "o" can't
    // continue, so the text is decoded anew below.
    if (!decoder.hasError() || marked)
        return text;
    QStringDecoder windows("windows-1252"); // programs there saved texts like that for decades
    return windows.isValid() ? QString(windows(content)) : QString::fromLatin1(content); // not every Qt knows them
}

#include "moc_filepreview.cpp"
