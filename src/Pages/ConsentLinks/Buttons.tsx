/*
 * Gives both consent pages the same foot: a button to go on, a way home when the page asks for it,
 * and the alert that ends a successful run.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { FOOT } from '../../Components/FootButton';
import { RadiusButton } from '../../Components/RadiusButton';
import { useIdentifier } from '../../Components/useIdentifier';
import { AlertController } from '../../controllers/overlayControllers';
import { goHome } from '../../navigation';

interface ButtonsProps {
  /**
   * Ends the identifier of the button, as in "continue/approveKvkk", by which the tests find it.
   */
  control: string;
  /**
   * May be async; the page does its own checks in it.
   */
  onContinue: () => unknown;
  /** There is nothing more to do here. */
  offersHome: boolean;
}

export function Buttons({ control, onContinue, offersHome }: ButtonsProps) {
  const identify = useIdentifier();
  // Two thirds of the window, so 260 on a width of 390.
  const width = (useWindowDimensions().width * 2) / 3;
  return (
    <View style={styles.buttons}>
      <RadiusButton
        {...identify(`continue/${control}`)}
        innerText="Devam"
        disabled
        width={width}
        onPress={onContinue}
      />
      {offersHome && (
        <RadiusButton
          {...identify('homepage')}
          innerText="Ana Sayfa"
          disabled
          isOutlined
          width={width}
          onPress={goHome}
        />
      )}
    </View>
  );
}

/**
 * Its one action leads home.
 */
export const tellSuccess = () =>
  new AlertController().successAlert(
    'Başarılı',
    'İşleminiz başarıyla gerçekleştirildi.',
    [{ label: 'Ana Sayfa', action: goHome }],
    'checkmark',
  );

const styles = StyleSheet.create({
  buttons: { gap: 12, marginTop: 'auto', paddingTop: 28, paddingBottom: FOOT },
});
