#pragma once

#include "order.h"
#include "releaseinfo.h"

/// As sentences say it.
QString buyerOf(const Order &order);

/// An order that staff decide, with what its payment gives the buyer.
struct OrderCase {
    Order order;
    bool isRead = false; ///< what follows is known
    ReleaseInfo release;
    bool isBlocked = false; ///< the buyer
    bool isWithdrawn = false; ///< the product, by the platform's operator
    bool isDeleted = false; ///< the product
    bool isEmpty = false; ///< the product holds no course
    QString gain; ///< until when they have it already, and will by paying
    bool isPaused = false; ///< their access to it
    bool isPointless = false; ///< they have it for as long anyhow, or have nothing left to extend

    /// Why the payment would give them nothing, and what to do about that; empty when it does.
    QString obstacle() const;
    // What staff are asked before they decide it.
    QString confirmationText() const;
    QString cancellationText() const;
};
/// As it stands now.
Task<OrderCase> loadOrderCase(QString institutionId, Order known);

/// Something about its online payment that only people can settle.
bool needsReview(const Order &order);
/// What happened with it, and what to do.
QString reviewText(const Order &order);
