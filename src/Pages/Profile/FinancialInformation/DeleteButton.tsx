/*
 * Draws a trash icon that calls `onPress`; the `id` only tells several such buttons apart by test
 * id, as in 'trash/7'.
 */
import { Icon } from '../../../Components/Icon';
import { PressableOpacity } from '../../../Components/PressableOpacity';
import { useIdentifier } from '../../../Components/useIdentifier';

interface DeleteButtonProps {
  id: number;
  onPress: () => void;
}

export function DeleteButton({ id, onPress }: DeleteButtonProps) {
  const identify = useIdentifier();
  // `hitSlop` widens the touch area by 12 on each side of the small icon.
  return (
    <PressableOpacity
      testID={identify(`trash/${id}`).testID}
      accessibilityLabel="Sil"
      hitSlop={12}
      onPress={onPress}
    >
      <Icon name="Trash" size={24} />
    </PressableOpacity>
  );
}
