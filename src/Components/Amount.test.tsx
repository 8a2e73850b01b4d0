/*
 * Checks that an amount can still be found by its whole text, while gaps follow only the digits
 * before groups of three.
 */
import { render, screen } from '@testing-library/react-native';
import { Amount } from './Amount';

test.each([
  ['999 ₺', []],
  ['43623 ₺', ['3']],
  ['1250000.75 ₺ (34000.5 €)', ['1', '0', '4']],
  ['12,345.00 ₺', []],
])('"%s" stays as it is, with gaps after %j', async (text, expected) => {
  await render(<Amount text={text} />);
  const { children } = screen.getByText(text);
  // Plain strings drop out: of "43623 ₺" only the nested "3" is left.
  const digits = children.flatMap((part) => (typeof part === 'string' ? [] : part.children));
  expect(digits).toEqual(expected);
});
