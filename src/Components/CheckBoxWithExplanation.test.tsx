/*
 * Renders the checkbox with its explanation and presses first the box, then the text. The calls
 * recorded on one mock show what each press hands over, in order.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { CheckBoxWithExplanation } from './CheckBoxWithExplanation';

test.each([
  { value: false, disabled: false, reports: [[true], []] },
  { value: true, disabled: false, reports: [[false], []] },
  { value: false, disabled: true, reports: [[]] },
])(
  'box and explanation report $reports ($value, disabled: $disabled)',
  async ({ reports, ...box }) => {
    // One mock serves both presses: an unticked box gives [true], the text [], and a disabled box
    // leaves only the text's [].
    const handleValue = jest.fn();
    await render(
      <CheckBoxWithExplanation {...box} handleValue={handleValue} explanation="Onaylıyorum" />,
    );
    expect(screen.getByRole('checkbox', { checked: box.value })).toBeOnTheScreen();
    await userEvent.press(screen.getByRole('checkbox'));
    await userEvent.press(screen.getByText('Onaylıyorum'));
    expect(handleValue.mock.calls).toEqual(reports);
  },
);
