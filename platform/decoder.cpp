/*
 * Hands pictures and PDFs to a child process over a socket pair and reads back sizes or pixels.
 * Each request goes through ask(), which starts the process if needed, sends the question and,
 * unless the process has it, the file. Larger results follow the answer and are fetched with
 * receive(). After a failed transfer end() drops the process, and the next request starts a new
 * one.
 */
#include "decoder.h"

#include "decoder/messages.h"

#include <QCoreApplication>
#include <QFile>
#include <csignal>
#include <spawn.h>
#include <sys/socket.h>
#include <sys/wait.h>

namespace Platform {

QSize Decoder::pictureSize(const QByteArray &file)
{
    return ask(file, {DecoderQuestion::PictureSize}).size;
}

QImage Decoder::drawPicture(const QByteArray &file, const QSize &size, const QRect &part)
{
    return askForImage(file, {.kind = DecoderQuestion::Picture, .size = size, .part = part});
}

QList<QSizeF> Decoder::pdfPages(const QByteArray &file)
{
    // The answer's length is in bytes, so 32 bytes make two pages of 16 bytes each.
    QList<QSizeF> pages(ask(file, {DecoderQuestion::PdfPages}).length / qint64(sizeof(QSizeF)));
    return receive(pages.data(), pages.size() * qint64(sizeof(QSizeF))) ? pages : QList<QSizeF>();
}

QImage Decoder::drawPdfPage(const QByteArray &file, int page, const QSize &size)
{
    return askForImage(file, {.kind = DecoderQuestion::PdfPage, .page = page, .size = size, .part = {{}, size}});
}

QThreadPool &Decoder::threads()
{
    static QThreadPool &threads = *new QThreadPool; // the program's end doesn't wait for it
    // Each thread keeps a Decoder of its own, so this also limits the processes to two.
    threads.setMaxThreadCount(2);
    return threads;
}

bool Decoder::start()
{
    int sockets[2];
    if (m_process)
        return true;
    if (socketpair(AF_UNIX, SOCK_STREAM | SOCK_CLOEXEC, 0, sockets) != 0)
        return false;
    m_socket = sockets[0];
    posix_spawn_file_actions_t actions;
    posix_spawn_file_actions_init(&actions);
    posix_spawn_file_actions_adddup2(&actions, sockets[1], STDIN_FILENO);
    posix_spawn_file_actions_addclosefrom_np(&actions, STDERR_FILENO + 1); // such as the browser engine's pipes
    QByteArray path = QFile::encodeName(QCoreApplication::applicationDirPath() + "/tavello_decoder");
    char *const arguments[] = {path.data(), nullptr};
    const int failure = posix_spawn(&m_process, path.constData(), &actions, nullptr, arguments, environ);
    posix_spawn_file_actions_destroy(&actions);
    // The child must hold the only copy of its end, or reading wouldn't stop when it dies.
    close(sockets[1]);
    if (failure != 0) {
        qWarning("%s: %s", path.constData(), strerror(failure));
        // Nothing was started, so end() must find no process to kill and just closes the socket.
        m_process = 0;
        end();
    }
    return failure == 0;
}

void Decoder::end()
{
    if (m_socket >= 0)
        close(std::exchange(m_socket, -1));
    if (m_process) {
        kill(m_process, SIGKILL);
        waitpid(std::exchange(m_process, 0), nullptr, 0);
    }
    // A new process has no file, so the next ask() must send it again.
    m_file.clear();
}

static ssize_t sendQuietly(int socket, const void *data, size_t length)
{
    return send(socket, data, length, MSG_NOSIGNAL); // the other side may be gone
}

DecoderAnswer Decoder::ask(const QByteArray &file, DecoderQuestion question)
{
    if (file.isEmpty() || m_stop.stop_requested() || !start())
        return {};
    const std::stop_callback stop(m_stop, [process = m_process] { kill(process, SIGKILL); });
    // Comparing addresses is enough: m_file shares the bytes, so their memory can't be reused for
    // another file meanwhile. A length of 0 tells the process to keep what it has.
    const bool known = m_file.constData() == file.constData() && m_file.size() == file.size();
    question.length = known ? 0 : file.size();
    m_file = file;
    DecoderAnswer answer;
    if (!transferAll<sendQuietly>(m_socket, reinterpret_cast<const char *>(&question), sizeof question) ||
        !transferAll<sendQuietly>(m_socket, file.constData(), question.length) || !receive(&answer, sizeof answer)) {
        end();
        return {};
    }
    return answer;
}

QImage Decoder::askForImage(const QByteArray &file, const DecoderQuestion &question)
{
    const DecoderAnswer answer = ask(file, question);
    if (answer.length == 0)
        return {};
    QImage image(question.part.size(), formatOf(answer.isTransparent));
    // Checked before any pixel is read, so the bytes fit the image exactly. A mismatch ends the
    // process, as its unread bytes would be taken for the next answer.
    if (answer.size != image.size() || answer.length != image.sizeInBytes()) {
        end();
        return {};
    }
    return receive(image.bits(), answer.length) ? image : QImage();
}

bool Decoder::receive(void *data, qint64 length)
{
    const bool complete = m_process && transferAll<read>(m_socket, static_cast<char *>(data), length);
    if (!complete)
        end();
    return complete;
}

}
