/*
 * Draws a card with a cross, picture, texts, button and optional link in an overlay window. The
 * caller owns the visibility: the component keeps no open state and can only ask to be closed
 * through `setIsVisible(false)`. The cross and the window's own way back share one handler, while
 * the button and the link get the caller's callbacks unchanged. Props not named in the signature
 * form the identifier, from which the card and its controls get theirs.
 */
import { Image, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { OverlayWindow } from '../platform/overlayWindow';
import { type PictureGroup, type PictureName, useNamedPicture } from '../theme';
import { CloseButton } from './Overlays/CloseButton';
import { DialogBox } from './Overlays/DialogBox';
import { dialogTexts, usePhoneWidth } from './Overlays/DialogCard';
import { PressableOpacity } from './PressableOpacity';
import { RadiusButton } from './RadiusButton';
import { Text } from './Text';
import { type Identifier, partOf, region } from './useIdentifier';

/**
 * `Group` ties the two picture props together, so that a name from another group does not compile.
 */
interface WarningModalProps<Group extends PictureGroup> extends Partial<Identifier> {
  visible: boolean;
  /** Told false when the cross closes the modal. */
  setIsVisible: (isVisible: boolean) => void;
  /**
   * Also labels the window. Without it the title still takes up its line, as a single space.
   */
  header?: string;
  text?: string;
  buttonText?: string;
  /** Does not close the modal by itself. */
  onPress?: () => unknown;
  /** The caption of a link under the button. */
  backToMainPage?: string;
  /** Does not close the modal by itself. */
  onBackPress?: () => void;
  /**
   * Called before the modal closes, and also when the window itself asks to go back.
   */
  onCrossPress?: () => void;
  /** Keeps the modal open when the cross is pressed. The cross stays visible. */
  hideCross?: boolean;
  /** Stays when another screen opens. */
  staysInFront?: boolean;
  /**
   * 'OTP' when left out. A group given without `assetName` is searched for 'illustration'.
   */
  asset?: Group;
  assetName?: PictureName<Group>;
}

/** A question or a notice in the middle of a veiled screen. */
export function WarningModal<Group extends PictureGroup = 'OTP'>({
  visible,
  setIsVisible,
  header,
  text,
  buttonText,
  onPress,
  backToMainPage,
  onBackPress,
  onCrossPress,
  hideCross = false,
  staysInFront,
  asset,
  assetName,
  ...identifier
}: WarningModalProps<Group>) {
  // May come back empty; the card is then drawn without a picture.
  const picture = useNamedPicture(asset ?? 'OTP', assetName ?? 'illustration');
  const { height } = useWindowDimensions();
  const phoneWidth = usePhoneWidth();
  // A phone width of 400 puts the card 150 from the top and makes it 280 wide. In a window 800
  // high it may grow to 626, which keeps 24 free below; longer content scrolls inside it.
  const top = phoneWidth / 2 - 50;

  // The caller hears of the press first, whatever `hideCross` says, and only then is the modal
  // asked to close.
  const pressCross = () => {
    onCrossPress?.();
    if (!hideCross) setIsVisible(false);
  };

  // The `!!` before the link's caption matters: an empty string would otherwise be rendered
  // itself, and React Native allows no text outside a `Text`.
  return (
    <OverlayWindow isOpen={visible} staysInFront={staysInFront} label={header} onBack={pressCross}>
      <View style={styles.backdrop}>
        <View {...region(identifier)} style={styles.veil}>
          <DialogBox
            style={[
              styles.card,
              { width: phoneWidth * 0.7, marginTop: top, maxHeight: height - top - 24 },
            ]}
          >
            <CloseButton
              {...partOf(identifier, 'Close')}
              onPress={pressCross}
              style={styles.cross}
            />
            <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
              {picture && <Image source={picture} resizeMode="contain" style={styles.picture} />}
              <Text center style={styles.header}>{`${header ?? ''} `}</Text>
              <Text typography="h4" center style={styles.text}>
                {text}
              </Text>
              <RadiusButton
                disabled
                innerText={buttonText}
                onPress={onPress}
                {...partOf(identifier, 'ProceedButton')}
              />
              {!!backToMainPage && (
                <PressableOpacity
                  role="button"
                  hitSlop={13}
                  onPress={onBackPress}
                  {...partOf(identifier, 'BackButton')}
                  style={styles.back}
                >
                  <Text
                    center
                    style={[styles.header, styles.backText]}
                  >{` ${backToMainPage} `}</Text>
                </PressableOpacity>
              )}
            </ScrollView>
          </DialogBox>
        </View>
      </View>
    </OverlayWindow>
  );
}

/**
 * `flexGrow: 0` keeps the card as low as its content. `backText` must follow `header` in the
 * link's style list, as it overrides the title's margin and font size. The shadow values serve
 * iOS, `elevation` serves Android.
 */
const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: 'rgba(255,255,255,0.8)' },
  veil: { flex: 1, backgroundColor: 'rgba(100,100,100,0.8)' },
  card: {
    alignSelf: 'center',
    paddingTop: 10,
    shadowColor: '#000',
    shadowOffset: { width: 0, height: 5 },
    shadowOpacity: 0.36,
    shadowRadius: 6.68,
    elevation: 11,
  },
  cross: { marginRight: 8 },
  scroll: { flexGrow: 0 },
  content: { alignItems: 'center', paddingHorizontal: 16, paddingBottom: 40 },
  picture: { width: '100%', height: 130 },
  header: { ...dialogTexts.title, marginTop: 20 },
  text: { ...dialogTexts.message, marginVertical: 20 },
  back: { marginTop: 20 },
  backText: { marginTop: 0, fontSize: 14 },
});
