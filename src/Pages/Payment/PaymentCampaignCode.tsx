/*
 * Loads the campaigns for a purchase once and shows them in a folding card, where the customer
 * picks one and types a code if that campaign is a coded one. The selection belongs to the parent:
 * choosing and typing both pass a whole new selection up, and only the fold and the loaded list
 * are state here. usePaymentCampaigns decides by product and payment type whether to ask at all,
 * and while its list is empty the card is not drawn.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ChoiceField } from '../../Components/ChoiceField';
import { FoldingCard } from '../../Components/FoldingCard';
import { RadiusButton } from '../../Components/RadiusButton';
import { TextInputHoveringLabel } from '../../Components/TextInputHoveringLabel';
import { useProductIdentifier } from '../../Components/useIdentifier';
import { isOneOf, products } from '../../products';
import { DEFAULT_SALES_CHANNEL } from '../../services/agencyAndChannel';
import { getPaymentCampaigns, type IPaymentCampaign } from '../../services/payment';
import type { InsurerKey, IPaymentInfo } from '../../stores';
import { awaited, useArea } from '../../stores/areas';

/** The campaign that the customer applies. */
export interface ISelectedCampaign extends IPaymentCampaign {
  /** What he typed. */
  campaignCode: string;
}

/**
 * Builds a fresh object at each call, nested ones included, so that no two selections share one.
 */
export const noCampaign = (): ISelectedCampaign => ({
  campaignSale: { value: '' },
  codedCampaign: false,
  campaignCode: '',
  asItCame: { campaignSale: { extCode: '', id: 0, value: '' } },
});

interface PaymentCampaignCodeProps {
  selectedCampaign: ISelectedCampaign;
  setSelectedCampaign: (campaign: ISelectedCampaign) => void;
  /** Prices the proposal with the selected campaign. */
  onApply: () => unknown;
  productInfo: {
    paymentType: IPaymentInfo['type'];
    productExtCode: number;
    /** The customer's TCKN. */
    nationalId: string;
    proposalNumber: InsurerKey;
    /** Of the payment's revision. */
    renewalNumber: string;
  };
}

/** The campaigns that the insurer offers for this purchase. Draws nothing where there are none. */
export function PaymentCampaignCode({
  selectedCampaign,
  setSelectedCampaign,
  onApply,
  productInfo,
}: PaymentCampaignCodeProps) {
  const identify = useProductIdentifier();
  const campaigns = usePaymentCampaigns(productInfo);
  const [isOpen, setIsOpen] = useState(false);
  const toggle = () => setIsOpen(!isOpen);
  // Has to stand after the hooks, which React needs in the same order at each render. The list is
  // empty at first, so the card appears only when an answer has come.
  if (campaigns.length === 0) return null;

  // A listed campaign has no campaignCode, so the typed one is carried over. It survives a change
  // to a campaign whose code field is hidden, too.
  const choose = (campaign: IPaymentCampaign) =>
    setSelectedCampaign({ ...campaign, campaignCode: selectedCampaign.campaignCode });
  return (
    <FoldingCard
      icon="Campaign"
      title="Kampanya Kodunuz Var mı?"
      isOpen={isOpen}
      onToggle={toggle}
      identifier={identify('campaignArrow')}
    >
      <ChoiceField
        control="campaign"
        label="Kampanya"
        value={selectedCampaign.campaignSale.value}
        choices={campaigns.map((campaign, position) => ({
          key: String(position),
          value: campaign.campaignSale.value,
          campaign,
        }))}
        onChoose={({ campaign }) => choose(campaign)}
      />
      {selectedCampaign.codedCampaign && (
        <TextInputHoveringLabel
          {...identify('campaignCode')}
          label="Kampanya Kodu"
          value={selectedCampaign.campaignCode}
          onChangeText={(campaignCode) =>
            setSelectedCampaign({ ...selectedCampaign, campaignCode })
          }
          autoCapitalize="none"
          autoCorrect={false}
        />
      )}
      <RadiusButton
        {...identify('applyCampaign')}
        innerText="Uygula"
        disabled
        onPress={() => {
          toggle();
          return onApply();
        }}
        isOutlined
        style={{ marginTop: 20 }}
      />
    </FoldingCard>
  );
}

function usePaymentCampaigns({
  paymentType,
  productExtCode,
  nationalId,
  proposalNumber,
  renewalNumber,
}: PaymentCampaignCodeProps['productInfo']) {
  const [campaigns, setCampaigns] = useState<IPaymentCampaign[]>([]);
  const area = useArea();
  // As an effect event it reads the current props and area without being a dependency, so the
  // effect below can run on mount alone.
  const ask = useEffectEvent(async () => {
    const isHousingRenewal =
      productExtCode === products.housing.extCode && paymentType === 'renewal';
    // Housing has campaigns when it is bought but not when it is renewed: 732 with 'renewal' gives
    // an empty list without a request.
    if (!isOneOf('withCampaigns', productExtCode) || isHousingRenewal) return [];
    // These products ask without the numbers of a proposal: 722 sends null for both, while 701
    // sends '870' and '02'.
    const isFree = isOneOf('withSameCampaigns', productExtCode);
    return awaited(
      () =>
        getPaymentCampaigns({
          nationalId,
          policyType: String(productExtCode),
          salesChannel: DEFAULT_SALES_CHANNEL,
          proposalNumber: isFree ? null : proposalNumber,
          revisionNumber: isFree ? null : renewalNumber,
        }),
      area,
    );
  });
  useEffect(() => {
    // Asked once: a price that changes later does not change them. Without any, the payment goes on.
    ask().then(setCampaigns, () => undefined);
  }, []);
  return campaigns;
}
