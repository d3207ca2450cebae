/*
 * Gives the measuring programs a signed-in window and the means to time a screen in it.
 * MeasuredScreen builds the application and the window and signs in; open() and clear() then
 * change what its Loader shows, and state() reaches the object behind the open screen. An
 * AnswerTimer is created before open() and read once the rows are drawn, so that the server's time
 * stays out.
 */
#pragma once

#include "authclient.h"
#include "backendclient.h"
#include "institutioncontextstore.h"
#include "look.h"
#include "measuring.h"
#include "navigator.h"
#include "userstores.h"

#include <QGuiApplication>
#include <QNetworkReply>
#include <QQmlApplicationEngine>
#include <QTest>

/// Counts from the moment on at which the whole answer to the next request is there whose address has this in it.
class AnswerTimer : public QObject {
public:
    explicit AnswerTimer(QByteArray part) : m_part(std::move(part)) { qApp->installEventFilter(this); }

    // Has a meaning only once the answer is complete, since the timer isn't started before.
    double elapsed() const { return double(m_timer.nsecsElapsed()) / 1e6; }

    // Installed on the application, this sees the events of the objects in its thread. A reply is
    // recognised when an event for it comes by, so the code that sends the request needn't know of
    // the timer.
    bool eventFilter(QObject *receiver, QEvent *) override
    {
        auto *reply = qobject_cast<QNetworkReply *>(receiver);
        // Only the first match counts; a second request to the same address doesn't start the
        // timer again.
        if (reply && !m_found && reply->url().toEncoded().contains(m_part)) {
            m_found = true;
            connect(reply, &QNetworkReply::readChannelFinished, this, [this] { m_timer.start(); });
        }
        // Lets the event go on to its receiver.
        return false;
    }

private:
    QByteArray m_part;
    bool m_found = false;
    QElapsedTimer m_timer;
};

/// A window that shows one screen after the other to somebody who is signed in to the backend beside it.
class MeasuredScreen {
public:
    MeasuredScreen(int &argc, char **argv, const QString &mail) : m_program(argc, argv)
    {
        prepareLook();
        m_engine.addImportPath("qrc:/qt/qml");
        m_engine.loadData(R"(
            import QtQuick
            import Tavello
            Window {
                function open(file, properties) { place.setSource(file, properties) }
                width: 1440; height: 900; visible: true; color: Theme.backgroundColor
                Loader { id: place; anchors.fill: parent }
            })");
        const auto signingIn = backend().auth().signInWithPassword(mail, "Aprender2027", "captcha");
        while (!signingIn.isReady())
            passEvents();
    }
    ~MeasuredScreen()
    {
        fflush(stdout);
        // The screen goes first, and the wait gives its deletion time, before the shared objects
        // it may use are deleted.
        clear();
        QTest::qWait(100);
        deleteSharedObjects();
    }

    /// What an institution's staff see needs their institution.
    void waitForInstitution()
    {
        startOwnStores(backend().currentUserId());
        while (shared<InstitutionContextStore>().current().id.isEmpty())
            passEvents();
    }

    QQuickWindow &window() { return *qobject_cast<QQuickWindow *>(m_engine.rootObjects().first()); }
    void open(const QString &file, const QVariantMap &properties = {}) { show(screenUrl(file), properties); }
    // An empty address makes the Loader unload its screen.
    void clear() { show({}, {}); }
    // There has to be a State below the window, so a screen that has one must be open.
    template <class State> State &state() { return *window().findChild<State *>(); }

    /// Until what is done has been drawn, in milliseconds.
    template <class Act> double timeOf(Act act)
    {
        QElapsedTimer timer;
        timer.start();
        act();
        // The condition holds at once, so this waits for the next frame.
        timeUntil(window(), [] { return true; });
        return double(timer.nsecsElapsed()) / 1e6;
    }
    /// What the screen's table scrolls in.
    QQuickItem &scrolledByTable()
    {
        const QList<QQuickItem *> items = window().findChildren<QQuickItem *>();
        // The table is known by its property `scrolled`, which holds the item that moves. One has
        // to be visible when this is called.
        const auto table = std::ranges::find_if(
            items, [](QQuickItem *item) { return item->isVisible() && item->property("scrolled").isValid(); });
        return *(*table)->property("scrolled").value<QQuickItem *>();
    }
    void scrollTable()
    {
        QTest::qWait(500);
        scroll(window(), scrolledByTable(), 10'000, 5000);
    }

private:
    void show(const QUrl &file, const QVariantMap &properties)
    {
        // Functions written in QML take untyped arguments as QVariant, so both are passed as such.
        QMetaObject::invokeMethod(&window(), "open", Q_ARG(QVariant, file), Q_ARG(QVariant, properties));
    }

    // Declared before the engine, so that it is created before it and destroyed after it.
    QGuiApplication m_program;
    QQmlApplicationEngine m_engine;
};
