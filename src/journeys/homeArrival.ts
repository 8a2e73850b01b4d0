let arrive = () => {};

/** Fulfilled once the home screen has been in front: whatever comes from outside opens over it. */
export const homeArrival = new Promise<void>((resolve) => {
  arrive = resolve;
});

export const announceHome = () => arrive();
