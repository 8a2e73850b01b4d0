/*
 * Compares the sorted names of the visible catalogue products with the picture keys, so a missing,
 * surplus or repeated name fails.
 */
import { categories } from '../../stores/catalogueData';
import { productPictures } from './productPictures';

test('every product of the lists has its picture, and every picture its product', () => {
  const listed = categories.flatMap(({ products }) => products.filter(({ visible }) => visible));
  expect(listed.map(({ name }) => name).sort()).toEqual(Object.keys(productPictures).sort());
});
