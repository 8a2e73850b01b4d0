/*
 * Fills a page with a centred notice: a picture, a heading, a line of text and a button that is
 * rendered disabled. It takes no props and keeps no state, so each place that shows it looks the
 * same.
 */
import { StyleSheet, View } from 'react-native';
import { goHome } from '../navigation';
import { PageContainer } from './PageContainer';
import { Picture } from './Picture';
import { RadiusButton } from './RadiusButton';
import { Text } from './Text';
import { useIdentifier } from './useIdentifier';

/** Stands in for an area that is not built yet. */
export function ComingSoon() {
  const identify = useIdentifier();
  return (
    <PageContainer>
      <View style={styles.notice}>
        <Picture group="comingSoon" name="comingSoon" style={styles.picture} />
        <Text typography="h1Small" color="darkGreyBlue" center role="heading">
          Bu bölümü hazırlıyoruz
        </Text>
        <Text typography="text16" color="blueGrey" center>
          Çok yakında burada olacak.
        </Text>
        <RadiusButton {...identify('home')} innerText="Ana Sayfa" disabled onPress={goHome} />
      </View>
    </PageContainer>
  );
}

/**
 * The notice needs flex: 1 to take the full height, or justifyContent would have no spare room to
 * centre it in.
 */
const styles = StyleSheet.create({
  notice: { flex: 1, justifyContent: 'center', gap: 16 },
  picture: { alignSelf: 'center', maxWidth: '100%' },
});
