/*
 * Turns the policy lists handed in and the campaigns in the contact store into one horizontal row
 * of cards. The offer functions decide what a policy or the voucher list is worth showing and give
 * undefined where there is nothing, and this component wraps the rest in card elements. The order
 * of the array is the order on the screen, from the missing consent through mileage, voucher and
 * renewals to services.
 */
import { isValidElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { type ICampaign, type IPolicy, useContact } from '../../../stores';
import { SectionTitle } from '../SectionTitle';
import { CampaignApprovalCard } from './CampaignApprovalCard';
import { CampaingCard } from './CampaingCard';
import { CARD_GAP, CARD_WIDTH } from './Card';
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
  const voucher = voucherOffer(campaignList);
  // A condition that fails leaves false or undefined in the array, and the filter at the end drops
  // these. The words before the policy name in the keys keep apart the cards of one policy that
  // has both a mileage and a renewal card.
  const cards = [
    !campaignApprovalPart && <CampaignApprovalCard key="consent" />,
    ...kmNotificationPart.map((policy) => (
      <KMNotificationCard key={`mileage ${nameOf(policy)}`} policy={policy} />
    )),
    voucher && <CampaingCard key="voucher" {...voucher} />,
    ...renewalPart.map((policy) => {
      const offer = renewalOffer(policy);
      return (
        offer && <RenewalCard key={`renewal ${nameOf(policy)}`} policy={policy} offer={offer} />
      );
    }),
    ...servicePart
      .flatMap(serviceOffers)
      .map((offer) => (
        <ServiceCard key={`${offer.service.title} ${nameOf(offer.policy)}`} {...offer} />
      )),
  ].filter((card) => isValidElement(card));
  // Without cards the heading must go too, even with showHeader set.
  if (cards.length === 0) return null;

  // The list is told where each card lies instead of measuring it: the card at index 2 begins at
  // 24 plus twice the width and gap. A card of another width would put these offsets out.
  return (
    <View>
      {showHeader && <SectionTitle title="BANA ÖZEL" />}
      <FlatList
        horizontal
        data={cards}
        keyExtractor={({ key }) => String(key)}
        renderItem={({ item }) => item}
        getItemLayout={(_, index) => ({
          length: CARD_WIDTH + CARD_GAP,
          offset: MARGIN + (CARD_WIDTH + CARD_GAP) * index,
          index,
        })}
        initialNumToRender={4}
        windowSize={7}
        contentContainerStyle={styles.cards}
      />
    </View>
  );
}

const nameOf = ({ policyNumber, renewalNumber }: IPolicy) => `${policyNumber}/${renewalNumber}`;

const MARGIN = 24;

/**
 * The layout counts a gap after the last card as well, so the right padding is smaller by that
 * gap.
 */
const styles = StyleSheet.create({
  cards: { paddingLeft: MARGIN, paddingRight: MARGIN - CARD_GAP, paddingTop: 4, paddingBottom: 16 },
});
