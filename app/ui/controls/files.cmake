add_feature(ui/controls
    SOURCES
        formfields.cpp formfields.h
        heldkeys.cpp heldkeys.h
        keyboarduse.cpp keyboarduse.h
        readingorder.cpp readingorder.h
        readtexts.h
        screenreaders.cpp
        steadypointer.cpp steadypointer.h
        tabstop.cpp tabstop.h
        topmostwheel.cpp topmostwheel.h
        wheelover.cpp wheelover.h
        writtentext.h
    QML
        Badge.qml
        BusyIndicator.qml
        Button.qml
        ButtonContent.qml
        Card.qml
        CheckBox.qml
        Chip.qml
        ChipSurface.qml
        Choice.qml
        ClickHandler.qml
        ClickSurface.qml
        Clickable.qml
        ComboBox.qml
        CountBadge.qml
        Dialog.qml
        DialogContent.qml
        Divider.qml
        DropDown.qml
        FieldFrame.qml
        FilterTabChip.qml
        FocusRing.qml
        IconButton.qml
        ItemDelegate.qml
        Label.qml
        Link.qml
        LinkedText.qml
        ListView.qml
        Menu.qml
        MenuItem.qml
        MenuSeparator.qml
        Notice.qml
        OpenedPopup.qml
        PictureButton.qml
        PopupSurface.qml
        ProgressBar.qml
        Question.qml
        RadioButton.qml
        RestingPointer.qml
        RowContent.qml
        ScrollBar.qml
        ScrollView.qml
        SearchField.qml
        Segment.qml
        SegmentedControl.qml
        SelectableText.qml
        Slider.qml
        SmoothWheel.qml
        Spoken.qml
        Switch.qml
        TabBar.qml
        TabButton.qml
        TabLabel.qml
        TextArea.qml
        TextField.qml
        ToolTip.qml
        ToolTipBubble.qml
    SINGLETONS
        Dialogs.qml
)
