#pragma once

/// Gives up files, other than reading fonts, the network and other processes, for good and as far as the kernel knows how.
void keepToItself();
