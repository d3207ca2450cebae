import Tavello

/// A line icon: `SvgIcon { name: "alarm-clock" }`. The names are those in assets/icons/names.txt.
TintedIcon {
    property real size: 20

    implicitWidth: size
    implicitHeight: size
    color: Theme.textColor
}
