/*
 * Checks how a form guides the customer: a press on its dead button points to what is missing, and
 * Enter in a field presses a button of the same form. The tests render the real controls, alone or
 * in nested forms, and replace just the keyboard check and the press handlers.
 */
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { CheckBoxWithExplanation } from './CheckBoxWithExplanation';
import { GuidedForm } from './GuidedForm';
import { RadiusButton } from './RadiusButton';
import { TextInputHoveringLabel } from './TextInputHoveringLabel';
import { MISSING } from './useForm';

// `useEnterKey` hands out a submit handler only where this check is true. Without the mock's
// answer, `submitEditing` could find no handler and the Enter test no pressed button.
jest.mock('../platform/keyboard', () => ({
  ...jest.requireActual('../platform/keyboard'),
  hasDesktopKeyboard: () => true,
}));

const goOn = jest.fn();

/**
 * "Not" is empty and stands first, but it has no error. The form leads to faulty controls before
 * merely empty ones, so the name is asked for first.
 */
function Form() {
  const [name, setName] = useState('');
  const [isRead, setIsRead] = useState(false);
  return (
    <GuidedForm>
      <TextInputHoveringLabel label="Not" value="" onChangeText={() => undefined} />
      <TextInputHoveringLabel
        label="İsim"
        value={name}
        onChangeText={setName}
        error={name ? undefined : MISSING}
        testID="name"
      />
      <CheckBoxWithExplanation
        isRequired
        value={isRead}
        handleValue={() => setIsRead(true)}
        explanation="Okudum."
      />
      <RadiusButton innerText="Devam" disabled={name !== '' && isRead} onPress={goOn} />
    </GuidedForm>
  );
}

/**
 * To be called while the button is still dead. `getByRole` throws unless exactly one alert is
 * there, so this also checks that a press brings up a single message.
 */
async function pressDead() {
  expect(screen.getByRole('button', { name: 'Devam' })).toBeDisabled();
  await userEvent.press(screen.getByText('Devam'));
  return screen.getByRole('alert');
}

test('a dead button tells what is missing, one after the other, and stays dead until then', async () => {
  await render(<Form />);
  expect(await pressDead()).toHaveTextContent('Lütfen doldurunuz.');

  await userEvent.type(screen.getByTestId('name'), 'Ayşe');
  // A control counts as asked for while it holds the value it had then. Typing turns '' into
  // 'Ayşe', so the message goes without another press.
  expect(screen.queryByRole('alert')).toBeNull();
  expect(await pressDead()).toHaveTextContent('Devam etmek için lütfen onaylayınız.');

  expect(goOn).not.toHaveBeenCalled();
  await userEvent.press(screen.getByRole('checkbox'));
  await userEvent.press(screen.getByText('Devam'));
  expect(goOn).toHaveBeenCalledTimes(1);
});

// The inner form has no field to answer, so the button's own message is used. Were the question to
// reach the outer form, its empty "Not" would be led to instead.
test('what no field asks for is said at the button, and for its own form only', async () => {
  const photo = 'Lütfen bir fotoğraf ekleyiniz.';
  await render(
    <GuidedForm>
      <TextInputHoveringLabel label="Not" value="" onChangeText={() => undefined} />
      <GuidedForm>
        <RadiusButton innerText="Devam" missing={photo} onPress={goOn} />
      </GuidedForm>
    </GuidedForm>,
  );
  expect(await pressDead()).toHaveTextContent(photo);
});

// In the outer form "Tekrar Dene" and "Devam" are main buttons, and the last of them wins over the
// outlined "Vazgeç". The inner form has no main button, so its outlined "Uygula" is taken.
test('the Enter key presses the button that leads on, and those of its own form alone', async () => {
  const press = jest.fn();
  const button = (name: string, isOutlined = false) => (
    <RadiusButton innerText={name} disabled isOutlined={isOutlined} onPress={() => press(name)} />
  );
  const field = (name: string) => (
    <TextInputHoveringLabel label={name} value="" onChangeText={() => undefined} testID={name} />
  );
  await render(
    <GuidedForm>
      {button('Tekrar Dene')}
      {field('name')}
      <GuidedForm>
        {field('code')}
        {button('Uygula', true)}
      </GuidedForm>
      {button('Devam')}
      {button('Vazgeç', true)}
    </GuidedForm>,
  );
  await fireEvent(screen.getByTestId('name'), 'submitEditing');
  await fireEvent(screen.getByTestId('code'), 'submitEditing');
  // Comparing the whole list also proves that no other button was pressed.
  expect(press.mock.calls.flat()).toEqual(['Devam', 'Uygula']);
});
