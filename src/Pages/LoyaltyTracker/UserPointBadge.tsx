/*
 * Shows the balance in large digits with the buttons for converting points and for seeing
 * converted codes. As the sheet rises, the animated value moves and shrinks everything at once,
 * until the balance and its unit stand side by side on one line. The place of the two on that line
 * is calculated from the number of digits, not measured. Small layouts use other font sizes,
 * button widths and distances.
 */
import { Animated, StyleSheet, useWindowDimensions } from 'react-native';
import { GAP, inOnePiece, withGaps } from '../../Components/Amount';
import { RadiusButton } from '../../Components/RadiusButton';
import { Text } from '../../Components/Text';
import { useIdentifier } from '../../Components/useIdentifier';
import { GlobalFonts, useColors } from '../../theme';
import { alongRise, useWalletLayout } from './walletLayout';

interface UserPointBadgeProps {
  /** Missing while nobody knows. */
  totalPoints?: number;
  onConvert: () => void;
  /** Missing for a customer who has no codes. */
  onShowCodes?: () => unknown;
  /** Follows the history's sheet on its way up. */
  rise: Animated.Value;
}

/** As a share of the font size. */
const DIGIT_WIDTH = 0.6;
/**
 * The balance moves left by this much while the unit moves right by half of the balance, which
 * keeps the pair centred as a whole.
 */
const HALF_OF_UNIT = 22;
/** Above the high sheet, the buttons stand beside the cup of the level. */
const BESIDE_CUP = 130;

/** The customer's balance. It makes itself small above the risen sheet. */
export function UserPointBadge({ totalPoints, onConvert, onShowCodes, rise }: UserPointBadgeProps) {
  const identify = useIdentifier();
  const { width } = useWindowDimensions();
  const { primary } = useColors();
  const { isSmall } = useWalletLayout();
  const along = alongRise(rise);
  // False on larger layouts, which React Native skips in a list of styles.
  const spacing = isSmall && styles.spaced;
  // Only a missing balance becomes a dash. A balance of 0 is shown as 0.
  const balance = String(totalPoints ?? '–');
  const [fontSize, smallFontSize] = isSmall ? [46, 18] : [86, 32];
  // Above the high sheet, the balance and its unit share a line.
  const gaps = Math.floor((balance.length - 1) / 3);
  // Estimates half the width of the small digits. For 850 on a large layout there is no gap: 32 *
  // (3 * 0.6) / 2 = 28.8. With five digits, one gap is added. The estimate holds only for the
  // given font size, which is why balance and unit ignore the font scaling of the system.
  const halfOfBalance = (smallFontSize * (balance.length * DIGIT_WIDTH + gaps * GAP)) / 2;
  // On a screen 360 wide this gives 230, and from 380 on it stays at 250.
  const buttonWidth = isSmall ? 200 : Math.min(250, width - BESIDE_CUP);
  const above = isSmall ? 0 : 10;
  // The block covers a wide strip of the page, so it lets touches that miss its buttons through to
  // what lies beneath. The number is keyed by the balance and is therefore mounted anew, with a
  // fresh layout, whenever the balance changes.
  return (
    <Animated.View
      pointerEvents="box-none"
      style={[
        styles.block,
        {
          top: along(80, -21),
          width: along(width, width - 123),
          transform: [{ scale: along(1, 1, 1.2) }],
        },
      ]}
    >
      <Animated.View style={{ transform: [{ translateY: along(15, 0) }] }}>
        <Text typography="text16" color="blueGrey" style={spacing}>
          Güncel Bakiyeniz
        </Text>
      </Animated.View>
      <Animated.Text
        key={balance}
        {...inOnePiece(balance)}
        allowFontScaling={false}
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.5}
        style={[
          styles.points,
          spacing,
          {
            color: primary,
            fontSize: along(fontSize, smallFontSize),
            transform: [
              { translateX: along(0, -HALF_OF_UNIT) },
              { translateY: along(0, isSmall ? 0 : -7) },
            ],
          },
        ]}
      >
        {withGaps(balance, along(fontSize * GAP, smallFontSize * GAP))}
      </Animated.Text>
      <Animated.View
        pointerEvents="box-none"
        style={[styles.foot, { transform: [{ translateY: along(-20, -34) }] }]}
      >
        <Animated.Text
          allowFontScaling={false}
          style={[
            styles.unit,
            spacing,
            { fontSize: along(20, 16), transform: [{ translateX: along(0, halfOfBalance) }] },
          ]}
        >
          Puan
        </Animated.Text>
        <RadiusButton
          {...identify('convertPoints')}
          width={buttonWidth}
          style={{ marginTop: above }}
          innerText="Puan Dönüştür"
          disabled={totalPoints !== undefined}
          onPress={onConvert}
        />
        {onShowCodes && (
          <RadiusButton
            {...identify('convertedCodes')}
            width={buttonWidth}
            style={{ marginTop: above + 10 }}
            innerText="Dönüştürülen Kodlar"
            disabled
            isOutlined
            onPress={onShowCodes}
          />
        )}
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  block: { position: 'absolute', alignItems: 'center', paddingVertical: 32 },
  spaced: { padding: 5 },
  points: { ...GlobalFonts.bold },
  foot: { alignItems: 'center' },
  unit: { ...GlobalFonts.semiBold, color: '#2e3a59' },
});
