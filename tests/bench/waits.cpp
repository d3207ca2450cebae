/*
 * Counts how many network calls wait for one another until a screen can be used. For each way a
 * fresh program runs against a test backend that delays the calls, while an event filter on the
 * application notes when each reply was first seen and when it finished. From those times the
 * longest chain of calls follows, which is printed beside its aim and the time taken. What must
 * appear but doesn't ends the whole program through qFatal.
 */
#include "appstart.h"
#include "finditem.h"
#include "homeshell.h"
#include "json.h"
#include "playerwindowchannel.h"
#include "preferences.h"
#include "session.h"
#include "testbackend.h"
#include "webpages.h"

#include <QNetworkReply>
#include <QQmlApplicationEngine>
#include <QQuickWindow>

struct Call {
    QString name;
    qint64 begun = 0;
    qint64 ended = 0;
    QStringList row = {}; ///< it ends the longest one of calls that each began after the one before
};

/// Notes the calls that are made.
class Calls : public QObject {
public:
    Calls()
    {
        m_timer.start();
        qApp->installEventFilter(this);
    }

    qint64 elapsed() const { return m_timer.elapsed(); }
    // Finds the longest chain in one pass: `m_ended` is in the order of finishing, so whatever
    // ended before a call began already has its row. With A 0–150, B 10–160, C 155–305 and D
    // 310–460, C can follow A but not B, and D follows C: A, C, D. The rows stay in the calls, so
    // this is meant to be called once.
    QStringList longestRow()
    {
        QStringList longest;
        for (Call &call : m_ended) {
            for (const Call &before : std::as_const(m_ended)) {
                // A call still without a row comes later in the list and can't lengthen anything.
                if (before.ended <= call.begun && before.row.size() >= call.row.size())
                    call.row = before.row;
            }
            call.row.append(call.name);
            if (call.row.size() > longest.size())
                longest = call.row;
        }
        return longest;
    }

    // Sees the events of the objects in the application's thread and recognises a reply by the
    // first event it gets, which is taken as its beginning. A call counts once it has finished.
    // Giving false lets every event go on to its receiver.
    bool eventFilter(QObject *receiver, QEvent *) override
    {
        auto *reply = qobject_cast<QNetworkReply *>(receiver);
        // The mark on the reply keeps its later events from connecting it again, which would note
        // the call several times.
        if (reply && !reply->property("isNoted").toBool()) {
            reply->setProperty("isNoted", true);
            connect(reply, &QNetworkReply::finished, this, [this, url = reply->url(), begun = elapsed()] {
                // The query is cut to 90 characters to keep the printed lines short.
                m_ended.append({url.path() + ' ' + url.query().left(90), begun, elapsed()});
            });
        }
        return false;
    }

private:
    QElapsedTimer m_timer;
    QList<Call> m_ended;
};

/// The whole program, as somebody uses it whose service takes its time for each call.
class SlowProgram {
public:
    explicit SlowProgram(const QString &person, const QByteArrayList &sql) : m_backend({.needsCaptcha = false})
    {
        // The statements run before the sign-in, so the program finds the changed data from its
        // first call on.
        for (const QByteArray &statement : sql)
            m_backend.database().run(statement);
        signIn(person + "@demo.test");
        // Signs in once, keeps the session as text, drops the shared objects that the sign-in
        // created and stores the text in the preferences. The program then starts with a session
        // but with nothing read yet.
        const QByteArray session = writeJson(sessionToJson(*backend().auth().session()));
        deleteSharedObjects();
        preferences().set("sb-127-auth-token", QString::fromUtf8(session));
    }

