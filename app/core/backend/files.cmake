add_feature(core/backend
    SOURCES
        authclient.cpp authclient.h
        backendclient.cpp backendclient.h
        backenderror.cpp backenderror.h
        httpclient.cpp httpclient.h
        json.cpp json.h
        realtimeclient.cpp realtimeclient.h
        requests.cpp requests.h
        session.cpp session.h
        tablequery.cpp
)
