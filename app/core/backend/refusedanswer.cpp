#include "refusedanswer.h"

void RefusalTexts::check(const QJsonValue &answer) const
{
    if (answer["ok"].toBool())
        return;
    const QString code = answer["code"].toString("error");
    throw BackendError(
        BackendError::Kind::State, code, QCoreApplication::translate(context, texts.value(code, otherwise)));
}
