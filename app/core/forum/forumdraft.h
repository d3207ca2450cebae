#pragma once

#include "forumpost.h"
#include "forumstore.h"

/// What somebody is writing for a forum: a text, the pictures in it and the files that go with it.
class ForumDraft : public QObject {
    Q_OBJECT
    QML_ELEMENT
    /// The composer's text, which it puts here with every change.
    Q_PROPERTY(QJsonArray document READ document WRITE setDocument NOTIFY changed)
    Q_PROPERTY(QStringList fileNames READ fileNames NOTIFY changed)
    Q_PROPERTY(bool isEmpty READ isEmpty NOTIFY changed)
    Q_PROPERTY(int room READ room NOTIFY changed)

public:
    ForumDraft();

    const QJsonArray &document() const { return m_document; }
    void setDocument(const QJsonArray &document);
    QStringList fileNames() const;
    bool isEmpty() const;
    /// How many pictures and files it can still take.
    int room() const;

    /// Gives the slot by which the text shows a picture of this computer.
    int addImage(const QString &path);
    Q_INVOKABLE QUrl imageUrl(int slot) const { return QUrl::fromLocalFile(m_images.value(slot)); }
    /// Gives the reason for the user when it doesn't take all of them.
    Q_INVOKABLE QString addFiles(const QStringList &paths);
    Q_INVOKABLE void removeFile(int index);
    /// Takes what couldn't be sent, however much there is already.
    void addBack(const QList<AttachedFile> &files);

    /// Begins with what a post says, to change it.
    Q_INVOKABLE void load(const ForumPost &post);
    /// Begins anew, such as after sending.
    Q_INVOKABLE void clear();

    ForumMessage message() const;

    /// All of it, for this computer's disk. Empty when nothing is written.
    QJsonObject toJson() const;
    void restore(const QJsonObject &draft);
    /// Puts its voice notes where restore() finds them: they go with the draft otherwise.
    void saveRecordings() const;

Q_SIGNALS:
    void changed();

private:
    QJsonArray m_document;
    QMap<int, QString> m_images;
    static inline int m_nextSlot = 0; ///< never used twice: an undo or the clipboard may bring an old one back
    QList<AttachedFile> m_files;
};

/// Why a forum doesn't take a file of this computer, for the user; empty when it does.
QString refusedForumFile(const QString &path);
/// The same for a picture that the text shows.
QString refusedForumPicture(const QString &path);
QString tooManyForumItems();
