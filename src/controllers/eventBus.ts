import type { ReactNode } from 'react';
import type { IPushOpenedEvent } from '../platform/push';
import { type Area, followWaiting } from '../stores/areas';

export interface IDialogButton {
  label: string;
  action: () => void;
}

export interface IPopupCheckBox {
  cbType: 'webView' | 'acceptance';
  /** Builds the label of the box, with its links. */
  explanation: () => ReactNode;
}

export type IAlertEvent =
  | { type: 'blocker' | 'alert'; title?: string; message?: string }
  | { type: 'success'; title?: string; message?: string; productTypeExtCode: string }
  | {
      type: 'warning' | 'successAlert';
      title?: string;
      message?: string;
      buttons?: IDialogButton[];
      imageType?: string;
      /** Other messages do not take its place: the customer closes it. */
      isLasting?: boolean;
      /** Where a question was asked. Its answers go on there, so it is shown nowhere else. */
      area?: Area;
    };

export type IToastEvent = { type: 'show'; title: string; message: string } | { type: 'dismiss' };

export interface IPopupEvent {
  type: 'warning' | 'success';
  title: string;
  message: string;
  /** The legal text that the second box opens. */
  description?: string;
  buttons: IDialogButton[];
  checkBox: IPopupCheckBox[];
  imageType?: string;
}

export interface IAcceptanceEvent {
  type: 'warning' | 'webView';
  title: string;
  /** The text to approve, or the address of the page. */
  message: string;
}

export interface Events {
  'is:loading': boolean;
  'is:alert': IAlertEvent;
  'is:toast': IToastEvent;
  'is:popup': IPopupEvent;
  'is:acceptance': IAcceptanceEvent;
  'is:open-web-view': { url: string };
  /** The customer has just agreed to campaign messages. */
  'campaign-consent': undefined;
  /** What the customer wants to go on with needs a new sign-in. */
  'sign-in-wanted': undefined;
  'notification-opened': IPushOpenedEvent;
  /** A page opens, and what the customer has been looking at must not cover it. */
  'page-opened': undefined;
  /** The customer comes home anew, not back to where he left the home screen. */
  'home-wanted': undefined;
}

type Listener<Name extends keyof Events> = (payload: Events[Name]) => void;

const listeners: { [Name in keyof Events]: Set<Listener<Name>> } = {
  'is:loading': new Set(),
  'is:alert': new Set(),
  'is:toast': new Set(),
  'is:popup': new Set(),
  'is:acceptance': new Set(),
  'is:open-web-view': new Set(),
  'campaign-consent': new Set(),
  'sign-in-wanted': new Set(),
  'notification-opened': new Set(),
  'page-opened': new Set(),
  'home-wanted': new Set(),
};

/** Calls each listener before it returns. Nothing is kept for those who come later. */
export function publish<Name extends keyof Events>(name: Name, payload: Events[Name]) {
  for (const listener of [...listeners[name]]) listener(payload);
}

/** Returns what ends the subscription. */
export function subscribe<Name extends keyof Events>(name: Name, listener: Listener<Name>) {
  listeners[name].add(listener);
  return () => {
    listeners[name].delete(listener);
  };
}

/** `awaited` stands below this folder and cannot publish. Without this line it would show no veil. */
followWaiting((isWaiting) => publish('is:loading', isWaiting));
