#pragma once

#include <QObject>

/// Says when somebody joined or left an institution, asked to, was invited or ordered there for the first time, as far as the
/// signed-in user is told of it.
class MembershipChanges : public QObject {
    Q_OBJECT

public:
    MembershipChanges();

Q_SIGNALS:
    void changed();
};
