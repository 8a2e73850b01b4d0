import { InfoWindow } from '../../Components/Overlays/InfoWindow';
import { useIdentifier } from '../../Components/useIdentifier';
import type { IClaimPayment } from '../../services/claim';
import { Payment } from './Payment';

interface PaymentWindowProps {
  isOpen: boolean;
  /** Stays while the window fades away. */
  payment: IClaimPayment;
  onClose: () => void;
}

/** What a payment is made up of. */
export function PaymentWindow({ payment, ...window }: PaymentWindowProps) {
  const identify = useIdentifier();
  return (
    <InfoWindow {...window} title="Tüm Ödeme Detayları" close={identify('closePayment')}>
      <Payment payment={payment} items={payment.claimPaymentDetails} />
    </InfoWindow>
  );
}
