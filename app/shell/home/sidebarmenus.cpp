/*
 * Holds the sidebar's fixed menus, one table for each kind of person, and picks one by role. The
 * tables know nothing of invitations, plans or what is open: buildSidebarEntries() filters, locks
 * and flattens them, and tapSidebarItem() looks up the tapped id in them. That code compares
 * several ids literally, such as "stats", "assessments" and "org_external_content", so an id
 * changed here must change there too. Both go two levels deep, a group and its entries.
 */
#include "sidebarmenus.h"

using Opening = MenuEntry::Opening;

// The first call builds the tables, whatever the role, and later calls return references to the
// same lists, which callers must copy before changing them, as menuOf() does. The labels are only
// marked for translation here; makeItem() translates them each time the lines are built, so the
// tables needn't follow a change of language.
const QList<MenuEntry> &SidebarMenus::of(Role role)
{
    // Both groups begin open and stay so until the person closes them, since openAtFirst counts
    // only while nothing is recorded for the group. The landing is where opening a header leads
    // somebody who is elsewhere: "master_administration" goes to "master_institutions". It is one
    // of the group's own entries, so the header counts as selected after the move. "master_inbox"
    // is listed only when the configuration has samples.
    static const QList<MenuEntry> operatorMenu = {
        {"master_dashboard", "home", QT_TR_NOOP("Inicio")},
        {"master_inbox", "message-square", QT_TR_NOOP("Mensajes")},
        {"master_tvlo_plans", "dollar-sign", QT_TR_NOOP("Planes de la plataforma")},
        {
            .id = "master_security",
            .iconName = "shield-check",
            .label = QT_TR_NOOP("Seguridad"),
            .entries = {{"master_security_sessions", "", QT_TR_NOOP("Sesiones")}},
            .landing = "master_security_sessions",
            .openAtFirst = true,
        },
        {
            .id = "master_administration",
            .iconName = "shield",
            .label = QT_TR_NOOP("Administración"),
            .entries =
                {
                    {"master_institutions", "", QT_TR_NOOP("Instituciones")},
                    {"master_users", "", QT_TR_NOOP("Usuarios")},
                    {"master_store_moderation", "", QT_TR_NOOP("Moderación del Store")},
                    {"master_video_delivery", "", QT_TR_NOOP("Entrega de video")},
                },
            .landing = "master_institutions",
            .openAtFirst = true,
        },
    };
    // Administrators and coordinators share this menu, and isOffered() takes "stats" away from
    // coordinators. The keys of "commercial", "marketing" and "business" decide about the header
    // alone; the lines inside are still judged by their own sections. "marketing" opens with
    // either of its two keys. It and "business" have no landing, because their single entry is
    // only announced: a tap on that reports comingSoon and goes nowhere. The "users" group lists
    // "org_student_detail" in alsoOn, so its header stays selected on a section that has no line
    // of its own.
    static const QList<MenuEntry> institutionMenu = {
        {"org_dashboard", "home", QT_TR_NOOP("Inicio")},
        {
            .id = "catalog",
            .iconName = "book-open",
            .label = QT_TR_NOOP("Catálogo"),
            .entries =
                {
                    {"org_bundles", "", QT_TR_NOOP("Bundles")},
                    {"org_careers", "", QT_TR_NOOP("Carreras")},
                    {"org_programs", "", QT_TR_NOOP("Programas")},
                    {"org_courses", "", QT_TR_NOOP("Cursos")},
                    {"org_course_resources", "", QT_TR_NOOP("Recursos de los cursos")},
                },
            .landing = "org_careers",
        },
        {
            .id = "commercial",
            .iconName = "tag",
            .label = QT_TR_NOOP("Comercial"),
            .entries =
                {
                    {"org_pricing_plans", "", QT_TR_NOOP("Planes de precios")},
                    {"org_payment_destinations", "", QT_TR_NOOP("Medios de pago")},
                    {"org_orders", "", QT_TR_NOOP("Órdenes")},
                    {"org_billing", "", QT_TR_NOOP("Registro de ingresos")},
                },
            .landing = "org_pricing_plans",
            .permissions = {"commercial.pricing_plans"},
        },
        {
            .id = "content",
            .iconName = "layers",
            .label = QT_TR_NOOP("Contenido"),
            .entries =
                {
                    {"org_own_content", "", QT_TR_NOOP("Contenido propio")},
                    {"org_external_content", "", QT_TR_NOOP("Contenido externo")},
                    {"org_pending_drafts", "", QT_TR_NOOP("Cambios pendientes"), {"org_draft_review"}},
                },
            .landing = "org_own_content",
        },
        {
            .id = "staff",
            .iconName = "users",
            .label = QT_TR_NOOP("Equipo"),
            .entries = {{"org_staff", "", QT_TR_NOOP("Personal")}},
            .landing = "org_staff",
        },
        {
            .id = "users",
            .iconName = "users",
            .label = QT_TR_NOOP("Usuarios"),
            .alsoOn = {"org_student_detail"},
            .entries =
                {
                    {"org_users_base", "", QT_TR_NOOP("Base de usuarios"), {"org_students"}},
                    {"org_users_active", "", QT_TR_NOOP("Usuarios activos")},
                    {"org_users_inactive", "", QT_TR_NOOP("Usuarios inactivos")},
                    {"org_certificates", "", QT_TR_NOOP("Certificados")},
                    {"org_support", "", QT_TR_NOOP("Soporte")},
                },
            .landing = "org_users_base",
        },
        {
            .id = "marketing",
            .iconName = "megaphone",
            .label = QT_TR_NOOP("Marketing"),
            .entries = {{.id = "marketing_campaigns", .label = QT_TR_NOOP("Campañas"), .comingSoon = true}},
            .permissions = {"marketing.campaigns", "marketing.contacts_import"},
        },
        {
            .id = "community",
            .iconName = "message-square",
            .label = QT_TR_NOOP("Comunidad"),
            .entries = {{"org_forums", "", QT_TR_NOOP("Foros")}},
            .landing = "org_forums",
        },
        {
            .id = "business",
            .iconName = "briefcase",
            .label = QT_TR_NOOP("Negocio"),
            .entries = {{.id = "business_plan", .label = QT_TR_NOOP("Plan de negocio"), .comingSoon = true}},
            .permissions = {"business.plan_view"},
        },
        {
            .id = "security",
            .iconName = "shield",
            .label = QT_TR_NOOP("Seguridad"),
            .entries = {{"org_data_request", "", QT_TR_NOOP("Solicitud de datos")}},
        },
        {"stats", "bar-chart-2", QT_TR_NOOP("Estadísticas")},
        {"org_inbox", "mail", QT_TR_NOOP("Mensajes con Tavello")},
        {"org_tvlo_plans", "credit-card", QT_TR_NOOP("Plan de la institución")},
        {"org_settings", "settings", QT_TR_NOOP("Configuración")},
        {"guest_vinculos", "link", QT_TR_NOOP("Vínculos")},
    };
    // Neither group has a landing, so a tap on a header never leaves the section shown. They
    // follow the section as well as the hand: with "instructor_content" closed by hand, going to
    // "instructor_videos" by another way shows it open, and going on to "instructor_forums" closes
    // it again. The ids of the assignments, resources and videos are also named in
    // tapSidebarItem(), which begins them anew when they are tapped while shown.
    static const QList<MenuEntry> instructorMenu = {
        {"instructor_dashboard", "home", QT_TR_NOOP("Inicio")},
        {"instructor_vinculos", "link", QT_TR_NOOP("Vínculos")},
        {
            .id = "instructor_content",
            .iconName = "book-open",
            .label = QT_TR_NOOP("Cursos y contenido"),
            .entries =
                {
                    {"instructor_courses", "", QT_TR_NOOP("Mis cursos")},
                    {"instructor_videos", "", QT_TR_NOOP("Mis videos")},
                    {"instructor_resources", "", QT_TR_NOOP("Recursos")},
                },
            .opening = Opening::ByHandOrSection,
        },
        {
            .id = "instructor_people",
            .iconName = "users",
            .label = QT_TR_NOOP("Alumnos y entregas"),
            .entries =
                {
                    {"instructor_students", "", QT_TR_NOOP("Mis alumnos")},
                    {"instructor_assignments", "", QT_TR_NOOP("Trabajos prácticos")},
                },
            .opening = Opening::ByHandOrSection,
        },
        {"instructor_forums", "message-square", QT_TR_NOOP("Foros")},
    };
    // "learning" and "assessments" open when a link from elsewhere leads into them, until the
    // person's own choice is recorded; a tap on one of their lines records them as open. The
    // entries of "stats" aren't sections but tabs of one: the part after the colon becomes
    // statsTab, and the section is "stats" for each of them. The group must bear that same id, by
    // which both tap functions recognise it. "live" is listed for premium students only. "Store"
    // and "Blog" aren't marked for translation.
    static const QList<MenuEntry> studentMenu = {
        {"store", "store", "Store"},
        {"dashboard", "home", QT_TR_NOOP("Inicio")},
        {"guest_vinculos", "link", QT_TR_NOOP("Vínculos")},
        {"live", "video", QT_TR_NOOP("Clases en vivo")},
        {
            .id = "learning",
            .iconName = "book-open",
            .label = QT_TR_NOOP("Mi formación"),
            .entries =
                {
                    {"mf_resumen", "", QT_TR_NOOP("Resumen")},
                    {"mf_bundles", "", QT_TR_NOOP("Bundles")},
                    {"mf_carreras", "", QT_TR_NOOP("Carreras")},
                    {"mf_programas", "", QT_TR_NOOP("Programas")},
                    {"mf_cursos", "", QT_TR_NOOP("Cursos")},
                    {"mf_compras", "", QT_TR_NOOP("Compras")},
                },
            .opening = Opening::BySectionUntilHand,
        },
        {
            .id = "assessments",
            .iconName = "clipboard-list",
            .label = QT_TR_NOOP("Evaluaciones"),
            .entries =
                {
                    {"my_assignments", "", QT_TR_NOOP("Trabajos prácticos")},
                    {"my_quizzes", "", QT_TR_NOOP("Cuestionarios")},
                },
            .opening = Opening::BySectionUntilHand,
        },
        {"my_certificates", "award", QT_TR_NOOP("Certificados")},
        {"forum", "message-square", QT_TR_NOOP("Foro")},
        {"blog", "file-text", "Blog"},
        {"community", "users", QT_TR_NOOP("Comunidad")},
        {
            .id = "stats",
            .iconName = "bar-chart-2",
            .label = QT_TR_NOOP("Estadísticas"),
            .entries =
                {
                    {"stats:general", "", QT_TR_NOOP("General")},
                    {"stats:cursos", "", QT_TR_NOOP("Cursos y contenido")},
                    {"stats:modulos", "", QT_TR_NOOP("Capítulos")},
                    {"stats:trabajos", "", QT_TR_NOOP("Entregas")},
                },
            .landing = "stats",
        },
    };
    // A guest without invitations sees two of these lines, since "guest_vinculos" is left out
    // then. Somebody who has only ordered gets "mf_compras" appended by menuOf().
    static const QList<MenuEntry> guestMenu = {
        {"guest_dashboard", "home", QT_TR_NOOP("Inicio")},
        {"guest_vinculos", "link", QT_TR_NOOP("Vínculos")},
        {"store", "shopping-bag", "Store"},
    };

    // There is no default case, so that a compiler can warn when a role is added without a menu.
    switch (role) {
    case Roles::Master:
        return operatorMenu;
    case Roles::InstitutionAdmin:
    case Roles::Coordinator:
        return institutionMenu;
    case Roles::Instructor:
        return instructorMenu;
    case Roles::Student:
        return studentMenu;
    case Roles::Guest:
        break;
    }
    // Guests get here, and so would a value that no case names: the caller receives a valid list
    // in each case.
    return guestMenu;
}
