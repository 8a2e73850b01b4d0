/*
 * Replaces the hidden web view in tests: the script of the page runs in a Node context of its own,
 * and the component renders nothing but hands over the calling function on mount.
 */
import { webcrypto } from 'node:crypto';
import { createContext, runInContext } from 'node:vm';
import { useEffect, useEffectEvent } from 'react';
import type { CallPage, HiddenPageProps } from './hiddenPage';

/** Runs the script of a page, as a test needs it: without a web view. */
export function runPage(html: string): CallPage {
  const [, script = ''] = html.match(/<script>(.*)<\/script>/s) ?? [];
  const page = createContext({ crypto: webcrypto, TextEncoder, atob, btoa });
  runInContext(script, page);
  return (name, texts) =>
    new Promise((resolve) => {
      // Replaced at each call, so a late answer would go to the newest one: calls should wait for
      // each other.
      Object.assign(page, { ReactNativeWebView: { postMessage: resolve }, texts });
      runInContext(`${name}(...texts)`, page);
    });
}

/** `jest.mock('…/hiddenPage', () => jest.requireActual('…/fakeHiddenPage'))` */
export function HiddenPage({ html, onLoad }: HiddenPageProps) {
  const load = useEffectEvent(() => onLoad(runPage(html)));
  useEffect(() => {
    load();
  }, []);
  return null;
}
