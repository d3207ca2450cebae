#pragma once

#include "userstore.h"

#include <QJsonObject>
#include <QTimer>

/// What the signed-in person has written or ticked and not sent yet. It outlives the program's end and the sign-out, and
/// only its author sees it again.
class BegunWork : public UserStore {
    Q_OBJECT

public:
    ~BegunWork() override { write(); }

    /// A place is whatever its owner calls it. Nothing was begun there when it is empty.
    QJsonObject at(const QString &place);
    void keep(const QString &place, const QJsonObject &work);

    Task<> finishWriting() override;
    QStringList unsavedNames() const override { return unkeptNames(); }
    QStringList unkeptNames() const override;

protected:
    void clear() override;

private:
    friend BegunWork &shared<BegunWork>();
    BegunWork();

    bool open();
    void write();

    QString m_userId;
    QJsonObject m_work; ///< by place
    QTimer m_writing;
};
