add_feature(core/files
    SOURCES
        csv.cpp csv.h
        downloads.cpp downloads.h
        pdfpages.cpp pdfpages.h
        replacefile.cpp replacefile.h
)
