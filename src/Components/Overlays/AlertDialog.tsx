import { StatusBar } from 'react-native';
import type { IAlertEvent } from '../../controllers/eventBus';
import { go } from '../../controllers/navigation';
import { OverlayWindow } from '../../platform/overlayWindow';
import { useBrandCampaingLegalCheckbox } from '../../stores';
import { AlertCard, type CardEvent } from './AlertCard';
import { AlertPage } from './AlertPage';
import { ToastComponent } from './ToastComponent';
import { useOverlay } from './useOverlay';

/** The message after a payment. A popup that came meanwhile waits until it is closed. */
const PAYMENT_SUCCEEDED = 'İşleminiz Başarıyla Gerçekleştirildi';
const TRAVEL_ABROAD = '710';

const isCard = (event: IAlertEvent): event is CardEvent =>
  event.type === 'warning' || event.type === 'successAlert';

/** The app's one dialog for messages: failures, notices, questions, and what has succeeded. */
export function AlertDialog() {
  const { setLogoutPaymentPopupClosed } = useBrandCampaingLegalCheckbox();
  const { isOpen, event, close } = useOverlay('is:alert', (arrived) => {
    if (!isCard(arrived)) StatusBar.setBarStyle('light-content', true);
  });
  if (!event) return null;

  const closePage = () => {
    if (event.title === PAYMENT_SUCCEEDED) setLogoutPaymentPopupClosed(true);
    close();
    if (event.type === 'success' && event.productTypeExtCode === TRAVEL_ABROAD) {
      go('SerdoAfterBuyTravel');
    }
  };

  return (
    <OverlayWindow isOpen={isOpen} label={event.title}>
      <ToastComponent />
      {isCard(event) ? (
        <AlertCard event={event} close={close} />
      ) : (
        <AlertPage event={event} close={closePage} />
      )}
    </OverlayWindow>
  );
}
