/*
 * Shows a code beside a button that puts it on the clipboard. It keeps no state of its own: after
 * a successful copy it calls onCopied, and the icon and its spoken label change only when the
 * parent hands back isCopied.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { Picture } from '../../Components/Picture';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { Text } from '../../Components/Text';
import { useIdentifier } from '../../Components/useIdentifier';
import { copy } from '../../platform/clipboard';

interface CopyableCodeProps extends Pick<ComponentProps<typeof Text>, 'typography'> {
  code: string;
  /** It lies on the clipboard now. */
  isCopied?: boolean;
  onCopied: () => void;
}

export function CopyableCode({ code, typography, isCopied = false, onCopied }: CopyableCodeProps) {
  const identify = useIdentifier();
  const copyCode = async () => {
    // A copy that did not succeed stays silent here, so the parent never announces a code that is
    // not on the clipboard.
    if (await copy(code)) onCopied();
  };
  return (
    <View style={styles.row}>
      <Text typography={typography} color="darkGreyBlue" selectable style={styles.code}>
        {code}
      </Text>
      <PressableOpacity {...identify('pressable-copyCode')} hitSlop={16} onPress={copyCode}>
        <Picture
          group="wallet"
          name={isCopied ? 'tabler_copied' : 'tabler_copy'}
          aria-label={isCopied ? 'Kopyalandı' : 'Kopyala'}
        />
      </PressableOpacity>
    </View>
  );
}

/**
 * A long code gives way within the row instead of pushing the button out of it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  code: { flexShrink: 1 },
});
