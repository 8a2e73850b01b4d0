/*
 * Shows a dialog over the page with a service's picture and a text that explains it. The text is
 * looked up by the service's title, the same string by which the card finds its demand. The dialog
 * keeps no state: the card that opened it holds isOpen and changes it in onClose.
 */
import { StyleSheet, View } from 'react-native';
import { CloseButton } from '../../../Components/Overlays/CloseButton';
import { DialogBox } from '../../../Components/Overlays/DialogBox';
import { Picture } from '../../../Components/Picture';
import { Text } from '../../../Components/Text';
import { OverlayWindow } from '../../../platform/overlayWindow';
import type { ISpecialService } from '../../../products';

/** What a service does for the customer, by its title. */
const explanations: Record<string, string> = {
  'ÖZEL ŞOFÖR TALEBİ':
    'Kaza veya hasar durumunda Vale hizmetimizden poliçeniz kapsamında yararlanabilirsiniz.',
  'ÇEKİCİ TALEBİ':
    'Kaza veya hasar durumunda Çekici hizmetimizden poliçeniz kapsamında yararlanabilirsiniz',
  'İKAME ARAÇ':
    'Kaza veya hasar durumunda İkame Araç hizmetimizden poliçeniz kapsamında yararlanabilirsiniz',
  'ÖZEL ONARIM TEKNİKLERİ':
    'Aracınızda oluşan küçük çaplı hasarların giderilmesi hizmetimizden poliçeniz kapsamında yararlanabilirsiniz.',
  'ÇİLİNGİR SERVİSİ': 'Çilingir hizmetlerimizden poliçeniz kapsamında yararlanabilirsiniz.',
  'SU TESİSATI YARDIM':
    'Su/sıhhi tesisat hizmetlerimizden poliçeniz kapsamında yararlanabilirsiniz.',
  'CAM KIRILMASI YARDIM':
    'Cam kırılması hizmetlerimizden poliçeniz kapsamında yararlanabilirsiniz.',
  'KOMBİ - KLİMA SERVİSİ':
    'Kombi ve klima bakımı hizmetlerimizden poliçeniz kapsamında yararlanabilirsiniz.',
  'ELEKTRİK TESİSATI YARDIM':
    'Elektrik tesisatı arızalarının tamiri hizmetlerimizden poliçeniz kapsamında yararlanabilirsiniz.',
};

interface ServiceDetailsProps {
  service: ISpecialService;
  isOpen: boolean;
  /**
   * Called by the close button and on going back. The dialog stays until the owner sets isOpen to
   * false.
   */
  onClose: () => void;
}

/**
 * A title that has no entry among the explanations leaves the dialog with its picture and no text,
 * so a new service needs an entry under its exact title. A press on the backdrop does nothing, as
 * it is a plain View.
 */
export const ServiceDetails = ({ service, isOpen, onClose }: ServiceDetailsProps) => (
  <OverlayWindow isOpen={isOpen} label={service.title} onBack={onClose}>
    <View style={styles.backdrop}>
      <DialogBox style={styles.box}>
        <CloseButton onPress={onClose} />
        <Picture group="catalogue" name={service.image} />
        <Text typography="text14" color="darkGreyBlue" center>
          {explanations[service.title]}
        </Text>
      </DialogBox>
    </View>
  </OverlayWindow>
);

/**
 * The box fills the width between the paddings of 24 but stops at 340: on a screen of 360 it is
 * 312 wide, and from 388 on it no longer grows. Its paddingBottom takes the place of the general
 * 12 at that side.
 */
const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    backgroundColor: 'rgba(255,255,255,0.8)',
  },
  box: {
    width: '100%',
    maxWidth: 340,
    alignItems: 'center',
    gap: 16,
    padding: 12,
    paddingBottom: 28,
  },
});
