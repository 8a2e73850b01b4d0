/*
 * Offers a list of actions and a last entry that only closes. Where the platform has a sheet of
 * its own, `SystemSheet` opens it from an effect; elsewhere `DrawnSheet` draws one in an overlay.
 * Either way the owner holds `isOpen` and has to reset it in `onClose`, which comes before the
 * chosen action.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { openActionSheet, type SystemActionSheet } from '../platform/actionSheet';
import { Entrance } from '../platform/entrance';
import { OverlayWindow } from '../platform/overlayWindow';
import { Pressable } from './Pressable';
import { PressableOpacity } from './PressableOpacity';
import { Text } from './Text';
import type { Identifier } from './useIdentifier';

interface ActionSheetProps extends Identifier {
  isOpen: boolean;
  title: string;
  /**
   * The drawn sheet uses the labels as keys, so they have to differ from each other and from
   * `cancel`.
   */
  actions: { label: string; onPress: () => unknown }[];
  /** The caption of the last entry, which does nothing. */
  cancel: string;
  /** Told before the action that was chosen, too. */
  onClose: () => void;
}

/** Asks at the foot of the screen which of a few things to do. An iPhone has a sheet of its own for this. */
export const ActionSheet = (props: ActionSheetProps) =>
  openActionSheet ? <SystemSheet {...props} open={openActionSheet} /> : <DrawnSheet {...props} />;

interface SystemSheetProps extends ActionSheetProps {
  open: (sheet: SystemActionSheet) => void;
}

function SystemSheet({ isOpen, title, actions, cancel, onClose, open }: SystemSheetProps) {
  const show = useEffectEvent(() =>
    open({
      title,
      options: [...actions.map(({ label }) => label), cancel],
      // The cancel entry stands after the actions: with two of them its position is 2,
      // `actions[2]` is undefined, and only `onClose` runs.
      onChoose: (position) => {
        onClose();
        actions[position]?.onPress();
      },
    }),
  );
  // Depends on `isOpen` alone, so a new title or list doesn't open a second sheet. `show` still
  // reads the latest props, being an effect event.
  useEffect(() => {
    if (isOpen) show();
  }, [isOpen]);
  return null;
}

function DrawnSheet({
  isOpen,
  title,
  actions,
  cancel,
  onClose,
  testID,
  accessibilityLabel,
}: ActionSheetProps) {
  const { bottom } = useSafeAreaInsets();
  // The area that closes on a press fills the window and comes before the sheet, so the sheet lies
  // over it and gets its own presses.
  return (
    <OverlayWindow isOpen={isOpen} label={title} onBack={onClose}>
      <View testID={testID} accessibilityLabel={accessibilityLabel} style={styles.window}>
        <Pressable
          role="button"
          accessibilityLabel="Kapat"
          onPress={onClose}
          style={StyleSheet.absoluteFill}
        />
        <Entrance from={{ translateY: 120 }}>
          <View style={[styles.sheet, { paddingBottom: bottom + 8 }]}>
            <Text color="blueGrey" center style={styles.title}>
              {title}
            </Text>
            {[...actions, { label: cancel, onPress: undefined }].map(({ label, onPress }) => (
              <PressableOpacity
                key={label}
                onPress={() => {
                  // Closing first lets the action have the last word on any state that both set.
                  onClose();
                  onPress?.();
                }}
                style={styles.action}
              >
                <Text typography="h2" color={onPress ? 'primary' : 'blueGrey'} center>
                  {label}
                </Text>
              </PressableOpacity>
            ))}
          </View>
        </Entrance>
      </View>
    </OverlayWindow>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, justifyContent: 'flex-end', backgroundColor: 'rgba(0,0,0,0.5)' },
  sheet: { borderTopLeftRadius: 16, borderTopRightRadius: 16, backgroundColor: '#fff' },
  title: { padding: 16 },
  action: { padding: 16, borderTopWidth: StyleSheet.hairlineWidth, borderColor: '#c8ced5' },
});
