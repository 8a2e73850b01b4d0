/*
 * Fills a screen in the primary colour with a result: a close button on top, a badge with title
 * and text in the middle, and something at the foot. Result lays all this out;
 * SuccessOrFailComponent only puts a picture in as its foot and passes the rest through. Neither
 * keeps any state, so leaving is up to onCrossPress or its default, goBackOnce.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { goBackOnce } from '../navigation';
import type { PictureGroup, PictureName } from '../theme';
import { useColors } from '../theme';
import { Icon } from './Icon';
import { CloseButton } from './Overlays/CloseButton';
import { Picture } from './Picture';
import { ScreenTitle } from './ScreenTitle';
import { Text } from './Text';
import { useIdentifier } from './useIdentifier';

/**
 * Shared by both components; children stand below the text and scroll with it.
 */
interface ResultProps extends PropsWithChildren {
  iconName: string;
  iconSize?: number;
  /**
   * Shown only together with text: if either of them is empty, the badge and both lines are left
   * out, and the children stand alone.
   */
  title: string;
  text: string;
  /** Leads to the previous screen, if missing. */
  onCrossPress?: () => void;
}

/**
 * The group is a type parameter so that assetName accepts only names from the group given in
 * assetGroup.
 */
interface SuccessOrFailProps<Group extends PictureGroup> extends ResultProps {
  assetGroup: Group;
  assetName: PictureName<Group>;
}

/** Fills the screen with how something ended that the customer has sent. */
export const SuccessOrFailComponent = <Group extends PictureGroup>({
  assetGroup,
  assetName,
  ...result
}: SuccessOrFailProps<Group>) => (
  <Result
    {...result}
    foot={<Picture group={assetGroup} name={assetName} style={styles.picture} />}
  />
);

/** Fills the screen with how something ended, and with what its page wants at the foot. */
export function Result({
  iconName,
  iconSize = 30,
  title,
  text,
  onCrossPress = goBackOnce,
  children,
  foot,
  style,
}: ResultProps & { foot: ReactNode; style?: StyleProp<ViewStyle> }) {
  const identify = useIdentifier();
  // Colours both the page and the icon on its white badge. The caller's style comes later and can
  // change the page's background, but the icon keeps this colour.
  const { primary } = useColors();
  return (
    <SafeAreaView style={[styles.page, { backgroundColor: primary }, style]}>
      <CloseButton {...identify('closeButton')} color="white" onPress={onCrossPress} />
      <ScrollView contentContainerStyle={styles.content}>
        {title !== '' && text !== '' && (
          <>
            <View style={styles.badge}>
              <Icon name={iconName} size={iconSize} color={primary} strokeWidth={15} />
            </View>
            <ScreenTitle typography="h1" color="white" center>
              {title}
            </ScreenTitle>
            <Text typography="h2semiBold" color="white" center>
              {text}
            </Text>
          </>
        )}
        {children}
      </ScrollView>
      {foot}
    </SafeAreaView>
  );
}

/**
 * Growing content centres a short message and still lets a long one scroll. The foot lies outside
 * the scroll view and stays in place. The badge's radius of 48 is half of its 96, which makes it a
 * circle.
 */
const styles = StyleSheet.create({
  page: { flex: 1, padding: 16 },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 16 },
  badge: {
    width: 96,
    height: 96,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 48,
    backgroundColor: 'white',
  },
  picture: { alignSelf: 'center', marginVertical: 16 },
});
