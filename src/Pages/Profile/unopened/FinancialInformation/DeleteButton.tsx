/*
 * Draws a trash icon that reports a press to its owner and deletes nothing itself.
 */
import { Icon } from '../../../../Components/Icon';
import { PressableOpacity } from '../../../../Components/PressableOpacity';
import { useIdentifier } from '../../../../Components/useIdentifier';
import { useColors } from '../../../../theme';

interface DeleteButtonProps {
  id: number;
  onPress: () => void;
}

/**
 * The id serves only the test ID, such as "trash/2", which tells the buttons of a list apart while
 * they share one spoken label.
 */
export function DeleteButton({ id, onPress }: DeleteButtonProps) {
  const identify = useIdentifier();
  const { primary } = useColors();
  return (
    <PressableOpacity
      testID={identify(`trash/${id}`).testID}
      accessibilityLabel="Sil"
      hitSlop={12}
      onPress={onPress}
    >
      <Icon name="Trash" size={24} color={primary} strokeWidth={10} />
    </PressableOpacity>
  );
}
