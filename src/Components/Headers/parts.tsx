/*
 * Supplies what the headers share: the options of a plain header, the arrow with its title, the
 * bank's logo and the slot that holds them. A header function sets the height through
 * `plainHeader` and fills `LeftSlot` with the other pieces. The logo is placed relative to that
 * slot, so it needs the wide one to stand in the middle of the screen.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { goBackOnce } from '../../navigation';
import { useUtilStore } from '../../stores';
import { useColors } from '../../theme';
import { Icon } from '../Icon';
import { Picture } from '../Picture';
import { PressableOpacity } from '../PressableOpacity';
import { ScreenTitle } from '../ScreenTitle';

/**
 * Reads the store directly instead of through a hook, so functions that build options outside of
 * rendering may call it. It does not subscribe to changes.
 */
export const isBankMode = () => useUtilStore.getState().fromTulvarBank;

/** A header without line or shadow. Its title stands in the left slot, beside the arrow. */
export const plainHeader = (height: number) =>
  ({
    headerShown: true,
    headerTitle: '',
    // Screen readers would announce an empty heading.
    headerTitleContainerStyle: { display: 'none' },
    headerStyle: { height, shadowColor: 'transparent', elevation: 0, borderBottomWidth: 0 },
  }) satisfies StackNavigationOptions;

interface BackAndTitleProps {
  title: string;
  onBack?: () => void;
}

/**
 * The default also applies to an `onBack` passed as undefined, so headers can hand on their own
 * optional one. An empty title leaves the arrow alone, without an empty heading.
 */
export function BackAndTitle({ title, onBack = goBackOnce }: BackAndTitleProps) {
  const { darkGreyBlue } = useColors();
  return (
    <>
      <PressableOpacity aria-label="Geri" hitSlop={3} onPress={onBack} style={styles.back}>
        <Icon name="Arrow-2-Right" size={24} strokeWidth={10} color={darkGreyBlue} />
      </PressableOpacity>
      {title !== '' && <HeaderTitle>{title}</HeaderTitle>}
    </>
  );
}

export const HeaderTitle = ({ children }: { children: string }) => (
  <ScreenTitle typography="h3" color="darkGreyBlue" style={styles.title}>
    {children}
  </ScreenTitle>
);

const LOGO_WIDTH = 100;

/** Stands in the middle of the screen, above the arrow and the title. */
export const TulvarBankLogo = ({ bottom }: { bottom: number }) => (
  <Picture
    group="headers"
    name="tulvarBankLogo"
    aria-label="Tulvar Bankası"
    style={[styles.logo, { bottom }]}
  />
);

/**
 * 48 is the sum of the two side margins of 24 and must change with them. On a window of 390 the
 * wide slot measures 342 and its middle lies at 24 + 171 = 195, the middle of the screen.
 */
export function LeftSlot({ children, wide }: React.PropsWithChildren<{ wide?: boolean }>) {
  const { width } = useWindowDimensions();
  return <View style={[styles.left, wide && { width: width - 48 }]}>{children}</View>;
}

/**
 * In `back` the negative margin cancels the padding, so the larger touch area moves nothing beside
 * it. The rotation makes the right arrow point left.
 */
const styles = StyleSheet.create({
  left: { flexDirection: 'row', alignItems: 'center', marginHorizontal: 24 },
  // Room for a finger. Browsers know no `hitSlop`.
  back: { margin: -12, padding: 12, transform: [{ rotate: '180deg' }] },
  title: { marginLeft: 30, flexShrink: 1 },
  logo: {
    position: 'absolute',
    left: '50%',
    marginLeft: -LOGO_WIDTH / 2,
    width: LOGO_WIDTH,
    height: 27,
  },
});
