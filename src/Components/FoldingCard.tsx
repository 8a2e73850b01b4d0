/*
 * Draws a bordered card with a head that is pressed to fold or unfold the content below it. The
 * card holds no state: a press calls onToggle, and the caller answers with a new isOpen, which
 * turns the arrow, tells assistive technology and drives the FoldingView. The children sit in a
 * GuidedForm of their own within the fold.
 */
import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { FoldingView } from '../platform/foldingView';
import { CommonStyles, useColors } from '../theme';
import { RING_WIDTH } from './FieldFrame';
import { GuidedForm } from './GuidedForm';
import { Icon } from './Icon';
import { PressableOpacity } from './PressableOpacity';
import { Text } from './Text';
import type { Identifier } from './useIdentifier';

interface FoldingCardProps extends PropsWithChildren {
  icon?: string;
  title: string;
  /**
   * Owned by the caller. If onToggle does not change it, a press has no visible effect.
   */
  isOpen: boolean;
  /**
   * Called for a press anywhere on the head, icon and title included, not just on the arrow.
   */
  onToggle: () => void;
  /** Of the arrow. */
  identifier: Identifier;
  /**
   * Applied to the outer card after its own styles, so it can replace the top margin or the border
   * colour.
   */
  style?: StyleProp<ViewStyle>;
}

/** A card whose arrow shows and hides what is in it. The page around it needs nothing of that. */
export function FoldingCard({
  icon,
  title,
  isOpen,
  onToggle,
  identifier,
  style,
  children,
}: FoldingCardProps) {
  const { primary } = useColors();
  return (
    <View style={[styles.card, { borderColor: primary }, style]}>
      <PressableOpacity
        {...identifier}
        aria-expanded={isOpen}
        onPress={onToggle}
        style={styles.head}
      >
        {icon && <Icon name={icon} size={24} color={primary} strokeWidth={12} />}
        <Text typography="h3" color="darkGreyBlue" style={styles.title}>
          {title}
        </Text>
        <Icon
          name={isOpen ? 'Arrow-1-Top' : 'Arrow-1-Bottom'}
          size={20}
          color={primary}
          strokeWidth={12}
        />
      </PressableOpacity>
      <FoldingView isOpen={isOpen}>
        <View style={styles.content}>
          <GuidedForm>{children}</GuidedForm>
        </View>
      </FoldingView>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...CommonStyles.card, marginTop: 20, borderWidth: 1 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  title: { flex: 1 },
  // The fold cuts off what reaches beyond it, as the ring around a field does.
  content: { paddingTop: RING_WIDTH, paddingHorizontal: 16, paddingBottom: 20 },
});
