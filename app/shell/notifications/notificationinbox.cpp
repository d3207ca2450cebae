/*
 * Carries out what a person does with a notification: open it, delete it, mark it or the whole
 * list as read, and answer an invitation. The invokable methods start coroutines detached, and
 * these report failures in snack bars or the log instead of to the caller. Opening goes through
 * act(), which picks a section of the HomeShell by the notification's type and payload. Two types
 * need a question to the backend first, and may end in a signal that the interface answers with a
 * dialog or a form.
 */
#include "notificationinbox.h"

#include "applog.h"
#include "backendclient.h"
#include "clock.h"
#include "currentprofilestore.h"
#include "fields.h"
#include "flowuser.h"
#include "homeshell.h"
#include "notificationkinds.h"
#include "once.h"
#include "role.h"
#include "snackbars.h"
#include "studentlearning.h"
#include "viewinginstitutionstore.h"

QString NotificationInbox::iconOf(const Notification &notification)
{
    return notificationStyle(notification.type).iconName;
}

QColor NotificationInbox::colorOf(const Notification &notification)
{
    return notificationStyle(notification.type).color;
}

// Title and body each run the whole wording and take their half, so both come from the same rule.
QString NotificationInbox::titleOf(const Notification &notification)
{
    return NotificationWording::of(notification).title;
}

QString NotificationInbox::bodyOf(const Notification &notification)
{
    return NotificationWording::of(notification).body;
}

// Converted to UTC so that the text ends in Z; Qt writes a local time without its offset, which
// would leave the moment ambiguous.
static QJsonObject readNow()
{
    return {{"read_at", Clock::now().toUTC().toString(Qt::ISODateWithMs)}};
}

static Task<> markRead(QString id)
{
    co_await backend().from("notifications").eq("id", id).update(readNow());
}

// Works in two ways: one update by user when no institution is selected, or one update per
// notification when one is.
Task<> NotificationInbox::markShownRead()
{
    try {
        if (shared<ViewingInstitutionStore>().selectedId().isEmpty()) {
            const QString userId = backend().currentUserId();
            // Without a selected institution the filter covers the person's unread rows in the
            // backend, loaded here or not. Rows already read are left out and keep their first
            // read_at.
            if (!userId.isEmpty())
                co_await backend().from("notifications").eq("user_id", userId).isNull("read_at").update(readNow());
            co_return;
        }
        // Which notifications belong to the institution is worked out here, from those the store
        // has loaded. The list is a local value, so a change of the store during the waits doesn't
        // disturb the loop.
        const QList<Notification> shown =
            notificationsFor(shared<ViewingInstitutionStore>().selectedId(), shared<NotificationsStore>().all());
        for (const Notification &notification : shown) {
            // Sent one after another, and an error ends the loop. If the third of five unread ones
            // fails, the first two stay marked and the last two are not tried.
            if (notification.unread())
                co_await markRead(notification.id);
        }
    } catch (const std::exception &error) {
        debugLog("NOTIF", QString("markAllAsRead failed: ") + error.what());
        snackBars().show(errorUserText(error), SnackBars::Error);
    }
}

Task<> NotificationInbox::removeRow(QString id)
{
    try {
        // The leading :: is needed: inside the class the plain name would find this method instead
        // of the free function.
        co_await ::removeRow(backend().from("notifications").eq("id", id), tr("eliminar la notificación"));
    } catch (const BackendError &error) {
        // An error of kind State brings a message that is shown as it is; others are put behind a
        // sentence that says what failed.
        snackBars().show(error.kind == BackendError::Kind::State
                ? error.message
                : tr("No se pudo eliminar la notificación. %1").arg(errorUserText(error)),
            SnackBars::Error);
    }
}

Task<> NotificationInbox::openTarget(Notification notification)
{
    act(notification); // at once, however long the mark takes
    // One that was read before still leads to its target, but its read_at is not overwritten.
    if (!notification.unread())
        co_return;
    try {
        co_await markRead(notification.id);
    } catch (const std::exception &error) {
        // Logged without a snack bar: the person has already been taken to the target.
        debugLog("NOTIF", QString("markAsRead failed: ") + error.what());
    }
}

