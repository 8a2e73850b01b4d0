import { products } from '../products';
import { useInsurance } from './useInsurance';

test('a chosen product keeps what its purchase needs, and nothing else of its record', () => {
  useInsurance.getState().setProduct(products.nelvi);

  const { name, value, description } = products.nelvi;
  expect(useInsurance.getState().product).toEqual({
    name,
    value,
    description,
    extCode: 440,
    code: '2',
  });
});
