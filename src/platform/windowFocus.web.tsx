import {
  type ComponentRef,
  type PropsWithChildren,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { holdWindow } from './backButton';
import { focusAgain, takeFocus } from './screenTitle.web';

interface WindowFocusProps extends PropsWithChildren {
  isOpen: boolean;
  /** For the browser's back button. Without it the window stays. */
  onBack?: () => void;
}

/**
 * Takes the focus that a new window gets, which would put a ring around its first button. It gives it
 * back as soon as the window closes: a fading window must not take the keyboard away from the field
 * that the customer has gone on to.
 */
export function WindowFocus({ isOpen, onBack, children }: WindowFocusProps) {
  const ground = useRef<ComponentRef<typeof View> & HTMLElement>(null);
  const [opener] = useState(() => document.activeElement);

  const canBeLeft = onBack !== undefined;
  const leave = useEffectEvent(() => onBack?.());
  useEffect(() => {
    if (isOpen) return holdWindow(canBeLeft ? () => leave() : undefined);
  }, [isOpen, canBeLeft]);

  useLayoutEffect(() => {
    const element = ground.current;
    const wholeWindow = element?.closest<HTMLElement>('body > *');
    if (!isOpen || !element || !wholeWindow) return;
    wholeWindow.inert = false;
    return () => {
      wholeWindow.inert = true;
      focusAgain(opener);
    };
  }, [isOpen, opener]);

  // Not sooner: a screen that comes to the front together with the window gives the focus to its title, and
  // the modal around this would give it back there once it has faded away.
  useEffect(() => {
    if (isOpen && ground.current) takeFocus(ground.current, opener);
  }, [isOpen, opener]);

  // Another window may be drawn in the same place.
  useLayoutEffect(() => {
    const wholeWindow = ground.current?.closest<HTMLElement>('body > *');
    return () => {
      if (wholeWindow) wholeWindow.inert = false;
    };
  }, []);

  return (
    <View ref={ground} style={styles.ground}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ ground: { flex: 1 } });
