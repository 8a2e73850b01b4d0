/*
 * Shows a sum insured with its label and picture, and lets the customer change it by a slider. The
 * parent owns the sum: the slider reports through onChange, and the new value returns as a prop
 * for the text. The slider itself keeps the starting point it was first given.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Picture } from '../../Components/Picture';
import { Text } from '../../Components/Text';
import type { Identifier } from '../../Components/useIdentifier';
import { Slider } from '../../platform/slider';
import { type PictureName, useColors } from '../../theme';

interface SumInsuredProps extends Identifier {
  label: string;
  picture: PictureName<'DaskAndHouse'>;
  /** In lira, as the least and the most that the insurer takes. */
  sum: number;
  min: number;
  max: number;
  onChange: (sum: number) => void;
}

/**
 * In lira, like the sum and its limits.
 */
const STEP = 5000;

/** The customer says by a slider for how much he is insured. */
export function SumInsured({
  label,
  picture,
  sum,
  min,
  max,
  onChange,
  ...identifier
}: SumInsuredProps) {
  const { primary } = useColors();
  // The slider takes 44% of the window's width, 176 of 400 for instance, and follows when the
  // window changes.
  const { width } = useWindowDimensions();
  // Holds the first sum only, so values that the slider reports are not fed back to it as a new
  // start. A sum that the parent changes by itself alters the text but not this start.
  const [start] = useState(sum);
  return (
    <View style={styles.block}>
      <View style={styles.line}>
        <Text typography="h3" color="darkGreyBlue" style={styles.label}>
          {label}
        </Text>
        <Text typography="h3" color="primary">
          {`${Math.trunc(sum).toLocaleString()} ₺`}
        </Text>
      </View>
      <View style={styles.line}>
        <Picture group="DaskAndHouse" name={picture} style={styles.picture} />
        <Slider
          {...identifier}
          label={label}
          start={start}
          min={min}
          max={max}
          step={STEP}
          onChange={onChange}
          color={primary}
          width={width * 0.44}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8, marginTop: 20 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  label: { flex: 1 },
  picture: { width: 88, height: 56 },
});
