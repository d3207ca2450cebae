/*
 * Checks that the day palettes change at the right times and that texts and control edges stand
 * out in the colors people see. Some tests ask dayPaletteAt() directly for fixed moments; others
 * set the shared AppearanceController and read the resulting colors from the QML Theme.
 * Translucent colors are first laid on what is behind them, since contrast depends on the visible
 * result. The remaining tests follow the choice of mode and accent through a restart, to the
 * account and through a transition.
 */
#include "anaandbeto.h"
#include "appearancecontroller.h"
#include "clock.h"
#include "colors.h"
#include "datafolder.h"
#include "preferences.h"

#include <QQmlComponent>
#include <QQmlEngine>
#include <QTest>

using namespace DayPhases;

namespace {

// The date is arbitrary but fixed, so that tests differ only in the time of day.
QDateTime at(int hour, int minute)
{
    return QDateTime(QDate(2027, 3, 1), QTime(hour, minute));
}

// Theme is used as a value, which QML allows for a singleton. It therefore lives in the engine and
// outlasts the holder deleted here, but the caller must keep the engine alive while using it.
QObject *makeTheme(QQmlEngine &engine)
{
    engine.addImportPath("qrc:/qt/qml");
    QQmlComponent component(&engine);
    component.setData("import QtQml; import Tavello; QtObject { property var theme: Theme }", {});
    const std::unique_ptr<QObject> holder(component.create());
    return holder->property("theme").value<QObject *>();
}

/// `over` laid on an opaque background.
QColor composed(const QColor &over, const QColor &background)
{
    // The alpha becomes the weight of the mix, so it is taken out of the color first. With alpha
    // 0.25 the result is a quarter `over` and three quarters background.
    QColor opaque = over;
    opaque.setAlpha(255);
    return mixed(background, opaque, over.alphaF());
}

/// What can be seen of a sky behind the controls.
QList<QColor> skies(const DayPalette &palette)
{
    QColor glow = palette.glow;
    glow.setAlphaF(0.7);
    // Three samples stand for the whole sky: its two ends, and the bottom with the glow on it at
    // 70 percent.
    return {palette.top, palette.bottom, composed(glow, palette.bottom)};
}

// The first two are the accents that apply in light and dark mode when nobody has chosen one, as
// accentInForce() shows.
const QList<QColor> Accents{0xC4727F, 0xE8B85E, 0x6B8F71, 0x5B7B9A, 0xE07A5F, 0x8B6FA0, 0x2424E8};

}

class AppearanceTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    // Shared objects go first, so that none is left to use the folder while it is removed. Each
    // row then starts with a new controller.
    void cleanup()
    {
        deleteSharedObjects();
        dataFolder().removeRecursively();
    }

    void phaseFollowsTheHour_data()
    {
        QTest::addColumn<QDateTime>("moment");
        QTest::addColumn<DayPhase>("phase");
        // Rows sit on the borders: the first minute of a phase already belongs to it, so 4:59 is
        // night and 5:00 is not. Night runs on across midnight.
        QTest::newRow("4:59") << at(4, 59) << Night;
        QTest::newRow("5:00") << at(5, 0) << BeforeDawn;
        QTest::newRow("6:30") << at(6, 30) << Sunrise;
        QTest::newRow("8:30") << at(8, 30) << Day;
        QTest::newRow("17:00") << at(17, 0) << Afternoon;
        QTest::newRow("19:00") << at(19, 0) << Sunset;
        QTest::newRow("20:29") << at(20, 29) << Sunset;
        QTest::newRow("20:30") << at(20, 30) << Night;
        QTest::newRow("midnight") << at(0, 0) << Night;
    }
    void phaseFollowsTheHour()
    {
        QFETCH(QDateTime, moment);
        QTEST(dayPaletteAt(moment).phase, "phase");
    }

    void paletteMovesTowardsTheNextPhase()
    {
        // The day palette holds still until 16:20 and then moves to the afternoon's within 40
        // minutes. At 16:40, 20 of the 40 have passed, hence the 0.5 below.
        QVERIFY(dayPalettesEqual(dayPaletteAt(at(8, 30)), dayPaletteAt(at(16, 20))));
        const DayPalette day = dayPaletteAt(at(12, 0));
        const DayPalette afternoon = dayPaletteAt(at(17, 0));
        QCOMPARE(dayPaletteAt(at(16, 40)).top, mixed(day.top, afternoon.top, 0.5));
        // A blend keeps the phase it comes from while under way; only the full blend equals the
        // target palette.
        QCOMPARE(blendDayPalettes(day, afternoon, 0.25).phase, Day);
        QVERIFY(dayPalettesEqual(blendDayPalettes(day, afternoon, 1), afternoon));
    }

    // Texts stand on cards and on the sky itself, whose glow rises from the bottom.
    void textIsReadableAtEveryMinute()
    {
        // Every minute is tried because a blend of two readable palettes need not be readable
        // itself. With three skies, two backgrounds and three texts this makes 25,920 comparisons.
        for (int minute = 0; minute < 24 * 60; ++minute) {
            const DayPalette palette = dayPaletteAt(at(minute / 60, minute % 60));
            // A card lets the sky through, more so in light palettes, so its visible color has to
            // be worked out for each sky.
            QColor card = palette.background;
            card.setAlphaF(palette.light ? 0.6 : 0.72);
            for (const QColor &sky : skies(palette)) {
                for (const QColor &background : {sky, composed(card, sky)}) {
                    for (const QColor &text : {palette.text, palette.mutedText, palette.primary}) {
                        QVERIFY2(contrast(text, background) >= 4.5,
                            qPrintable(QString("%1:%2 %3 on %4: %5")
                                    .arg(minute / 60)
                                    .arg(minute % 60)
                                    .arg(text.name(), background.name())
                                    .arg(contrast(text, background))));
                    }
                }
            }
        }
    }

    // Fields and buttons stand on cards and on the sky itself, with a fill of their own or without one.
    void edgesOfControlsAreSeen_data()
    {
        QTest::addColumn<AppearanceController::ThemeMode>("mode");
        QTest::addColumn<bool>("automatic");
        QTest::newRow("light") << AppearanceController::Light << false;
        QTest::newRow("dark") << AppearanceController::Dark << false;
        QTest::newRow("day phases") << AppearanceController::Light << true;
    }
    void edgesOfControlsAreSeen()
    {
        QFETCH(AppearanceController::ThemeMode, mode);
        QFETCH(bool, automatic);
        auto &appearance = shared<AppearanceController>();
        appearance.setThemeMode(mode);
        // Must come after setThemeMode(), which ends the automatic palette.
        if (automatic)
            appearance.switchToDayPhasePalette();
        QQmlEngine engine;
        const auto theme = makeTheme(engine);
        // A fixed theme does not change with the hour, so one round is enough; the day phases are
        // sampled every five minutes, 288 times.
        for (int minute = 0; minute < (automatic ? 24 * 60 : 1); minute += 5) {
            const DayPalette palette = dayPaletteAt(at(minute / 60, minute % 60));
            appearance.showDayPalette(palette);
            // Looks the property up at each call, because showDayPalette() changes the theme's
            // colors from round to round.
            const auto color = [&theme](const char *name) { return theme->property(name).value<QColor>(); };
            QList<QColor> behind{color("backgroundColor")};
            if (automatic)
                behind = skies(palette);
            for (const QColor &page : behind) {
                for (const QColor &surface : {page, composed(color("surfaceColor"), page)}) {
                    // A control without a fill shows the surface itself. The outline lies on the
                    // fill but is compared with the surface around the control, since that is
                    // where its edge must be seen.
                    for (const QColor &fill : {surface, composed(color("fieldFillColor"), surface)}) {
                        const double seen = contrast(composed(color("outlineColor"), fill), surface);
                        QVERIFY2(seen >= 3, qPrintable(QString("minute %1: %2 on %3").arg(minute).arg(seen).arg(surface.name())));
                    }
                }
            }
        }
    }

    void themeIsReadable_data()
    {
        QTest::addColumn<AppearanceController::ThemeMode>("mode");
        QTest::newRow("light") << AppearanceController::Light;
        QTest::newRow("dark") << AppearanceController::Dark;
    }
    void themeIsReadable()
    {
        QFETCH(AppearanceController::ThemeMode, mode);
        auto &appearance = shared<AppearanceController>();
        appearance.setThemeMode(mode);
        QQmlEngine engine;
        const auto theme = makeTheme(engine);
        const auto color = [theme](const char *name) { return theme->property(name).value<QColor>(); };

        // The same theme object is read again after each accent, so this also relies on it
        // following the controller. Each mode gets 7 accents on 6 backgrounds with 6 texts, 252
        // pairs.
        for (const QColor &accent : Accents) {
            appearance.chooseAccentColor(accent);
            for (const char *background : {"backgroundColor", "surfaceColor", "opaqueSurfaceColor", "mutedSurfaceColor",
                     "fieldFillColor", "accentFillColor"}) {
                for (const char *text : {"textColor", "mutedTextColor", "accentTextColor", "errorTextColor", "successTextColor",
                         "warningTextColor"}) {
                    QVERIFY2(contrast(color(text), color(background)) >= 4.5,
                        qPrintable(QString("%1 on %2, accent %3: %4")
                                .arg(text, background, accent.name())
                                .arg(contrast(color(text), color(background)))));
                }
            }
            // This text color is checked only on the accent itself, the background it is meant
            // for.
            QVERIFY2(contrast(color("textOnAccentColor"), color("accentColor")) >= 4.5,
                qPrintable(accent.name() + color("textOnAccentColor").name() + color("accentColor").name()));
        }
    }

    void accentInForce()
    {
        // Noon keeps the day palette predictable, and light although the mode set below is dark.
        const StoppedClock clock(at(12, 0));
        auto &appearance = shared<AppearanceController>();
        QCOMPARE(appearance.effectiveAccentColor(), QColor(0xC4727F));
        appearance.setThemeMode(AppearanceController::Dark);
        QCOMPARE(appearance.effectiveAccentColor(), QColor(0xE8B85E));
        // A chosen accent goes before the mode's own, and the day palette's primary color goes
        // before both.
        appearance.chooseAccentColor(0x6B8F71);
        QCOMPARE(appearance.effectiveAccentColor(), QColor(0x6B8F71));
        appearance.switchToDayPhasePalette();
        QCOMPARE(appearance.effectiveAccentColor(), dayPaletteAt(at(12, 0)).primary);
        QVERIFY(appearance.light());

        // What the person chose is there again after a restart.
        deleteSharedObjects();
        // Stands for a restart: shared() builds a new controller from what was stored. The
        // reference `appearance` is dead from here on.
        auto &again = shared<AppearanceController>();
        QVERIFY(again.automatic());
        // Leaving the automatic palette brings back the chosen accent, which was kept all the
        // while. Only forgetting it returns the light mode's own.
        again.setThemeMode(AppearanceController::Light);
        QCOMPARE(again.effectiveAccentColor(), QColor(0x6B8F71));
        again.forgetAccentColor();
        QCOMPARE(again.effectiveAccentColor(), QColor(0xC4727F));
    }

    void theAccountLearnsOfAThemeThatWasNeverChosen()
    {
        BackendOfAnaAndBeto server;
        // With no stored mode, choosing an accent must still send the mode in force, "light",
        // along to the account. The wait is needed because the profile is updated later.
        preferences().remove("pref_theme_mode");
        signIn("ana@example.com");
        shared<AppearanceController>().chooseAccentColor(0x5B7B9A);
        QTRY_COMPARE(server.database().value("select ui_prefs ->> 'theme_mode' from profiles where id = ?", {ana}), "light");
    }

    void newPhaseGoesThroughTheTransition()
    {
        StoppedClock clock(at(18, 59));
        auto &appearance = shared<AppearanceController>();
        // Done before the transition is set, so that only the step from 18:59 to 19:00 reaches it.
        appearance.switchToDayPhasePalette();
        std::function<void()> change;
        // Keeps the change instead of running it, as an animation would until its screen is
        // covered. The palette must stay light until change() is called and turn dark at sunset
        // only then.
        appearance.setTransition([&](const QColor &, const std::function<void()> &run) { change = run; });
        appearance.showDayPalette(dayPaletteAt(at(19, 0)));
        QVERIFY(appearance.light());
        QVERIFY(change);
        change();
        QVERIFY(!appearance.light());
    }
};

QTEST_MAIN(AppearanceTest)
#include "appearance_test.moc"
