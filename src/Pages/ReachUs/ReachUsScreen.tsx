/*
 * Shows the three ways to reach the insurer as cards, with a folding explanation of why personal
 * data is kept below them. Two cards navigate within the stack, to the message form or towards
 * earlier messages. The third opens the call centre modal through local state, without leaving the
 * page. All three go through one wrapper, which logs the tap before acting on it.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { type ComponentProps, useState } from 'react';
import { StyleSheet } from 'react-native';
import { CallCenterModal } from '../../Components/CallCenterModal';
import { FoldingCard } from '../../Components/FoldingCard';
import { Icon } from '../../Components/Icon';
import { LinkedText } from '../../Components/LinkedText';
import { MenuCard } from '../../Components/MenuCard';
import { ScrollPageContainer } from '../../Components/PageContainer';
import { useIdentifier } from '../../Components/useIdentifier';
import { fireBaseController } from '../../controllers/fireBaseController';
import { WebViewController } from '../../controllers/overlayControllers';
import type { ReachUsRoutes } from '../../navigation/routes/reachUs';
import { settings } from '../../settings';
import { useAuth } from '../../stores';
import { useColors } from '../../theme';

/**
 * Breaks off in mid-sentence on purpose: the link follows it and then the closing words given as
 * `after`, so the three must be reworded together.
 */
const WHY =
  'Başvurunuz şirketimize ulaştığında, kişisel verileriniz ve başvurunuz talep ve şikayet yönetimi sistemimize kaydedilir. Başvurunuzun bize ulaştığını SMS veya e-posta ile size bildiririz. İlgili birimimiz başvurunuzu değerlendirdikten sonra, gerekirse ek bilgi almak için sizinle iletişime geçer; gerekmezse sonucu SMS veya e-posta ile iletir. Çözümü sizinle en kısa sürede paylaşırız. Kişisel verilerinizin korunmasıyla ilgili bilgilere';

/** The ways to the insurer: a message, the messages before it, and the call centre. */
export function ReachUsScreen({ navigation }: StackScreenProps<ReachUsRoutes, 'ReachUs'>) {
  const identify = useIdentifier();
  const { primary } = useColors();
  const { isUserLoggedIn } = useAuth();
  // Shared by the call centre card, which sets it to true, and the modal, which is handed the
  // setter along with the value.
  const [isCalling, setIsCalling] = useState(false);
  const [isExplained, setIsExplained] = useState(false);

  // A signed-in customer goes straight to the list. Anybody else first passes the sender form,
  // where `forPreviousMessages: true` makes it ask for an issue number too and go on to the same
  // page with `single: true`.
  const openPreviousMessages = () =>
    isUserLoggedIn
      ? navigation.navigate('PreviousMessages', { single: false })
      : navigation.navigate('SendMessage', { forPreviousMessages: true });

  return (
    <ScrollPageContainer style={styles.page}>
      <WayCard
        control="sendMessageCard"
        title="Mesaj Gönder"
        description="Mesaj göndermek için tıklayınız."
        onPress={() => navigation.navigate('SendMessage', { forPreviousMessages: false })}
      />
      <WayCard
        control="previousMessagesCard"
        title="Geçmiş Mesajlarım"
        description="Geçmiş mesajlarınızı görmek için tıklayınız."
        onPress={openPreviousMessages}
      />
      <WayCard
        control="callCenterCard"
        title="Çağrı Merkezi"
        description="Çağrı merkezini aramak için tıklayınız."
        onPress={() => setIsCalling(true)}
      >
        <Icon name="Phone" size={24} color={primary} strokeWidth={12} />
      </WayCard>
      <FoldingCard
        identifier={identify('whyRequestInfo')}
        icon="Info"
        title="Neden İzin İstiyoruz?"
        isOpen={isExplained}
        onToggle={() => setIsExplained(!isExplained)}
      >
        <LinkedText
          before={WHY}
          link={settings.legalPages.personalData}
          after="adresinden ulaşabilirsiniz."
          onPress={() => new WebViewController().openWebView(settings.legalPages.personalData)}
          identifier={identify('personalDataPage')}
        />
      </FoldingCard>
      <CallCenterModal
        {...identify('callCenterModal')}
        visible={isCalling}
        setIsVisible={setIsCalling}
      />
    </ScrollPageContainer>
  );
}

/**
 * Takes whatever a MenuCard takes, children included, and replaces only `onPress`.
 */
function WayCard({ onPress, ...card }: ComponentProps<typeof MenuCard>) {
  const open = () => {
    // The visible title is what tells the cards apart in the event, so rewording a title also
    // changes the logged detail. Logging comes first, before the press can navigate away.
    fireBaseController().logEvents('contact_us_click', { detail: card.title });
    onPress();
  };
  return <MenuCard {...card} onPress={open} />;
}

const styles = StyleSheet.create({ page: { gap: 16, paddingBottom: 40 } });
