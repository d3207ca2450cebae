add_feature(core/backend
    SOURCES
        allrows.cpp allrows.h
        authclient.cpp authclient.h
        backendclient.cpp backendclient.h
        backenderror.cpp backenderror.h
        errortexts.cpp
        flowuser.cpp flowuser.h
        httpclient.cpp httpclient.h
        institutionstorage.cpp institutionstorage.h
        json.cpp json.h
        ornothing.h
        realtimeclient.cpp realtimeclient.h
        refusal.h
        refusedanswer.cpp refusedanswer.h
        requests.cpp requests.h
        session.cpp session.h
        sessionstorage.cpp sessionstorage.h
        tablequery.cpp
)
