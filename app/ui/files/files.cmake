add_feature(ui/files
    SOURCES
        filedialog.cpp filedialog.h
        filepreview.cpp filepreview.h
        outside.cpp outside.h
        pdfpage.cpp pdfpage.h
        savefile.cpp savefile.h
    QML
        FileBrowser.qml
        FileDialog.qml
        FilePreviewDialog.qml
        FolderDialog.qml
        FolderList.qml
        MoveToFolderDialog.qml
        NameDialog.qml
        PdfView.qml
)
