import { create } from 'zustand';
import type { Bill } from './bill';

/** How far the payment of a bill has come. */
export type Progress =
  | { at: 'work' }
  /** The customer is on the page of his bank. */
  | { at: 'bank'; page: string }
  /** The app has stopped asking before it heard how the order ended. */
  | { at: 'unheard'; orderId: string }
  | { at: 'paid' }
  /** The insurance of the home comes next. */
  | { at: 'daskPaid'; policyNumber: string };

/**
 * Payments by what is paid. They go on when the customer leaves their screen: who comes back finds the
 * page of his bank again, and cannot pay a second time.
 */
const useAllProgress = create(() => ({}) as Record<string, Progress | undefined>);

export const useProgress = ({ id }: Bill) => useAllProgress((all) => all[id]);

export const progressOf = ({ id }: Bill) => useAllProgress.getState()[id];

export const setProgress = ({ id }: Bill, progress?: Progress) =>
  useAllProgress.setState({ [id]: progress });

/** There is nothing to press for the customer. */
export const isClosed = (progress?: Progress) =>
  progress !== undefined && progress.at !== 'unheard';
