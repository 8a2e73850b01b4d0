import type { StyleProp, TextStyle } from 'react-native';
import { Amount } from '../../Components/Amount';
import { Icon } from '../../Components/Icon';
import { Text } from '../../Components/Text';
import { useColors } from '../../theme';
import { EXCLUDED, INCLUDED } from './packages';

interface CoverValueProps {
  value: string;
  style?: StyleProp<TextStyle>;
}

/** What a package says about a cover, in words or by a mark. */
export function CoverValue({ value, style }: CoverValueProps) {
  const { primary, brownGrey } = useColors();
  if (value !== INCLUDED && value !== EXCLUDED) {
    const look = { color: 'darkGreyBlue', style } as const;
    return isAmount(value) ? <Amount {...look} text={value} /> : <Text {...look}>{value}</Text>;
  }
  return value === INCLUDED ? (
    <Icon name="Checkmark" size={18} color={primary} strokeWidth={15} label={value} />
  ) : (
    <Icon name="Cross" size={14} color={brownGrey} strokeWidth={10} label={value} />
  );
}

/** Four digits without a currency are the year of a building. */
const isAmount = (value: string) => /₺|\d{5}/.test(value);
