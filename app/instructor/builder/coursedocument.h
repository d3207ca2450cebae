#pragma once

#include "course.h"
#include "coursemerge.h"
#include "editmode.h"
#include "realtimeclient.h"

#include <QDeadlineTimer>

class TableQuery;

/// A course's content while it is edited: in the course itself, or in the draft of one that is published. It saves itself a
/// moment after each change, one save at a time, and brings in what others change meanwhile.
class CourseDocument : public FlowOwner {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("")
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(Course course READ course NOTIFY changed)
    Q_PROPERTY(CourseDraft draft READ draft NOTIFY changed)
    Q_PROPERTY(EditModes::EditMode mode READ mode NOTIFY changed)
    Q_PROPERTY(bool editable READ isEditable NOTIFY changed)
    Q_PROPERTY(bool mine READ isMine NOTIFY changed)
    Q_PROPERTY(bool offered READ isOffered NOTIFY changed)
    Q_PROPERTY(QString feedback READ feedback NOTIFY changed)
    Q_PROPERTY(Action saving READ saving NOTIFY changed)
    Q_PROPERTY(bool unsaved READ isUnsaved NOTIFY changed)
    Q_PROPERTY(QString contestedTitle READ contestedTitle NOTIFY changed)
    Q_PROPERTY(QString contestedText READ contestedText NOTIFY changed)
    Q_PROPERTY(QString ownText READ ownText NOTIFY changed)
    Q_PROPERTY(QString colleagueId READ colleagueId NOTIFY changed)

public:
    explicit CourseDocument(const QString &courseId, QObject *parent = nullptr);
    ~CourseDocument() override;

    const Reading &reading() const { return m_reading; }
    const Course &course() const { return m_course; }
    /// The active one; without an id there is none.
    CourseDraft draft() const { return m_draft.value_or(CourseDraft()); }
    EditMode mode() const;
    /// The person wrote the course, or teaches it. Others only look at it.
    bool isMine() const;
    bool isEditable() const;
    /// Who also writes in it; empty when nobody does.
    QString colleagueId() const;
    bool isUnderReview() const { return mode() == EditModes::UnderReview || mode() == EditModes::CourseUnderReview; }
    /// An institution hasn't answered yet whether it takes the course. It gets what it was offered.
    bool isOffered() const;
    /// What the institution wants changed.
    QString feedback() const;

    const CourseVersion &version() const { return m_now; }
    const CourseContent &content() const { return m_now.content; }
    const QJsonObject &material() const { return m_now.material; }
    /// What comes too late, because the course has just gone to review, waits until it can be edited again.
    void change(const CourseVersion &version);
    void change(const CourseContent &content) { change({content, m_now.material}); }
    void changeMaterial(const QString &key, const QJsonArray &entries);

    const Action &saving() const { return m_saving; }
    /// Also while its students can't play a new video yet.
    bool isUnsaved() const { return isChanged() || m_videosDue; }
    /// This computer can't keep it either: it ends with the program.
    bool isUnkept() const { return m_refused && isUnsaved(); }
    /// What a chapter, a step or the rest of the course is called.
    static QString titleOf(const ContentItem &item);
    /// The first thing where the same was also changed elsewhere. Saving waits for decide().
    QString contestedTitle() const;
    /// What either version says where the two differ.
    QString contestedText() const;
    QString ownText() const;
    /// The course with the other version of it.
    CourseVersion otherVersion() const { return with(m_now, m_contested.value(0)); }
    void decide(bool keepMine);

    /// Reads the course, or reads it again.
    Q_INVOKABLE void reload();
    /// Reads what is stored now, and brings it together with what isn't saved yet.
    Task<> refresh();
    /// Saves what there is now, and ends when it is saved or could not be.
    Task<> save();
    Q_INVOKABLE void saveNow() { runDetached(save()); }

    /// Makes the draft that a published course is changed through.
    Task<> startDraft();
    Task<> discardDraft(QString draftId);
    /// Sends the draft, or a course that was never published.
    Task<> sendForReview();

