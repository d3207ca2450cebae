/*
 * Measures a table of 50,000 persons in a QML window, without a server: the JSON answer is made up
 * here and handed to the state directly. The rows arrive in portions while events are processed,
 * so the first rows, the longest pause until the list is complete, two searches, a new order and a
 * sort are timed one after the other on the same rows. Later steps rely on the earlier ones:
 * searching starts once the list is complete, and the shuffled list is taken from it.
 */
#include "allrows.h"
#include "json.h"
#include "look.h"
#include "screenstate.h"
#include "shownrows.h"

#include <QElapsedTimer>
#include <QGuiApplication>
#include <QJsonArray>
#include <QJsonObject>
#include <QQmlApplicationEngine>
#include <QQmlContext>
#include <QQuickWindow>
#include <random>

// One row of the table. It is a gadget with properties so that the QML columns can read
// `row.name`, `row.email` and `row.status` from a plain value.
struct Person {
    Q_GADGET
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString email MEMBER email)
    Q_PROPERTY(QString status MEMBER status)

public:
    QString id;
    QString name;
    QString email;
    QString status;

    bool operator==(const Person &) const = default;
};

// A key that is missing or isn't a string gives an empty string, as QJsonValue::toString() does.
static Person parsePerson(const QJsonObject &row)
{
    return {row["id"].toString(), row["name"].toString(), row["email"].toString(), row["status"].toString()};
}

class People : public ScreenState {
    Q_OBJECT

public:
    // A search looks at the name and the email, not at the id or the status.
    ShownRows<Person> rows{{.searched = {&Person::name, &Person::email}}};
    Reading reading;

    void load(const QByteArray &answer) { runDetached(readPages(reading, rows, ListText(answer), parsePerson)); }
};

static QByteArray people(int count)
{
    static const QStringList first{"Ana", "Bruno", "Camila", "Élida", "Joaquín", "Lucía", "Martín", "Sofía"};
    static const QStringList last{"Gutiérrez", "Díaz", "Ferreyra", "Sosa", "Paz", "Ibáñez", "Quiroga", "Ríos", "Núñez"};
    QJsonArray rows;
    for (int i = 0; i < count; ++i) {
        const QString name = first[i % first.size()] + ' ' + last[i % last.size()] + ' ' + QString::number(i);
        // The ids are out of order but unique as long as `count` isn't a multiple of the prime
        // 7919. For 50,000 rows, row 1 gets 7919 and row 7 gets 55,433 % 50,000 = 5433. The
        // product fits an int up to about 271,000 rows. Rows 0, 3, 6 and so on are inactive.
        rows.append(QJsonObject{{"id", QString::number(i * 7919 % count)}, {"name", name},
            {"email", QString("persona%1@ejemplo.com").arg(i)}, {"status", i % 3 ? "active" : "inactive"}});
    }
    return writeJson(rows);
}

/// Until what was done has been drawn, in milliseconds.
template <class Act> static double timeOf(QQuickWindow &window, Act act)
{
    QElapsedTimer timer;
    timer.start();
    act();
    bool drawn = false;
    const QObject here;
    QObject::connect(&window, &QQuickWindow::frameSwapped, &here, [&] { drawn = true; });
    // Requests a frame in case `act` has left nothing to draw, since the loop below ends with a
    // swap.
    window.update();
    while (!drawn)
        QCoreApplication::processEvents();
    return double(timer.nsecsElapsed()) / 1e6;
}

int main(int argc, char *argv[])
{
    QGuiApplication program(argc, argv);
    prepareLook();
    People state;
    QQmlApplicationEngine engine;
    engine.addImportPath("qrc:/qt/qml");
    engine.rootContext()->setContextProperty("people", &state.rows);
    engine.loadData(R"(
        import QtQuick
        import Tavello
        Window {
            width: 1440; height: 900; visible: true; color: Theme.backgroundColor
            DataTable {
                anchors.fill: parent
                model: people
                PersonColumn { title: "Nombre"; sortKey: "name"; text: row => row.name; note: row => row.email }
                BadgeColumn { title: "Estado"; width: 140; text: row => row.status }
            }
        })");
    auto &window = *qobject_cast<QQuickWindow *>(engine.rootObjects().first());
    const QByteArray answer = people(50'000);
    timeOf(window, [] {});

    const auto showFirst = [&] {
        state.load(answer);
        // Waits inside the timed action, so the time for the first rows to arrive is part of
        // "first".
        while (state.rows.total() < 2500) // the table makes its rows with the next frame
            QCoreApplication::processEvents();
    };
    printf("first %f\n", timeOf(window, showFirst));
    double longest = 0;
    while (!state.rows.isComplete()) {
        QElapsedTimer step;
        step.start();
        QCoreApplication::processEvents();
        // One pass of the event loop is as long as the window can't react, so the longest pass is
        // the worst pause while the rest of the rows is read.
        longest = std::max(longest, double(step.nsecsElapsed()) / 1e6);
    }
    printf("pause %f\n", longest);
    printf("letter %f\n", timeOf(window, [&] { state.rows.setSearch("a"); }));
    // The words are in the other order and without the accent of the names, such as "Ana Díaz 64".
    printf("word %f\n", timeOf(window, [&] { state.rows.setSearch("diaz ana"); }));
    state.rows.showAll();

    QList<Person> others = state.rows.all();
    // The fixed seed gives the same shuffle at each run, so that runs can be compared.
    std::shuffle(others.begin(), others.end(), std::mt19937(1));
    printf("order %f\n", timeOf(window, [&] { state.rows.set(others); }));
    printf("sort %f\n", timeOf(window, [&] { state.rows.sortBy("name"); }));
}

#include "rows.moc"
