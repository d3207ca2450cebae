#pragma once

#include "comparison.h"
#include "courseoutline.h"
#include "rows.h"
#include "screenstate.h"
#include "snackbars.h"

/// A draft beside the course that it belongs to, and the decision about it.
class DraftReviewScreenState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString draftId MEMBER m_draftId WRITE open)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(CourseDraft draft MEMBER m_draft NOTIFY changed)
    /// As it is published. Without an id it could not be read.
    Q_PROPERTY(Course course MEMBER m_course NOTIFY changed)
    Q_PROPERTY(QList<CardChange> cardChanges READ cardChanges NOTIFY changed)
    Q_PROPERTY(QList<MaterialChange> materialChanges READ materialChanges NOTIFY changed)
    /// The files and links of both are known.
    Q_PROPERTY(bool materialKnown READ isMaterialKnown NOTIFY changed)
    /// Approving it takes steps away from students.
    Q_PROPERTY(bool removesSteps READ removesSteps NOTIFY changed)
    /// Why it can't be approved; empty when it can.
    Q_PROPERTY(QString obstacle READ obstacle NOTIFY changed)

    /// Whether the chapters and steps on screen are those of the draft, or the published ones.
    Q_PROPERTY(bool proposed MEMBER m_proposed WRITE showProposed NOTIFY shownChanged)
    Q_PROPERTY(QAbstractItemModel *outline READ outline CONSTANT)
    Q_PROPERTY(int selectedRow READ selectedRow NOTIFY shownChanged)
    /// The selected one, by the keys of the course's chapters.
    Q_PROPERTY(QJsonObject step READ step NOTIFY shownChanged)
    Q_PROPERTY(QStringList summary READ summary NOTIFY shownChanged)

    Q_PROPERTY(Action deciding READ deciding NOTIFY changed)
    /// It was sent again before the decision, and is on screen as it is now.
    Q_PROPERTY(bool renewed MEMBER m_renewed NOTIFY changed)

public:
    DraftReviewScreenState();

    void open(const QString &draftId);
    Q_INVOKABLE void reload();

    const Reading &reading() const { return m_reading; }
    QList<CardChange> cardChanges() const;
    QList<MaterialChange> materialChanges() const;
    bool isMaterialKnown() const;
    bool removesSteps() const;
    QString obstacle() const;

    void showProposed(bool proposed);
    QAbstractItemModel *outline() { return &m_outline; }
    Q_INVOKABLE void select(const QString &id);
    int selectedRow() const;
    QJsonObject step() const;
    QStringList summary() const { return stepSummary(step()); }

    const Action &deciding() const { return m_deciding; }
    Q_INVOKABLE void approve();
    Q_INVOKABLE void reject(const QString &feedback);

Q_SIGNALS:
    void shownChanged();
    /// There is nothing left to decide.
    void decided();

private:
    struct Stored {
        QJsonObject draft;
        QJsonObject course; ///< empty when it could not be read
        int students = 0; ///< as far as known
    };
    struct Decision {
        QString procedure;
        QJsonObject parameters;
        QString status; ///< of the draft afterwards
        SnackBar told;
    };
    static Task<QJsonObject> readDraft(QString draftId);
    static Task<Stored> load(QString draftId);
    void take(const Stored &stored);
    void showVersion();
    const CourseContent &shown() const { return m_proposed ? m_proposedContent : m_publishedContent; }
    Task<> decide(Decision decision);

    QString m_draftId;
    Reading m_reading;
    Stored m_stored;
    CourseDraft m_draft;
    Course m_course;
    CourseContent m_proposedContent, m_publishedContent;
    bool m_proposed = true;
    Rows<OutlineRow> m_outline;
    QString m_selected;
    Action m_deciding;
    bool m_renewed = false;
};
