/*
 * Builds the list of things a customer can do with a policy and renders those that apply to it as
 * cards. Each entry carries its own condition and its own way of opening: a page in this stack, a
 * page in another area, an outside address or a window kept here. The cards share one press
 * handler, which opens the entry and then logs the press, so a new entry needs no logging of its
 * own to be counted.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { type ReactElement, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MenuCard } from '../../Components/MenuCard';
import { Picture } from '../../Components/Picture';
import { useIdentifier } from '../../Components/useIdentifier';
import { fireBaseController } from '../../controllers/fireBaseController';
import { openAddress } from '../../controllers/openAddress';
import { go } from '../../navigation';
import { openArea } from '../../navigation/areas';
import type { IPolicyDetailsParams, PolicyGroupRoutes } from '../../navigation/routes/policies';
import { isOneOf } from '../../products';
import { isUsageBasedCasco } from '../../products/usageBasedCasco';
import { settings } from '../../settings';
import { type IPolicy, useSelectedPolicy } from '../../stores';
import { toTurkishTitleCase } from '../../toTurkishTitleCase';
import { ComingSoonModal } from './ComingSoonModal';

interface PolicyMenuProps {
  policy: IPolicy;
  /**
   * Gives the cards their colour, and hands the term of the policy on to the payment page without
   * working it out again.
   */
  params: IPolicyDetailsParams;
}

/**
 * One card of the menu, described as data so that filtering, rendering and logging are written
 * once.
 */
interface Entry {
  /**
   * Serves as the React key as well as the control name of the card, so it must be unique among
   * the entries.
   */
  control: string;
  title: string;
  subtitle?: string;
  /** In the place of the arrow. */
  picture?: ReactElement;
  isFilled?: boolean;
  /**
   * Entries that are not offered are left out altogether, not shown as disabled.
   */
  isOffered: boolean;
  open: () => void;
  /** What is counted, if not the title. */
  detail?: string;
}

/** What can be done with a policy. */
export function PolicyMenu({ policy, params }: PolicyMenuProps) {
  const identify = useIdentifier();
  const { navigate } = useNavigation<NavigationProp<PolicyGroupRoutes>>();
  const [isComingSoon, setIsComingSoon] = useState(false);
  const { policyNumber, policyGroup, policyType, showPaymentInfo } = policy;
  const { color, timeLeft, circleMonth, circlePercentage } = params;
  const isHealth = policyGroup === 'HEALTH';
  // Products listed under `keptElsewhere` lose both the payment and the operations entry, whatever
  // their group.
  const isKeptHere = !isOneOf('keptElsewhere', policyType.extCode);
  const { logEvents } = fireBaseController();

  // The order here is the order on the screen. A `RESIDENCE` policy that is kept here and shows
  // payment info gets damage files, service requests, payment, operations and automatic renewal. A
  // `HEALTH` policy with the same settings gets payment, operations and Medora.
  const entries: Entry[] = [
    {
      control: 'driveReport',
      title: 'Sürüş Raporuna Git',
      picture: <Picture group="specialForMe" name="mileage" style={styles.picture} />,
      isOffered: !isHealth && isUsageBasedCasco(policy),
      detail: 'Sürüş Raporu',
      // The report belongs to another area, and the selected policy is held per area. It is
      // therefore set in the area that the callback receives, not in the one this menu is shown
      // in.
      open: () => {
        openArea('TarvoCascoInsuranceStack', { screen: 'KMNotificationDetailPage' }, (area) =>
          useSelectedPolicy.in(area).setPolicy(policy),
        );
        // Comes on top of the general `policy_menu_click`, so one press on this entry logs two
        // events.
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
      open: () => go('PaymentInformations', { color, timeLeft, circleMonth, circlePercentage }),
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
      // Leads nowhere yet: it only opens the window rendered below the cards, whose visibility is
      // state of this menu.
      open: () => setIsComingSoon(true),
    },
    {
      control: 'medora',
      title: 'Medora',
      subtitle:
        'Sağlık Poliçelerinizle ilgili tüm işlemlerinizi Medora uygulaması üzerinden yapabilirsiniz.',
      isFilled: true,
      isOffered: isHealth,
      open: () => openAddress(settings.medora),
    },
  ];

  return (
    <View style={styles.menu}>
      {entries
        .filter(({ isOffered }) => isOffered)
        .map(({ control, title, subtitle, picture, isFilled, open, detail = title }) => (
          <MenuCard
            key={control}
            control={control}
            title={title}
            description={subtitle}
            isFilled={isFilled}
            color={color}
            onPress={() => {
              // Opening comes first and is not awaited. An entry that throws at once is therefore
              // not counted, while one that fails later is.
              open();
              logEvents('policy_menu_click', {
                policy_name: toTurkishTitleCase(policy.policyName),
                detail,
              });
            }}
            style={picture && styles.pictured}
          >
            {picture}
          </MenuCard>
        ))}
      <ComingSoonModal
        {...identify('automaticRenewal')}
        visible={isComingSoon}
        setVisible={setIsComingSoon}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  menu: { gap: 12 },
  pictured: {
    paddingVertical: 0,
    backgroundImage: 'linear-gradient(90deg, #ffffff, #d9eeff)',
  },
  picture: { width: 110, height: 70 },
});
