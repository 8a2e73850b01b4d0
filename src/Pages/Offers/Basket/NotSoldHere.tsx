/*
 * Fills the foot of the basket when the proposal's proposalValid is falsy: it says that the
 * package cannot be bought from here, in the same words that buyProposal uses in its alert. For a
 * health proposal a banner follows, and a press on it opens the address kept in settings.medora.
 * Nothing is stored here; isHealth alone decides whether the banner is drawn.
 */
import { StyleSheet, View } from 'react-native';
import { FOOT } from '../../../Components/FootButton';
import { Icon } from '../../../Components/Icon';
import { PressableOpacity } from '../../../Components/PressableOpacity';
import { Text } from '../../../Components/Text';
import { useIdentifier } from '../../../Components/useIdentifier';
import { openAddress } from '../../../controllers/openAddress';
import { settings } from '../../../settings';
import { useColors } from '../../../theme';
import { NOT_SOLD_HERE } from './buyProposal';

/** In the place of the button for a proposal that somebody else sells. */
export function NotSoldHere({ isHealth }: { isHealth: boolean }) {
  const identify = useIdentifier();
  const { blueGrey } = useColors();
  return (
    <View style={styles.notice}>
      <View style={styles.row}>
        <Icon name="Info" size={20} color={blueGrey} strokeWidth={10} />
        <Text color="blueGrey" style={styles.text}>
          {NOT_SOLD_HERE}
        </Text>
      </View>
      {isHealth && (
        <PressableOpacity
          {...identify('medora')}
          onPress={() => openAddress(settings.medora)}
          style={[styles.row, styles.banner]}
        >
          <View style={styles.text}>
            <Text typography="h2" color="white">
              Medora
            </Text>
            <Text color="white">
              Sağlık Poliçelerinizle ilgili tüm işlemlerinizi Medora uygulaması üzerinden
              yapabilirsiniz.
            </Text>
          </View>
          <Icon name="Arrow-1-Right" size={20} color="white" strokeWidth={10} />
        </PressableOpacity>
      )}
    </View>
  );
}

/**
 * The auto margin pushes the notice down when the column has room to spare. The banner is drawn
 * with row as well, so a change to row moves both lines.
 */
const styles = StyleSheet.create({
  notice: { gap: 16, marginTop: 'auto', paddingTop: 28, paddingBottom: FOOT },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flex: 1, gap: 4 },
  banner: { padding: 16, borderRadius: 12, backgroundColor: '#3ea2fa' },
});
