import { AreaContext, useAreaInFront } from '../../stores/areas';
import { AcceptanceDialog } from './AcceptanceDialog';
import { AlertDialog } from './AlertDialog';
import { LoadingModal } from './LoadingModal';
import { PopupDialog } from './PopupDialog';
import { useOverlay } from './useOverlay';
import { WebViewModal } from './WebViewModal';

export { EnvIndicator } from './EnvIndicator';
export { ToastComponent } from './ToastComponent';

/** What any code of the app can lay over the screens, by way of the controllers. */
export function Overlays() {
  const message = useOverlay('is:alert');
  return (
    <AreaContext value={useAreaInFront()}>
      <LoadingModal />
      <AlertDialog {...message} />
      <WebViewModal />
      <PopupDialog mustWait={message.isOpen} />
      <AcceptanceDialog />
    </AreaContext>
  );
}
