/*
 * Checks the instructor's screens in a real window: the inbox with its lists, the sample grades
 * and a student's quizzes. Items are looked up by their accessible names, as a screen reader would
 * say them, so the tests depend on those texts, counts included. find() searches the visible
 * items, here() names the one with the focus, and press() sends keys to the window. Each test
 * makes its own backend and signs in before it makes its screen.
 */
#include "components/windowtest.h"
#include "testbackend.h"

#include <QAccessible>

/// The inbox, worked through by the keys alone.
class InboxTest : public WindowTest {
    Q_OBJECT

private Q_SLOTS:
    void eachDecisionLeadsToTheNextStudent()
    {
        // Made before the screen and so destroyed after it.
        TestBackend server;
        signIn("instructor@demo.test");
        // find() and here() know items by their accessible names only, so accessibility is
        // switched on before the screen is made.
        QAccessible::setActive(true);
        m_window->resize(1000, 600);
        const std::unique_ptr<QQuickItem> screen(
            make("import Tavello.Instructor\nInstructorAssignmentsScreen { width: 1000; height: 600; focus: true }"));
        screen->forceActiveFocus();
        QTRY_VERIFY(find("Documentación de obra"));
        press(Qt::Key_Tab);
        press(Qt::Key_Down);
        press(Qt::Key_Return);
        QTRY_COMPARE(here(), "Tres detalles constructivos");
        press(Qt::Key_Return);
        QTRY_COMPARE(here(), "Abril Domínguez, abril.dominguez@demo.test");
        QTRY_VERIFY(m_window->activeFocusItem()->isVisible()); // a slow list fades in

        // The number is part of the name. Thirteen are waiting before the first decision.
        QQuickItem *filter = find("Pendientes de acción (13)");
        filter->forceActiveFocus();
        press(Qt::Key_Space);
        press(Qt::Key_Tab);
        // Abril is among those waiting, so the filtered list starts with her as well.
        QTRY_COMPARE(here(), "Abril Domínguez, abril.dominguez@demo.test");

        // Looking at somebody further down changes nothing.
        press(Qt::Key_End);
        press(Qt::Key_Up);
        press(Qt::Key_Up);
        const QString student = here();
        // The place in the window is kept along with the name: coming back must restore the
        // scrolling too, not just the focus.
        const double place = m_window->activeFocusItem()->mapToScene({}).y();
        press(Qt::Key_Return);
        QTRY_VERIFY(here().startsWith("Abrir Tres detalles constructivos"));
        press(Qt::Key_Escape);
        QTRY_COMPARE(here(), student);
        QCOMPARE(m_window->activeFocusItem()->mapToScene({}).y(), place);

        press(Qt::Key_Home);
        press(Qt::Key_Down);
        QTRY_COMPARE(here(), "Agustín Ferreyra, agustin.ferreyra@demo.test");
        press(Qt::Key_Return);
        QTRY_VERIFY(here().startsWith("Abrir "));
        press(Qt::Key_Tab);
        QCOMPARE(here(), "Aceptar y pasar a revisión");
        press(Qt::Key_Space);
        // Accepting moves the focus on to the first thing to decide, so the space bar below
        // already picks the result.
        QTRY_COMPARE(here(), "Aprobado");
        press(Qt::Key_Space);
        // Control and Return save the correction from where the focus is, without a way to a
        // button.
        press(Qt::Key_Return, Qt::ControlModifier);
        QTRY_VERIFY(find("Resultado: Aprobado"));
        press(Qt::Key_Escape);
        // After a decision, Escape leads to the next student waiting instead of back to Agustín,
        // and the filter counts 13 - 1 = 12.
        QTRY_COMPARE(here(), "Bautista Molina, bautista.molina@demo.test");
        QVERIFY(find("Pendientes de acción (12)"));

        press(Qt::Key_Escape);
        QCOMPARE(here(), "Tres detalles constructivos");
        press(Qt::Key_Escape);
        QCOMPARE(here(), "Documentación de obra");
    }

