/*
 * Checks that the contacts screen owns up to a reading whose connection was lost, and that a
 * reload then fills its list.
 */
#include "contactsscreen.h"
#include "institutioncontextstore.h"
#include "testbackend.h"
#include "userstores.h"

class ContactsTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void readsThemAgainAfterALostConnection()
    {
        TestBackend service;
        signIn("administracion@demo.test");
        startOwnStores(backend().currentUserId());
        QTRY_VERIFY(!shared<InstitutionContextStore>().current().id.isEmpty());

        // Stands before the state is made, so that the state's first reading is the one that
        // fails.
        service.disturb({{"call", "rest/contacts"}, {"drop", true}});
        ContactsScreenState state;
        QTRY_VERIFY(!state.reading().failure().isEmpty());

        state.reload();
        QTRY_VERIFY(state.reading().loaded && !state.reading().busy);
        state.contacts()->setSearch("sofia romero");
        QCOMPARE(state.contacts()->count(), 1);
    }
};

QTEST_MAIN(ContactsTest)
#include "contacts_test.moc"
