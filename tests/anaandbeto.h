#pragma once

#include "testbackend.h"

inline const QString ana = "a1a1a1a1-0000-4000-8000-000000000001";
inline const QString beto = "b2b2b2b2-0000-4000-8000-000000000002";

/// A backend that knows two people, ana@example.com and beto@example.com, who have nothing yet.
class BackendOfAnaAndBeto : public TestBackend {
public:
    BackendOfAnaAndBeto() : TestBackend({.demoData = false})
    {
        addAccount(ana, "ana@example.com");
        addAccount(beto, "beto@example.com");
    }
};
