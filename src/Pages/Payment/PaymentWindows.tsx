import { BankModal } from './BankModal';
import type { Bill } from './bill';
import { CvcModal } from './CvcModal';
import { DaskSuccess } from './DaskSuccess';
import { createHousingPayment } from './housingAfterDask';
import type { OrderCard } from './orderRequest';
import { setProgress, useProgress } from './progress';

interface PaymentWindowsProps {
  bill: Bill;
  /** The customer has typed the CVV that the bank had asked for. */
  onCvv: (card: OrderCard) => void;
}

/** What lies over the payment screen, wherever the payment stands. */
export function PaymentWindows({ bill, onCvv }: PaymentWindowsProps) {
  const progress = useProgress(bill);
  const card = progress?.at === 'cvv' ? progress.card : undefined;
  const daskPolicy = progress?.at === 'daskPaid' ? progress.policyNumber : undefined;
  const close = () => setProgress(bill, undefined);
  return (
    <>
      <BankModal page={progress?.at === 'bank' ? progress.page : undefined} />
      <CvcModal
        visible={card !== undefined}
        cardNumber={card?.cardNumber}
        closeModal={close}
        onPress={(cvv) => {
          close();
          if (card) onCvv({ ...card, cvv });
        }}
      />
      <DaskSuccess
        visible={daskPolicy !== undefined}
        proposalNumber={daskPolicy ?? ''}
        onPress={() => {
          setProgress(bill, { at: 'paid' });
          return createHousingPayment(bill, daskPolicy ?? '');
        }}
      />
    </>
  );
}
