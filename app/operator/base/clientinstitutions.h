#pragma once

#include "backendclient.h"

/// The institutions that the platform serves, with a plan or without: all but the operator's own.
TableQuery clientInstitutions();
