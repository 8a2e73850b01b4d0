let arrive = () => {};

/**
 * Fulfilled once the home screen has been in front. What leads the customer somewhere from outside
 * waits for it: the home screen begins by forgetting the product and person of an earlier purchase.
 */
export const homeArrival = new Promise<void>((resolve) => {
  arrive = resolve;
});

export const announceHome = () => arrive();
