/*
 * Shows popup offers from the event bus in a dialog card with up to two consent boxes. An arriving
 * popup is kept by `useOverlay`, and each render works out anew whether it may be seen, so a held
 * offer appears by itself once the conditions are met. The first tick is local; the second lives
 * in a store because the approval is given in another overlay.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { AcceptanceController } from '../../controllers/overlayControllers';
import { useScreenInFront } from '../../navigation';
import { OverlayWindow } from '../../platform/overlayWindow';
import { useAuth, useBrandCampaingLegalCheckbox } from '../../stores';
import { CheckBoxWithExplanation } from '../CheckBoxWithExplanation';
import { useProductIdentifier } from '../useIdentifier';
import { DialogCard } from './DialogCard';
import { ToastComponent } from './ToastComponent';
import { useOverlay } from './useOverlay';

const acceptance = new AcceptanceController();

/**
 * An offer that needs the customer's consent. One that cannot be shown yet waits: for a sign-in, for
 * a message to be closed, or for a return to the screen it came up on.
 */
export function PopupDialog({ mustWait }: { mustWait: boolean }) {
  const identify = useProductIdentifier();
  const { isUserLoggedIn } = useAuth();
  const { checked, setChecked, popupShowed, setPopupShowed, logoutPaymentPopupClosed } =
    useBrandCampaingLegalCheckbox();
  const [isFirstChecked, setIsFirstChecked] = useState(false);
  const screen = useScreenInFront();
  const [offeredOn, setOfferedOn] = useState(screen);
  // A new popup records the screen it came up on and starts with both boxes empty.
  const { isOpen, event, close } = useOverlay('is:popup', () => {
    setOfferedOn(screen);
    setIsFirstChecked(false);
    setChecked(false);
  });

  // What was offered to one customer is not for the next.
  const withdraw = useEffectEvent(close);
  // Runs on mount and when the sign-in state changes, not when a popup arrives. An offer raised
  // while signed out is therefore still there after the sign-in.
  useEffect(() => {
    if (!isUserLoggedIn) withdraw();
  }, [isUserLoggedIn]);

  // Stays below all hooks, since React needs them to run in the same order in every render.
  if (!event) return null;

  const [firstBox, secondBox] = event.checkBox;
  // An offer without boxes counts like one with two: it is not shown again once `popupShowed` is
  // set.
  const hasOneBox = event.checkBox.length === 1;
  const isShown =
    isOpen &&
    !mustWait &&
    screen === offeredOn &&
    logoutPaymentPopupClosed !== false &&
    (hasOneBox || !popupShowed) &&
    isUserLoggedIn;

  // Marks the offer as shown whatever its number of boxes, unlike the buttons below.
  const refuse = () => {
    close();
    setPopupShowed(true);
  };

  return (
    <OverlayWindow isOpen={isShown} label={event.title} onBrowserBack={refuse}>
      <ToastComponent />
      <DialogCard
        width={0.9}
        top={0.8}
        title={event.title}
        message={event.message}
        buttons={event.buttons}
        canContinue={(!firstBox || isFirstChecked) && (!secondBox || checked)}
        onButton={(button, position) => {
          button?.action();
          close();
          // Only the first button marks the offer. After another answer, one with two boxes can
          // still come again.
          if (position === 0 && !hasOneBox) setPopupShowed(true);
        }}
        onClose={refuse}
        identifiers={{
          close: identify('popupClose'),
          buttons: [identify('popupContinue'), identify('popupCancel')],
        }}
      >
        {firstBox && (
          <CheckBoxWithExplanation
            {...identify('popupCheckBoxComponent')}
            isRequired
            value={isFirstChecked}
            handleValue={(value = !isFirstChecked) => setIsFirstChecked(value)}
            explanation={firstBox.explanation()}
          />
        )}
        {secondBox && (
          <CheckBoxWithExplanation
            {...identify('popupCheckBoxComponent1')}
            isRequired
            value={checked}
            // Only the approval of the legal text ticks this box.
            handleValue={() => {
              // Unticking works at once; ticking only opens the legal text, and its approval sets
              // `checked` in the store.
              if (checked) setChecked(false);
              else acceptance.acceptance('Çekiliş Yasal Metni', event.description ?? '');
            }}
            explanation={secondBox.explanation()}
          />
        )}
      </DialogCard>
    </OverlayWindow>
  );
}
