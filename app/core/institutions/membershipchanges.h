#pragma once

#include <QObject>

/// Says when somebody joined or left an institution, asked to or was invited, as far as the signed-in user is told of it.
class MembershipChanges : public QObject {
    Q_OBJECT

public:
    MembershipChanges();

Q_SIGNALS:
    void changed();
};
