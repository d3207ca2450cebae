#pragma once

/// Gives the program its typeface. To be called before the first window.
void prepareLook();
