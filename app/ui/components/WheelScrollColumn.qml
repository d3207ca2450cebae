import Tavello

/// A column that scrolls. Each step of the mouse wheel glides, and quick steps add up.
ScrollView {}
