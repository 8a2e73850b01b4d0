/*
 * Builds the closing step of a request by filling StepPage with a heading, the caller's intro and
 * children, and a folding card of information. The caller decides through canSend whether the
 * customer may go on, and does the sending in onSend. The only state held here is whether the card
 * is open.
 */
import { type PropsWithChildren, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FoldingCard } from './FoldingCard';
import { Picture } from './Picture';
import { StepPage } from './StepPage';
import { Text } from './Text';
import { useIdentifier } from './useIdentifier';

interface RequestPageProps extends PropsWithChildren {
  intro: string;
  /**
   * Handed on as canContinue, next to a message that asks for a file, so it should tell whether a
   * file has been added.
   */
  canSend: boolean;
  /**
   * Its promise should settle only when the sending is over: until then the button ignores further
   * presses, which keeps one request from going out twice.
   */
  onSend: () => Promise<void>;
}

/** The last page of a request to the insurer: what the customer can add, and what becomes of it. */
export function RequestPage({ intro, canSend, onSend, children }: RequestPageProps) {
  const identify = useIdentifier();
  return (
    <StepPage
      {...identify('confirm')}
      button="Onayla"
      canContinue={canSend}
      missing="Lütfen bir dosya ekleyiniz."
      onContinue={onSend}
      picture={<Picture group="VehicleAndHousingDamageStack" name="file1" style={styles.picture} />}
    >
      <View style={styles.content}>
        <Text typography="h1Small" color="darkGreyBlue" center role="heading">
          Talebiniz Oluşturulmak Üzere!
        </Text>
        <Text typography="text14" color="blueGrey" center>
          {intro}
        </Text>
        {children}
        <Information />
      </View>
    </StepPage>
  );
}

/**
 * Keeps the open state to itself, so that folding the card renders the card anew and not the whole
 * page.
 */
function Information() {
  const identify = useIdentifier();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <FoldingCard
      icon="Info"
      title="Bilgilendirme!"
      isOpen={isOpen}
      onToggle={() => setIsOpen(!isOpen)}
      identifier={identify('information')}
      style={styles.information}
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

/**
 * SpareRoom asks for 16 more than the picture's height, so at 128 it shows only where at least 144
 * is left.
 */
const styles = StyleSheet.create({
  content: { gap: 16 },
  // The page keeps the distance.
  information: { marginTop: 0 },
  picture: { width: 171, height: 128 },
});
