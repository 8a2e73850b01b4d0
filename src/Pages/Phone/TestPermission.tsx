/*
 * Explains why permissions are needed and leads on to RequestPermissions, where they are dealt
 * with; nothing is asked for or checked here. A single local flag switches between a short view
 * with a picture and a long view with further reasons. The flag lives only as long as the screen
 * is mounted, and going on does not depend on it.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Icon } from '../../Components/Icon';
import { Picture } from '../../Components/Picture';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { Text } from '../../Components/Text';
import { useProductIdentifier } from '../../Components/useIdentifier';
import type { PhoneRoutes } from '../../navigation/routes/phone';
import { PurchaseStep } from '../../Purchase/PurchaseStep';

/**
 * Shown after the introductory sentence once the details are open. Each text also serves as its
 * own React key, so no two of them may be equal.
 */
const reasons = [
  'Bu izinler sayesinde telefonunuzun IMEI numarasını tanımlayabileceğiz. Olur da telefonunuzun başına bir şey gelirse doğru telefonu tamir ettiğimizden emin olacağız ve bir başkasının sizin tamir haklarınızdan birini kullanmasını engelleyeceğiz.',
  'Bu izinleri geçici olarak veriyor olacaksınız. İşlemleriniz tamamlandıktan sonra telefonunuzun ayarlarından istediğiniz zaman kaldırabilirsiniz.',
];

/** Why the app has to be allowed more than usual. */
export function TestPermission({ navigation }: StackScreenProps<PhoneRoutes, 'TestPermission'>) {
  // The spread result marks the details toggle under the name seeDetails.
  const identify = useProductIdentifier();
  // Decides together on the picture, the extra reasons, the toggle's label, its arrow and
  // aria-expanded, so these cannot contradict each other. The picture makes room when the reasons
  // appear.
  const [isDetailed, setIsDetailed] = useState(false);
  return (
    <PurchaseStep
      button="İzinleri Göster"
      control="showPermissions"
      onContinue={() => navigation.navigate('RequestPermissions')}
    >
      {!isDetailed && <Picture group="Dravo" name="illustration" style={styles.picture} />}
      <Text role="heading" typography="h2" color="darkGreyBlue" center style={styles.text}>
        TESTE BAŞLAMAK İÇİN İZİNLERİ VERİNİZ.
      </Text>
      {[
        'İşlemlere başlamadan önce telefonunuzu Poliksa üzerinde doğru tanımlayabilmek için bazı izinlere ihtiyaç duyuyoruz.',
        ...(isDetailed ? reasons : []),
      ].map((text) => (
        <Text key={text} typography="text14" color="darkGreyBlue" center style={styles.text}>
          {text}
        </Text>
      ))}
      <Picture group="mainLogo" name="logo" style={styles.logo} />
      <PressableOpacity
        {...identify('seeDetails')}
        aria-expanded={isDetailed}
        onPress={() => setIsDetailed(!isDetailed)}
        style={styles.details}
      >
        <Text typography="h3" color="primary">
          {isDetailed ? 'Detayları Gizle' : 'Detayları Gör'}
        </Text>
        <Icon
          name={isDetailed ? 'Arrow-1-Top' : 'Arrow-1-Bottom'}
          size={20}
          color={LIGHT_BLUE}
          strokeWidth={12}
        />
      </PressableOpacity>
    </PurchaseStep>
  );
}

/**
 * Stands below the component that uses it. This works because the component reads it only when it
 * renders, after the whole module has been evaluated.
 */
const LIGHT_BLUE = '#4b98ef';

const styles = StyleSheet.create({
  picture: { alignSelf: 'center' },
  text: { marginTop: 16 },
  logo: { alignSelf: 'center', marginTop: 24 },
  details: {
    flexDirection: 'row',
    alignSelf: 'center',
    alignItems: 'center',
    gap: 8,
    marginTop: 12,
    padding: 12,
  },
});
