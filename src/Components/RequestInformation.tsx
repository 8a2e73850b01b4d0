/*
 * Shows a folding card with a fixed text on how a customer's request is recorded, weighed and
 * answered by SMS or e-mail. The card is controlled from here: it is given the open state and
 * calls back to flip it. Nothing is taken from the parent, so it can stand on a page as it is.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { FoldingCard } from './FoldingCard';
import { Text } from './Text';
import { useIdentifier } from './useIdentifier';

/** What becomes of a request that the customer sends to the insurer. */
export function RequestInformation() {
  const identify = useIdentifier();
  // Folded at first, and folded again after a remount, since nothing outside keeps this state.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <FoldingCard
      icon="Info"
      title="Bilgilendirme!"
      isOpen={isOpen}
      onToggle={() => setIsOpen(!isOpen)}
      identifier={identify('information')}
      style={styles.card}
    >
      <Text color="blueGrey">
        Şikayet, öneri, Kişisel Verilerin Korunması Kanunu kapsamındaki talepler ile diğer talep ve
        isteklerinizi bize bildirebilirsiniz. Başvurunuz şirketimize ulaştıktan sonra talep ve
        şikayet sistemimizde kayıt altına alınacaktır. Size de talep veya şikayetinizin şirketimize
        ulaştığına dair bilgilendirme SMS veya e- posta gönderilecektir. Kaydınız ilgili birim
        tarafından değerlendirildikten sonra tarafınıza varsa ek bilgi talebi için dönüş yapılacak,
        ek bilgi talebi ihtiyacı yok ise sonuç bildirimi SMS veya e-posta ile iletilecektir.
        Bildiriminize ilişkin çözüm önerisi en kısa sürede sizinle paylaşılacaktır.
      </Text>
    </FoldingCard>
  );
}

// The page keeps the distance.
const styles = StyleSheet.create({ card: { marginTop: 0 } });
