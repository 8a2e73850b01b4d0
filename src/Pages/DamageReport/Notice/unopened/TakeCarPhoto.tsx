/*
 * Frames the place of a car photo with a coloured bar above and two buttons below. The bar is
 * drawn by the screen itself, with a logo and a cross that goes back to the previous screen.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';
import { CloseButton } from '../../../../Components/Overlays/CloseButton';
import { Picture } from '../../../../Components/Picture';
import { RadiusButton } from '../../../../Components/RadiusButton';
import type { DamageReportRoutes } from '../../../../navigation/routes/damageReport';
import { CommonStyles, useColors } from '../../../../theme';

/** Stands around a photo of the damaged car. There is none yet to take anew. */
export function TakeCarPhoto({ navigation }: StackScreenProps<DamageReportRoutes, 'TakeCarPhoto'>) {
  // The theme colour is known only during render, so it is added to the static bar style in an
  // array and cannot move into the style sheet. The same colour is used for the caption on the
  // white button, which keeps it readable there.
  const { primary } = useColors();
  return (
    <View style={styles.page}>
      <View style={[styles.bar, { backgroundColor: primary }]}>
        <Picture group="RequestCreated" name="logo" style={styles.logo} />
        <CloseButton color="white" onPress={navigation.goBack} style={styles.cross} />
      </View>
      <View style={styles.buttons}>
        <RadiusButton
          innerText="Tekrar Çek"
          disabled
          width={150}
          backGroundColor="white"
          color={primary}
          style={CommonStyles.shadow}
        />
        <RadiusButton
          innerText="Yükle"
          disabled
          width={150}
          onPress={() => navigation.navigate('PhotoSuccess')}
        />
      </View>
    </View>
  );
}

/**
 * `flex: 1` together with `space-between` holds the bar at the top and the buttons at the bottom.
 * Without the full height both would sit directly under each other, and the middle would not stay
 * free.
 */
const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'space-between', paddingVertical: 48, backgroundColor: 'white' },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 65,
    paddingHorizontal: 24,
  },
  logo: { width: 120, height: 40 },
  cross: { alignSelf: 'center' },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: 16 },
});
