import { BankModal } from './BankModal';
import type { Bill } from './bill';
import { DaskSuccess } from './DaskSuccess';
import { createHousingPayment } from './housingAfterDask';
import { setProgress, useProgress } from './progress';

interface PaymentWindowsProps {
  bill: Bill;
}

/** What lies over the payment screen, wherever the payment stands. */
export function PaymentWindows({ bill }: PaymentWindowsProps) {
  const progress = useProgress(bill);
  const daskPolicy = progress?.at === 'daskPaid' ? progress.policyNumber : undefined;
  return (
    <>
      <BankModal page={progress?.at === 'bank' ? progress.page : undefined} />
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
