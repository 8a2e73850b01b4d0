/*
 * Shows two tiles side by side and opens what belongs to the one that is pressed. Agencies are a
 * screen of this navigator, while auto services lead out to a web address from the settings. Both
 * tiles come from one list, so they are logged and drawn alike, and a further tile needs only a
 * further entry.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';
import { ScrollPageContainer } from '../../Components/PageContainer';
import { Picture } from '../../Components/Picture';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { Prompt } from '../../Components/Prompt';
import { Text } from '../../Components/Text';
import { useIdentifier } from '../../Components/useIdentifier';
import { fireBaseController } from '../../controllers/fireBaseController';
import { openAddress } from '../../controllers/openAddress';
import type { NearestRoutes } from '../../navigation/routes/nearest';
import { settings } from '../../settings';
import { CommonStyles } from '../../theme';

/** What can be looked for. The insurer's own web page knows the garages. */
export function TheNearest({ navigation }: StackScreenProps<NearestRoutes, 'TheNearest'>) {
  const identify = useIdentifier();
  // `as const` keeps the picture names as literal types instead of plain strings, so the compiler
  // can check them where they are used. The label is also the key of its tile and has to differ
  // from the others.
  const tiles = [
    { picture: 'acente', label: 'Acente', open: () => navigation.navigate('Agency') },
    {
      picture: 'otoServis',
      label: 'Oto Servis',
      open: () => openAddress(settings.sites.damageCenter),
    },
  ] as const;

  return (
    <ScrollPageContainer style={styles.page}>
      <Prompt>Görüntülemek istediğiniz en yakın kurumu seçiniz.</Prompt>
      <View style={styles.tiles}>
        {tiles.map(({ picture, label, open }) => (
          <PressableOpacity
            key={label}
            {...identify(picture)}
            onPress={() => {
              // Logged before opening, as the second tile may take the customer out of the app.
              // The detail is the label as it is shown, so a change of the wording changes what is
              // logged as well.
              fireBaseController().logEvents('closest_institution_click', { detail: label });
              open();
            }}
            style={styles.tile}
          >
            <Picture group="TheNearest" name={picture} style={styles.picture} />
            <Text typography="h3" color="darkGreyBlue" center>
              {label}
            </Text>
          </PressableOpacity>
        ))}
      </View>
    </ScrollPageContainer>
  );
}

const styles = StyleSheet.create({
  page: { gap: 28, paddingBottom: 40 },
  tiles: { flexDirection: 'row', gap: 16 },
  tile: {
    ...CommonStyles.card,
    flex: 1,
    alignItems: 'center',
    gap: 12,
    paddingVertical: 20,
    paddingHorizontal: 8,
  },
  picture: { width: '90%', height: 110 },
});
