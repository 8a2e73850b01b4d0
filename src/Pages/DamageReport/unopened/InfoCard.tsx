import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../Components/Icon';
import { Text } from '../../../Components/Text';
import { CommonStyles, useColors } from '../../../theme';

interface InfoCardProps extends PropsWithChildren {
  title: string;
}

/** Sums up one side of a damage, with an `InfoRow` for each thing. */
export const InfoCard = ({ title, children }: InfoCardProps) => (
  <View style={styles.card}>
    <Text role="heading" typography="h2" color="darkGreyBlue">
      {title}
    </Text>
    <View style={CommonStyles.hr} />
    {children}
  </View>
);

interface InfoRowProps {
  label?: string;
  value: string | number;
  /** What the card is known by. */
  isMain?: boolean;
}

export const InfoRow = ({ label, value, isMain = false }: InfoRowProps) => (
  <Text typography="text14" color={isMain ? 'primary' : 'blueGrey'}>
    {label && `${label} `}
    <Text typography="h4" color={isMain ? 'primary' : 'darkGreyBlue'}>
      {value}
    </Text>
  </Text>
);

/** The caption of something that the app does not do yet. */
export function ServiceToCome({ caption }: { caption: string }) {
  const { primary } = useColors();
  return (
    <View style={styles.toCome}>
      <Icon name="Gift" size={20} color={primary} strokeWidth={10} />
      <Text typography="h3" color="primary">
        {caption}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...CommonStyles.card, padding: 16, gap: 8 },
  toCome: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end', gap: 8 },
});
