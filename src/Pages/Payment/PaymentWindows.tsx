/*
 * Shows over the payment screen what the progress of a bill calls for: the bank's page while the
 * bill stands at the bank, and the success window of the earthquake insurance once it is paid and
 * a housing payment is to follow. Progress is read by bill, and nothing is drawn while another
 * area is in front.
 */
import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { IPaymentRouteParams } from '../../navigation/routes/payment';
import { useArea, useAreaInFront } from '../../stores/areas';
import { BankModal } from './BankModal';
import type { Bill } from './bill';
import { DaskSuccess } from './DaskSuccess';
import { createHousingPayment } from './housingAfterDask';
import { useProgress } from './progress';

interface PaymentWindowsProps {
  bill: Bill;
}

/**
 * What lies over the payment screen, wherever the payment stands. The same bill may be open in another
 * area below: one page of the bank is enough.
 */
export function PaymentWindows({ bill }: PaymentWindowsProps) {
  const progress = useProgress(bill);
  const isInFront = useAreaInFront() === useArea();
  if (!isInFront) return null;
  return (
    <>
      <BankModal page={progress?.at === 'bank' ? progress.page : undefined} />
      {progress?.at === 'paid' && bill.next && (
        <HousingIsNext
          bill={bill}
          payment={bill.next}
          daskPolicyNumber={progress.policyNumber ?? ''}
        />
      )}
    </>
  );
}

interface HousingIsNextProps extends PaymentWindowsProps {
  payment: IPaymentRouteParams;
  daskPolicyNumber: string;
}

function HousingIsNext({ bill, payment, daskPolicyNumber }: HousingIsNextProps) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  // Closes the window at the press, while createHousingPayment is still at work. Nothing here sets
  // it back, so the window stays closed until this component is mounted anew.
  const [isLeaving, setIsLeaving] = useState(false);
  return (
    <DaskSuccess
      visible={!isLeaving}
      proposalNumber={daskPolicyNumber}
      onPress={() => {
        setIsLeaving(true);
        return createHousingPayment(bill, payment, daskPolicyNumber, navigation);
      }}
    />
  );
}
