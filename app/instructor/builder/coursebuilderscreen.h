#pragma once

#include "coursedocument.h"
#include "courseoutline.h"
#include "libraryvideo.h"
#include "lookup.h"
#include "screenstate.h"

#include <QJSValue>

/// A course while its author builds it: the list of chapters and steps, the one that is open, and what the author does.
class CourseBuilderScreenState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString courseId READ courseId WRITE setCourseId NOTIFY changed)
    Q_PROPERTY(CourseDocument *document READ document NOTIFY changed)
    Q_PROPERTY(QAbstractItemModel *outline READ outline CONSTANT)
    /// The id of the chapter or step that is open, or "material" or "store", which stand beside them.
    Q_PROPERTY(QString selected READ selected WRITE select NOTIFY selectedChanged)
    Q_PROPERTY(int selectedRow READ selectedRow NOTIFY outlineChanged)
    /// What is open, by the keys of the course's chapters.
    Q_PROPERTY(QJsonObject item READ item NOTIFY outlineChanged)
    /// The files and links of the course as a whole.
    Q_PROPERTY(QJsonObject material READ material NOTIFY changed)
    Q_PROPERTY(QJsonArray chapters READ chapters NOTIFY outlineChanged)
    Q_PROPERTY(bool chapterSelected READ isChapterSelected NOTIFY outlineChanged)
    Q_PROPERTY(int stepCount READ stepCount NOTIFY outlineChanged)
    /// By chapter.
    Q_PROPERTY(QVariantMap stepCounts READ stepCounts NOTIFY outlineChanged)
    Q_PROPERTY(QString incompleteText READ incompleteText NOTIFY outlineChanged)
    Q_PROPERTY(bool canUndo READ canUndo NOTIFY outlineChanged)
    Q_PROPERTY(bool canRedo READ canRedo NOTIFY outlineChanged)
    /// Students were promised these chapters and steps: a draft may only change what is in them.
    Q_PROPERTY(bool structureFixed READ isStructureFixed NOTIFY changed)
    /// The draft got others before there were students. Like that it can't be sent.
    Q_PROPERTY(bool structureBroken READ isStructureBroken NOTIFY changed)
    Q_PROPERTY(bool canBeReviewed READ canBeReviewed NOTIFY changed)
    /// How it goes with making, sending or discarding a draft, or with taking back an offer.
    Q_PROPERTY(Action deciding READ deciding NOTIFY changed)
    Q_PROPERTY(Action removing READ removing NOTIFY changed)
    Q_PROPERTY(Action choosingVideo READ choosingVideo NOTIFY changed)

