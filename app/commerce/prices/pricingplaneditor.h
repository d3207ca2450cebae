#pragma once

#include "extensionsettings.h"
#include "formrow.h"
#include "paymentways.h"
#include "pricingplan.h"
#include "rows.h"
#include "screenstate.h"

#include <QUuid>

/// The form of a pricing plan.
class PricingPlanEditorState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    /// Without an id a new one is made.
    Q_PROPERTY(PricingPlan plan MEMBER m_plan REQUIRED)
    Q_PROPERTY(QString name MEMBER m_name NOTIFY changed)
    Q_PROPERTY(QString description MEMBER m_description NOTIFY changed)
    Q_PROPERTY(QString modality MEMBER m_modality NOTIFY changed)
    Q_PROPERTY(QString accessValue MEMBER m_accessValue NOTIFY changed)
    Q_PROPERTY(QString accessUnit MEMBER m_accessUnit NOTIFY changed)
    Q_PROPERTY(QString price MEMBER m_price NOTIFY changed)
    /// The stored prices are asked anew in another one.
    Q_PROPERTY(QString currency MEMBER m_currency WRITE setCurrency NOTIFY changed)
    /// That nobody could pay it in that one; may be empty.
    Q_PROPERTY(QString currencyNote READ currencyNote NOTIFY changed)

    // How students get more time. It can't be changed before it is read.
    Q_PROPERTY(bool extensionEnabled MEMBER m_extensionEnabled WRITE setExtensionEnabled NOTIFY changed)
    Q_PROPERTY(QAbstractItemModel *options READ options CONSTANT)
    Q_PROPERTY(bool canAddOption READ canAddOption NOTIFY changed)
    Q_PROPERTY(bool canRemoveOption READ canRemoveOption NOTIFY changed)
    Q_PROPERTY(bool hasFreeOption READ hasFreeOption NOTIFY changed)
    Q_PROPERTY(QString freeMode MEMBER m_freeMode NOTIFY changed)
    Q_PROPERTY(QString daysBefore MEMBER m_daysBefore NOTIFY changed)
    Q_PROPERTY(QString daysAfter MEMBER m_daysAfter NOTIFY changed)
    Q_PROPERTY(QString freeLimit MEMBER m_freeLimit NOTIFY changed)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)

    Q_PROPERTY(bool unsaved READ isUnsaved NOTIFY changed)

    // What is wrong with a field, since it was last saved.
    Q_PROPERTY(bool tried MEMBER m_tried NOTIFY changed)
    Q_PROPERTY(QString nameProblem READ nameProblem NOTIFY changed)
    Q_PROPERTY(QString accessProblem READ accessProblem NOTIFY changed)
    Q_PROPERTY(QString priceProblem READ priceProblem NOTIFY changed)

    /// As {text, value}.
    Q_PROPERTY(QVariantList modalities READ modalities CONSTANT)
    Q_PROPERTY(QVariantList accessUnits READ accessUnits CONSTANT)
    Q_PROPERTY(QVariantList currencies READ currencies CONSTANT)
    Q_PROPERTY(Action saving READ saving NOTIFY changed)

public:
    /// Fills the form, once `plan` is there.
    Q_INVOKABLE void start();
    Q_INVOKABLE void loadOptions();
    Q_INVOKABLE void save();

    Q_INVOKABLE void addOption();
    Q_INVOKABLE void removeOption(const QString &id);
    Q_INVOKABLE void changeOption(ExtensionOptionRow row, const QVariantMap &changes = {});
    /// Why a price can't be taken; empty when it can.
    Q_INVOKABLE QString problemOfPrice(const QString &text) const;

    void setCurrency(const QString &currency);
    void setExtensionEnabled(bool enabled);
    QAbstractItemModel *options() { return &m_options; }
    int optionCount() const { return int(m_options.all().size()); }
    bool canAddOption() const { return optionCount() < 8; }
    /// One has to stay as long as access can be extended.
    bool canRemoveOption() const { return optionCount() > 1; }
    bool hasFreeOption() const { return hasFreeOptionRow(m_options.all()); }
    const Reading &reading() const { return m_reading; }
    bool isUnsaved() const { return !m_row.changes(typed()).isEmpty() || !m_extension.changes(typedExtension()).isEmpty(); }
    QString currencyNote() const;
    QString nameProblem() const;
    QString accessProblem() const;
    QString priceProblem() const { return m_tried ? problemOfPrice(m_price) : QString(); }
    QVariantList modalities() const;
    QVariantList accessUnits() const;
    QVariantList currencies() const;
    const Action &saving() const { return m_saving; }

Q_SIGNALS:
    void saved();

private:
    Task<> write();
    Task<> change();
    Task<> readAgain();
    void show(const PricingPlan &now);
    void showExtension(const PlanExtensionSettings &now);
    void findSentOptions(const QList<ExtensionOption> &stored);
    /// What stands in the form.
    QJsonObject typed() const;
    QJsonObject typedExtension() const;
    bool hasTypedPrices() const;
    /// How a stored price stands in the form: it says nothing of another currency.
    QString shownPrice(double stored) const;

    PricingPlan m_plan;
    const QString m_newId = QUuid::createUuid().toString(QUuid::WithoutBraces); ///< of what is made, also when it is tried again
    QString m_name, m_description, m_modality = "elearning", m_accessValue = "1", m_accessUnit = "months", m_price = "0",
                                   m_currency = "USD";
    bool m_extensionEnabled = false;
    QString m_freeMode = "approval", m_daysBefore = "30", m_daysAfter = "7", m_freeLimit = "1";
    Rows<ExtensionOptionRow> m_options;
    QList<ExtensionOptionRow> m_sentOptions; ///< the new ones that were sent last
    QHash<QString, QString> m_typedPrices; ///< in the plan's own currency while another one is chosen, by option
    PlanExtensionSettings m_storedSettings;
    FormRow m_row{{{"access_value", "access_unit"}}};
    FormRow m_extension;
    bool m_otherCurrency = false; ///< the prices were typed in the one before
    Reading m_opening;
    Reading m_reading;
    Reading m_beginning; ///< of what the institution takes
    std::optional<TakenCurrencies> m_taken;
    Action m_saving;
    bool m_tried = false;
};
