/*
 * Tells the customer that the photo was uploaded and leads on to `DamagePhotos`. It keeps no state
 * and reads nothing from a store or from route params, so it shows the same message however it is
 * reached.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet } from 'react-native';
import { Picture } from '../../../../Components/Picture';
import { StepPage } from '../../../../Components/StepPage';
import { Text } from '../../../../Components/Text';
import type { DamageReportRoutes } from '../../../../navigation/routes/damageReport';

export const PhotoSuccess = ({
  navigation,
}: StackScreenProps<DamageReportRoutes, 'PhotoSuccess'>) => (
  <StepPage onContinue={() => navigation.navigate('DamagePhotos')}>
    <Picture group="VehicleAndHousingDamageStack" name="photoSuccess" style={styles.picture} />
    <Text role="heading" typography="h1" color="darkGreyBlue" center style={styles.title}>
      Fotoğrafınız Başarıyla Yüklendi!
    </Text>
  </StepPage>
);

/**
 * The title is held to 70% of the width, so that a long headline wraps in the middle of the page
 * under the picture.
 */
const styles = StyleSheet.create({
  picture: { alignSelf: 'center', width: 220, height: 220, marginTop: 80, marginBottom: 24 },
  title: { alignSelf: 'center', maxWidth: '70%' },
});
