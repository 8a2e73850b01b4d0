import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { RadiusButton } from '../../Components/RadiusButton';
import { SuccessOrFailComponent } from '../../Components/SuccessOrFailComponent';
import { useOwnPage } from '../../Components/useOwnPage';
import { goBackOnce } from '../../navigation';
import { goOn } from '../../navigation/areas';
import type { IRequestResultParams } from '../../navigation/routes/damageReport';
import { useColors } from '../../theme';

interface MessageSuccessOrFailProps {
  route: { params: IRequestResultParams };
}

/** Tells the customer whether the insurer has his request or document. Several areas end with it. */
export default function MessageSuccessOrFail({ route }: MessageSuccessOrFailProps) {
  const { primary } = useColors();
  const { isOwn } = useOwnPage(route.params);
  const { success, issueId = '', message } = route.params;
  useWayHome(success);
  if (!isOwn) return null;

  const result = success
    ? {
        iconName: 'Checkmark',
        iconSize: 48,
        title: 'İşlem Başarıyla Tamamlandı!',
        text: `${issueId} numaralı bildiriminiz başarıyla oluşturulmuştur.`,
      }
    : {
        iconName: 'Warning',
        title: 'İşlem Başarısız Oldu!',
        text: 'İşleminizi şuan gerçekleştiremiyoruz. Lütfen daha sonra tekrar deneyiniz.',
      };
  return (
    <SuccessOrFailComponent
      {...result}
      text={message ? `${issueId} ${message}` : result.text}
      assetGroup="RequestCreated"
      assetName="logo"
      onCrossPress={goOn}
    >
      {!success && (
        // The form is still there, with all that was entered. Not every phone has another way back to it.
        <RadiusButton
          innerText="Tekrar Dene"
          disabled
          backGroundColor="white"
          color={primary}
          onPress={goBackOnce}
        />
      )}
    </SuccessOrFailComponent>
  );
}

/** What the insurer has, the customer cannot send again: the way back does not lead to the form. */
function useWayHome(isSent: boolean) {
  const navigation = useNavigation();
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (leaving) => {
        if (!isSent || leaving.data.action.type !== 'GO_BACK') return;
        leaving.preventDefault();
        goOn();
      }),
    [navigation, isSent],
  );
}
