/*
 * Gives screen readers the value and range of a progress bar. At the start install() registers
 * makeReadProgress() with QAccessible, which then gets a ReadProgress for each bar. That object
 * keeps only the pointer to the bar and reads the rest from it on every call.
 */
#include <QAccessible>
#include <QAccessibleObject>
#include <QCoreApplication>
#include <QQmlContext>
#include <QQmlProperty>
#include <QQuickItem>
#include <QQuickWindow>

namespace {

/// A progress bar as screen readers see it. Qt 6.4 tells them that there is one, and not how far it is.
class ReadProgress : public QAccessibleObject, public QAccessibleValueInterface {
public:
    explicit ReadProgress(QQuickItem *bar) : QAccessibleObject(bar), m_bar(bar) {}

    QAccessible::Role role() const override { return QAccessible::ProgressBar; }
    QString text(QAccessible::Text kind) const override
    {
        if (kind == QAccessible::Name || kind == QAccessible::Description)
            return attached(kind == QAccessible::Name ? "name" : "description").toString();
        return {};
    }
    QAccessible::State state() const override
    {
        QAccessible::State state;
        state.invisible = !m_bar->isVisible() || attached("ignored").toBool();
        state.readOnly = true;
        return state;
    }
    QRect rect() const override { return QRectF(m_bar->mapToGlobal(QPointF()), m_bar->size()).toRect(); }

    QWindow *window() const override { return m_bar->window(); }
    QAccessibleInterface *parent() const override
    {
        QAccessibleInterface *parent = nullptr;
        // An item around the bar may have no interface of its own. The search then goes on
        // outwards, and ends at the window.
        for (QQuickItem *item = m_bar->parentItem(); item && !parent; item = item->parentItem())
            parent = QAccessible::queryAccessibleInterface(item);
        return parent ? parent : QAccessible::queryAccessibleInterface(m_bar->window());
    }
    QAccessibleInterface *child(int) const override { return nullptr; }
    int childCount() const override { return 0; }
    int indexOfChild(const QAccessibleInterface *) const override { return -1; }

    void *interface_cast(QAccessible::InterfaceType type) override
    {
        // The cast matters: the value interface is the second base and lies at another address
        // than the object, which a void pointer can't make up for.
        return type == QAccessible::ValueInterface ? static_cast<QAccessibleValueInterface *>(this) : nullptr;
    }
    QVariant currentValue() const override { return m_bar->property("value"); }
    QVariant minimumValue() const override { return m_bar->property("from"); }
    QVariant maximumValue() const override { return m_bar->property("to"); }
    QVariant minimumStepSize() const override { return 0; }
    // Does nothing, in keeping with readOnly in state().
    void setCurrentValue(const QVariant &) override {}

private:
    QVariant attached(const char *name) const
    {
        // An attached property is found by its QML name, "name" as "Accessible.name", and that
        // needs the context of the bar.
        return QQmlProperty(m_bar, QString("Accessible.") + name, qmlContext(m_bar)).read();
    }

    QQuickItem *m_bar;
};

QAccessibleInterface *makeReadProgress(const QString &type, QObject *object)
{
    // QAccessible asks with the object's class name and then with those of its bases, so a bar
    // derived in QML gets here too. Null leaves the object to other factories.
    return type == "QQuickProgressBar" ? new ReadProgress(static_cast<QQuickItem *>(object)) : nullptr;
}

void install()
{
    QAccessible::installFactory(makeReadProgress);
}

}

// Runs when the application object is constructed, so nobody has to call install().
Q_COREAPP_STARTUP_FUNCTION(install)