    void theSamplesOpenOneAtATime()
    {
        TestBackend server;
        signIn("coordinacion@demo.test");
        QAccessible::setActive(true);
        m_window->resize(1000, 900);
        const std::unique_ptr<QQuickItem> screen(
            make("import Tavello.Instructor\nSampleGradesScreen { width: 1000; height: 900 }"));
        QVERIFY(find("Esto es un ejemplo. Estas entregas son inventadas y sus botones no hacen nada. Las de tus alumnos están en "
                     "Trabajos prácticos."));
        // Emits the button's signal directly, so it needn't be scrolled into view. It acts on the
        // first visible "Corregir".
        const auto open = [this] { return QMetaObject::invokeMethod(find("Corregir"), "clicked"); };
        QVERIFY(open());
        QQuickItem *closing = find("Cerrar");
        find("Nota (0-10)")->forceActiveFocus();
        press(Qt::Key_8);
        QVERIFY(open());
        // A different closing button now comes first, since opening one sample closes the other.
        // The 8 typed before still stands in the form.
        QVERIFY(find("Cerrar") != closing);
        QCOMPARE(find("Nota (0-10)")->property("text"), "8");
    }

    void theAttemptsOpenFromAStudentsQuizzes()
    {
        TestBackend server;
        signIn("paula.gimenez@demo.test");
        QAccessible::setActive(true);
        m_window->resize(1000, 900);
        const std::unique_ptr<QQuickItem> page(make(R"(
            import QtQuick
            import Tavello
            import Tavello.Instructor
            Item {
                id: page
                function open() {
                    Dialogs.showAppDialog(page, quizzes, {
                        userId: "a0000000-0000-4000-8000-000000000001",
                        courseId: "c0000000-0000-4000-8000-000000000003"
                    });
                }
                Component { id: quizzes; StudentEvaluationsDialog {} }
            })"));
        QVERIFY(QMetaObject::invokeMethod(page.get(), "open"));
        QTRY_VERIFY(find("Repaso: el acta"));
        // The dialog must have finished opening: while it is still moving, a click aimed at the
        // row's place could miss it.
        QTRY_VERIFY(
            std::ranges::any_of(page->children(), [](const QObject *dialog) { return dialog->property("opened").toBool(); }));
        const QQuickItem *row = find("Repaso: el acta");
        QTest::mouseClick(m_window.data(), Qt::LeftButton, {}, row->mapToScene({row->width() / 2, row->height() / 2}).toPoint());
        QTRY_VERIFY(find("Intento 1 · 100 %"));
    }

private:
    void press(Qt::Key key, Qt::KeyboardModifier modifier = Qt::NoModifier) { QTest::keyClick(m_window.data(), key, modifier); }

    static QString nameOf(QQuickItem *item)
    {
        // Without an item, or without an interface for it, the name is empty. here() can therefore
        // be asked while nothing has the focus.
        QAccessibleInterface *said = QAccessible::queryAccessibleInterface(item);
        return said ? said->text(QAccessible::Name) : QString();
    }

    /// What the keyboard is on.
    QString here() const { return nameOf(m_window->activeFocusItem()); }

    QQuickItem *find(const QString &name) { return findIn(m_window->contentItem(), name); }
    // Goes depth first, a parent before its children, and returns the first exact match or null. A
    // hidden item is skipped with all it contains, so a page that is covered by being made
    // invisible can't answer for the one showing.
    static QQuickItem *findIn(QQuickItem *item, const QString &name)
    {
        if (!item->isVisible())
            return nullptr;
        if (nameOf(item) == name)
            return item;
        for (QQuickItem *child : item->childItems()) {
            if (QQuickItem *found = findIn(child, name))
                return found;
        }
        return nullptr;
    }
};

QTEST_MAIN(InboxTest)
#include "inbox_test.moc"