    // Holds back calls by 150 ms from here on, so a row of five takes at least 750 ms and calls in
    // a row stand out from those made side by side.
    void slowDown() { m_backend.disturb({{"call", "*"}, {"times", 1'000'000}, {"delay_ms", 150}}); }
    void start()
    {
        shared<PlayerWindowChannel>().setEngine(&m_engine);
        m_window = qobject_cast<QQuickWindow *>(startApp(m_engine, {}));
    }
    void open(const QString &section, const QVariantMap &properties = {})
    {
        if (!shared<HomeShell>().open(section, properties))
            qFatal("%s doesn't open", qPrintable(section));
    }
    /// Presses what has this in its text.
    void press(const QString &text)
    {
        // Waits for the text first, since the button may come with an answer that is still on its
        // way.
        see(text);
        QQuickItem *button = findItem(m_window->contentItem(), [&text](const QQuickItem *item) {
            return item->inherits("QQuickAbstractButton") && isShown(item) && textOf(item).contains(text);
        });
        if (!button)
            qFatal("No button: %s", qPrintable(text));
        // The key goes to whatever has the focus, so the button needs it first. Its place in the
        // window doesn't matter.
        button->forceActiveFocus();
        QTest::keyClick(m_window, Qt::Key_Space);
    }
    /// Waits until something can be read.
    void see(const QString &text)
    {
        if (!waitUntil([&] { return findShown(m_window->contentItem(), text); }, 5'000))
            qFatal("Not on screen: %s", qPrintable(text));
    }

private:
    static QString textOf(const QQuickItem *item) { return item->property("text").toString(); }
    static bool isShown(const QQuickItem *item) { return item->isVisible() && item->isEnabled(); }
    // Goes down through the children and skips what is hidden or disabled together with everything
    // in it. An item without a `text` property counts as empty text.
    static bool findShown(const QQuickItem *item, const QString &text)
    {
        return isShown(item) &&
            (textOf(item).contains(text) ||
                std::ranges::any_of(item->childItems(), [&text](const auto *child) { return findShown(child, text); }));
    }

    // Declared before the engine and so destroyed after it: the screens go while their server is
    // still there.
    TestBackend m_backend;
    QQmlApplicationEngine m_engine;
    QQuickWindow *m_window = nullptr;
};

// One thing that somebody does, and how many calls in a row it may take. `name` chooses it on the
// command line, `what` is printed, and `sql` changes the data first.
struct Way {
    const char *name;
    const char *what;
    int aim; ///< how many calls may wait for one another
    const char *person;
    std::function<void(SlowProgram &)> before; ///< at full speed
    std::function<void(SlowProgram &)> act; ///< until it can be used
    QByteArrayList sql = {};
};

static const QString accessibleDesign = "c0000000-0000-4000-8000-000000000030";

// Buys the course up to the accepted terms. This runs before the calls are slowed and noted, so it
// adds nothing to the row.
static void toTerms(SlowProgram &program)
{
    program.open("store_detail", {{"kind", "course"}, {"productId", accessibleDesign}});
    program.press("Comprar");
    program.press("Pagar ahora");
    program.press("Acepto las condiciones");
    program.press("Quiero que el acceso empiece");
    program.press("Sé que puedo arrepentirme");
}

static void toPayment(SlowProgram &program)
{
    program.press("Aceptar y continuar");
    program.see("Ya hice la transferencia");
}

static const QList<Way> ways{
    {"start", "Start, until \"Continuar\"", 5, "estudiante", {},
        [](SlowProgram &program) {
            program.start();
            program.see("Continuar");
        }},
    {"product", "A product's page, until \"Comprar\"", 4, "estudiante", [](SlowProgram &) {},
        [](SlowProgram &program) {
            program.open("store_detail", {{"kind", "course"}, {"productId", accessibleDesign}});
            program.see("Comprar");
        }},
    {"payment", "Terms accepted, until the payment's dialog", 6, "estudiante", toTerms, toPayment},
    {"courses", "The same for whoever has only courses", 6, "estudiante", toTerms, toPayment,
        {"delete from program_enrollments", "delete from career_enrollments", "delete from bundle_enrollments"}},
    {"certificate", "A course's page, until its certificate", 5, "estudiante", [](SlowProgram &) {},
        [](SlowProgram &program) {
            program.open("course_detail", {{"courseId", "c0000000-0000-4000-8000-000000000001"}});
            program.see("Tu certificado");
        }},
    {"assignments", "\"Trabajos prácticos\"", 5, "estudiante", [](SlowProgram &) {},
        [](SlowProgram &program) {
            program.open("my_assignments");
            program.see("1 trabajo práctico");
        }},
    {"orders", "\"Órdenes\", until the counts", 3, "administracion", [](SlowProgram &) {},
        [](SlowProgram &program) {
            program.open("org_orders");
            // The bracket is left open, so "Pagadas (3)" matches as well as "Pagadas (31)".
            program.see("Pagadas (3");
        }},
};

/// Names the calls when that is wanted: each began after the one before, if not always because of it.
static void measure(const Way &way, bool named)
{
    SlowProgram program(way.person, way.sql);
    // Without `before` the program isn't started here, because starting is what `act` measures.
    // Ways that need nothing beforehand therefore give a function that does nothing.
    if (way.before) {
        program.start();
        waitUntil([] { return !shared<HomeShell>().section().isEmpty(); });
        QTest::qWait(3000); // the home reads on
        way.before(program);
        QTest::qWait(500);
    }
    program.slowDown();
    // Created right before `act`, because its clock starts with it and gives the time that is
    // printed.
    Calls calls;
    way.act(program);
    const qint64 time = calls.elapsed();
    const QStringList row = calls.longestRow();
    printf("%-44s %2d calls in a row (aim: %d), %lld ms\n", way.what, int(row.size()), way.aim, time);
    for (const QString &call : row) {
        if (named)
            printf("    %s\n", qPrintable(call));
    }
    // A later way may end the program through qFatal, and lines still in the buffer would be lost.
    fflush(stdout);
}

int main(int argc, char *argv[])
{
    prepareWebPages();
    QGuiApplication program(argc, argv);
    // With "product orders" as arguments those two are measured and their calls listed. Without
    // arguments every way is measured, without the lists.
    const QStringList wanted = program.arguments().mid(1);
    for (const Way &way : ways) {
        if (wanted.isEmpty() || wanted.contains(way.name))
            measure(way, !wanted.isEmpty());
    }
}
