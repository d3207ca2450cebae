/*
 * Signs in as three kinds of people with a backend in hosted-only mode and opens the screen behind
 * each sidebar entry that is a listed section. A screen passes when it can be created, its
 * readings stop being busy and none of them has failed. The readings are found through the
 * properties of the state objects inside the screen, so a new screen is covered without being
 * named here.
 */
#include "homeshell.h"
#include "navigator.h"
#include "platformplancatalogue.h"
#include "rolecontext.h"
#include "sections.h"
#include "testbackend.h"
#include "tintedicon.h"

#include <QQmlComponent>
#include <QQmlEngine>

/// The program with a service that has nothing of what had to be invented.
class HostedServiceTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    // The row's name is also the first part of the e-mail address that signs in, so it must be
    // that of a demo account. The column names one entry the menu must have; without it, an empty
    // menu would pass.
    void everySectionOpens_data()
    {
        QTest::addColumn<QString>("offered");
        QTest::newRow("estudiante") << "my_assignments";
        QTest::newRow("instructor") << "instructor_courses";
        QTest::newRow("administracion") << "org_users_base";
    }

    void everySectionOpens()
    {
        QFETCH(QString, offered);
        TestBackend service({.hostedOnly = true});
        signIn(QTest::currentDataTag() + QString("@demo.test"));
        HomeShell &home = shared<HomeShell>();
        wait(home.startForUser());
        QTRY_VERIFY(shared<PlatformPlanCatalogue>().loaded());
        QStringList sections;
        for (const SidebarItem &item : home.sidebarItems()) {
            sections.append(item.id);
            TintedIcon().setName(item.iconName); // a missing one is a warning
        }
        QVERIFY2(sections.contains(offered), qPrintable(sections.join(' ')));

        QQmlEngine engine;
        engine.addImportPath("qrc:/qt/qml");
        for (const QString &section : std::as_const(sections)) {
            // Entries that are not sections for this role have no screen to create and are
            // skipped.
            const auto listed = findListedSection(section, shared<RoleContext>().activeRole());
            if (!listed)
                continue;
            QQmlComponent component(&engine, screenUrl(listed->screen));
            const std::unique_ptr<QObject> screen(component.createWithInitialProperties(listed->properties));
            QVERIFY2(screen, qPrintable(component.errorString()));
            // Read afresh each time, since a screen can begin further readings while the first
            // ones are running. Failures are looked at only after all have come to rest.
            const auto isBusy = [&] { return !readings(*screen, [](const Reading &reading) { return reading.busy; }).isEmpty(); };
            QVERIFY2(waitUntil([&] { return !isBusy(); }), qPrintable(section));
            const QStringList failed = readings(*screen, [](const Reading &reading) { return !reading.failure().isEmpty(); });
            QVERIFY2(failed.isEmpty(), qPrintable(section + ": " + failed.join(' ')));
        }
    }

private:
    // Goes through the properties of each FlowOwner below the screen and returns the class name
    // once for each Reading that fits, so a class with two such readings appears twice.
    static QStringList readings(const QObject &screen, const std::function<bool(const Reading &)> &which)
    {
        QStringList found;
        for (const FlowOwner *state : screen.findChildren<FlowOwner *>()) {
            for (int i = 0; i < state->metaObject()->propertyCount(); ++i) {
                const QVariant value = state->metaObject()->property(i).read(state);
                if (value.metaType() == QMetaType::fromType<Reading>() && which(value.value<Reading>()))
                    found.append(state->metaObject()->className());
            }
        }
        return found;
    }
};

QTEST_MAIN(HostedServiceTest)
#include "hostedservice_test.moc"
