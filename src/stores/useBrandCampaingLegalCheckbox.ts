import { createStore } from './createStore';

interface DrawCampaign {
  /** The customer has read the legal text to its end and approved it. */
  checked: boolean;
  /** A popup has been closed once: from then on only those with a single check box are shown. */
  popupShowed: boolean;
  /** False while the message of a successful payment is open, which a popup must not cover. */
  logoutPaymentPopupClosed: boolean | undefined;
}

/** The popup of the draw campaign and its legal text. */
export const useBrandCampaingLegalCheckbox = createStore(
  { name: 'useBrandCampaingLegalCheckbox', belongsTo: 'customer' },
  (): DrawCampaign => ({
    checked: false,
    popupShowed: false,
    logoutPaymentPopupClosed: undefined,
  }),
);
