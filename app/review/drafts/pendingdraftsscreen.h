#pragma once

#include "rows.h"
#include "screenstate.h"

#include <QDateTime>

/// A draft that waits for its review.
struct PendingDraft {
    Q_GADGET
    QML_VALUE_TYPE(pendingDraft)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString courseId MEMBER courseId)
    Q_PROPERTY(QString courseName MEMBER courseName)
    Q_PROPERTY(QString iconUrl MEMBER iconUrl)
    Q_PROPERTY(QString contentModel MEMBER contentModel)
    Q_PROPERTY(QString authorId MEMBER authorId)
    Q_PROPERTY(QDateTime sentAt MEMBER sentAt)

public:
    QString id;
    QString courseId;
    QString courseName;
    QString iconUrl;
    QString contentModel;
    QString authorId;
    QDateTime sentAt;

    bool operator==(const PendingDraft &) const = default;
};

/// What instructors have sent to the current institution, the oldest first.
class PendingDraftsScreenState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QAbstractItemModel *drafts READ drafts CONSTANT)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    /// The row to go on with: the draft that was opened last, or the one behind it once that is decided. -1 without one.
    Q_PROPERTY(int next READ next NOTIFY changed)

public:
    PendingDraftsScreenState();

    QAbstractItemModel *drafts() { return &m_drafts; }
    const Reading &reading() const { return m_reading; }
    int next() const;

    Q_INVOKABLE void reload();
    Q_INVOKABLE void open(const PendingDraft &draft);

private:
    static Task<QList<PendingDraft>> load(QString institutionId);

    Rows<PendingDraft> m_drafts;
    Reading m_reading;
    QString m_institutionId;
};
