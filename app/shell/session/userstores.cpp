/*
 * Starts, finishes and stops the stores that hold a user's data. Starting names each store, in one
 * group for the user's own data and one for teaching, whereas finishing, stopping and asking about
 * unsaved work go through the list of registered stores. Before a sign-out the writing is finished
 * first and the stores are stopped afterwards.
 */
#include "userstores.h"

#include "begunwork.h"
#include "courseagreementsstore.h"
#include "coursedraftsstore.h"
#include "coursesstore.h"
#include "currentprofilestore.h"
#include "flowuser.h"
#include "institutioncontextstore.h"
#include "notificationsstore.h"
#include "pendinginvitationscounter.h"
#include "platformplancatalogue.h"
#include "videolibrary.h"
#include "videouploadqueue.h"

void startOwnStores(const QString &userId)
{
    // These two run on by themselves, so the function returns before their data is there.
    runDetached(shared<InstitutionContextStore>().start(userId));
    runDetached(shared<CurrentProfileStore>().hydrate());
    shared<PlatformPlanCatalogue>().load();
    shared<NotificationsStore>().start(userId);
    shared<PendingInvitationsCounter>().start(userId);
}

void startTeachingStores(const QString &userId)
{
    shared<CoursesStore>().start(userId);
    shared<CourseDraftsStore>().start(userId);
    shared<CourseAgreementsStore>().start(userId);
    shared<VideoLibraryStore>().start(userId);
    shared<VideoFoldersStore>().start(userId);
    shared<VideoUploadQueue>().start(userId);
}

void stopUserStores()
{
    FlowUser::leave();
    QList<UserStore *> stores = UserStore::all();
    UserStore *last = &shared<BegunWork>(); // the others still hand over what they couldn't send
    stores.removeOne(last);
    stores.append(last);
    for (UserStore *store : std::as_const(stores))
        store->stop();
}

Task<> finishWritingUserStores()
{
    // A list of its own, which stays the same across the waits below. The stores finish one after
    // the other, so the waits add up.
    const QList<UserStore *> stores = UserStore::all();
    for (UserStore *store : stores)
        co_await store->finishWriting();
}

// Takes the member function to ask, so that both questions share one way of merging. Two stores
// that give the same name show it once.
static QStringList namesOf(QStringList (UserStore::*some)() const)
{
    QStringList names;
    for (const UserStore *store : UserStore::all())
        names += (store->*some)();
    names.removeDuplicates();
    return names;
}

QStringList unsavedOfUserStores()
{
    return namesOf(&UserStore::unsavedNames);
}

QStringList unkeptOfUserStores()
{
    return namesOf(&UserStore::unkeptNames);
}
