#pragma once

#include <QJsonObject>
#include <QString>

namespace server {

/// A call that ends with an error answer.
struct Refusal {
    int status = 400;
    QString code;
    QString message;
    QJsonValue details;
    QJsonValue hint;
    QJsonObject more; ///< further keys of the answer

    QJsonObject json() const
    {
        QJsonObject answer{{"code", code}, {"message", message}, {"details", details}, {"hint", hint}};
        for (auto it = more.begin(); it != more.end(); ++it)
            answer[it.key()] = it.value();
        return answer;
    }
};

} // namespace server
