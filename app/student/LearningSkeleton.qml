import Tavello

/// What a student takes, still loading.
SkeletonListRows {
    count: 4
    leadingSize: 90
    trailing: true
    rowHeight: 122
}
