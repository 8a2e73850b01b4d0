/*
 * Lists the permissions needed before the screen test and lets the customer continue once all are
 * granted. One record holds what is known; the silent checks and the customer's own requests both
 * write to it through note, and the switches show it.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect, useEffectEvent, useState } from 'react';
import { AppState } from 'react-native';
import type { PhoneRoutes } from '../../navigation/routes/phone';
import { PurchaseStep } from '../../Purchase/PurchaseStep';
import { PermissionOption } from './PermissionOption';
import { type PermissionType, permissions, salesPermissions } from './salesPermissions';

/** What the customer has still to allow before the test of his phone's screen. */
export function RequestPermissions({
  navigation,
}: StackScreenProps<PhoneRoutes, 'RequestPermissions'>) {
  // Passed as a function, so the list is worked out once and stays the same while the screen is
  // open.
  const [types] = useState(salesPermissions);
  // A type without an entry counts as not granted, which holds the button back until each check
  // has answered.
  const [granted, setGranted] = useState<Partial<Record<PermissionType, boolean>>>({});

  // The checks finish in any order, so each merges into the latest record; spreading a captured
  // one could drop another's answer.
  const note = (type: PermissionType, isGranted: boolean) =>
    setGranted((known) => ({ ...known, [type]: isGranted }));

  const checkAll = useEffectEvent(() => {
    for (const type of types) {
      permissions[type].isGranted().then((isGranted) => note(type, isGranted));
    }
  });
  // He may come back from the settings, where he has allowed something or taken it back.
  useEffect(() => {
    checkAll();
    const subscription = AppState.addEventListener('change', () => checkAll());
    return () => subscription.remove();
  }, []);

  const ask = async (type: PermissionType) => note(type, await permissions[type].ask());

  return (
    <PurchaseStep
      control="continue"
      canContinue={types.every((type) => granted[type])}
      missing="Devam etmek için lütfen bütün izinleri veriniz."
      onContinue={() => navigation.navigate('ScreenDamageTest')}
    >
      {types.map((type) => (
        <PermissionOption
          key={type}
          type={type}
          isSelected={granted[type] ?? false}
          onSelect={ask}
        />
      ))}
    </PurchaseStep>
  );
}
