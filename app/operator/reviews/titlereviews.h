#pragma once

#include "instructorpublicprofile.h"
#include "rows.h"
#include "shared.h"
#include "userstore.h"

/// The title that an instructor shows under their name in the course's window, and what stands behind it.
struct ReviewedTitle {
    Q_GADGET
    QML_VALUE_TYPE(reviewedTitle)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString email MEMBER email)
    Q_PROPERTY(QString avatarUrl MEMBER avatarUrl)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(QString status MEMBER status)
    Q_PROPERTY(QString note MEMBER note)
    Q_PROPERTY(QString credentials MEMBER credentials)
    Q_PROPERTY(QList<ProfileBadge> badges MEMBER badges)

public:
    QString id; ///< the instructor's
    QString name; ///< empty when nobody gave it
    QString email;
    QString avatarUrl;
    QString title;
    QString status; ///< pending, verified or rejected
    QString note; ///< what the instructor was told
    QString credentials; ///< "Ingeniera · Instructora certificada · MP 1234"
    QList<ProfileBadge> badges;

    bool isPending() const { return status == "pending"; }
    /// Whether somebody who has checked the one has checked the other.
    bool claimsTheSameAs(const ReviewedTitle &other) const;
    bool operator==(const ReviewedTitle &) const = default;
};

ReviewedTitle parseReviewedTitle(const QJsonObject &row);

/// The operator's review of instructors' titles. A decision goes on when its screen has closed, and touches its own title alone.
class TitleReviews : public UserStore {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    /// Those that wait, and behind them the others when they are wanted.
    Q_PROPERTY(SteadyList *rows READ rows CONSTANT)
    Q_PROPERTY(int pending READ pending NOTIFY changed)
    Q_PROPERTY(int reviewed READ reviewed NOTIFY changed)
    Q_PROPERTY(bool reviewedShown READ reviewedShown WRITE showReviewed NOTIFY changed)
    /// The ids of those that a decision is being saved for.
    Q_PROPERTY(QStringList busy MEMBER m_busy NOTIFY changed)

public:
    static TitleReviews *create(QQmlEngine *, QJSEngine *) { return &shared<TitleReviews>(); }

    const Reading &reading() const { return m_reading; }
    SteadyList *rows() { return &m_rows; }
    const QList<ReviewedTitle> &shown() const { return m_rows.all(); }
    int pending() const { return int(std::ranges::count_if(m_titles, &ReviewedTitle::isPending)); }
    int reviewed() const { return int(m_titles.size()) - pending(); }
    bool reviewedShown() const { return m_reviewedShown; }
    void showReviewed(bool shown);

    Q_INVOKABLE void reload();
    /// To verified, rejected or pending.
    Q_INVOKABLE void decide(const ReviewedTitle &seen, const QString &status);

    /// What the operator is writing to the instructor, or has written.
    Q_INVOKABLE QString noteFor(const ReviewedTitle &title) const { return m_notes.value(title.id, title.note); }
    Q_INVOKABLE void keepNote(const QString &id, const QString &note) { m_notes[id] = note; }

protected:
    void clear() override;

private:
    friend TitleReviews &shared<TitleReviews>();
    TitleReviews() = default;

    Task<> review(ReviewedTitle seen, QString status, QString note);
    Task<> save(ReviewedTitle seen, QString status, QString note);
    /// Shows one title as it is now, or no more.
    void put(const QString &id, const std::optional<ReviewedTitle> &now);
    void arrange();

    Reading m_reading;
    QList<ReviewedTitle> m_titles;
    Rows<ReviewedTitle> m_rows;
    bool m_reviewedShown = false;
    QStringList m_busy;
    QHash<QString, QString> m_notes; ///< not sent yet
};
