/*
 * Shows one campaign over the full screen, with its picture as the background. The campaign and
 * the background colour both arrive as route parameters, so whoever navigates here has to supply
 * them; no store is read. While the page has the focus the status bar is light, to be legible on
 * the dimmed picture.
 */
import { useFocusEffect } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import { Image, ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { EndDatePill, StoryLogo, StoryTitle } from '../../../Components/CampaignsModal/StoryParts';
import { CloseButton } from '../../../Components/Overlays/CloseButton';
import { Text } from '../../../Components/Text';
import { useIdentifier } from '../../../Components/useIdentifier';
import { goBackOnce } from '../../../navigation';
import type { HomeRoutes } from '../../../navigation/routes';
import { GlobalFonts } from '../../../theme';

/** A single campaign over the whole screen, with its details as plain text. */
export default function Story({ route }: StackScreenProps<HomeRoutes, 'Story'>) {
  const identify = useIdentifier();
  const { campaign, backgroundColor } = route.params;

  // Tied to the focus and not to mounting, since a stack keeps a page mounted beneath the next
  // one. The returned function puts the dark bar back when the page loses the focus or goes away.
  useFocusEffect(() => {
    StatusBar.setBarStyle('light-content', true);
    return () => StatusBar.setBarStyle('dark-content', true);
  });

  // Later siblings are drawn on top: first the colour, seen until the picture has loaded, then the
  // picture, then half-transparent black, and last the white texts.
  return (
    <View style={[styles.screen, { backgroundColor }]}>
      <Image source={{ uri: campaign.imageUrl }} style={StyleSheet.absoluteFill} />
      <View style={[StyleSheet.absoluteFill, styles.dim]} />
      <SafeAreaView style={styles.screen}>
        <CloseButton
          {...identify('close')}
          color="white"
          onPress={goBackOnce}
          style={styles.close}
        />
        <ScrollView showsVerticalScrollIndicator={false}>
          <EndDatePill campaign={campaign} />
          <StoryLogo campaign={campaign} />
          <StoryTitle>{campaign.header}</StoryTitle>
          <Text center color="white" style={styles.detail}>
            {campaign.detail}
          </Text>
        </ScrollView>
      </SafeAreaView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  dim: { backgroundColor: 'black', opacity: 0.5 },
  close: { margin: 20 },
  detail: {
    marginTop: 20,
    marginHorizontal: 28,
    marginBottom: 24,
    fontSize: 15,
    ...GlobalFonts.bold,
  },
});
