import Qt5Compat.GraphicalEffects // qmllint disable import
import Tavello

/// The blur of a DialogBackdropBlur.
GaussianBlur {
    samples: 17
    deviation: (parent as DialogBackdropBlur)?.sigma ?? 0
    radius: 8
}
