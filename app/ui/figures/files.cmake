add_feature(ui/figures
    QML
        BarChart.qml
        StatTile.qml
        StatTiles.qml
)
