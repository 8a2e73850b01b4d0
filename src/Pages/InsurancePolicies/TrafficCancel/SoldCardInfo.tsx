/*
 * Asks for the refund each time the screen gains focus and lets the customer confirm the
 * cancellation once there is one. If the insurer gives none, a warning leads to a modal where he
 * uploads the sale document, and the reason of the refusal travels along with it. useRefund holds
 * the state that both ways share, and SoldCar carries out the two actions. Both actions tell a
 * failure with an answer, which can be shown, from one without, after which the outcome is
 * unknown.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { FileModal } from '../../../Components/FileModal';
import { usePickedFiles } from '../../../Components/FileModal/usePickedFiles';
import { KnownField } from '../../../Components/KnownField';
import { Picture } from '../../../Components/Picture';
import { StepPage } from '../../../Components/StepPage';
import { useIdentifier } from '../../../Components/useIdentifier';
import { useOwnPolicy } from '../../../Components/useOwnPolicy';
import { fireBaseController } from '../../../controllers/fireBaseController';
import { AlertController } from '../../../controllers/overlayControllers';
import { tellUnavailable } from '../../../controllers/tellUnavailable';
import { showWhatHasArrived } from '../../../journeys/unheardRequest';
import { goHome } from '../../../navigation';
import { goOn, openArea } from '../../../navigation/areas';
import { done, heard } from '../../../navigation/heard';
import { useConstant } from '../../../products/useConstant';
import {
  isOutage,
  isRecord,
  isUnheard,
  reasonOf,
  refusal,
} from '../../../services/client/backend.types';
import { knownCustomer } from '../../../services/sessionStart';
import {
  cancelPolicyOfSoldCar,
  getSoldCarInfo,
  type ISoldCarInfo,
} from '../../../services/vehicle';
import { type IPolicy, usePolicies } from '../../../stores';
import { awaited } from '../../../stores/areas';
import { tellRequested } from './tellRequested';
import { uploadSaleDocument } from './uploadSaleDocument';

interface SoldCardInfoProps {
  route: { params: { policy: IPolicy } };
}

/** Cancels the traffic policy of a car that has been sold. */
export default function SoldCardInfo({ route: { params } }: SoldCardInfoProps) {
  const { policy, opening } = useOwnPolicy(params, params.policy);
  // Nothing is drawn while there is no policy. The key changes with the opening, so a new one
  // starts with fresh state and no refund or picked file of the last.
  return policy && <SoldCar key={opening} policy={policy} />;
}

const MAYBE_CANCELLED =
  'İşleminizin sonucu öğrenilemedi, poliçeniz iptal edilmiş olabilir. Lütfen tekrar denemeden önce poliçelerinizi kontrol ediniz.';

const alerts = new AlertController();

function SoldCar({ policy }: { policy: IPolicy }) {
  const identify = useIdentifier();
  const navigation = useNavigation();
  const { refund, refusedBecause, isUploading, setIsUploading } = useRefund(policy);
  // readFiles is kept apart because only the upload needs it; the rest is handed to the modal as
  // it is.
  const { readFiles, ...picked } = usePickedFiles();

  const handleConfirm = async () => {
    const { policyNumber, renewalNumber } = policy;
    // However it ends, the home screen asks for the policies as they are then.
    usePolicies.getState().setIsIncomplete(true);
    // Truthy only if the work went through; a failure ends up in onFailure and not in an exception
    // here.
    const isCancelled = await done(
      async () => {
        await cancelPolicyOfSoldCar({ policyNumber, renewalNumber });
        // Comes after the awaited cancellation, so a refused one is never logged as a success.
        fireBaseController().logEvents('policy_cancellation_succeed', {
          policy_name: policy.policyName,
          cancellation_detail: 'Arabamı Sattım',
        });
      },
      {
        onFailure(failure) {
          // The insurer has answered, so nothing was cancelled: the customer stays here, and the
          // refund remains for another try.
          if (!isUnheard(failure)) return tellUnavailable();
          // No answer came, and the policy may be gone. He is taken off this page, so that he
          // looks at his policies before he cancels again.
          goHome();
          alerts.lastingWarning('Uyarı', MAYBE_CANCELLED, [
            { label: 'Poliçelerim', action: () => showPolicies(policy) },
          ]);
        },
      },
    );
    if (!isCancelled) return;
    goOn();
    alerts.success(
      'İşleminiz Başarıyla Tamamlandı!',
      'Poliçeniz başarılı bir şekilde iptal edilmiştir. Prim iadeniz 5 iş günü içerisinde kredi kartınıza yapılacaktır.',
    );
  };

  const makeCancelRequest = async () => {
    // Closes the modal first, as every way on from here leaves the page or shows an alert.
    setIsUploading(false);
    // Gives undefined if the customer's record cannot be had. By then he has already been led
    // back, and nothing may be uploaded.
    const customer = await heard(knownCustomer, { onFailure: navigation.goBack });
    if (!customer) return;
    const isRequested = await done(
      async () => uploadSaleDocument(customer, policy, await readFiles(), refusedBecause),
      {
        onFailure(failure) {
          // The documents may have arrived, so he is shown what has instead of being sent back to
          // repeat the request.
          if (isUnheard(failure)) return showWhatHasArrived();
          // An answer with opResult false is rejected as a record, and its resultMessage is shown.
          // Anything else passes no message, which leaves the general text.
          tellUnavailable(isRecord(failure) && failure.resultMessage);
          navigation.goBack();
        },
      },
    );
    if (!isRequested) return;
    goOn();
    tellRequested();
  };

  return (
    <StepPage
      {...identify('confirm')}
      button="Onaylıyorum"
      canContinue={refund !== undefined}
      missing="Prim iadeniz hesaplanamadı. Lütfen bu sayfayı yeniden açınız."
      onContinue={handleConfirm}
      picture={<Picture group="insurancePolicy" name="carDeliver" />}
    >
      <KnownField {...identify('saleDate')} label="Satış Tarihi" value={refund?.vehicleSaleDate} />
      <KnownField
        {...identify('premium')}
        label="Prim Tutarı"
        value={refund && String(Math.abs(refund.grossPremiumTl))}
      />
      <FileModal
        {...picked}
        testId={identify('saleDocument').testID}
        modalVisible={isUploading}
        setModalVisible={setIsUploading}
        text="Lütfen, poliçenizin iptali için gerekli araç satış belgesini yükleyiniz."
        disabled={picked.files.length > 0}
        uploadAction={makeCancelRequest}
        closeAction={navigation.goBack}
      />
    </StepPage>
  );
}

