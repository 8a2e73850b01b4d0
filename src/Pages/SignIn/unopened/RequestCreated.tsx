/*
 * Shows the confirmation that SecurityLevel navigates to once a request has been created. All it
 * shows of the request comes from the route params, and the cross leads home.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { SuccessOrFailComponent } from '../../../Components/SuccessOrFailComponent';
import { goHome } from '../../../navigation';
import type { SignInRoutes } from '../../../navigation/routes/signIn';

/** Tells the customer the number of his request, and where its answer will come. */
export function RequestCreated({ route }: StackScreenProps<SignInRoutes, 'RequestCreated'>) {
  const { mipResponse, email } = route.params;
  // An empty email makes this false, and filter(Boolean) then drops it, so the text ends after the
  // sentence with the issue number.
  const answer =
    email !== '' &&
    `Talebiniz ile ilgili detaylar ${email} adresine gönderilmiştir. En kısa sürede inceleme tamamlanıp mail adresinize dönüş yapılacaktır.`;
  return (
    <SuccessOrFailComponent
      iconName="Checkmark"
      iconSize={48}
      title="Talebiniz Oluşturuldu!"
      text={[`${mipResponse.issueID} nolu bildiriminiz oluşturulmuştur.`, answer]
        .filter(Boolean)
        .join(' ')}
      assetGroup="RequestCreated"
      assetName="logo"
      onCrossPress={goHome}
    />
  );
}
