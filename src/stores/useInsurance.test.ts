import { findProduct } from './catalogue';
import { useInsurance } from './useInsurance';

const chosen = () => useInsurance.getState().product;

test('a chosen product keeps its package and its way on, and nothing of the catalogue page', () => {
  const accident = findProduct('440');
  if (!accident) throw new Error('the catalogue has no accident insurance');
  useInsurance.getState().setProduct(accident.product);
  useInsurance.getState().setRouteTo('SelectPolicy');

  const { name, value, description } = accident.product;
  expect(chosen()).toEqual({
    name,
    value,
    description,
    extCode: 440,
    code: '1',
    routeTo: 'SelectPolicy',
  });

  useInsurance.getState().clearInsuranceAndProduct();
  expect(chosen()).toMatchObject({ extCode: 0, routeTo: '' });
  expect(chosen().code).toBeUndefined();
});
