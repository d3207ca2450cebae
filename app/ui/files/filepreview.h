#pragma once

#include "pdfpage.h"
#include "screenstate.h"
#include "storedfile.h"

/// Shows stored files one after the other, as far as the program can.
class FilePreviewState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(int count READ count NOTIFY changed)
    Q_PROPERTY(QList<StoredFile> files MEMBER m_files NOTIFY changed)
    Q_PROPERTY(int index READ index WRITE setIndex NOTIFY changed)
    Q_PROPERTY(StoredFile file READ file NOTIFY changed)
    Q_PROPERTY(QString ending READ ending NOTIFY changed)
    Q_PROPERTY(View view READ view NOTIFY changed)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(OpenPdf pages MEMBER m_pages NOTIFY changed)
    Q_PROPERTY(QString text MEMBER m_text NOTIFY changed)
    Q_PROPERTY(bool isTextCut MEMBER m_isTextCut NOTIFY changed)

public:
    enum View { Unfinished, Unknown, TooLarge, Picture, Pages, Text };
    Q_ENUM(View)

    /// Begins with the file of this id. When the list lacks it, it comes first.
    Q_INVOKABLE void show(const QList<StoredFile> &files, const StoredFile &file);

    int count() const { return int(m_files.size()); }
    StoredFile file() const { return m_files.value(m_index); }
    int index() const { return m_index; }
    void setIndex(int index);
    /// To the next or the one before, round and round.
    Q_INVOKABLE void step(int by);
    Q_INVOKABLE void load();

    QString ending() const;
    View view() const;
    const Reading &reading() const { return m_reading; }

private:
    void showText(const QByteArray &content);

    QList<StoredFile> m_files;
    int m_index = 0;
    Reading m_reading; ///< of pages and texts
    OpenPdf m_pages;
    QString m_text;
    bool m_isTextCut = false;
};

/// The text of a file in whatever encoding it was saved.
QString decodeText(const QByteArray &content);
/// How much of a text is shown at once. One that turns from left to right and back all the time would take minutes.
qsizetype shownLength(const QString &text);
