#pragma once

#include <chrono>
#include <thread>

/// Notes in the native log when the thread that draws the windows stops answering. It never interferes.
class Watchdog {
public:
    explicit Watchdog(std::chrono::milliseconds interval = std::chrono::seconds(2),
        std::chrono::milliseconds patience = std::chrono::seconds(5));

private:
    std::jthread m_thread;
};
