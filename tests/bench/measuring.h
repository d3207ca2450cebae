/*
 * Helpers with which measuring programs wait, take times, find items and scroll while the window
 * stays alive. The waits loop over passEvents(), and a change counts as done when the window has
 * swapped a frame, not when the value was set.
 */
#pragma once

#include <QElapsedTimer>
#include <QFile>
#include <QQuickItem>
#include <QQuickWindow>
#include <malloc.h>

/// What the process alone holds, in megabytes.
inline double memory()
{
    // Without this, heap that was freed but kept by the allocator would count too.
    malloc_trim(0);
    QFile file("/proc/self/smaps_rollup");
    double sum = 0;
    for (const QByteArray &line : file.open(QFile::ReadOnly) ? file.readAll().split('\n') : QList<QByteArray>()) {
        // "Private_Clean: 512 kB" adds 0.5.
        if (line.startsWith("Private_"))
            sum += line.simplified().split(' ').at(1).toDouble() / 1024;
    }
    return sum;
}

/// `evenHidden` finds also what has yet to fade in.
inline QQuickItem *find(QQuickItem *parent, const char *type, bool evenHidden = false)
{
    // Rules out the whole branch, as nothing in it can be seen either.
    if (!evenHidden && (!parent->isVisible() || parent->opacity() < 0.5))
        return nullptr;
    // Types written in QML carry a suffix, as in Button_QMLTYPE_12, so only the beginning is
    // compared.
    if (QByteArray(parent->metaObject()->className()).startsWith(type))
        return parent;
    for (QQuickItem *child : parent->childItems()) {
        if (QQuickItem *found = find(child, type, evenHidden))
            return found;
    }
    return nullptr;
}

inline void passEvents()
{
    QCoreApplication::processEvents();
    // Outside a running event loop, processEvents() alone leaves objects given to deleteLater()
    // alive.
    QCoreApplication::sendPostedEvents(nullptr, QEvent::DeferredDelete);
}

/// Until something holds and has been drawn, in milliseconds.
template <class Condition> double timeUntil(QQuickWindow &window, Condition holds)
{
    QElapsedTimer timer;
    timer.start();
    // After 30 seconds the condition is given up, and the time returned is then at least that
    // long.
    while (!holds() && timer.elapsed() < 30'000)
        passEvents();
    bool drawn = false;
    const QObject here; // what is still on its way ends with it
    QObject::connect(&window, &QQuickWindow::frameSwapped, &here, [&] { drawn = true; });
    while (!drawn)
        passEvents();
    return double(timer.nsecsElapsed()) / 1e6;
}

/// Scrolls a view so far, and notes the time between its frames.
inline void scroll(QQuickWindow &window, QQuickItem &view, double distance, int duration)
{
    QList<qint64> frames;
    QElapsedTimer timer;
    timer.start();
    const QObject here;
    QObject::connect(&window, &QQuickWindow::frameSwapped, &here, [&] { frames.append(timer.nsecsElapsed()); });
    const double from = view.property("contentY").toDouble();
    while (timer.elapsed() < duration) {
        // The place follows from the time, not from the frames: with 10000 pixels in 5000 ms it is
        // 2000 pixels on after one second, however many frames were drawn.
        view.setProperty("contentY", from + distance * double(timer.elapsed()) / duration);
        window.update();
        const qsizetype before = frames.size();
        while (frames.size() == before && timer.elapsed() < duration)
            passEvents();
    }
    QList<double> gaps;
    for (qsizetype i = 1; i < frames.size(); ++i)
        gaps.append(double(frames[i] - frames[i - 1]) / 1e6);
    std::ranges::sort(gaps);
    printf("frames %f\n", double(frames.size()) * 1000 / duration);
    // Of 300 gaps this is number 297 counted from 0; value() gives 0 if there was no gap.
    printf("frame %f\n", gaps.value(gaps.size() * 99 / 100));
}