// Types in the table need nothing from the payload to choose their section; the chain below
// handles those that do, or that pass properties. A type found in neither, such as
// access_restored, leads nowhere.
void NotificationInbox::act(const Notification &notification)
{
    static const QHash<QString, QString> sections = {
        {"access_extension_request", "org_pricing_plans"},
        {"order_cancelled", "mf_compras"},
        {"order_expired", "mf_compras"},
        {"withdrawal_resolved", "mf_compras"},
        {"order_payment_reported", "org_orders"},
        {"order_sale", "org_orders"},
        {"withdrawal_requested", "org_orders"},
        {"assignment_submitted", "instructor_assignments"},
        {"assignment_not_accepted", "my_assignments"},
        {"assignment_graded", "my_assignments"},
        {"video_unavailable", "instructor_videos"},
        {"video_delivery_threshold", "master_video_delivery"},
    };
    const auto text = [&notification](const char *key) { return textOf(notification.payload[QLatin1String(key)]); };
    const QString &kind = notification.type;
    // Begun anew: a page that is open, or was left with a filter, may not show it.
    const auto lead = [&text](const QString &section, const QVariantMap &properties = {}) {
        // The institution goes along just for sections that start with org_. An order_sale opens
        // org_orders with the payload's organization_id, while an order_cancelled opens mf_compras
        // with an empty one.
        const bool isForStaff = section.startsWith("org_");
        shared<HomeShell>().beginSection(section, properties, isForStaff ? text("organization_id") : QString());
    };

    if (sections.contains(kind)) {
        lead(sections[kind]);
    } else if (kind == "membership_invitation") {
        if (text("request_id").isEmpty())
            debugLog("NOTIF", "invitation without request_id, skipping");
        else
            openMembership(text("organization_name"), text("request_id"), text("role"));
    } else if (kind == "contact_invitation") {
        // The payload is parsed like a row of the invitation list, and its contact_id is what
        // openInvitation later looks for there.
        if (!text("contact_id").isEmpty())
            runDetached(openInvitation(parseContactInvitation(notification.payload)));
    } else if (kind == "draft_approved" || kind == "draft_rejected") {
        if (text("course_id").isEmpty())
            lead("instructor_courses", {{"initialTab", 1}}); // those of institutions
        else
            lead("course_builder", {{"courseId", text("course_id")}, {"courseName", text("course_name")}});
    } else if (kind == "certificate_issued") {
        lead("my_certificates", {{"atIssued", true}});
    } else if (kind == "membership_request_received") {
        lead("org_staff", {{"initialTab", 1}});
    } else if (kind == "membership_request_approved" || kind == "membership_request_rejected") {
        lead("instructor_vinculos", {{"initialTab", 1}});
    } else if (kind == "access_expiring" || kind == "access_extension_decided" || kind == "access_expired") {
        // A missing product type is taken as a course. Without a product id there is no page to
        // open, and nothing happens.
        const QString product = text("product_type");
        if (!text("product_id").isEmpty())
            lead("store_detail", {{"kind", product.isEmpty() ? "course" : product}, {"productId", text("product_id")}});
    } else if (kind == "support_ticket_new" || kind == "support_ticket_message") {
        lead("org_support", {{"ticketId", text("ticket_id")}});
    } else if (kind == "support_ticket_reply" || kind == "support_ticket_closed") {
        lead("student_support", {{"ticketId", text("ticket_id")}});
    } else if (kind == "forum_question" || kind == "forum_message" || kind == "forum_reply") {
        // A reply leads to the student's forum, a question or message to the instructor's. Without
        // a course id nothing is opened.
        if (!text("course_id").isEmpty())
            lead(kind == "forum_reply" ? "forum" : "instructor_forums",
                {{"courseId", text("course_id")}, {"courseName", text("course_name")}, {"topicId", text("topic_id")}});
    } else if (kind == "order_paid") {
        lead(StudentLearning::sectionOf(text("product_type")));
    }
}

/// The notification stays when it is answered, here or elsewhere.
Task<> NotificationInbox::openInvitation(ContactInvitation invitation)
{
    const FlowUser user;
    // Starts as true so that a failed check still opens the invitation; answering it then shows
    // what the backend says.
    bool isOpen = true;
    try {
        const QList<ContactInvitation> open = co_await whileShown(loadMyContactInvitations());
        isOpen = std::ranges::find(open, invitation.id, &ContactInvitation::id) != open.end();
    } catch (const BackendError &error) { // whoever answers it learns more
        debugLog("NOTIF", QString("invitations: ") + error.what());
    }
    // Stands after the try block, so it also runs when the list could not be loaded.
    user.check();
    if (isOpen)
        Q_EMIT invitationOpened(invitation);
    else
        snackBars().show(tr("Esta invitación ya no espera respuesta."));
}

Task<> NotificationInbox::openLinkOrRegistration(QString institutionName, QString requestId, QString role)
{
    const FlowUser user;
    bool registered = false;
    // The error is kept as text and shown further down, so that the user check comes before any
    // message.
    QString failure;
    try {
        registered = co_await whileShown(hasInstructorProfile());
    } catch (const std::exception &error) {
        failure = errorUserText(error);
    }
    user.check();
    // The order matters: a failed lookup leaves registered at false, and without this first test
    // it would look like a person who has yet to register. An empty role is treated like
    // instructor and ends in the offer to register.
    if (!failure.isEmpty())
        snackBars().show(failure, SnackBars::Error);
    else if (registered)
        shared<HomeShell>().beginSection("instructor_vinculos", {{"initialTab", 1}});
    else if (!role.isEmpty() && role != "instructor")
        shared<HomeShell>().beginSection("guest_vinculos"); // only who teaches has to register
    else
        Q_EMIT registrationOffered(
            institutionName.isEmpty() ? tr("la institución") : institutionName, requestId, roleText("instructor").toLower());
}

Task<> NotificationInbox::answer(ContactInvitation invitation, bool accepted)
{
    // The result can be dropped because answerContactInvitation has already shown the outcome,
    // good or bad.
    co_await answerContactInvitation(invitation, accepted);
}

#include "moc_notificationinbox.cpp"