/**
 * Opens the list of the policy's own group, with the same parameters that the constants hold for
 * it.
 */
const showPolicies = ({ policyGroup }: IPolicy) =>
  openArea('HomeInsurancePoliciesNavigator', {
    screen: 'InsurancePoliciesDetailsStack',
    params: {
      screen: 'InsurancePolicyViewPage',
      params: useConstant.getState().policies[policyGroup],
    },
  });

/** Asks for the refund whenever the customer comes to the screen. Without one, he uploads documents. */
function useRefund({ policyNumber, renewalNumber }: IPolicy) {
  const { goBack } = useNavigation();
  const [refund, setRefund] = useState<ISoldCarInfo>();
  // Stays empty if the insurer gave no reason; the upload then puts its standard text in.
  const [refusedBecause, setRefusedBecause] = useState('');
  const [isUploading, setIsUploading] = useState(false);

  // useCallback keeps the effect the same between renders. Without it, each state change would run
  // it again and send another request.
  useFocusEffect(
    useCallback(() => {
      // Turns false on leaving, so that a late answer neither changes the state nor raises a
      // warning over another screen.
      let isHere = true;
      const tellFailure = (failure: unknown) => {
        if (!isHere) return;
        // An amount from an earlier visit must not stay confirmable once a new calculation has
        // failed.
        setRefund(undefined);
        if (isOutage(failure)) return;
        // ask is declared further down, but this runs only after a request has failed, when it has
        // its value.
        const again = { label: 'Tekrar Dene', action: ask };
        // No answer at all says nothing about the sale, so only a retry or the way back is
        // offered, and no documents.
        if (failure === undefined) {
          return alerts.warning('Uyarı!', reasonOf(failure), [
            again,
            { label: 'Geri', action: goBack },
          ]);
        }
        // Stored before the warning offers the upload, which sends this reason along.
        setRefusedBecause(refusal(failure).exceptionMsg ?? '');
        alerts.warning(
          'Uyarı!',
          "İptal işleminize devam edebilmek için Satış Belgesi'ni bize iletmeniz gerekmektedir.",
          [
            { label: 'Devam et', action: () => setIsUploading(true) },
            ...(isUnheard(failure) ? [again] : []),
            { label: 'Geri', action: () => undefined },
          ],
        );
      };
      // Also the action of the retry buttons. A retry runs under the same isHere, so it too is
      // ignored after leaving.
      const ask = () =>
        awaited(() => getSoldCarInfo({ policyNumber, renewalNumber })).then((calculated) => {
          if (isHere) setRefund(calculated);
        }, tellFailure);
      ask();
      return () => {
        isHere = false;
      };
    }, [policyNumber, renewalNumber, goBack]),
  );
  return { refund, refusedBecause, isUploading, setIsUploading };
}
