#include "refusedanswer.h"

void RefusalTexts::check(const QJsonValue &answer) const
{
    if (answer["ok"].toBool())
        return;
    const QString code = answer["code"].toString("error");
    const auto known = std::ranges::find(texts, code, &std::pair<QString, const char *>::first);
    throw BackendError(
        BackendError::Kind::State, code, QCoreApplication::translate(context, known == texts.end() ? otherwise : known->second));
}

QString RefusalTexts::textFor(const std::exception &failure) const
{
    const auto *error = dynamic_cast<const BackendError *>(&failure);
    const QString said = error ? error->code + ' ' + error->message : QString();
    for (const auto &[code, text] : texts) {
        if (said.contains(code))
            return QCoreApplication::translate(context, text);
    }
    return otherwise && error && error->isRefusal() && backendErrorUserText(failure).isEmpty()
        ? QCoreApplication::translate(context, otherwise)
        : backendErrorOrConnectionText(failure);
}
