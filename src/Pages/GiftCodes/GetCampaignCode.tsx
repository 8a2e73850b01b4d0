/*
 * Shows one voucher on an orange page, in the form whose code is covered until it is rubbed free.
 * The voucher comes with the route and is handed on unchanged; rubbing, reporting and copying are
 * left to ScratchCardComponent.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CloseButton } from '../../Components/Overlays/CloseButton';
import { ScreenTitle } from '../../Components/ScreenTitle';
import { Text } from '../../Components/Text';
import { useIdentifier } from '../../Components/useIdentifier';
import { useOwnPage } from '../../Components/useOwnPage';
import { goBackOnce } from '../../navigation';
import type { IGiftCodeCampaign } from '../../stores';
import { ORANGE, ScratchCardComponent } from './ScratchCardComponent';

interface GetCampaignCodeProps {
  /**
   * The whole voucher travels in the params, so the page does not look it up in the store.
   */
  route: { params: { campaign: IGiftCodeCampaign } };
}

/** Where a customer rubs the code of his gift voucher free. */
export default function GetCampaignCode({ route }: GetCampaignCodeProps) {
  const identify = useIdentifier();
  const { top, bottom } = useSafeAreaInsets();
  const { isOwn } = useOwnPage(route.params);
  // Comes after all hooks, which must run at each render, and before the code is drawn.
  if (!isOwn) return null;
  // The insets pad the content and not the page, so the orange reaches behind the system bars. A
  // bottom inset of 34 gives 58 points of room below the ticket.
  return (
    <ScrollView
      bounces={false}
      showsVerticalScrollIndicator={false}
      style={styles.page}
      contentContainerStyle={{ paddingTop: top, paddingBottom: bottom + 24 }}
    >
      <CloseButton
        {...identify('close')}
        size={35}
        color="white"
        onPress={goBackOnce}
        style={styles.close}
      />
      <ScreenTitle typography="h1" color="white" center>
        KAZI KAZAN
      </ScreenTitle>
      <Text typography="text16" color="white" center style={styles.text}>
        Size özel Mavuro indirimini kazanmak için hemen kuponun altındaki alanı kazıyınız.
      </Text>
      <ScratchCardComponent campaign={route.params.campaign} detailed used={false} />
    </ScrollView>
  );
}

/**
 * The notches of the ticket are painted in the same ORANGE; another page colour would make them
 * show as discs.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ORANGE },
  close: { margin: 16 },
  text: { marginHorizontal: 32, marginTop: 12, marginBottom: 24 },
});
