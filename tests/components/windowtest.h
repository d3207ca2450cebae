/*
 * Gives each test function and data row a new engine and an exposed window, since Qt Test calls
 * init() before and cleanup() after each. Items from make() belong to the window and go with it.
 */
#pragma once

#include "shared.h"
#include "steadypointer.h"

#include <QGuiApplication>
#include <QQmlComponent>
#include <QQmlContext>
#include <QQmlEngine>
#include <QQuickItem>
#include <QQuickWindow>
#include <QTest>
#include <QWheelEvent>

/// A test whose functions each have a window of their own, with what they write in QML.
class WindowTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void init()
    {
        shared<SteadyPointer>();
        m_engine.reset(new QQmlEngine);
        m_engine->addImportPath("qrc:/qt/qml");
        m_window.reset(new QQuickWindow);
        m_window->resize(400, 300);
        m_window->show();
        QVERIFY(QTest::qWaitForWindowExposed(m_window.data()));
    }
    void cleanup()
    {
        // The window goes before the engine, because its items still run on it.
        m_window.reset();
        m_engine.reset();
        deleteSharedObjects();
    }

protected:
    QQuickItem *make(const QString &qml)
    {
        QQmlComponent component(m_engine.data());
        // The two imports come first, so errors count the snippet's first line as 3.
        component.setData("import QtQuick\nimport Tavello\n" + qml.toUtf8(), QUrl());
        auto *item = qobject_cast<QQuickItem *>(component.create());
        if (!item)
            qFatal("%s", qPrintable(component.errorString()));
        // This parent owns the item; the next one has it drawn.
        item->setParent(m_window.data());
        item->setParentItem(m_window->contentItem());
        return item;
    }

    void turnWheel(int angle, const QPointF &at = {50, 50})
    {
        // An angle of 120 is one notch.
        QWheelEvent event(at, m_window->mapToGlobal(at), {}, {0, angle}, Qt::NoButton, Qt::NoModifier, Qt::NoScrollPhase, false);
        QGuiApplication::sendEvent(m_window.data(), &event);
    }

    QScopedPointer<QQmlEngine> m_engine;
    QScopedPointer<QQuickWindow> m_window;
};
