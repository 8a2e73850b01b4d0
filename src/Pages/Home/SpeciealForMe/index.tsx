import { ScrollView, StyleSheet, View } from 'react-native';
import { type ICampaign, type IPolicy, useContact } from '../../../stores';
import { SectionTitle } from '../SectionTitle';
import { CampaignApprovalCard } from './CampaignApprovalCard';
import { CampaingCard } from './CampaingCard';
import { KMNotificationCard } from './KMNotificationCard';
import { renewalOffer, serviceOffers, voucherOffer } from './offers';
import { RenewalCard } from './RenewalCard';
import { ServiceCard } from './ServiceCard';

interface SpeciealForMeProps {
  showHeader?: boolean;
  /** Campaigns of the customer's own page. They have no cards yet. */
  campaignPart: ICampaign[];
  /** Active policies in their renewal period. */
  renewalPart: IPolicy[];
  /** Policies whose services are offered. */
  servicePart: IPolicy[];
  /** Usage-based casco policies whose mileage is due. */
  kmNotificationPart: IPolicy[];
  /** Whether the customer consented to be contacted. */
  campaignApprovalPart?: boolean;
}

/** What the app can do for this customer now, a card for each. */
export function SpeciealForMe({
  showHeader = false,
  renewalPart,
  servicePart,
  kmNotificationPart,
  campaignApprovalPart = false,
}: SpeciealForMeProps) {
  const { campaignList } = useContact();
  const voucher = voucherOffer(campaignList ?? []);
  return (
    <View>
      {showHeader && <SectionTitle title="BANA ÖZEL" />}
      <ScrollView horizontal contentContainerStyle={styles.cards}>
        {!campaignApprovalPart && <CampaignApprovalCard />}
        {kmNotificationPart.map((policy) => (
          <KMNotificationCard key={nameOf(policy)} policy={policy} />
        ))}
        {voucher && <CampaingCard {...voucher} />}
        {renewalPart.map((policy) => {
          const offer = renewalOffer(policy);
          return offer && <RenewalCard key={nameOf(policy)} policy={policy} offer={offer} />;
        })}
        {servicePart.flatMap(serviceOffers).map((offer) => (
          <ServiceCard key={`${nameOf(offer.policy)} ${offer.service.title}`} {...offer} />
        ))}
      </ScrollView>
    </View>
  );
}

const nameOf = ({ policyNumber, renewalNumber }: IPolicy) => `${policyNumber}/${renewalNumber}`;

const styles = StyleSheet.create({
  cards: { gap: 12, paddingHorizontal: 24, paddingTop: 4, paddingBottom: 16 },
});
