import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Linking, StyleSheet, View } from 'react-native';
import { Icon } from '../../Components/Icon';
import { Picture } from '../../Components/Picture';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { Text } from '../../Components/Text';
import { useIdentifier } from '../../Components/useIdentifier';
import { fireBaseController } from '../../controllers/fireBaseController';
import { go } from '../../navigation';
import type { IPolicyDetailsParams, PolicyGroupRoutes } from '../../navigation/routes/policies';
import { withoutFailing } from '../../platform/withoutFailing';
import { isOneOf } from '../../products';
import { isUsageBasedCasco } from '../../products/usageBasedCasco';
import { settings } from '../../settings';
import { type IPolicy, usePolicies } from '../../stores';
import { CommonStyles, useColors } from '../../theme';
import { toTurkishTitleCase } from '../../toTurkishTitleCase';
import { ComingSoonModal } from './ComingSoonModal';

interface PolicyMenuProps {
  policy: IPolicy;
  params: IPolicyDetailsParams;
}

interface Entry {
  control: string;
  title: string;
  subtitle?: string;
  isOffered: boolean;
  open: () => void;
  look?: 'driveReport' | 'medora';
}

/** What can be done with a policy. */
export function PolicyMenu({ policy, params }: PolicyMenuProps) {
  const identify = useIdentifier();
  const { navigate } = useNavigation<NavigationProp<PolicyGroupRoutes>>();
  const [isComingSoon, setIsComingSoon] = useState(false);
  const { policyNumber, policyGroup, policyType, showPaymentInfo } = policy;
  const { color, timeLeft, circleMonth, circlePercentage } = params;
  const isHealth = policyGroup === 'HEALTH';
  const isKeptHere = !isOneOf('keptElsewhere', policyType.extCode);
  const { logEvents } = fireBaseController();

  const entries: Entry[] = [
    {
      control: 'driveReport',
      title: 'Sürüş Raporuna Git',
      isOffered: !isHealth && isUsageBasedCasco(policy),
      look: 'driveReport',
      open: () => {
        usePolicies.getState().setPolicy(policy);
        go('TarvoCascoInsuranceStack', { screen: 'KMNotificationDetailPage' });
        logEvents('drive_report_click', {});
      },
    },
    {
      control: 'damageFiles',
      title: 'Hasar Dosyalarım',
      subtitle: 'Hasar dosyalarınızı incelemek için tıklayınız',
      isOffered: !isHealth,
      open: () =>
        navigate('DamageOperations', {
          screen: 'DamageFiles',
          params: { color, policyNo: policyNumber },
        }),
    },
    {
      control: 'serviceRequests',
      title: 'Hizmet Taleplerim',
      subtitle: 'Hizmet talepleriniz için tıklayınız',
      isOffered: !isHealth,
      open: () => navigate('ServiceRequests', { color, categoryName: policyGroup }),
    },
    {
      control: 'paymentInformations',
      title: 'Ödeme Bilgilerim',
      subtitle: 'Ödeme bilgileri ve borç ödeme için tıklayınız',
      isOffered: showPaymentInfo && isKeptHere,
      open: () => {
        usePolicies.getState().setPolicy(policy);
        go('PaymentInformations', { color, timeLeft, circleMonth, circlePercentage });
      },
    },
    {
      control: 'policyOperations',
      title: 'Poliçe İşlemlerim',
      subtitle: 'Poliçe görüntüleme ve iptal işlemleri için tıklayınız',
      isOffered: isKeptHere,
      open: () => navigate('PolicyOperations', { policy }),
    },
    {
      control: 'automaticRenewal',
      title: 'Otomatik Yenileme Talimatı Oluştur',
      subtitle: 'Poliçeniz, vadesi dolduğunda otomatik yenilensin.',
      isOffered: policyGroup === 'RESIDENCE',
      open: () => setIsComingSoon(true),
    },
    {
      control: 'medora',
      title: 'Medora',
      subtitle:
        'Sağlık Poliçelerinizle ilgili tüm işlemlerinizi Medora uygulaması üzerinden yapabilirsiniz.',
      isOffered: isHealth,
      look: 'medora',
      open: () => withoutFailing(() => Linking.openURL(settings.medora)),
    },
  ];

  return (
    <View style={styles.menu}>
      {entries
        .filter(({ isOffered }) => isOffered)
        .map((entry) => (
          <MenuCard
            key={entry.control}
            entry={entry}
            color={color}
            onPress={() => {
              entry.open();
              logEvents('policy_menu_click', {
                policy_name: toTurkishTitleCase(policy.policyName),
                detail: entry.look === 'driveReport' ? 'Sürüş Raporu' : entry.title,
              });
            }}
          />
        ))}
      <ComingSoonModal
        {...identify('automaticRenewal')}
        visible={isComingSoon}
        setVisible={setIsComingSoon}
      />
    </View>
  );
}

interface MenuCardProps {
  entry: Entry;
  color: string;
  onPress: () => void;
}

function MenuCard({ entry: { control, title, subtitle, look }, color, onPress }: MenuCardProps) {
  const identify = useIdentifier();
  const { primary } = useColors();
  const isMedora = look === 'medora';
  return (
    <PressableOpacity
      {...identify(control)}
      onPress={onPress}
      style={[
        styles.card,
        look === 'driveReport' && styles.driveReport,
        isMedora && { backgroundColor: primary },
      ]}
    >
      <View style={styles.text}>
        <Text typography="h2" color={isMedora ? 'white' : 'darkGreyBlue'}>
          {title}
        </Text>
        {subtitle && <Text color={isMedora ? 'white' : 'blueGrey'}>{subtitle}</Text>}
      </View>
      {look === 'driveReport' ? (
        <Picture group="specialForMe" name="mileage" style={styles.picture} />
      ) : (
        <Icon name="Arrow-1-Right" size={20} color={isMedora ? 'white' : color} strokeWidth={10} />
      )}
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  menu: { gap: 12 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 76,
    paddingVertical: 14,
    paddingHorizontal: 16,
    ...CommonStyles.card,
  },
  driveReport: {
    paddingVertical: 0,
    backgroundImage: 'linear-gradient(90deg, #ffffff, #d9eeff)',
  },
  text: { flex: 1, gap: 4 },
  picture: { width: 110, height: 70 },
});
