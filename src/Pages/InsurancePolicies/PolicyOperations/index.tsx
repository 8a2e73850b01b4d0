import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Icon } from '../../../Components/Icon';
import { PageContainer } from '../../../Components/PageContainer';
import { Picture } from '../../../Components/Picture';
import { PressableOpacity } from '../../../Components/PressableOpacity';
import { Text } from '../../../Components/Text';
import { useIdentifier } from '../../../Components/useIdentifier';
import { useOneAtATime } from '../../../Components/useOneAtATime';
import { useOwnPolicy } from '../../../Components/useOwnPolicy';
import { WarningModal } from '../../../Components/WarningModal';
import { AlertController } from '../../../controllers/overlayControllers';
import { goHome } from '../../../navigation';
import type { PolicyGroupRoutes } from '../../../navigation/routes/policies';
import type { IPolicy } from '../../../stores';
import { CommonStyles, useColors } from '../../../theme';
import { logPolicyEvent } from '../logPolicyEvent';
import { canCancelOnline, isTraffic, requestCancellation } from './cancellation';
import { SendPolicyMailModal } from './SendPolicyMailModal';
import { usePolicyPdf } from './usePolicyPdf';

const QUESTION = 'Poliçeniz için iptal talebi oluşturulacaktır, emin misiniz?';

interface PolicyOperationsPageProps {
  route: { params: { policy: IPolicy } };
}

/** The documents of a policy, and the way to its cancellation. */
export default function PolicyOperationsPage({ route: { params } }: PolicyOperationsPageProps) {
  const { policy, opening } = useOwnPolicy(params, params.policy);
  return policy && <PolicyOperations key={opening} policy={policy} />;
}

function PolicyOperations({ policy }: { policy: IPolicy }) {
  const identify = useIdentifier();
  const { primary } = useColors();
  const { isFocused, navigate } = useNavigation<NavigationProp<PolicyGroupRoutes>>();
  const run = useOneAtATime();
  const { showPdf, windows } = usePolicyPdf(policy);
  const [openWindow, setOpenWindow] = useState<
    'mail' | 'mailSent' | 'cancellation' | 'cancellationRequested'
  >();
  const close = () => setOpenWindow(undefined);

  const cancel = async () => {
    const isRequested = await requestCancellation(policy);
    setOpenWindow(isRequested ? 'cancellationRequested' : undefined);
  };

  const handleCancelPolicy = async () => {
    if (!isTraffic(policy)) return setOpenWindow('cancellation');
    const isOnline = await canCancelOnline(policy);
    if (isOnline === undefined || !isFocused()) return;
    if (isOnline) return navigate('TrafficCancel', { policy });
    new AlertController().warning('Uyarı', QUESTION, [
      { label: 'Devam', action: () => run(cancel) },
      { label: 'İptal', action: () => undefined },
    ]);
  };

  const operations = [
    {
      control: 'showPdf',
      text: 'Pdf Görüntüle',
      detail: 'Pdf Görüntüle',
      sign: <Icon name="Pdf" size={32} color={primary} strokeWidth={8} />,
      open: showPdf,
    },
    {
      control: 'sendMail',
      text: 'Poliçemi e-posta adresime gönder',
      detail: 'Poliçemi E-posta Adresime Gönder',
      sign: <Picture group="insurancePolicy" name="mailIcon" />,
      open: () => setOpenWindow('mail'),
    },
    {
      control: 'cancelPolicy',
      text: 'Poliçemi İptal Et',
      detail: 'Poliçemi İptal Et',
      sign: <Picture group="insurancePolicy" name="cancelIcon" />,
      open: handleCancelPolicy,
    },
  ];

  return (
    <PageContainer edges={['bottom']}>
      {operations.map(({ control, text, detail, sign, open }) => (
        <PressableOpacity
          {...identify(control)}
          key={control}
          onPress={() => {
            logPolicyEvent('policy_actions', policy, { detail });
            run(open);
          }}
          style={styles.operation}
        >
          {sign}
          <Text typography="h2semiBold" color="darkGreyBlue" style={styles.text}>
            {text}
          </Text>
          <Icon name="Arrow-1-Right" size={20} color={primary} strokeWidth={10} />
        </PressableOpacity>
      ))}
      {windows}
      <SendPolicyMailModal
        policy={policy}
        showModal={openWindow === 'mail'}
        handleHide={close}
        showSuccessModal={() => setOpenWindow('mailSent')}
      />
      <WarningModal
        {...identify('mailSent')}
        visible={openWindow === 'mailSent'}
        setIsVisible={close}
        asset="dialogs"
        assetName="checkmark"
        header="Bildirim"
        text="Poliçeniz e-posta adresinize gönderilmiştir."
        buttonText="Tamam"
        onPress={close}
      />
      <WarningModal
        {...identify('cancellation')}
        visible={openWindow === 'cancellation'}
        setIsVisible={close}
        asset="insurancePolicy"
        assetName="cancelPolicyImage"
        header="Uyarı"
        text={QUESTION}
        buttonText="Devam Et"
        onPress={cancel}
        backToMainPage="Geri"
        onBackPress={close}
      />
      <WarningModal
        {...identify('cancellationRequested')}
        visible={openWindow === 'cancellationRequested'}
        setIsVisible={close}
        asset="dialogs"
        assetName="checkmark"
        header="Bildirim"
        text="Mesajınız tarafımıza ulaşmıştır. En kısa sürede tarafınıza bilgi verilecektir. Bizimle iletişim kurduğunuz için teşekkür ederiz."
        buttonText="Tamam"
        onPress={() => {
          close();
          goHome();
        }}
      />
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  operation: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    minHeight: 72,
    marginTop: 12,
    paddingVertical: 12,
    paddingHorizontal: 16,
    ...CommonStyles.card,
  },
  text: { flex: 1 },
});