public:
    CourseBuilderScreenState();
    ~CourseBuilderScreenState() override;

    const QString &courseId() const { return m_courseId; }
    void setCourseId(const QString &courseId);
    CourseDocument *document() const { return m_document; }
    CourseOutline *outline() { return &m_outline; }

    const QString &selected() const { return m_selected; }
    void select(const QString &id);
    int selectedRow() const;
    QJsonObject item() const;
    QJsonObject material() const { return m_document ? m_document->material() : QJsonObject(); }
    QJsonArray chapters() const { return writeChapters(m_shown); }
    bool isChapterSelected() const;
    int stepCount() const;
    QVariantMap stepCounts() const;
    /// The titles of the steps that students won't see as they are, and whether a new video isn't there yet.
    QString incompleteText() const;

    /// At the end of the course.
    Q_INVOKABLE void addChapter();
    /// Behind the open step, or at the end of the open chapter.
    Q_INVOKABLE void addStep(const QString &type);
    Q_INVOKABLE void fold(const QString &id);
    Q_INVOKABLE void remove(const QString &id);
    /// The same for a chapter, after the person was asked about its steps.
    Q_INVOKABLE void removeAsked(const QString &id);
    const Action &removing() const { return m_removing; }
    /// Takes something out of the course in a way that can be undone, and says so:
    /// `builder.takeOut(qsTr("Pregunta eliminada"), () => step.set({questions: left}))`.
    Q_INVOKABLE void takeOut(const QString &text, const QJSValue &run);
    /// The same for what only gets another place, without saying so. False when nothing has changed.
    Q_INVOKABLE bool arrange(const QJSValue &run);
    /// Puts a row of the list before the one that stands at `to` now, or behind the last.
    Q_INVOKABLE void move(int from, int to);
    /// These take the keys to change; null removes one.
    Q_INVOKABLE void setFields(const QString &id, const QJsonObject &changes);
    Q_INVOKABLE void setMaterial(const QString &key, const QJsonArray &entries) { m_document->changeMaterial(key, entries); }
    Q_INVOKABLE void setSettings(const QString &id, const QJsonObject &changes);

    /// Whether students can answer a question of a quiz.
    Q_INVOKABLE static bool isQuestionComplete(const QJsonObject &question) { return isAnswerable(question); }
    /// For a question or one of its choices.
    Q_INVOKABLE static QString newId();
    /// Makes a video of the library that of a step.
    Q_INVOKABLE void takeVideo(const QString &id, const QString &videoId);
    /// Has the person choose a file of this computer, and uploads it as the video of a step.
    Q_INVOKABLE void replaceVideo(const QString &id) { runDetached(uploadVideo(id)); }
    const Action &choosingVideo() const { return m_choosingVideo; }
    /// Without an id when the library doesn't have it.
    Q_INVOKABLE static LibraryVideo libraryVideo(const QString &videoId);
    /// Those that a step can show.
    Q_INVOKABLE static QList<LibraryVideo> offeredVideos();

    /// Before the person is asked about the course as it is now: what others change until they answer is asked about anew.
    Q_INVOKABLE void beginQuestion() { m_news.clear(); }
    /// What went wrong with it was said there.
    Q_INVOKABLE void endQuestion();
    /// Whether what is contested stays as it is here.
    Q_INVOKABLE void decide(bool keepMine);

    bool canUndo() const { return !m_done.isEmpty() && isEditable(); }
    bool canRedo() const { return !m_undone.isEmpty() && isEditable(); }
    /// What was moved or removed last goes back. What was written since stays.
    Q_INVOKABLE void undo();
    Q_INVOKABLE void redo();

    /// Shows the course as its students will see it, beginning at what is open.
    Q_INVOKABLE void preview();

    const Action &deciding() const { return m_deciding; }
    /// An institution has the course, and decides whether it is published.
    bool canBeReviewed() const;
    bool isStructureFixed() const;
    bool isStructureBroken() const;
    /// Gives the draft the chapters and steps of the course again, with what it says in them.
    Q_INVOKABLE void restoreStructure();
    Q_INVOKABLE void startDraft();
    Q_INVOKABLE void withdrawOffer();
    Q_INVOKABLE void sendForReview();
    Q_INVOKABLE void discardDraft();

Q_SIGNALS:
    void selectedChanged();
    void outlineChanged();

private:
    struct Change {
        CourseVersion before;
        CourseVersion after;

        bool operator==(const Change &) const = default;
    };

    bool isEditable() const { return m_document && m_document->isEditable(); }
    const CourseContent &content() const;
    void show();
    /// So that a step which comes to this place is seen there.
    void unfoldAround(const CourseContent &content, int step);
    void hear(const QList<ContentItem> &items, const CourseVersion &shown);
    /// Keeps what was just done, to be undone. False when nothing has changed.
    bool keepChange(const CourseVersion &before, const CourseVersion &after);
    void offerUndo(const QString &text, const QString &opened);
    void change(const CourseVersion &from, const CourseVersion &to);
    void takeBack(Change change);
    void countStudents();
    Task<> readAgain();
    void requireSeen(const QString &chapterId = {});
    Task<> removeSeen(QString id);
    Task<> send();
    Task<> discard();
    Task<> uploadVideo(QString id);
    Task<> chooseVideo(QString id);

    QString m_courseId;
    QPointer<CourseDocument> m_document; ///< gone with the user
    CourseContent m_shown;
    CourseOutline m_outline;
    QString m_selected;
    QString m_left; ///< what was open when they left, until the course is there
    QSet<QString> m_folded;
    QList<Change> m_done, m_undone;
    QList<ContentItem> m_news; ///< changed elsewhere since a question was begun
    Action m_deciding;
    Action m_removing;
    Action m_choosingVideo;
    int m_students = 0;
    LookUp m_counting;
};

/// What the backend refuses about a draft, for its author.
QString draftRefusalText(const std::exception &error);
