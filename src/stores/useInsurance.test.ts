/*
 * Passes a whole catalogue product to setProduct and checks that just the five fields it picks out
 * reach the store.
 */
import { products } from '../products';
import { noArea } from './areas';
import { useInsurance } from './useInsurance';

test('a chosen product keeps what its purchase needs, and nothing else of its record', () => {
  useInsurance.in(noArea).setProduct(products.nelvi);

  const { name, value, description } = products.nelvi;
  expect(useInsurance.in(noArea).product).toEqual({
    name,
    value,
    description,
    extCode: 440,
    code: '2',
  });
});
