import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CallCenterModal } from '../../Components/CallCenterModal';
import { FoldingCard } from '../../Components/FoldingCard';
import { Icon } from '../../Components/Icon';
import { LinkedText } from '../../Components/LinkedText';
import { ScrollPageContainer } from '../../Components/PageContainer';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { Text } from '../../Components/Text';
import { useIdentifier } from '../../Components/useIdentifier';
import { fireBaseController } from '../../controllers/fireBaseController';
import { WebViewController } from '../../controllers/overlayControllers';
import type { ReachUsRoutes } from '../../navigation/routes/reachUs';
import { settings } from '../../settings';
import { useAuth } from '../../stores';
import { CommonStyles, useColors } from '../../theme';

const WHY =
  'Başvurunuz şirketimize ulaştığında, kişisel verileriniz ve başvurunuz talep ve şikayet yönetimi sistemimize kaydedilir. Başvurunuzun bize ulaştığını SMS veya e-posta ile size bildiririz. İlgili birimimiz başvurunuzu değerlendirdikten sonra, gerekirse ek bilgi almak için sizinle iletişime geçer; gerekmezse sonucu SMS veya e-posta ile iletir. Çözümü sizinle en kısa sürede paylaşırız. Kişisel verilerinizin korunmasıyla ilgili bilgilere';

/** The ways to the insurer: a message, the messages before it, and the call centre. */
export function ReachUsScreen({ navigation }: StackScreenProps<ReachUsRoutes, 'ReachUs'>) {
  const identify = useIdentifier();
  const { isUserLoggedIn } = useAuth();
  const [isCalling, setIsCalling] = useState(false);
  const [isExplained, setIsExplained] = useState(false);

  const openPreviousMessages = () =>
    isUserLoggedIn
      ? navigation.navigate('PreviousMessages', { single: false })
      : navigation.navigate('SendMessage', { forPreviousMessages: true });

  return (
    <ScrollPageContainer style={styles.page}>
      <WayCard
        {...identify('sendMessageCard')}
        title="Mesaj Gönder"
        description="Mesaj göndermek için tıklayınız."
        onPress={() => navigation.navigate('SendMessage', { forPreviousMessages: false })}
      />
      <WayCard
        {...identify('previousMessagesCard')}
        title="Geçmiş Mesajlarım"
        description="Geçmiş mesajlarınızı görmek için tıklayınız."
        onPress={openPreviousMessages}
      />
      <WayCard
        {...identify('callCenterCard')}
        icon="Phone"
        title="Çağrı Merkezi"
        description="Çağrı merkezini aramak için tıklayınız."
        onPress={() => setIsCalling(true)}
      />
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

interface WayCardProps {
  icon?: string;
  title: string;
  description: string;
  onPress: () => void;
  testID: string;
  accessibilityLabel: string;
}

function WayCard({
  icon = 'Arrow-1-Right',
  title,
  description,
  onPress,
  ...identifier
}: WayCardProps) {
  const { primary } = useColors();
  return (
    <PressableOpacity
      {...identifier}
      onPress={() => {
        fireBaseController().logEvents('contact_us_click', { detail: title });
        onPress();
      }}
      style={styles.card}
    >
      <View style={styles.texts}>
        <Text typography="h2" color="darkGreyBlue">
          {title}
        </Text>
        <Text color="blueGrey">{description}</Text>
      </View>
      <Icon name={icon} size={24} color={primary} strokeWidth={12} />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16, paddingBottom: 40 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 20,
    borderRadius: 12,
    backgroundColor: 'white',
    ...CommonStyles.shadow,
  },
  texts: { flex: 1, gap: 4 },
});
