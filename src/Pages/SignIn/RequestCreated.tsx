/*
 * Confirms that a request was created, showing its number and, where an email address is known,
 * that the details were sent there. Everything it shows comes from the route parameters; it loads
 * nothing itself. The close button leads home instead of back to the form.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Icon } from '../../Components/Icon';
import { CloseButton } from '../../Components/Overlays/CloseButton';
import { Picture } from '../../Components/Picture';
import { Text } from '../../Components/Text';
import { useIdentifier } from '../../Components/useIdentifier';
import { goHome } from '../../navigation';
import type { SignInRoutes } from '../../navigation/routes/signIn';
import { useColors } from '../../theme';

/** Tells the customer the number of his request, and where its answer will come. */
export function RequestCreated({ route }: StackScreenProps<SignInRoutes, 'RequestCreated'>) {
  // The email must be a string: the text tests it against the empty one, so an undefined address
  // would still print the sentence. When it is empty, the customer sees just the number of his
  // request.
  const { mipResponse, email } = route.params;
  const identify = useIdentifier();
  // Colors both the page and the checkmark, so the mark looks cut out of the white badge.
  const { primary } = useColors();
  return (
    <SafeAreaView style={[styles.page, { backgroundColor: primary }]}>
      <CloseButton {...identify('closeButton')} color="white" onPress={goHome} />
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.badge}>
          <Icon name="Checkmark" size={48} color={primary} strokeWidth={15} />
        </View>
        <Text role="heading" typography="h1" color="white" center>
          Talebiniz Oluşturuldu!
        </Text>
        <Text typography="h2semiBold" color="white" center>
          {mipResponse.issueID} nolu bildiriminiz oluşturulmuştur.
          {email !== '' &&
            ` Talebiniz ile ilgili detaylar ${email} adresine gönderilmiştir. En kısa sürede inceleme tamamlanıp mail adresinize dönüş yapılacaktır.`}
        </Text>
      </ScrollView>
      <Picture group="RequestCreated" name="logo" style={styles.logo} />
    </SafeAreaView>
  );
}

/**
 * Because the content grows to at least the height of the scroll view, a short message sits in the
 * middle while a long one scrolls. The badge is a circle, its radius of 48 being half of its side
 * of 96. The logo stands outside the scroll view and stays in place.
 */
const styles = StyleSheet.create({
  page: { flex: 1, padding: 16 },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 16 },
  badge: {
    width: 96,
    height: 96,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 48,
    backgroundColor: 'white',
  },
  logo: { alignSelf: 'center', marginVertical: 16 },
});
