/*
 * Tells the customer that a photo was uploaded, with a picture and a heading above one button. It
 * keeps no state and reads nothing from the route.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';
import { PageContainer } from '../../../Components/PageContainer';
import { Picture } from '../../../Components/Picture';
import { RadiusButton } from '../../../Components/RadiusButton';
import { Text } from '../../../Components/Text';
import type { DamageReportRoutes } from '../../../navigation/routes/damageReport';

export const PhotoSuccess = ({
  navigation,
}: StackScreenProps<DamageReportRoutes, 'PhotoSuccess'>) => (
  <PageContainer>
    <View style={styles.content}>
      <Picture group="VehicleAndHousingDamageStack" name="photoSuccess" style={styles.picture} />
      <Text role="heading" typography="h1" color="darkGreyBlue" center style={styles.title}>
        Fotoğrafınız Başarıyla Yüklendi!
      </Text>
    </View>
    <RadiusButton
      innerText="Devam"
      disabled
      onPress={() => navigation.navigate('DamagePhotos')}
      style={styles.button}
    />
  </PageContainer>
);

/**
 * The content takes all the height that the button leaves, which holds the button at the foot of
 * the page. The padding of 20% is measured against the width of the parent, not its height, and
 * the title wraps at 70% of the width.
 */
const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', gap: 24, paddingTop: '20%' },
  picture: { width: 220, height: 220 },
  title: { maxWidth: '70%' },
  button: { marginVertical: 24 },
});
