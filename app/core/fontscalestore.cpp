/*
 * Keeps one of three text sizes in the preferences, as its factor and not its position, and
 * announces a change of step.
 */
#include "fontscalestore.h"

#include "preferences.h"
#include "shared.h"

static const char key[] = "pref_font_scale";
static const double factors[] = {0.92, 1.07, 1.2};

FontScaleStore::FontScaleStore()
{
    const double kept = preferences().get(key, factors[Medium]);
    // A stored factor needn't be one of these: 1.1 is nearest to 1.07 and gives Medium.
    const auto nearest = std::min_element(
        std::begin(factors), std::end(factors), [kept](double a, double b) { return std::abs(a - kept) < std::abs(b - kept); });
    m_step = FontScaleStep(nearest - factors);
}

FontScaleStore *FontScaleStore::create(QQmlEngine *, QJSEngine *)
{
    return &shared<FontScaleStore>();
}

double FontScaleStore::factor() const
{
    return factors[m_step];
}

void FontScaleStore::setStep(FontScaleStep step)
{
    preferences().set(key, factors[step]);
    if (std::exchange(m_step, step) != step)
        Q_EMIT changed();
}

#include "moc_fontscalestore.cpp"
