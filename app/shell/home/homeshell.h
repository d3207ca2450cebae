#pragma once

#include "realtimeclient.h"
#include "rows.h"
#include "shared.h"
#include "sidebar.h"
#include "userroles.h"
#include "userstore.h"

#include <QJSValue>
#include <QUrl>
#include <QVariantMap>

/// The signed-in person's home: which section is shown, how to get to any other from anywhere, and the sidebar.
class HomeShell : public UserStore {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    /// The person's roles are known; or failure says why they are not.
    Q_PROPERTY(bool ready READ isReady NOTIFY changed)
    Q_PROPERTY(QString failure READ failure NOTIFY changed)
    Q_PROPERTY(bool loading READ isLoading NOTIFY changed)
    Q_PROPERTY(QVariantList roles READ roles NOTIFY changed)
    /// Those to choose from, as {id, name}. An empty id stands for all of them.
    Q_PROPERTY(QVariantList institutions READ institutions NOTIFY changed)
    Q_PROPERTY(QString institutionId READ institutionId NOTIFY changed)
    /// The menu leads to the institutions' support.
    Q_PROPERTY(bool supported READ isSupported NOTIFY changed)
    /// The section belongs to an institution that the operator has suspended or closed, or needs one that has paid.
    Q_PROPERTY(bool shut READ isShut NOTIFY changed)

    Q_PROPERTY(QString section READ section NOTIFY changed)
    Q_PROPERTY(QUrl screen READ screen NOTIFY changed)
    /// The screen's properties: what the opener handed over, and what the list of sections says.
    Q_PROPERTY(QVariantMap screenProperties READ screenProperties NOTIFY changed)
    Q_PROPERTY(QString statsTab READ statsTab NOTIFY changed)

    Q_PROPERTY(QAbstractItemModel *sidebar READ sidebar CONSTANT)
    /// Something that the sidebar needs hasn't been read for a while.
    Q_PROPERTY(bool incomplete READ isIncomplete NOTIFY changed)
    Q_PROPERTY(bool sidebarExpanded MEMBER m_sidebarExpanded NOTIFY changed)
    /// Set by the sidebar, which has no room for them while it is narrow.
    Q_PROPERTY(bool sidebarLabelsVisible READ sidebarLabelsVisible WRITE setSidebarLabelsVisible NOTIFY changed)

public:
    static HomeShell *create(QQmlEngine *, QJSEngine *) { return &shared<HomeShell>(); }

    /// Works out the person's roles, starts the stores and shows the first section. Called again it keeps the section
    /// as long as its role remains.
    Q_INVOKABLE void start() { startForUser(); }
    Task<> startForUser();

    bool isReady() const { return m_usable || !failure().isEmpty(); }
    /// What is on screen stays when it was only to be read again.
    QString failure() const { return m_usable ? QString() : m_lookUp.failure(); }
    bool isLoading() const { return m_lookUp.reading().busy; }

    QVariantList roles() const;
    QVariantList institutions() const;
    QString institutionId() const;
    Q_INVOKABLE void chooseInstitution(const QString &id);
    bool isSupported() const { return m_usable && (m_role == Roles::Student || hasOnlyOrdered()); }
    bool isShut() const;
    const QString &section() const { return m_now.section; }
    QUrl screen() const;
    QVariantMap screenProperties() const;
    const QString &statsTab() const { return m_statsTab; }

    /// Shows a section, whose screen gets the properties. When the institution's plan doesn't include it a dialog says so
    /// instead. True when it is shown.
    Q_INVOKABLE bool open(const QString &section, const QVariantMap &properties = {});
    /// The same, but the one shown stays as it is.
    Q_INVOKABLE bool goToSection(const QString &section);
    /// The same, but begun anew, without the search and filter that it remembers. Staff of several institutions are led to
    /// the one that it is about.
    Q_INVOKABLE bool beginSection(const QString &section, const QVariantMap &properties = {}, const QString &institutionId = {});
    /// Leaves a section that another one has opened.
    Q_INVOKABLE void back();
    /// The screen shown has done what this property asked of it: the way back doesn't ask again.
    Q_INVOKABLE void settle(const QString &property) { m_now.properties.remove(property); }
    /// For a way out of the section that isn't here, such as the sign-out.
    Q_INVOKABLE void leave(const QJSValue &way);
    /// For a link from the browser, which may come while a dialog is open.
    void interrupt(const std::function<void()> &way);
    /// Answers `leaving`: the section's screen asks the person first, and calls goOn() when they agree.
    Q_INVOKABLE void hold() { m_held = true; }
    Q_INVOKABLE void goOn();

    /// What a section wants to find again when the person comes back to it, such as a selected product.
    Q_INVOKABLE QString remembered(const QString &section) const { return m_remembered.value(section); }
    Q_INVOKABLE void remember(const QString &section, const QString &value) { m_remembered[section] = value; }

    QAbstractItemModel *sidebar() { return &m_sidebar; }
    const QList<SidebarItem> &sidebarItems() const { return m_sidebar.all(); }
    Q_INVOKABLE void tapSidebar(const QString &id, bool byKeyboard = false);
    bool isIncomplete() const;
    Q_INVOKABLE void complete();
    bool sidebarLabelsVisible() const { return m_sidebarLabelsVisible; }
    void setSidebarLabelsVisible(bool visible);

Q_SIGNALS:
    /// A section's screen is to be made anew.
    void sectionOpened();
    /// The person is about to leave the section shown.
    void leaving();
    /// Something else is about to open over an open dialog: what is typed there would be lost.
    void interrupting();
    /// The menu was asked for a part of the statistics, maybe once more.
    void statsTabChosen();
    /// The connection was lost and is back.
    void reconnected();

protected:
    void clear() override;

private:
    friend HomeShell &shared<HomeShell>();
    HomeShell();

    struct Visit {
        QString section;
        QVariantMap properties = {};
    };

    void take(const UserRoles &roles);
    Task<> lookAround();
    Task<> tapOnceUnlocked(QString id);
    bool isHeld(std::function<void()> way, void (HomeShell::*ask)() = &HomeShell::leaving);
    Task<> openStoreLinks();
    void followRole();
    void followInstitution();
    /// The plan may have been taken away while one of its sections is open.
    void leaveLockedSection();
    QString firstSection() const;
    void show(const Visit &visit);
    void makeScreen();
    QString highlightedSection() const;
    SidebarState sidebarState() const;
    /// And isn't a student yet, or has switched that role off.
    bool hasOnlyOrdered() const;
    void update();

    LookUp m_lookUp;
    QString m_userId;
    QPointer<RealtimeChannel> m_memberships;
    bool m_usable = false; ///< the person's roles are known
    UserRoles m_roles; ///< as they were read last
    std::chrono::milliseconds m_rolesReadAt{0};
    Role m_role = Roles::Guest;
    QString m_institutionId;

    Visit m_now;
    std::optional<Visit> m_next; ///< to be shown for the institution that is being turned to
    QList<Visit> m_way; ///< the sections that led to the one shown
    QHash<QString, QString> m_remembered;
    bool m_held = false;
    std::function<void()> m_heldWay;
    bool m_screenDue = false; ///< the section's screen waits until there is something to read
    bool m_openingStoreLink = false;

    Rows<SidebarItem> m_sidebar;
    QHash<QString, bool> m_groups;
    QString m_statsTab = "general";
    bool m_sidebarExpanded = true;
    bool m_sidebarLabelsVisible = true;
};
