/*
 * Shows a dialogue with a badge, a title and a fixed text about recommended garages, and holds no
 * state: the parent owns the visibility and is told through one callback when the customer wants
 * to leave.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../Components/Icon';
import { DialogWindow } from '../../../Components/Overlays/DialogWindow';
import { useIdentifier } from '../../../Components/useIdentifier';

interface SuperiorServiceModalProps {
  visible: boolean;
  /**
   * Called here with false alone; opening is left to whoever passes visible.
   */
  setIsVisible: (isVisible: boolean) => void;
}

/** Says what the yellow badge of a garage stands for. */
export function SuperiorServiceModal({ visible, setIsVisible }: SuperiorServiceModalProps) {
  const identify = useIdentifier();
  // Serves both the button and onClose, so the parent gets the same answer whichever way the
  // window is left.
  const close = () => setIsVisible(false);
  return (
    <DialogWindow
      isOpen={visible}
      picture={
        <View style={styles.badge}>
          <Icon name="Badge" size={48} color="#ffbc13" strokeWidth={10} />
        </View>
      }
      title="Üstün Servis Kalitesi"
      message={
        'Sarı rozetli servisler, Velmira Sigorta tarafından önerilen, yedek parça ve servis kalitesi yüksek anlaşmalı hizmet sağlayıcılarıdır.\n\n' +
        'Velmira Sigorta müşterilerine en iyi hizmetin sağlanması ve hasar prim oranının korunabilmesi adına önerilen servislerin kullanılmasını tavsiye eder.'
      }
      buttons={[{ label: 'Devam', action: close }]}
      onClose={close}
      identifiers={{ close: identify('superiorClose'), buttons: [identify('superiorButton')] }}
    />
  );
}

const styles = StyleSheet.create({ badge: { alignItems: 'center', marginBottom: 8 } });
