#pragma once

#include <QObject>

/// Says when the signed-in user joined or left an institution, or answered an invitation, in this program.
class MembershipChanges : public QObject {
    Q_OBJECT

Q_SIGNALS:
    void changed();
};
