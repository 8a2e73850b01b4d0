/*
 * Lists the vouchers from the contact store, one ticket for each, under a close button that stays
 * in place while the list scrolls. The tickets are drawn in their listed form, so no code can be
 * rubbed free here; that happens on the page of a single voucher.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { CloseButton } from '../../Components/Overlays/CloseButton';
import { PageContainer } from '../../Components/PageContainer';
import { ScreenTitle } from '../../Components/ScreenTitle';
import { useIdentifier } from '../../Components/useIdentifier';
import { useOwnPage } from '../../Components/useOwnPage';
import { goBackOnce } from '../../navigation';
import { useContact } from '../../stores';
import { ScratchCardComponent } from './ScratchCardComponent';

/** The customer's gift vouchers, also those that have run out. */
export default function CampaignCodeCards() {
  // The hooks stand above the early return, so that their order is the same at each render.
  const identify = useIdentifier();
  const { campaignList } = useContact();
  const { isOwn } = useOwnPage(undefined);
  // Nothing of the vouchers is drawn unless the page counts as the customer's own.
  if (!isOwn) return null;
  return (
    <PageContainer noHorizontalPadding>
      <CloseButton {...identify('close')} onPress={goBackOnce} style={styles.close} />
      <ScrollView showsVerticalScrollIndicator={false}>
        <ScreenTitle typography="h1" color="darkGreyBlue" center>
          HEDİYE ÇEKLERİ
        </ScreenTitle>
        {campaignList.map((campaign, position) => (
          <View key={campaign.campaignCode} style={styles.card}>
            <ScratchCardComponent
              campaign={campaign}
              detailed={false}
              used={false}
              position={position}
            />
          </View>
        ))}
      </ScrollView>
    </PageContainer>
  );
}

const styles = StyleSheet.create({ close: { margin: 16 }, card: { marginVertical: 24 } });
