import QtQuick
import Tavello
import Tavello.Catalogue

/// What a page of products gives its rows, so that they can be sold:
///
///     ProductPublication {
///         id: publication
///         page: page
///         onWritten: (product, row) => state.take(row)
///         onOutdated: state.load()
///     }
PublicationState {
    id: publication

    required property Item page
    readonly property Component termsDialog: Component { StoreTermsDialog {} }
    readonly property PermissionGate gate: PermissionGate { action: PermissionGate.CatalogPublish }

    onTermsAsked: (product, institutionId) => {
        const dialog = Dialogs.showAppDialog(page, termsDialog, {institutionId: institutionId}) as StoreTermsDialog;
        dialog.agreed.connect(() => publication.show(product, true));
    }
}
