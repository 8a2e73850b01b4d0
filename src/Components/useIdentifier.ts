import { useInsurance, usePageStore } from '../stores';

export interface Identifier {
  testID: string;
  accessibilityLabel: string;
}

const identifier = (name: string): Identifier => ({ testID: name, accessibilityLabel: name });

/** Names the controls of a screen: `<RadiusButton {...identify('continue')} />` */
export function useIdentifier() {
  const { pageName } = usePageStore();
  return (control: string) => identifier(`${pageName}:${control}`);
}

/** The same on the screens of a purchase, whose names end in the product's code. */
export function useProductIdentifier() {
  const { pageName } = usePageStore();
  const { product } = useInsurance();
  return (control: string) => identifier(`${pageName}:${control}/${product.extCode}`);
}
