import { requireOptionalNativeModule } from 'expo';

/** The project's own, in `modules`. */
interface OverlayPermission {
  isGranted: () => boolean;
  request: () => void;
}

/** Only Android has it. */
const overlayPermission = requireOptionalNativeModule<OverlayPermission>('OverlayPermission');

/** Whether the app may draw over others. */
export const mayDrawOverApps = () => overlayPermission?.isGranted() ?? false;

/** Opens the page of the settings on which the customer allows it. */
export const askToDrawOverApps = () => overlayPermission?.request();
