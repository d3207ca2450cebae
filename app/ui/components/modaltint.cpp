/*
 * Keeps the dialogs that dim the window in order of opening, blends their barriers into one colour
 * and passes it to the appearance controller after each change.
 */
#include "modaltint.h"

#include "appearancecontroller.h"

QColor compositeTint(const QList<QColor> &barriers)
{
    // Colours are summed already multiplied by their opacity and divided by the total at the end.
    // Two barriers of 0.5 make 0.5 + 0.5 * 0.5 = 0.75.
    float red = 0, green = 0, blue = 0, alpha = 0;
    for (const QColor &barrier : barriers) {
        const float over = barrier.alphaF();
        red = barrier.redF() * over + red * (1 - over);
        green = barrier.greenF() * over + green * (1 - over);
        blue = barrier.blueF() * over + blue * (1 - over);
        alpha = over + alpha * (1 - over);
    }
    return alpha > 0 ? QColor::fromRgbF(red / alpha, green / alpha, blue / alpha, alpha) : QColor(Qt::transparent);
}

void ModalTint::opened(QObject *dialog, const QColor &barrier)
{
    if (barrier.alpha() == 0)
        return;
    // A dialog opened again moves to the top instead of counting twice.
    closed(dialog);
    m_dialogs.append({dialog, barrier});
    // A dialog destroyed while open would otherwise leave its tint behind.
    connect(dialog, &QObject::destroyed, this, &ModalTint::closed);
    publish();
}

void ModalTint::closed(QObject *dialog)
{
    if (m_dialogs.removeIf([dialog](const auto &entry) { return entry.first == dialog; }) == 0)
        return;
    disconnect(dialog, &QObject::destroyed, this, nullptr);
    publish();
}

void ModalTint::publish()
{
    QList<QColor> barriers;
    for (const auto &[dialog, barrier] : std::as_const(m_dialogs))
        barriers.append(barrier);
    shared<AppearanceController>().setModalRoute(!barriers.isEmpty(), compositeTint(barriers));
}

#include "moc_modaltint.cpp"
