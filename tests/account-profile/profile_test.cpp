/*
 * Checks the states behind the profile page: photo, personal data, roles, the instructor's public
 * profile and the address for forum notices. init() builds a new TestBackend before each test
 * function and cleanup() ends it, so changed rows don't reach the next one. The tests call the
 * states as the QML would, wait for the work with QTRY macros or signal spies, and use disturb()
 * to spoil a named call. What they look for is that the shown value, the stored value and the
 * message agree afterwards.
 */
#include "currentprofilestore.h"
#include "fakeoutside.h"
#include "forumnoticeemailpanel.h"
#include "instructorprofilecache.h"
#include "instructorprofileeditor.h"
#include "membershipchanges.h"
#include "navigator.h"
#include "personaldatadialog.h"
#include "profileimages.h"
#include "profilepage.h"
#include "rolecontext.h"
#include "rolescard.h"
#include "snackbars.h"
#include "testbackend.h"

#include <QQmlComponent>
#include <QQmlEngine>
#include <QSignalSpy>
#include <QTemporaryDir>

using namespace Qt::StringLiterals;

class ProfileTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void init() { m_server.emplace(); }
    void cleanup() { m_server.reset(); }

    void showsAFailureUntilItLoads()
    {
        signIn("estudiante@demo.test");
        // Only one call fails, so the reload() below finds a working server.
        m_server->disturb({{"call", "rest/organization_members"}, {"times", 1}, {"fail", QJsonObject{{"status", 500}}}});
        ProfilePageState page;
        QTRY_VERIFY(!page.reading().failure().isEmpty());
        QVERIFY(!page.reading().loaded);

        page.reload();
        QTRY_VERIFY(page.reading().loaded);
        // A successful reading has to clear the earlier failure, or the page would show both.
        QCOMPARE(page.reading().failure(), "");
        QCOMPARE(page.profile().fullName, u"Lucía Fernández"_s);
    }

    void changesAndRemovesThePhoto()
    {
        signIn("estudiante@demo.test");
        ProfilePageState page;
        QTRY_VERIFY(page.reading().loaded);
        const auto photo = [&page] { return page.profile().avatarUrl; };
        // Neither a change nor a reading of the page is under way. Before that, photo() may still
        // give the old address.
        const auto idle = [&page] { return !page.changingPhoto().busy && !page.reading().busy; };

        QTemporaryDir folder;
        const QString picture = folder.filePath("ana.png");
        QVERIFY(QImage(8, 8, QImage::Format_RGB32).save(picture));
        // The name promises a PNG but the content is plain text, so a check of the name alone
        // would let it through.
        QFile text(folder.filePath("nada.png"));
        QVERIFY(text.open(QFile::WriteOnly) && text.write("no picture") > 0);
        text.close();

        FakeOutside outside;
        // The first choice is the false picture, the second the real one.
        outside.answers = {text.fileName(), picture};
        page.choosePhoto();
        QTRY_VERIFY(snackBars().showing());
        QCOMPARE(snackBars().current().text, u"Elegí una imagen PNG, JPG o WEBP."_s);
        QTRY_VERIFY(idle());
        snackBars().close();

        page.choosePhoto();
        // The photo is now an address on the server and no longer the local path.
        QTRY_VERIFY(idle() && photo().startsWith("http"));
        const QString stored = photo();

        m_server->disturb({{"call", "functions/upload-profile-image"}, {"times", 1}, {"fail", QJsonObject{{"status", 500}}}});
        page.removePhoto();
        QTRY_VERIFY(snackBars().showing());
        QCOMPARE(snackBars().current().text, "No se pudo guardar la imagen (500).");
        QTRY_VERIFY(idle());
        // The failed removal must leave the photo as it was, not show an empty place.
        QCOMPARE(photo(), stored);

        // Here no error comes back, the answer is just lost. The page must still end without the
        // photo.
        m_server->disturb({{"call", "functions/upload-profile-image"}, {"times", 1}, {"lose", true}});
        page.removePhoto();
        QTRY_VERIFY(idle() && photo().isEmpty());
    }

    void saysThatAPhotoIsTooLarge()
    {
        signIn("estudiante@demo.test");
        QTemporaryDir folder;
        const QString picture = folder.filePath("grande.png");
        QVERIFY(QImage(8, 8, QImage::Format_RGB32).save(picture));
        // 413 is the HTTP status for a request that is too large, and gets a text that helps
        // instead of the bare number.
        m_server->disturb({{"call", "functions/upload-profile-image"}, {"fail", QJsonObject{{"status", 413}}}});
        QCOMPARE(
            failureOf(uploadProfileImage("avatar", picture)).message, "La imagen es demasiado grande. Elegí una más liviana.");

        // The service hangs up before it has arrived, and its answer is lost.
        QVERIFY(QFile::resize(picture, 80 << 20));
        // The file has 80 << 20, or 83,886,080, bytes now. Without a status nobody can tell the
        // size from a bad connection, so the text names both.
        QCOMPARE(failureOf(uploadProfileImage("avatar", picture)).message,
            "No se pudo subir la imagen. Revisá tu conexión o elegí una más liviana.");
    }

    void savesPersonalData()
    {
        signIn("estudiante@demo.test");
        PersonalDataDialogState dialog;
        QSignalSpy ready(&dialog, &PersonalDataDialogState::ready);
        QSignalSpy saved(&dialog, &PersonalDataDialogState::saved);
        dialog.open();
        // The fields are filled by a reading that open() begins, so they may be looked at only
        // after ready().
        QTRY_COMPARE(ready.size(), 1);
        QCOMPARE(dialog.lastName(), u"Fernández"_s);
        QCOMPARE(dialog.email(), "estudiante@demo.test");

        // A name of nothing but spaces counts as missing. The refusal is checked without a wait,
        // since it comes before any call.
        dialog.setProperty("firstName", " ");
        dialog.setProperty("lastName", "");
        dialog.save();
        QCOMPARE(dialog.action().failure(), "El nombre es obligatorio.");

        // The spaces around the name go away, so "Ana" and "Paz" become "Ana Paz" below.
        dialog.setProperty("firstName", " Ana ");
        dialog.setProperty("lastName", "Paz");
        dialog.setProperty("phone", " ");
        // The first attempt is lost. The dialog must not report it as saved, and must keep the
        // input for the second.
        m_server->disturb({{"call", "rest/profiles"}, {"times", 1}, {"drop", true}});
        dialog.save();
        QTRY_VERIFY(!dialog.action().busy);
        QVERIFY(dialog.action().failure().startsWith("No se pudo guardar: "));
        QCOMPARE(saved.size(), 0);

        dialog.save();
        QTRY_COMPARE(saved.size(), 1);
        // The shared store has to know the new name as soon as saved() is sent, for whatever else
        // shows it.
        const CurrentProfile profile = shared<CurrentProfileStore>().profile();
        QCOMPARE(profile.fullName, "Ana Paz");
        auto row = backend().from("profiles").select("phone").eq("id", backend().currentUserId());
        // A phone of spaces is stored as null and not as empty text.
        QVERIFY(wait(row.row())["phone"].isNull());
    }

    void forgetsPersonalDataThatWasDiscarded()
    {
        signIn("estudiante@demo.test");
        PersonalDataDialogState dialog;
        QSignalSpy ready(&dialog, &PersonalDataDialogState::ready);
        dialog.open();
        QTRY_COMPARE(ready.size(), 1);
        // Changed but never saved, so opening the dialog again has to bring back the stored name.
        dialog.setProperty("lastName", "Equivocado");
        dialog.open();
        QTRY_COMPARE(ready.size(), 2);
        QCOMPARE(dialog.lastName(), u"Fernández"_s);
    }

    void turnsRolesOnAndOff()
    {
        signIn("instructor@demo.test");
        const OwnProfile profile = wait(readOwnProfile());
        RoleContext &context = shared<RoleContext>();
        context.setAvailableRoles({Roles::Instructor});
        context.setActiveRole(Roles::Instructor);
        RolesCardState card;
        card.setStored(profile.roles);
        // Gives a copy of the row, so it has to be called again after each change.
        const auto row = [&card] { return static_cast<Rows<RoleRow> *>(card.rows())->all().first(); };
        QVERIFY(row().on);

        // The role in use is refused on the spot, which is why the message is checked without
        // waiting.
        card.turn(row().id, false);
        QCOMPARE(snackBars().current().text, "No podés desactivar tu rol actual.");
        snackBars().close();

        // As if the person had another role to act in.
        context.setAvailableRoles({Roles::Student});
        // The row goes off at once, before the answer, and has to come back on when the change is
        // refused.
        card.turn(row().id, false);
        QVERIFY(!row().on);
        QTRY_VERIFY(snackBars().showing());
        QCOMPARE(snackBars().current().text, u"No podés desactivar tu último rol activo."_s);
        QVERIFY(row().on);
    }

    void movesTheDefaultRoleWithTheOneTurnedOff()
    {
        signIn("instructor@demo.test");
        const QString me = backend().currentUserId();
        // Gives the person a second role by copying their own membership, so that one can be
        // turned off and the other remains.
        m_server->database().run("insert into organization_members (organization_id, user_id, role) "
                                 "select organization_id, user_id, 'coordinator' from organization_members where user_id = ?",
            {me});
        const OwnProfile profile = wait(readOwnProfile());
        RoleContext &context = shared<RoleContext>();
        context.setAvailableRoles({Roles::Coordinator, Roles::Instructor});
        // Begins as instructor but then acts as coordinator, because the role in use can't be
        // turned off.
        context.beginAs(Roles::Instructor);
        context.setActiveRole(Roles::Coordinator);
        RolesCardState card;
        card.setStored(profile.roles);

        const QList<RoleRow> rows = static_cast<Rows<RoleRow> *>(card.rows())->all();
        // The iterator points into the list above, which therefore has to live until the role is
        // turned off.
        const auto instructor = std::find_if(rows.begin(), rows.end(), [](auto &row) { return row.role == Roles::Instructor; });
        // Even with the answer lost, the person has to hear that the default role moved, and the
        // stored one has to match.
        m_server->disturb({{"call", "rpc/set_my_role_active"}, {"lose", true}});
        card.turn(instructor->id, false);
        QTRY_VERIFY(snackBars().showing());
        QCOMPARE(snackBars().current().text, u"Tu rol predeterminado pasó a Coordinador."_s);
        QCOMPARE(context.availableRoles(), QList<Role>{Roles::Coordinator});
        auto stored = backend().from("profiles").select("default_role").eq("id", me);
        QCOMPARE(wait(stored.row())["default_role"], "coordinator");
    }

    void keepsARoleOffOnThePage()
    {
        signIn("instructor@demo.test");
        RoleContext &context = shared<RoleContext>();
        context.setAvailableRoles({Roles::Student, Roles::Instructor});
        context.setActiveRole(Roles::Instructor);
        m_server->database().run("insert into organization_members (organization_id, user_id, role) "
                                 "select organization_id, user_id, 'coordinator' from organization_members where user_id = ?",
            {backend().currentUserId()});
        // The real page and not just a card, since the test is about what the page does with the
        // card when roles change. The engine is declared first, so that it outlives the page.
        QQmlEngine engine;
        engine.addImportPath("qrc:/qt/qml");
        QQmlComponent component(&engine, screenUrl("ProfilePage.qml"));
        const std::unique_ptr<QObject> page(component.create());
        QVERIFY2(page, qPrintable(component.errorString()));
        auto *card = page->findChild<RolesCardState *>();
        // An empty row stands for a role that isn't listed, which the last check recognizes by its
        // empty id.
        const auto coordinator = [card] {
            const QList<RoleRow> rows = static_cast<Rows<RoleRow> *>(card->rows())->all();
            const auto is = [](const RoleRow &row) { return row.role == Roles::Coordinator; };
            const auto found = std::find_if(rows.begin(), rows.end(), is);
            return found == rows.end() ? RoleRow() : *found;
        };
        QTRY_VERIFY(coordinator().on);

        // The change of the context is the critical moment: a page that then filled the card from
        // its first reading would turn the role on again.
        QSignalSpy told(&context, &RoleContext::changed);
        card->turn(coordinator().id, false);
        QVERIFY(told.wait());
        QVERIFY(!coordinator().on);

        // The institution takes the role away while the page is open, or it would be offered again with the next change here.
        m_server->database().run("delete from organization_members where role = 'coordinator'");
        // The row was deleted directly in the database, so the news of it has to be sent by hand.
        Q_EMIT shared<MembershipChanges>().changed();
        QTRY_VERIFY(coordinator().id.isEmpty());
    }

    void savesNothingOverAnInstructorProfileThatWasNotRead()
    {
        signIn("instructor@demo.test");
        m_server->disturb({{"call", "rpc/instructor_public_profile"}, {"times", 1}, {"drop", true}});
        InstructorProfileEditorState editor;
        QTRY_VERIFY(!editor.reading().failure().isEmpty());
        // The fields are still empty here. Saving them would wipe the stored profile, so save()
        // must not even begin.
        editor.save();
        QVERIFY(!editor.saving().busy);

        editor.reload();
        QTRY_VERIFY(editor.reading().loaded);
        // Shows that the stored profile is still there after the refused save.
        QCOMPARE(editor.degreeTitle(), "Arquitecto");
    }

    void savesTheInstructorProfile()
    {
        signIn("instructor@demo.test");
        InstructorProfileEditorState editor;
        QTRY_VERIFY(editor.reading().loaded);
        QCOMPARE(editor.windowTitleState(), "verified");
        QVERIFY(!editor.isUnsaved());

        QSignalSpy saved(&editor, &InstructorProfileEditorState::saved);
        // Signs in front, capitals and the space at the end all go: this becomes "mi.canal". The
        // title below loses its outer spaces and keeps one between the words.
        editor.setProperty("handle", "@@Mi.Canal ");
        editor.setProperty("windowTitle", "  Dos   palabras ");
        QVERIFY(editor.isUnsaved());
        // Row 1 is Instagram, and the bare name is stored as a full address.
        editor.writeSocialHandle(1, "@martin");
        editor.save();
        QTRY_COMPARE(saved.size(), 1);
        QVERIFY(!editor.isUnsaved());
        QCOMPARE(saved.first().first(), true);
        const auto stored = editor.stored();
        QCOMPARE(stored.handle, "mi.canal");
        QCOMPARE(stored.windowTitle, "Dos palabras");
        QCOMPARE(stored.socialLinks["instagram"], "https://www.instagram.com/martin");
        // The title was verified before. A new text has to be verified again.
        QCOMPARE(editor.windowTitleState(), "pending");

        // Students get to see what was saved, whatever was read before.
        const QSignalSpy previewed(&editor, &InstructorProfileEditorState::previewed);
        // A profile kept from an earlier reading would hide the dropped call, so the failure
        // proves that the preview asks the server. The second preview gets through.
        m_server->disturb({{"call", "rpc/instructor_public_profile"}, {"drop", true}});
        editor.preview();
        QTRY_VERIFY(!editor.previewing().failure().isEmpty());
        editor.preview();
        QTRY_COMPARE(previewed.size(), 1);
        QCOMPARE(wait(shared<InstructorProfileCache>().get(stored.userId))->handle, "mi.canal");

        // A handle of one letter is refused, and saved() must not be sent a second time.
        editor.setProperty("handle", "x");
        editor.save();
        QTRY_VERIFY(!editor.saving().failure().isEmpty());
        QCOMPARE(saved.size(), 1);
    }

    void sendsForumNoticesToAProvedAddress()
    {
        signIn("instructor@demo.test");
        ForumNoticeEmailPanelState panel;
        const auto idle = [&panel] { return !panel.isBusy(); };
        QTRY_VERIFY(idle());
        QVERIFY(!panel.isAddressChanged());

        m_server->disturb({{"call", "rpc/set_forum_notice_prefs"}, {"times", 1}, {"drop", true}});
        panel.turn(false);
        // The switch moves at once, before the answer, and has to go back with an error when the
        // call fails.
        QVERIFY(!panel.enabled());
        QTRY_VERIFY(idle());
        QVERIFY(panel.enabled() && !panel.errorText().isEmpty());

        panel.setProperty("address", " Foros@Example.com ");
        // Turning the switch saves only the switch: the typed address isn't proved yet, so it must
        // neither be stored nor vanish from the field.
        panel.turn(true);
        QTRY_VERIFY(idle());
        QVERIFY(panel.isAddressChanged());
        panel.changeAddress();
        QTRY_COMPARE(panel.pendingEmail(), "foros@example.com");
        // A letter in the code is noticed on this side, so the panel is idle straight away and the
        // problem belongs to the field.
        panel.setProperty("code", "12345x");
        panel.confirm();
        QVERIFY(idle() && !panel.saving().problemOf("code").isEmpty());
        // Taken from the database, in place of the message that a person would read it in.
        const QString code = m_server->database().value("select code from forum_notice_codes").toString();
        // People copy codes with a gap, so 123456 has to work as "123 456" too.
        panel.setProperty("code", code.first(3) + ' ' + code.last(3));
        // The code may be used up although the answer never came, so the panel has to find out
        // that the address is confirmed.
        m_server->disturb({{"call", "rpc/forum_notice_email_confirm"}, {"times", 1}, {"lose", true}});
        panel.confirm();
        QTRY_COMPARE(panel.pendingEmail(), "");
        QCOMPARE(panel.address(), "foros@example.com");
        QVERIFY(!panel.isAddressChanged());

        // On another computer.
        m_server->database().run("update forum_notice_prefs set notice_email = 'otro@example.com'");
        // The panel still holds the older address. Turning the switch must not write it over the
        // newer one, and the panel has to take that one on.
        panel.turn(false);
        QTRY_VERIFY(idle());
        QCOMPARE(m_server->database().value("select notice_email from forum_notice_prefs").toString(), "otro@example.com");
        QCOMPARE(panel.address(), "otro@example.com");

        // An emptied address needs no code, so nothing is left unsaved without confirm().
        panel.setProperty("address", "");
        panel.changeAddress();
        QTRY_VERIFY(idle() && !panel.isAddressChanged());
    }

private:
    // Optional because the test object lives through all the functions, while the server has to
    // begin and end with each.
    std::optional<TestBackend> m_server;
};

QTEST_MAIN(ProfileTest)
#include "profile_test.moc"
