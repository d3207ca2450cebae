pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Store

/// A product in the store: what it is, what it holds, who teaches it, and the way to it.
Page {
    id: screen

    property string productId
    property string kind
    readonly property storeProduct product: shown.product
    readonly property productOffer offer: purchase.offer
    readonly property bool isCareer: kind === "career"

    function tellWhoEnrols(text: string) {
        const links = OutsideLinks; // the offer outlives this page
        const address = "mailto:" + seller.email;
        if (seller.email)
            SnackBars.offer(text, qsTr("Escribirle"), () => links.open(address));
        else
            SnackBars.showNow(text);
    }

    spokenTitle: product.name
    reading: shown.reading
    failureTitle: qsTr("No se pudo cargar el Store")
    maximumWidth: 1600
    bodySpacing: 28
    skeleton: Component {
        Column {
            spacing: 28
            SkeletonBlock { width: parent.width; height: 360 }
            SkeletonListRows { count: 3 }
        }
    }
    onRetryRequested: shown.reload()

    ProductPageState {
        id: shown
        kind: screen.kind
        productId: screen.productId
    }
    ProductPurchase {
        id: purchase
        product: shown.product
    }
    SellerTermsState {
        id: seller
        institutionId: screen.isCareer || screen.offer.action === "ask" ? screen.product.institutionId : ""
    }
    OfferedProduct {
        id: career
        product: screen.isCareer ? shown.product : StoreCatalogue.find("")
    }
    PurchaseDialogs {
        width: 0
        height: 0
        purchase: purchase
    }
    ProductShareSheet {
        id: share
        productName: screen.product.name
        message: qsTr("Compartí este enlace: quien lo abra ve el producto en el Store.")
        link: shown.shareLink
        noLinkText: qsTr("Este producto no se puede compartir.")
    }

    EmptyState {
        visible: shown.missing
        iconName: "search-x"
        title: qsTr("No encontramos este producto")
        text: qsTr("Puede que la institución lo haya retirado del Store.")
        actionText: qsTr("Volver al Store")
        onActionRequested: HomeShell.back()
    }
    Timer {
        id: patience
        property bool over: false
        interval: 3000 // the name and what it is about needn't wait longer for what can be done with it
        running: true
        onTriggered: over = true
    }
    ProductHeroBanner {
        width: parent.width
        visible: screen.product.id !== ""
        minimumHeight: 300
        maximumHeight: 560
        productId: screen.productId
        title: screen.product.name
        posterUrl: screen.product.thumbnailUrl
        videoUrl: screen.product.bannerVideoUrl
        titleLogoUrl: screen.product.titleLogoUrl
        ready: screen.isCareer || purchase.reading.loaded || purchase.reading.failure !== "" || patience.over
        badge: screen.isCareer ? "" : screen.offer.badge
        institutionName: screen.product.institutionName
        institutionBadge: AccreditationSeal {
            institutionId: screen.product.institutionId
            institutionName: screen.product.institutionName
        }
        metaLine: shown.metaLine
        tagline: screen.product.presentation.tagline || screen.product.description
        factsLine: screen.isCareer ? shown.careerFacts.join(" · ") : shown.factsLine
        priceLine: own.visible && screen.isCareer ? "" : screen.isCareer ? [screen.product.priceText || qsTr("Gratis"), screen.product.accessText].filter(text => text).join(" · ") : purchase.reading.loaded ? screen.offer.priceLine : ""
        cornerAction: Button {
            kind: Button.Text
            contentColor: "white"
            text: qsTr("Volver")
            icon.name: "arrow-left"
            onClicked: HomeShell.back()
        }
        actions: [
            OwnProductButton {
                id: own
                product: screen.product
                access: screen.isCareer ? career.access : purchase.access
                // It stands where they have just enrolled. A dialog that is open keeps the keyboard.
                onVisibleChanged: {
                    if (visible && acquire.focus)
                        focus = true;
                }
            },
            Button {
                visible: screen.isCareer && !own.visible
                icon.name: "shopping-cart"
                text: qsTr("Inscribirme")
                onClicked: screen.tellWhoEnrols(qsTr("La inscripción a carreras se hace con la institución. Escribile para empezar."))
            },
            Button {
                id: acquire
                visible: !screen.isCareer && !own.visible && purchase.reading.loaded
                enabled: screen.offer.enabled
                busy: screen.offer.busy
                icon.name: screen.offer.action === "notify" && purchase.release.watching ? "check" : screen.offer.iconName
                text: screen.offer.action === "notify" && purchase.release.watching ? qsTr("Te vamos a avisar") : screen.offer.text
                onClicked: {
                    if (screen.offer.action === "ask")
                        screen.tellWhoEnrols(qsTr("No hay nada que pagar: la institución te inscribe. Escribile para empezar."));
                    else
                        purchase.start();
                }
            },
            HeroButton {
                visible: !screen.isCareer && own.visible && purchase.reading.loaded && screen.offer.action !== "enrolled"
                enabled: screen.offer.enabled
                busy: screen.offer.busy
                icon.name: screen.offer.iconName
                text: screen.offer.text
                onClicked: purchase.start()
            },
            // Until it is known what they have, nobody can buy it twice.
            BusyIndicator {
                visible: !screen.isCareer && !purchase.reading.loaded && purchase.reading.failure === ""
                size: 40
                color: "white"
            },
            Button {
                visible: !screen.isCareer && !purchase.reading.loaded && purchase.reading.failure !== ""
                busy: purchase.reading.busy
                icon.name: "refresh-cw"
                text: qsTr("No se pudo ver si ya lo tenés: reintentar")
                onClicked: purchase.reload()
            },
            HeroButton {
                visible: purchase.reading.loaded && screen.offer.canExtend
                busy: own.visible && screen.offer.busy
                waiting: screen.offer.busy
                icon.name: "calendar"
                text: qsTr("Extender el acceso")
                onClicked: purchase.extend()
            },
            HeroButton {
                visible: purchase.reading.loaded && screen.offer.canPayInPerson
                waiting: screen.offer.busy
                icon.name: "store"
                text: qsTr("Pagar en la institución")
                onClicked: purchase.payInPerson()
            },
            IconButton {
                visible: !screen.isCareer
                size: 40
                filled: true
                color: "white"
                icon.name: "share-2"
                text: qsTr("Compartir")
                onClicked: share.open()
            },
            IconButton {
                property bool marked: false

                visible: screen.kind === "course"
                size: 40
                filled: true
                color: "white"
                icon.name: marked ? "check" : "plus"
                text: marked ? qsTr("Quitar la marca") : qsTr("Marcar mientras mirás esta página")
                onClicked: {
                    marked = !marked;
                    SnackBars.showNow(marked ? qsTr("Marcado mientras estés en esta página.") : qsTr("Quitamos la marca."));
                }
            }
        ]
    }
    Notice {
        width: parent.width
        visible: !screen.isCareer && purchase.reading.loaded && screen.offer.reason !== ""
        kind: Notice.Warning
        iconName: "lock"
        text: screen.offer.reason
    }
    Notice {
        width: parent.width
        visible: shown.program.id !== ""
        iconName: "layers"
        text: qsTr("Este curso es parte del programa “%1”.").arg(shown.program.name)

        Button {
            kind: Button.Outlined
            size: 12
            text: qsTr("Ver el programa")
            onClicked: HomeShell.open("store_detail", {kind: "program", productId: shown.program.id})
        }
    }
    Column {
        width: parent.width
        visible: screen.product.id !== ""
        spacing: 12

        Heading { text: screen.isCareer ? qsTr("Programas") : screen.kind === "course" ? qsTr("Contenido del curso") : qsTr("Qué incluye") }
        Label {
            width: parent.width
            visible: !shown.contents.failure && text !== ""
            text: shown.summary || (shown.contents.loaded ? qsTr("Todavía no tiene contenido.") : "")
            size: 13
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap
        }
        LoadFailureNotice {
            title: qsTr("No se pudo cargar el contenido")
            reading: shown.contents
            onRetryRequested: shown.reload()
        }
        SkeletonTileStrip {
            visible: shown.contents.busy && !shown.contents.loaded
            height: 178
            clip: true
        }
        ProductShelf {
            width: parent.width
            visible: count > 0
            allText: ""
            model: shown.items
            delegate: ProductPart {
                id: part
                seed: screen.kind === "course" ? screen.productId : ""
                opens: screen.kind === "bundle"
                onClicked: {
                    if (opens)
                        Dialogs.showAppDialog(screen, details, {item: part.row});
                }
            }
        }
        Component {
            id: details
            ProductPartDialog {}
        }
    }
    Button {
        visible: screen.kind === "course" && screen.product.presentation.trailerVideoId !== ""
        kind: Button.Outlined
        icon.name: "play"
        text: qsTr("Ver la presentación del curso")
        onClicked: trailer.open()

        Dialog {
            id: trailer
            maximumWidth: 720
            title: screen.product.name

            Loader {
                width: parent.width
                height: width * 9 / 16
                active: trailer.visible
                onActiveChanged: {
                    if (active)
                        setSource(Navigator.urlOf("CourseTrailerPlayer.qml"), {courseId: screen.productId});
                }
            }
        }
    }
    Column {
        width: Math.min(parent.width, 820)
        visible: screen.product.id !== ""
        spacing: 12

        Heading { text: ({course: qsTr("Sobre el curso"), program: qsTr("Sobre el programa"), bundle: qsTr("Sobre el bundle"), career: qsTr("Sobre la carrera")})[screen.kind] ?? "" }
        Label {
            width: parent.width
            visible: text !== ""
            text: screen.product.description || screen.product.presentation.tagline
            lineHeight: 1.5
            wrapMode: Text.Wrap
        }
        Label {
            width: parent.width
            visible: screen.product.presentation.copyrightRegistration !== ""
            text: qsTr("Registro de propiedad intelectual: %1").arg(screen.product.presentation.copyrightRegistration)
            size: 12.5
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap
        }
        ContentModelBadge { contentModel: screen.product.contentModel || "fixed" }
    }
    Column {
        width: parent.width
        visible: shown.instructorIds.length > 0
        spacing: 12

        Heading { text: shown.instructorIds.length > 1 ? qsTr("Instructores") : qsTr("Instructor") }
        Flow {
            width: parent.width
            spacing: 16

            Repeater {
                model: shown.instructorIds
                InstructorCard {
                    required property string modelData
                    userId: modelData
                    withBadge: screen.kind === "course"
                }
            }
        }
    }
    Points {
        title: qsTr("Qué vas a aprender")
        iconName: "check-circle-2"
        points: screen.product.presentation.learnings
        columns: width > 700 ? 2 : 1
    }
    Points {
        title: qsTr("Requisitos")
        iconName: "circle"
        points: screen.product.presentation.requirements
    }

    component Heading: Label {
        width: parent?.width ?? 0
        size: 18
        weight: Font.Bold
        Accessible.role: Accessible.Heading
    }
    component HeroButton: Button {
        kind: Button.Outlined
        contentColor: "white"
    }
    component Points: Column {
        id: points

        property string title
        property string iconName
        property var points: []
        property int columns: 1

        width: Math.min(parent.width, 980)
        visible: points.length > 0
        spacing: 12

        Heading { text: points.title }
        Grid {
            width: parent.width
            columns: points.columns
            columnSpacing: 24
            rowSpacing: 10

            Repeater {
                model: points.points

                Row {
                    id: point

                    required property string modelData

                    width: (points.width + 24) / points.columns - 24
                    spacing: 10

                    SvgIcon { y: 2; size: 16; name: points.iconName; color: Theme.mutedTextColor }
                    Label { width: parent.width - 26; text: point.modelData; wrapMode: Text.Wrap }
                }
            }
        }
    }
}
