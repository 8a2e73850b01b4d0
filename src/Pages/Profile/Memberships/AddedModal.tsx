/*
 * Fills BankModal with the picture, texts and two buttons that follow a successful addition of a
 * relative. The props pass through unchanged, so the visibility stays with the page that renders
 * it. The first button sets that visibility to false and leaves the customer where he was; the
 * second calls goHome and does not touch the visibility itself.
 */
import { StyleSheet } from 'react-native';
import { PressableOpacity } from '../../../Components/PressableOpacity';
import { RadiusButton } from '../../../Components/RadiusButton';
import { Text } from '../../../Components/Text';
import { useIdentifier } from '../../../Components/useIdentifier';
import { goHome } from '../../../navigation';
import { BankModal, type BankModalProps } from './BankModal';

/** Says that a relative has been added, and what he has of it. */
export function AddedModal(props: BankModalProps) {
  const identify = useIdentifier();
  return (
    <BankModal
      {...props}
      picture="handshake"
      title="Tulvar Bankası yakın bağlantınız eklenmiştir."
      text="Kaskodan konuta, trafikten sağlık sigortasına kadar pek çok üründe %35’e varan indirim fırsatı Velmira Sigorta’da sizi bekliyor!"
    >
      <RadiusButton
        {...identify('continueEditing')}
        innerText="Düzenlemeye Devam Et"
        disabled
        onPress={() => props.setIsVisible(false)}
      />
      <PressableOpacity {...identify('backToHome')} onPress={goHome} style={styles.home}>
        <Text typography="h3" color="primary">
          Ana Sayfaya Dön
        </Text>
      </PressableOpacity>
    </BankModal>
  );
}

const styles = StyleSheet.create({ home: { padding: 8 } });
