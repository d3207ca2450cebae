import QtQuick
import Tavello

/// How full an instructor's room is.
ProgressBar {
    readonly property storageOverview overview: InstructorStorageStore.overview

    thickness: 5
    value: overview.quotaBytes > 0 ? Math.min(1, overview.usedBytes / overview.quotaBytes) : 0
    Accessible.ignored: true // the figures stand beside it
    accent: overview.overQuota ? Theme.errorTextColor : Theme.accentTextColor
}
