#pragma once

#include "lookup.h"

#include <QQmlEngine>

/// The name of somebody, or of a course that the person need not work on, for the row that it is written into. What could not
/// be read is asked for again.
class NameOf : public FlowOwner {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString userId MEMBER m_userId WRITE setUserId)
    Q_PROPERTY(QString courseId MEMBER m_courseId WRITE setCourseId)
    /// Empty until it is known.
    Q_PROPERTY(QString name MEMBER m_name NOTIFY changed)
    /// It could not be read so far.
    Q_PROPERTY(bool failed READ isFailed NOTIFY changed)

public:
    NameOf();

    bool isFailed() const { return m_name.isEmpty() && !m_lookUp.failure().isEmpty(); }
    Q_INVOKABLE void retry() { m_lookUp.run(); }

    void setUserId(const QString &userId) { ask(m_userId, userId); }
    void setCourseId(const QString &courseId) { ask(m_courseId, courseId); }

private:
    void ask(QString &known, const QString &id);

    QString m_userId;
    QString m_courseId;
    QString m_name;
    LookUp m_lookUp;
};
