/*
 * Puts the customer's personal cards and a card for his offers on one scrolling page.
 * useSpecialForMe supplies the policies and the other parts, and SpeciealForMe turns them into
 * cards. While there are no policies, PoliciesNotice stands above and tells whether they are still
 * loading or have failed. The offer card stays at the end in each of these states.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Icon } from '../../Components/Icon';
import { PageContainer } from '../../Components/PageContainer';
import { Picture } from '../../Components/Picture';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { Text } from '../../Components/Text';
import { useIdentifier } from '../../Components/useIdentifier';
import { useOwnPage } from '../../Components/useOwnPage';
import { openArea } from '../../navigation/areas';
import { CommonStyles, GlobalFonts, useColors } from '../../theme';
import { PoliciesNotice } from './PoliciesNotice';
import { SectionTitle } from './SectionTitle';
import { SpeciealForMe } from './SpeciealForMe';
import { useSpecialForMe } from './useSpecialForMe';

/** All of the customer's personal cards, and the way to his offers. */
export default function SpecialForMePage() {
  // The policies are kept apart from the other cards because they serve twice: their number
  // decides about the notice, and they become the servicePart, which is passed after the spread
  // and so wins over a part of that name in it.
  const { policies, cards } = useSpecialForMe();
  const { isOwn } = useOwnPage(undefined);
  // Must stay below the hooks: React needs the same hooks in the same order on each render, also
  // on one that shows nothing.
  if (!isOwn) return null;
  return (
    <PageContainer noHorizontalPadding edges={['bottom']}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        {policies.length === 0 && <PoliciesNotice />}
        <SpeciealForMe {...cards} servicePart={policies} />
        <View>
          <SectionTitle title="TEKLİFLERİM" />
          <OfferCard />
        </View>
      </ScrollView>
    </PageContainer>
  );
}

function OfferCard() {
  const identify = useIdentifier();
  // The chip's background and the icon take the colour as a value, whereas Text takes its name,
  // "primary".
  const { primary } = useColors();
  return (
    <PressableOpacity
      {...identify('offers')}
      style={styles.card}
      onPress={() => openArea('HomeToUserOffers', { screen: 'UserOffers' })}
    >
      <View style={styles.texts}>
        <View style={[styles.chip, { backgroundColor: primary }]}>
          <Text typography="h6" color="white">
            FIRSAT
          </Text>
        </View>
        <Text color="navyBlue" style={styles.title}>
          SİZE ÖZEL TEKLİFLERİMİZ
        </Text>
        <View style={styles.link}>
          <Text typography="h3" color="primary">
            Görüntüle
          </Text>
          <Icon name="Arrow-1-Right" size={16} color={primary} strokeWidth={10} />
        </View>
      </View>
      <Picture group="comingSoon" name="specialForMe" style={styles.picture} />
    </PressableOpacity>
  );
}

/**
 * The page has no horizontal padding of its own, so that a row of cards can reach the screen's
 * edge. What must not touch the edge brings its own margin of 24, as the offer card does.
 */
const styles = StyleSheet.create({
  content: { gap: 24, paddingVertical: 16 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: 24,
    padding: 20,
    ...CommonStyles.card,
  },
  texts: { flex: 1, alignItems: 'flex-start', gap: 12 },
  chip: { paddingHorizontal: 10, paddingVertical: 3, borderRadius: 10 },
  title: { ...GlobalFonts.extraBold, fontSize: 16 },
  link: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  picture: { width: 90, height: 120 },
});