    /// Puts what isn't saved on the disk, or takes it away from there.
    void keep();

Q_SIGNALS:
    /// Whoever holds something that is still being typed gives it to change() now.
    void gathering();
    /// Somebody else, or the person in another window, has added, changed or removed these.
    void changedElsewhere(const QList<ContentItem> &items, const CourseVersion &before);
    /// The draft that could be written in is no more.
    void draftGone();
    /// An attempt to read or save it has ended.
    void rested();

private:
    struct Stored {
        QJsonObject course;
        std::optional<QJsonObject> draft;
    };
    static Task<Stored> readStored(QString courseId);
    void take(const Stored &rows);
    void follow();
    void hear(QString &newest, const RowChange &change);
    /// What is edited: the draft, or the course itself.
    TableQuery storedRow() const;
    QString &storedVersion() { return m_draft ? m_draftVersion : m_courseVersion; }
    bool isBehind() const { return m_stale || m_heardCourse > m_courseVersion || m_heardDraft > m_draftVersion; }

    QStringList card() const;
    QList<ContentItem> changedSince(const CourseVersion &before) const;
    void followContested(const CourseVersion &before);
    Task<> showDone();
    /// The person is done with it. Refuses when somebody else has changed it since it was read.
    Task<> handOver(QJsonObject values, QString action);
    bool isChanged() const { return m_now != m_saved; }
    void saveSoon();
    void keepSoon();
    Task<> readFirst();
    void start();
    Task<> run();
    void rest(const QString &failure);
    Task<> work();
    Task<> write();
    Task<> linkVideos(CourseContent content);

    const QString m_userId;
    const QString m_courseId;
    Reading m_reading;
    Course m_course;
    std::optional<CourseDraft> m_draft;
    QString m_courseVersion, m_draftVersion; ///< their times of change, which compare as text
    QString m_draftStatus;
    QString m_heardCourse, m_heardDraft; ///< the newest that were told of

    CourseVersion m_now;
    CourseVersion m_saved; ///< as the backend has it
    CourseContent m_removed; ///< with the chapters that were removed here: somebody may have written in them meanwhile
    std::optional<CourseVersion> m_sent; ///< no answer came: it may have arrived
    QList<ContentItem> m_contested;
    QSet<QString> m_linkedVideos;
    bool m_videosDue = false;

    Action m_saving;
    bool m_due = false; ///< what has changed is to be written now
    bool m_stale = false; ///< the backend has something newer
    int m_begunReadings = 0, m_takenReading = 0;
    QTimer m_pause;
    QDeadlineTimer m_latest; ///< who never pauses is saved all the same
    QTimer m_retry;
    int m_failures = 0;
    QTimer m_keeping;
    bool m_kept = false; ///< something is on the disk
    bool m_refused = false; ///< the disk took the last changes not
};

/// The documents that are open, or still have something to save: after their screen has closed, or since the program ended
/// without a connection.
class CourseDocuments : public UserStore {
    Q_OBJECT

public:
    CourseDocument *open(const QString &courseId);
    /// Opens a course that may be out of reach for now, and ends when it has been read. Null when the course is gone.
    Task<CourseDocument *> reach(QString courseId);
    void close(const QString &courseId);
    /// Saves what is open of a course. False when something could not be saved.
    Task<bool> save(QString courseId);
    Task<> finishWriting() override;
    QStringList unsavedNames() const override { return namesOf(&CourseDocument::isUnsaved); }
    QStringList unkeptNames() const override { return namesOf(&CourseDocument::isUnkept); }

protected:
    void clear() override;

private:
    friend CourseDocuments &shared<CourseDocuments>();
    CourseDocuments();

    void goOn();
    QStringList namesOf(bool (CourseDocument::*are)() const) const;
    Task<> saveAndForget(QString courseId);

    struct Entry {
        CourseDocument *document = nullptr;
        int screens = 0;
    };
    QHash<QString, Entry> m_entries;
    QString m_userId; ///< whose unsaved courses have been looked for
};
