/*
 * Builds navigator options for the steps of a purchase: back arrow and title, with a progress bar
 * and its labels beneath. Everything is placed in the header's left slot, which is stretched to
 * the width of the window so that the band can span the screen. The extended variant changes just
 * the back action, and checks whether its route is in reach at the moment of the press.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import { StyleSheet, useWindowDimensions, View, type ViewProps } from 'react-native';
import { go, isInReach } from '../../navigation';
import { goOn } from '../../navigation/areas';
import { legible, useColors } from '../../theme';
import { Text } from '../Text';
import Wizard from '../Wizard';
import { BackAndTitle, isBankMode, LeftSlot, plainHeader, TulvarBankLogo } from './parts';

/** The header of a purchase's steps: under the title, how far the customer has come. */
export function HeaderWithProgressArray(
  title: string,
  step: number,
  progressArray: string[],
  onBack?: () => void,
): StackNavigationOptions {
  // Read once for both height and content, so the two agree. With the logo the header is 20
  // higher, 190 instead of 170, which matches the larger top padding of `belowLogo`. A later
  // change in the store shows when the options are built again.
  const showsBank = isBankMode();
  return {
    ...plainHeader(showsBank ? 190 : 170),
    headerLeft: () => (
      <WholeWidth style={showsBank && styles.belowLogo}>
        <LeftSlot wide>
          {showsBank && <TulvarBankLogo bottom={40} />}
          <BackAndTitle title={title} onBack={onBack} />
        </LeftSlot>
        <OptionalProgressHeader progressArray={progressArray} step={step} />
      </WholeWidth>
    ),
  };
}

/** Its arrow leads to a route of its own, or where there is none out of the whole purchase. */
export const HeaderWithProgressArrayExtended = (
  title: string,
  step: number,
  progressArray: string[],
  goto: keyof ReactNavigation.RootParamList,
) =>
  HeaderWithProgressArray(title, step, progressArray, () => (isInReach(goto) ? go(goto) : goOn()));

/**
 * The width is set from the window and follows it when the device is turned. The caller's style
 * comes last, so `belowLogo` can replace the padding of `left`.
 */
function WholeWidth({ style, ...props }: ViewProps) {
  const { width } = useWindowDimensions();
  return <View {...props} style={[styles.left, { width }, style]} />;
}

interface OptionalProgressHeaderProps {
  /**
   * The labels serve as React keys too, so no two may be the same.
   */
  progressArray: string[];
  /**
   * Counts from zero for the labels: with three of them, 1 marks the second. A step outside the
   * list marks none.
   */
  step: number;
}

export function OptionalProgressHeader({ progressArray, step }: OptionalProgressHeaderProps) {
  const { primary } = useColors();
  return (
    <View style={styles.band}>
      <View style={styles.bar}>
        <Wizard steps={progressArray.length} progress={step} />
      </View>
      <View style={styles.labels}>
        {progressArray.map((label, position) => (
          <Text
            key={label}
            center
            aria-current={position === step ? 'step' : undefined}
            style={[styles.label, position === step && [styles.current, { color: primary }]]}
          >
            {label}
          </Text>
        ))}
      </View>
    </View>
  );
}

/**
 * The bar takes 29 of the band's 70 with its margin, which leaves 41 for the labels.
 */
const styles = StyleSheet.create({
  left: { alignItems: 'flex-start', paddingTop: 20 },
  belowLogo: { paddingTop: 40 },
  band: { height: 70, width: '100%', marginTop: 20, backgroundColor: 'white' },
  bar: { height: 9, marginBottom: 20 },
  labels: { flexDirection: 'row', justifyContent: 'space-around' },
  label: { width: 70, color: legible('rgb(169, 172, 195)'), fontWeight: '500' },
  current: { fontWeight: '700' },
});
