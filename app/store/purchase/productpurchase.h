#pragma once

#include "buyerdata.h"
#include "purchasecheck.h"
#include "screenstate.h"

/// What the signed-in person can do with a product, and how they do it. Until it is known nothing can be bought, and after
/// each purchase it is read again.
///
/// A purchase asks things on its way: `question` names the dialog that is wanted, which gives its answer().
class ProductPurchase : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    /// A course, program or bundle.
    Q_PROPERTY(StoreProduct product READ product WRITE setProduct NOTIFY changed)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(ProductOffer offer READ offer NOTIFY changed)
    /// Of the order that is being paid.
    Q_PROPERTY(OrderPayment payment READ payment NOTIFY changed)
    Q_PROPERTY(ReleaseInfo release READ release NOTIFY changed)
    Q_PROPERTY(AccessExtensionOffer extension READ extension NOTIFY changed)
    Q_PROPERTY(ProductAccess access READ access NOTIFY changed)
    /// What is sold by now in place of what the person has accepted; empty while it is the same.
    Q_PROPERTY(QString termsNote MEMBER m_termsNote NOTIFY changed)
    /// method, buyerData, sellerTerms, payment, inPerson, extension, or empty.
    Q_PROPERTY(QString question MEMBER m_question NOTIFY changed)
    /// Counts them: a dialog that closes late must not answer the next one.
    Q_PROPERTY(int questionNumber MEMBER m_questionNumber NOTIFY changed)
    Q_PROPERTY(BuyerDataStatus buyerData MEMBER m_buyerData NOTIFY changed)
    /// The option that was chosen last, and why it couldn't be had.
    Q_PROPERTY(QString extensionId MEMBER m_extensionId NOTIFY changed)
    Q_PROPERTY(QString extensionFailure MEMBER m_extensionFailure NOTIFY changed)

public:
    ProductPurchase();

    const StoreProduct &product() const { return m_facts.product; }
    void setProduct(const StoreProduct &product);
    const Reading &reading() const { return m_reading; }
    ProductOffer offer() const;
    const Order &openOrder() const { return m_facts.openOrder; }
    const OrderPayment &payment() const { return m_payment; }
    const ReleaseInfo &release() const { return m_facts.release; }
    const AccessExtensionOffer &extension() const { return m_facts.extension; }
    const ProductAccess &access() const { return m_facts.access; }
    const QString &question() const { return m_question; }

    Q_INVOKABLE void reload() { runDetached(load()); }
    /// Does what the main button says.
    Q_INVOKABLE void start();
    Q_INVOKABLE void payInPerson()
    {
        run([this] { return buy("in_person"); });
    }
    Q_INVOKABLE void extend()
    {
        run([this] { return askForTime(); });
    }
    /// Of the dialog for a question: its value, or nothing when it was dismissed.
    Q_INVOKABLE void answer(int questionNumber, const QVariant &value = {});

Q_SIGNALS:
    void answered(const QVariant &value);

private:
    Task<> load();
    /// One flow at a time, whose failure is told. What the person has is read again after it.
    void run(const std::function<Task<>()> &flow);
    Task<> finish(Task<> flow);
    /// Waits for the answer of a dialog.
    Task<QVariant> ask(QString question);
    /// Does something at the backend while the page's buttons wait.
    template <class T> Task<T> working(Task<T> task);

    void show(const PurchaseFacts &facts);
    Task<> follow();
    /// Reads everything anew, and shows it. Gives whether they have the product, and nothing is sold to them.
    Task<bool> refresh();
    /// What the person is told of what they would get, and for how much.
    QJsonObject terms() const;
    Task<> enroll();
    /// Without a method the person chooses it, where they can.
    Task<> buy(QString method = {});
    Task<> pay(OrderPayment payment, QString method, double agreedAmount);
    Task<> askForTime();
    /// Refuses when it isn't what was chosen any more.
    void requireOffered(const ExtensionOption &wanted) const;
    Task<> toggleWatch();
    Task<QString> chooseMethod();
    /// What the institution must know of its buyers, and what they must know of it.
    Task<bool> passGates(bool forMoney);

    PurchaseFacts m_facts;
    StoreProduct m_given; ///< as the page said it, which may be older
    OrderPayment m_payment;
    Reading m_reading;
    QString m_termsNote;
    QString m_question;
    int m_questionNumber = 0;
    BuyerDataStatus m_buyerData;
    QString m_extensionId;
    QString m_extensionFailure;
    bool m_running = false;
    bool m_isWorking = false; ///< the flow waits for the backend, and not for the person
    bool m_hasActed = false; ///< the flow has asked the backend for something
};
