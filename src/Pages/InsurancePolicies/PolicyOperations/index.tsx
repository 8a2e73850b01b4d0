/*
 * Offers three operations on a policy: viewing its PDF, having it mailed and asking for its
 * cancellation. The page waits for `useOwnPolicy` to give a policy, then renders the cards and the
 * windows they open. Mail and cancellation share one state that says which window is open, while
 * the PDF windows come from `usePolicyPdf` with their own. Cancellation branches most: traffic
 * policies need a look-up of the payment first, and others go straight to the question.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../Components/Icon';
import { MenuCard } from '../../../Components/MenuCard';
import { PageContainer } from '../../../Components/PageContainer';
import { Picture } from '../../../Components/Picture';
import { useIdentifier } from '../../../Components/useIdentifier';
import { useOneAtATime } from '../../../Components/useOneAtATime';
import { useOwnPolicy } from '../../../Components/useOwnPolicy';
import { WarningModal } from '../../../Components/WarningModal';
import { AlertController } from '../../../controllers/overlayControllers';
import { goOn } from '../../../navigation/areas';
import type { PolicyGroupRoutes } from '../../../navigation/routes/policies';
import type { IPolicy } from '../../../stores';
import { useColors } from '../../../theme';
import { logPolicyEvent } from '../logPolicyEvent';
import { canCancelOnline, isTraffic, requestCancellation } from './cancellation';
import { SendPolicyMailModal } from './SendPolicyMailModal';
import { usePolicyPdf } from './usePolicyPdf';

/**
 * Put to the customer in both ways of asking: the window for other policies and the alert for
 * traffic policies.
 */
const QUESTION = 'Poliçeniz için iptal talebi oluşturulacaktır, emin misiniz?';

interface PolicyOperationsPageProps {
  route: { params: { policy: IPolicy } };
}

/** The documents of a policy, and the way to its cancellation. */
export default function PolicyOperationsPage({ route: { params } }: PolicyOperationsPageProps) {
  // Nothing is rendered as long as there is no policy. A new `opening` changes the key and so
  // remounts the content, which drops any window left open from before.
  const { policy, opening } = useOwnPolicy(params, params.policy);
  return policy && <PolicyOperations key={opening} policy={policy} />;
}

function PolicyOperations({ policy }: { policy: IPolicy }) {
  const identify = useIdentifier();
  const { primary } = useColors();
  const { navigate } = useNavigation<NavigationProp<PolicyGroupRoutes>>();
  const run = useOneAtATime();
  const { showPdf, windows } = usePolicyPdf(policy);
  // A single value rather than four flags, so that no two of these windows can be open at once.
  // Undefined means none.
  const [openWindow, setOpenWindow] = useState<
    'mail' | 'mailSent' | 'cancellation' | 'cancellationRequested'
  >();
  const close = () => setOpenWindow(undefined);

  // Either result takes the question away: a request that arrived replaces it with the
  // confirmation, a failed one just closes it. `requestCancellation` logs the outcome itself.
  const cancel = async () => {
    const isRequested = await requestCancellation(policy);
    setOpenWindow(isRequested ? 'cancellationRequested' : undefined);
  };

  // Picks one of three ways. Policies other than traffic get the question window. A traffic policy
  // paid with collection method `4` goes to `TrafficCancel`, and with another method, such as `1`,
  // it gets the alert and then a request to the insurer.
  const handleCancelPolicy = async () => {
    if (!isTraffic(policy)) return setOpenWindow('cancellation');
    const isOnline = await canCancelOnline(policy);
    // Must be checked apart from false. Undefined means that the look-up gave no payment, and
    // without this line the customer would be asked to go on as if the policy could not be
    // cancelled online.
    if (isOnline === undefined) return;
    if (isOnline) return navigate('TrafficCancel', { policy });
    // This function ends once the alert is raised and does not wait for the answer, so the request
    // gets a `run` of its own.
    new AlertController().warning('Uyarı', QUESTION, [
      { label: 'Devam', action: () => run(cancel) },
      { label: 'İptal', action: () => undefined },
    ]);
  };

  // `detail` is what gets logged and defaults to the title. The mail entry sets it because the
  // logged name is capitalised differently from the text on the card.
  const operations = [
    {
      control: 'showPdf',
      title: 'Pdf Görüntüle',
      icon: <Icon name="Pdf" size={32} color={primary} strokeWidth={8} />,
      open: showPdf,
    },
    {
      control: 'sendMail',
      title: 'Poliçemi e-posta adresime gönder',
      detail: 'Poliçemi E-posta Adresime Gönder',
      icon: <Picture group="insurancePolicy" name="mailIcon" />,
      open: () => setOpenWindow('mail'),
    },
    {
      control: 'cancelPolicy',
      title: 'Poliçemi İptal Et',
      icon: <Picture group="insurancePolicy" name="cancelIcon" />,
      open: handleCancelPolicy,
    },
  ];

  return (
    <PageContainer edges={['bottom']}>
      <View style={styles.operations}>
        {operations.map(({ control, title, detail = title, icon, open }) => (
          <MenuCard
            key={control}
            control={control}
            icon={icon}
            title={title}
            onPress={() => {
              // Logged before the operation starts, so the press counts even when the operation
              // fails or the customer turns back.
              logPolicyEvent('policy_actions', policy, { detail });
              run(open);
            }}
          />
        ))}
      </View>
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
          // Clears the window first, as `goOn` then leaves the page.
          close();
          goOn();
        }}
      />
    </PageContainer>
  );
}

const styles = StyleSheet.create({ operations: { gap: 12, paddingTop: 8 } });
