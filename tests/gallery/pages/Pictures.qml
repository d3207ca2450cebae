import QtQuick
import Tavello
import TavelloGallery

Column {
    spacing: 28

    Samples {
        title: "People"

        UserAvatar { name: "Ana Gutiérrez" }
        UserAvatar { name: "Élida"; diameter: 84 }
        UserAvatar { diameter: 32 }
        GoogleBadge {}
        VerifiedTitleSeal { size: 14 }
        VerifiedTitleSeal { size: 22 }
        VerifiedTitleSeal { size: 64 }
    }
    Samples {
        title: "Covers without a picture"

        Repeater {
            model: ["a", "b", "c", "d", "e", "f", "g", "h"]
            CoverImageOrGradient { required property string modelData; width: 150; height: 100; radius: 12; seed: modelData; icon: "book-open" }
        }
    }
    Samples {
        title: "Thumbnails"

        RoundedThumbnail {}
        RoundedThumbnail { size: 64; icon: "graduation-cap" }
        RoundedThumbnail { size: 32; icon: "layers" }
    }
    Samples {
        title: "Click to see it large"

        ZoomableImage {
            source: SampleRecords.picture("curso-1-poster.webp")
            caption: "Esquema de la clase 3"
            CoverImageOrGradient { width: 150; height: 100; radius: 12; source: parent.parent.source }
        }
        ZoomableImage {
            source: "https://elsewhere.example/none.png"
            CoverImageOrGradient { width: 150; height: 100; radius: 12; seed: "zoom"; icon: "image" }
        }
    }
    Samples {
        title: "The sky of a time of day"

        DayPaletteBackground { width: 420; height: 260; palette: Appearance.dayPalette }
    }
}
