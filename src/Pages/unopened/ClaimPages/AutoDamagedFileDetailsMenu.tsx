/*
 * Shows a menu for the claim on a car. The claim comes with the route, and viewsOf picks the parts
 * of it that get a card leading to their details. Below them stand the vehicle services that have
 * an offer text, each leading into the demand screens. Both groups are drawn by MenuCard.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../Components/Icon';
import { ScrollPageContainer } from '../../../Components/PageContainer';
import { Picture } from '../../../Components/Picture';
import { PressableOpacity } from '../../../Components/PressableOpacity';
import { RequestHead } from '../../../Components/RequestCard';
import { Text } from '../../../Components/Text';
import type { HomeRoutes } from '../../../navigation/routes';
import type { IClaimAllDetails } from '../../../navigation/routes/claimPages';
import { getDemandPolicies, vehicleDemandTypes } from '../../../products/demands';
import { CommonStyles, useColors } from '../../../theme';

type MenuProps = StackScreenProps<HomeRoutes, 'AutoDamagedFileDetailsMenu'>;

/** All that is known about the claim on a car, and the services that may help meanwhile. */
export default function AutoDamagedFileDetailsMenu({ navigation, route }: MenuProps) {
  // May be missing, and then the cards for the claim are left out while the services still show.
  // viewsOf keeps a part when its isThere is truthy, so an empty list of payments, with length 0,
  // gives no card, and neither do 0 replacement days.
  const claim = route.params?.claimDetails;
  return (
    <ScrollPageContainer style={styles.page}>
      <Picture group="PhoneDamageStack" name="carDelivery" style={styles.picture} />
      {claim &&
        viewsOf(claim).map(({ info, title }) => (
          <MenuCard
            key={info}
            title={title}
            claim={claim}
            progress={claim.status}
            onPress={() =>
              navigation.navigate('DamageFileDetails', { claimDetails: claim, info, title })
            }
          />
        ))}
      {vehicleDemandTypes.map((demand) => {
        // The offer texts also act as a filter. Keys 32 and 33 find a title, while another key
        // finds undefined, for which React draws nothing. To offer a further service, add its key
        // to offers.
        const title = offers[demand.key];
        return (
          title && (
            <MenuCard
              key={demand.key}
              title={title}
              claim={claim}
              onPress={() =>
                navigation.navigate('DamageOperationsStack', {
                  screen: 'DamageOperationsPage',
                  params: { policies: getDemandPolicies('VEHICLE'), fromSpecial: true, demand },
                })
              }
            />
          )
        );
      })}
    </ScrollPageContainer>
  );
}

/** Services that may help meanwhile, by their category. */
const offers: Record<number, string> = {
  32: 'Çekici Hizmeti Hakkınız Bulunmakta!',
  33: 'İkame Araç Talebi Hakkınız Bulunmakta!',
};

/** The parts of the record that hold something. */
const viewsOf = (claim: IClaimAllDetails) =>
  [
    {
      info: 'claimDetails' as const,
      title: 'Hasar Dosyası Bilgileri',
      isThere: claim.claimDetails,
    },
    {
      info: 'expertDetails' as const,
      title: 'Eksper/Servis Bilgileri',
      isThere: claim.claimExpertServiceDetails?.expertServiceDetails?.length,
    },
    {
      info: 'claimPaymentDetails' as const,
      title: 'Ödeme Bilgileri',
      isThere: claim.claimExtendedPaymentDetails?.claimAllPaymentDetails?.length,
    },
    {
      info: 'claimAssistanceDetails' as const,
      title: 'İkame Araç Bilgileri',
      isThere: claim.claimAssistanceDetails?.numOfReqDay,
    },
  ].filter(({ isThere }) => isThere);

interface MenuCardProps {
  title: string;
  /**
   * Optional because a service card can be shown without a claim. The label for the file number
   * then stands with nothing after it.
   */
  claim?: IClaimAllDetails;
  /**
   * The status of the whole claim, so the cards for its parts show the same one. Service cards
   * leave it out.
   */
  progress?: string;
  onPress: () => void;
}

/**
 * Draws a card for either group and knows nothing of where it leads: the caller decides that
 * through onPress.
 */
function MenuCard({ title, claim, progress, onPress }: MenuCardProps) {
  // Comes from the theme on render, so the border colour is added beside the static style, which
  // holds only the border's width.
  const { primary } = useColors();
  return (
    <PressableOpacity onPress={onPress} style={[styles.card, { borderBottomColor: primary }]}>
      <RequestHead title={title} progress={progress} />
      <View style={styles.number}>
        <Text typography="h5" color="darkGreyBlue">
          DOSYA NO:{' '}
          <Text typography="h5" color="primary">
            {claim?.claimNumber}
          </Text>
        </Text>
        <Icon name="Arrow-1-Right" size={20} color={primary} strokeWidth={12} />
      </View>
    </PressableOpacity>
  );
}

/**
 * The common card style is spread first, so the padding, gap and border width given here win over
 * its own.
 */
const styles = StyleSheet.create({
  page: { gap: 16 },
  picture: { alignSelf: 'center' },
  card: { ...CommonStyles.card, gap: 6, padding: 16, borderBottomWidth: 6 },
  number: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
