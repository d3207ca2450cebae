add_feature(ui/figures
    QML
        BarChart.qml
        CarouselArrowButton.qml
        StatTile.qml
        StatTiles.qml
)
