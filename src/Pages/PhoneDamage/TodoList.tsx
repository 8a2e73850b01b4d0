/*
 * Lists what to do with the phone before it is handed over, and asks the customer to confirm that
 * his data is backed up. The list is built once on loading, with one step that depends on the
 * platform. Only the checkbox has state, and it alone decides whether he can go on to
 * `SuccessOrFail`.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { CheckBoxWithExplanation } from '../../Components/CheckBoxWithExplanation';
import { Icon } from '../../Components/Icon';
import { StepPage } from '../../Components/StepPage';
import { Text } from '../../Components/Text';
import { WebViewController } from '../../controllers/overlayControllers';
import type { DamageOperationsRoutes } from '../../navigation/routes/damageOperations';
import { settings } from '../../settings';
import { CommonStyles, useColors } from '../../theme';

/**
 * iOS gets the step for finding a lost phone, any other platform the one for the screen lock. Both
 * have the same two keys and no icon, so that either can be spread into the list below.
 */
const lock =
  Platform.OS === 'ios'
    ? {
        title: 'Telefonumu Bul',
        text: 'Iphone’umu bul özelliğini devre dışı bırakın.',
      }
    : {
        title: 'Kilit ve Şifreler',
        text: 'Telefonunuzdaki ekran kilidi ve desen kilidini devre dışı bırakmalısınız.',
      };

/**
 * The order here is the order on the screen. The title serves as the React key, so no two steps
 * may share one, including the title that `lock` brings in.
 */
const steps = [
  {
    icon: 'Logout',
    title: 'Yedekleme',
    text: 'Telefonunuzdaki bilgileri yedeklemelisiniz.',
  },
  { icon: 'Cart', ...lock },
  {
    icon: 'Upload',
    title: 'Verilerin Silinmesi',
    text: 'Kişisel bilgilerinizin güvenliği için telefonunuzdaki tüm verileri silmelisin.',
  },
  {
    icon: 'Voice',
    title: 'Aksesuarlar',
    text: 'Telefonunuzdaki SIM Kartını, varsa hafıza kartını ve telefon kılıfını çıkartmalısınız.',
  },
];

/** What to do with the phone before it leaves the house. */
export function TodoList({ navigation }: StackScreenProps<DamageOperationsRoutes, 'TodoList'>) {
  const { primary } = useColors();
  // Kept only while the page is mounted: whoever opens it anew has to tick the box again.
  const [isBackedUp, setIsBackedUp] = useState(false);
  // The link is a `Text` inside a `Text`, so that it flows within its sentence and can still be
  // pressed alone. The words around it are strings in braces because JSX drops spaces at the end
  // or start of a line, and the link would otherwise touch its neighbours.
  return (
    <StepPage canContinue={isBackedUp} onContinue={() => navigation.navigate('SuccessOrFail')}>
      <Text role="heading" typography="h1Small" color="darkGreyBlue" center>
        Yapılacaklar Listesi
      </Text>
      <Text color="blueGrey" center style={styles.intro}>
        Verilerinizin güvenliği için telefonunuzu teslim etmeden önce yapmanız gerekenleri aşağıda
        listeledik. Ayrıca işlemleri nasıl yapacağınızla ilgili detaylı bir maili de
        ornek@poliksa.example adresinize ilettik.
      </Text>
      {steps.map(({ icon, title, text }) => (
        <View key={title} style={styles.step}>
          <Icon name={icon} size={24} color={primary} strokeWidth={10} />
          <View style={styles.texts}>
            <Text typography="h3" color="primary">
              {title}
            </Text>
            <Text color="blueGrey" style={styles.text}>
              {text}
            </Text>
          </View>
        </View>
      ))}
      <CheckBoxWithExplanation
        isRequired
        value={isBackedUp}
        handleValue={() => setIsBackedUp(!isBackedUp)}
        explanation="Telefonumdaki verilerimi yedekledim, veri kaybı durumunda sorumluluk bana aittir."
      />
      <Text color="blueGrey" style={styles.note}>
        {'*Detaylı bilgiye '}
        <Text
          role="link"
          color="primary"
          onPress={() => new WebViewController().openWebView(settings.sites.insurer)}
          style={styles.link}
        >
          buradan
        </Text>
        {' ulaşabilirsiniz.'}
      </Text>
    </StepPage>
  );
}

/**
 * In `step` the common card is spread last and wins where it sets the same keys. `texts` needs its
 * flex so that long lines wrap beside the icon instead of running out of the row.
 */
const styles = StyleSheet.create({
  intro: { marginVertical: 12 },
  step: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    minHeight: 75,
    marginTop: 12,
    paddingVertical: 12,
    paddingHorizontal: 16,
    ...CommonStyles.card,
  },
  texts: { flex: 1 },
  text: { fontSize: 12, lineHeight: 16 },
  note: { marginTop: 16 },
  link: { textDecorationLine: 'underline' },
});
