import QtQuick
import Tavello

/// The large picture at the top of a course, program or bundle, with its name and what it is about.
Rectangle {
    id: banner

    property string productId
    property string title
    property string posterUrl
    /// Stands in place of the title.
    property string titleLogoUrl
    property string badge
    property string institutionName
    property string metaLine
    property string tagline
    property string factsLine
    property string priceLine
    /// A silent clip over the picture, below its shades.
    property string videoUrl
    property alias institutionBadge: institutionBadge.data
    property alias actions: actions.data
    property alias cornerAction: corner.data
    property real minimumHeight: 260
    property real maximumHeight: 400
    /// The texts wait until the host has them all.
    property bool ready: true

    readonly property bool logoReady: titleLogoUrl === "" || logo.status === NetworkImage.Ready || logo.status === NetworkImage.Failed || patience.over
    readonly property string shortTagline: tagline.trim()

    implicitWidth: parent?.width ?? 0
    // Long texts must not reach the corner's button.
    implicitHeight: Math.max(minimumHeight, Math.min(width / 2.4, maximumHeight), texts.height + 28 + corner.y + corner.height + 12)
    radius: 16
    color: "transparent"
    border.color: Theme.borderColor

    CoverImageOrGradient {
        anchors.fill: parent
        radius: banner.radius
        source: banner.posterUrl
        seed: banner.productId
    }
    Loader {
        readonly property string videoUrl: banner.videoUrl

        function play() {
            if (videoUrl)
                setSource(Navigator.urlOf("PosterToVideo.qml"), {videoUrl: videoUrl, posterUrl: banner.posterUrl});
            else
                source = "";
        }

        anchors.fill: parent
        onVideoUrlChanged: Qt.callLater(play) // with the poster that comes along
    }
    Rectangle {
        anchors.fill: parent
        radius: banner.radius
        gradient: Gradient {
            GradientStop { position: 0.25; color: "#00000000" }
            GradientStop { position: 0.5; color: "#1A000000" }
            GradientStop { position: 1; color: "#CC000000" }
        }
    }
    Rectangle {
        anchors.fill: parent
        radius: banner.radius
        gradient: Gradient {
            orientation: Gradient.Horizontal
            GradientStop { position: 0; color: "#E6000000" }
            GradientStop { position: 0.5; color: "#66000000" }
            GradientStop { position: 1; color: "#00000000" }
        }
    }
    Row {
        id: corner
        x: 22
        y: 18
    }
    Timer {
        id: patience
        property bool over: false
        interval: 3000
        running: banner.titleLogoUrl !== ""
        onTriggered: over = true
    }

    Column {
        id: texts
        x: 32
        anchors.bottom: parent.bottom
        anchors.bottomMargin: 28
        width: Math.min(Math.max(320, Math.min(0.5 * banner.width, 560)), banner.width - 64)
        opacity: banner.ready && banner.logoReady ? 1 : 0

        Behavior on opacity {
            NumberAnimation { duration: Theme.fadeIn; easing.type: Easing.BezierSpline; easing.bezierCurve: Theme.easeInOut }
        }

        Rectangle {
            visible: banner.badge !== ""
            width: badgeText.width + 14
            height: badgeText.height + 6
            radius: 5
            color: "#8C000000"
            border.color: "#80FFFFFF"

            Label {
                id: badgeText
                anchors.centerIn: parent
                text: banner.badge
                size: 11
                weight: Font.Bold
                color: "white"
            }
        }
        Item {
            visible: banner.badge !== ""
            width: 1
            height: 10
        }
        Label {
            width: parent.width
            visible: banner.titleLogoUrl === "" || logo.status === NetworkImage.Failed
            text: banner.title
            size: 26
            weight: Font.ExtraBold
            color: "white"
            wrapMode: Text.Wrap
            lineHeight: 1.1
            maximumLineCount: 4
            elide: Text.ElideRight
            Accessible.role: Accessible.Heading
        }
        NetworkImage {
            id: logo
            visible: banner.titleLogoUrl !== "" && status !== NetworkImage.Failed
            // No wider than the picture, or a narrow one would stand apart from the texts.
            width: Math.min(banner.width * 0.2, implicitHeight > 0 ? height * implicitWidth / implicitHeight : Infinity)
            height: banner.height * 0.19
            source: banner.titleLogoUrl
            fit: NetworkImage.Contain
            Accessible.role: Accessible.Heading
            Accessible.name: banner.title
        }
        Row {
            visible: banner.institutionName !== ""
            topPadding: 10
            spacing: 5

            Label {
                width: Math.min(implicitWidth, texts.width - institutionBadge.width - 5)
                text: banner.institutionName
                elide: Text.ElideRight
                size: 12
                weight: Font.Bold
                font.letterSpacing: 0.4
                color: "#E6FFFFFF"
            }
            Row {
                id: institutionBadge
            }
        }
        Label {
            width: parent.width
            visible: text !== ""
            topPadding: 12
            text: banner.metaLine
            size: 13.5
            weight: Font.DemiBold
            color: "white"
            wrapMode: Text.Wrap
            maximumLineCount: 2
            elide: Text.ElideRight
        }
        Label {
            id: shown
            width: parent.width
            visible: text !== ""
            topPadding: 8
            text: banner.shortTagline
            size: 13.5
            color: "#D9FFFFFF"
            wrapMode: Text.Wrap
            maximumLineCount: 2
            elide: Text.ElideRight
        }
        Item {
            visible: more.visible
            width: 1
            height: 4
        }
        Button {
            id: more
            visible: shown.truncated
            size: 10
            implicitHeight: 22
            accent: "#D9FFFFFF"
            text: qsTr("MÁS")
            onClicked: description.open()
        }
        Label {
            visible: text !== ""
            topPadding: 8
            text: banner.factsLine
            size: 12.5
            weight: Font.DemiBold
            color: "#BFFFFFFF"
        }
        Label {
            width: parent.width
            visible: text !== ""
            topPadding: 14
            text: banner.priceLine
            size: 18
            weight: Font.Bold
            color: "white"
            wrapMode: Text.Wrap
        }
        Flow {
            id: actions
            width: parent.width
            visible: children.length > 0
            topPadding: 16
            spacing: 10
        }
    }
    Dialog {
        id: description
        title: banner.title
        maximumWidth: 560

        Label {
            width: parent.width
            visible: text !== ""
            text: banner.metaLine
            size: 13
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap
        }
        Label {
            width: parent.width
            text: banner.shortTagline
            wrapMode: Text.Wrap
            lineHeight: 1.4
        }
    }
}
