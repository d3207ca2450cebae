add_feature(core/files
    SOURCES
        csv.cpp csv.h
        downloads.cpp downloads.h
        institutionupload.cpp institutionupload.h
        instructorstoragestore.cpp instructorstoragestore.h
        pdfpages.cpp pdfpages.h
        replacefile.cpp replacefile.h
        storedfile.cpp storedfile.h
        uploadqueue.cpp uploadqueue.h
)
