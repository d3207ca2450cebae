import Qt5Compat.GraphicalEffects // qmllint disable import
import Tavello

/// The blur of a DialogBackdropBlur.
GaussianBlur {
    samples: 17
    deviation: 4 // each change makes new shaders, which are never freed
    radius: 2 * ((parent as DialogBackdropBlur)?.sigma ?? 0)
}
