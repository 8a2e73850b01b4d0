import { type PropsWithChildren, useRef } from 'react';
import { ScrollView, type ScrollViewInstance } from 'react-native';

export interface TurningRowsProps extends PropsWithChildren {
  /** What a screen reader calls the wheel, and the row in its middle. */
  label: string;
  rowLabel: string;
  /** The row in the middle. Only the customer turns the wheel. */
  row: number;
  onTurn: (row: number) => void;
  rowHeight: number;
  /** The empty ends that let the first and the last row come to the middle. */
  margin: number;
}

/** Rows that a finger turns like a wheel: they come to rest with one of them in the middle. */
export function TurningRows({
  label,
  rowLabel,
  row,
  onTurn,
  rowHeight,
  margin,
  children,
}: TurningRowsProps) {
  const wheel = useRef<ScrollViewInstance>(null);
  const turnTo = (target: number, animated: boolean) =>
    wheel.current?.scrollTo({ y: target * rowHeight, animated });
  return (
    <ScrollView
      ref={wheel}
      nestedScrollEnabled
      showsVerticalScrollIndicator={false}
      snapToInterval={rowHeight}
      decelerationRate="fast"
      scrollEventThrottle={16}
      onContentSizeChange={() => turnTo(row, false)}
      onScroll={({ nativeEvent }) => onTurn(Math.round(nativeEvent.contentOffset.y / rowHeight))}
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={label}
      accessibilityValue={{ text: rowLabel }}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) =>
        turnTo(nativeEvent.actionName === 'increment' ? row + 1 : row - 1, true)
      }
      contentContainerStyle={{ paddingVertical: margin }}
    >
      {children}
    </ScrollView>
  );
}
