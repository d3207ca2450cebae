import QtQuick
import Tavello
import TavelloGallery

Column {
    spacing: 28

    Samples {
        title: "Loading lists and cards"

        SkeletonListRows { width: 460; count: 4; leadingSize: 44; separators: true }
        SkeletonHero { width: 520 }
    }
    Samples {
        title: "Loading posters"

        SkeletonTileStrip { width: 480 }
    }
    Samples {
        title: "Loading cover"

        LoadingCover { width: 240; height: 420 }
    }
    Samples {
        title: "A loading area: its states stay long enough to be seen"

        Column {
            spacing: 12

            SegmentedControl {
                id: keys
                options: ["loading", "content", "empty", "error"]
                onActivated: index => currentIndex = index
            }
            LoadingStateSwitcher {
                width: 460
                height: 200
                stateKey: keys.options[keys.currentIndex]
                loading: SkeletonListRows { count: 3; leadingSize: 44 }
                content: Label { text: "Tus cursos" }
                empty: Label { text: "Todavía no tenés cursos." }
                error: Notice { kind: Notice.Error; text: "No se pudieron cargar los cursos." }
            }
        }
        ScrollEdgeFade {
            width: 300
            height: 200
            distance: 24
            view: column

            ScrollView {
                id: column
                anchors.fill: parent
                contentY: 60

                Repeater {
                    model: 20
                    Label { required property int index; text: "Clase " + (index + 1); height: 32 }
                }
            }
        }
    }
}
