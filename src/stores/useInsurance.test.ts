import { products } from '../products';
import { useInsurance } from './useInsurance';

test('a chosen product keeps what its purchase needs, and nothing else of its record', () => {
  useInsurance.inFront().setProduct(products.nelvi);

  const { name, value, description } = products.nelvi;
  expect(useInsurance.inFront().product).toEqual({
    name,
    value,
    description,
    extCode: 440,
    code: '2',
  });
});
