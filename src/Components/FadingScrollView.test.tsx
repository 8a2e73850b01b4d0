/*
 * Feeds layout, content size and scroll events to a FadingScrollView and reads back the heights of
 * the two fades, drawn as siblings after the scroll view.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { FadingScrollView } from './FadingScrollView';

/** How far the upper and the lower fade reach. */
const fades = () =>
  screen
    .getByTestId('page')
    .parent?.children.slice(1)
    .map((fade) => typeof fade !== 'string' && StyleSheet.flatten(fade.props.style).height);

test('a page fades only at an edge beyond which it goes on', async () => {
  const onScroll = jest.fn();
  await render(<FadingScrollView testID="page" onScroll={onScroll} />);
  const page = screen.getByTestId('page');
  const scrollTo = (y: number) =>
    fireEvent.scroll(page, { nativeEvent: { contentOffset: { x: 0, y } } });

  // Content as high as its frame leaves nothing beyond either edge, so both fades are 0.
  await fireEvent(page, 'layout', { nativeEvent: { layout: { height: 600 } } });
  await fireEvent(page, 'contentSizeChange', 390, 600);
  expect(fades()).toEqual([0, 0]);
  await fireEvent(page, 'contentSizeChange', 390, 900);
  expect(fades()).toEqual([0, 30]);
  // Below remain 900 - 600 - 290 = 10 points, so the lower fade shrinks to 10, while the upper
  // stops at 30.
  await scrollTo(290);
  expect(fades()).toEqual([30, 10]);
  // An iPhone lets pages be pulled beyond their ends.
  await scrollTo(-50);
  expect(fades()).toEqual([0, 30]);
  expect(onScroll).toHaveBeenCalledTimes(2);
});
