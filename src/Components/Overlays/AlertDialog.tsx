/*
 * Picks the layout for the current alert, a card or a full page, and puts it into one overlay
 * window together with the toasts. Both layouts close through the same function, which records the
 * closing in a store and may follow it with an offer.
 */
import type { IAlertEvent } from '../../controllers/eventBus';
import { OverlayWindow } from '../../platform/overlayWindow';
import { products } from '../../products';
import { useBrandCampaingLegalCheckbox } from '../../stores';
import { AlertCard, type CardEvent } from './AlertCard';
import { AlertPage } from './AlertPage';
import { offerFlightDelay } from './offerFlightDelay';
import { ToastComponent } from './ToastComponent';
import type { useOverlay } from './useOverlay';

type Message = ReturnType<typeof useOverlay<'is:alert'>>;

/**
 * Narrows the event for AlertCard; the remaining types go to AlertPage.
 */
const isCard = (event: IAlertEvent): event is CardEvent =>
  event.type === 'warning' || event.type === 'successAlert';

/** The app's one dialog for messages: failures, notices, questions, and what has succeeded. */
export function AlertDialog({ isOpen, event, close }: Message) {
  const { setLogoutPaymentPopupClosed } = useBrandCampaingLegalCheckbox();
  if (!event) return null;

  const closeAlert = () => {
    // Popups wait for the message of a payment, whose place another message may have taken.
    setLogoutPaymentPopupClosed(true);
    close();
    // Closing the success message of a travel purchase leads on to the flight delay offer. The
    // code is compared as text.
    if (event.type === 'success' && event.productTypeExtCode === String(products.travel.extCode)) {
      offerFlightDelay();
    }
  };

  // A blocker gets no handler for the browser's back button, so going back does not close it from
  // here.
  return (
    <OverlayWindow
      isOpen={isOpen}
      label={event.title}
      onBrowserBack={event.type === 'blocker' ? undefined : closeAlert}
    >
      <ToastComponent />
      {isCard(event) ? (
        <AlertCard event={event} close={closeAlert} />
      ) : (
        <AlertPage event={event} close={closeAlert} />
      )}
    </OverlayWindow>
  );
}
