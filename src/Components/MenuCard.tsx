import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CommonStyles, useColors } from '../theme';
import { Icon } from './Icon';
import { PressableOpacity } from './PressableOpacity';
import { Text } from './Text';
import { useIdentifier } from './useIdentifier';

interface MenuCardProps extends PropsWithChildren {
  control: string;
  icon?: ReactNode;
  title: string;
  description?: string;
  onPress: () => void;
  /** Stands out from the other cards. */
  isFilled?: boolean;
}

/** Leads to a page. What it holds stands in the place of the arrow. */
export function MenuCard({
  control,
  icon,
  title,
  description,
  onPress,
  isFilled = false,
  children,
}: MenuCardProps) {
  const identify = useIdentifier();
  const { primary } = useColors();
  return (
    <PressableOpacity
      {...identify(control)}
      onPress={onPress}
      style={[CommonStyles.shadow, styles.card, isFilled && { backgroundColor: primary }]}
    >
      {icon}
      <View style={styles.texts}>
        <Text typography="h2" color={isFilled ? 'white' : 'darkGreyBlue'}>
          {title}
        </Text>
        {description && <Text color={isFilled ? 'white' : 'blueGrey'}>{description}</Text>}
      </View>
      {children ?? (
        <Icon
          name="Arrow-1-Right"
          size={20}
          color={isFilled ? 'white' : primary}
          strokeWidth={12}
        />
      )}
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    paddingVertical: 14,
    paddingHorizontal: 18,
    borderRadius: 12,
    backgroundColor: '#fff',
  },
  texts: { flex: 1, gap: 2 },
});
