add_feature(ui/components
    SOURCES
        daypalettefade.cpp daypalettefade.h
        evenwhenleft.h
        filedownloads.cpp filedownloads.h
        imagezoom.cpp imagezoom.h
        legaltext.cpp legaltext.h
        modaltint.cpp modaltint.h
        networkimage.cpp networkimage.h
        outsidelinks.cpp outsidelinks.h
        pictures.cpp pictures.h
        sharing.cpp sharing.h
        snackbars.cpp snackbars.h
        stateswitch.cpp stateswitch.h
        themetransition.cpp themetransition.h
    QML
        BackdropBlur.qml
        BirthDateSelector.qml
        BrandHeader.qml
        CoverImageOrGradient.qml
        CrossFadeSwitcher.qml
        DashboardListCard.qml
        DashboardListRow.qml
        DashboardSectionHeader.qml
        DayPaletteBackground.qml
        DialogBackdropBlur.qml
        ErrorLine.qml
        Fact.qml
        FadeInOnShow.qml
        FilterDropdown.qml
        GoogleBadge.qml
        ImageViewer.qml
        LanguageSwitch.qml
        LegalTextView.qml
        LoadingCover.qml
        MetaItem.qml
        PaletteCrossFadeBackground.qml
        OptionGroup.qml
        PasswordRuleChecklist.qml
        PictureStage.qml
        RoundedThumbnail.qml
        ScrollEdgeFade.qml
        ShareActionButton.qml
        SixDigitCodeField.qml
        SizedNetworkImage.qml
        SkeletonBlock.qml
        SkeletonHero.qml
        SkeletonLine.qml
        SkeletonListRows.qml
        SkeletonShimmer.qml
        SkeletonTile.qml
        SkeletonTileGrid.qml
        SkeletonTileStrip.qml
        SnackBarHost.qml
        StepIndicator.qml
        SwitchRow.qml
        ThemeModeSwitch.qml
        ThemeTransitionOverlay.qml
        TitleBarTintLayer.qml
        UpdateAvailableCard.qml
        UpdateRequiredPrompt.qml
        UserAvatar.qml
        ZoomableImage.qml
    SINGLETONS
        PastTime.qml
)
