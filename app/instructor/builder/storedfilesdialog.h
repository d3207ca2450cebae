/*
 * Gives the dialog a reading state, a list model and two filter properties. Writing a new value to
 * either property emits filterChanged, which refilters the loaded files.
 */
#pragma once

#include "rows.h"
#include "screenstate.h"
#include "storedfile.h"

/// What StoredFilesDialog offers: the files that the person keeps among their resources.
class StoredFilesDialogState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(QAbstractItemModel *files READ files CONSTANT)
    Q_PROPERTY(QString query MEMBER m_query NOTIFY filterChanged)
    Q_PROPERTY(bool picturesOnly MEMBER m_picturesOnly NOTIFY filterChanged)

public:
    StoredFilesDialogState();

    const Reading &reading() const { return m_reading; }
    // The model object stays the same while its rows change, hence CONSTANT.
    QAbstractItemModel *files() { return &m_files; }
    Q_INVOKABLE void reload();

Q_SIGNALS:
    void filterChanged();

private:
    void filter();

    Reading m_reading;
    // Everything loaded, unfiltered; m_files holds the part that passes.
    QList<StoredFile> m_all;
    Rows<StoredFile> m_files;
    QString m_query;
    bool m_picturesOnly = false;
};
