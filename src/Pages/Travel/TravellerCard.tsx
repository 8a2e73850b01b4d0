import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../Components/Text';
import type { IContactInfo } from '../../stores';
import { CommonStyles } from '../../theme';

interface TravellerCardProps extends PropsWithChildren {
  traveller: IContactInfo;
  /** Stands beside the name. */
  toggle?: ReactNode;
}

export const TravellerCard = ({
  traveller: { name, surname, tckn },
  toggle,
  children,
}: TravellerCardProps) => (
  <View style={[CommonStyles.shadow, styles.card]}>
    <View style={styles.head}>
      <Text typography="h3" color="darkGreyBlue" style={styles.name}>
        {name} {surname}
      </Text>
      {toggle}
    </View>
    <Text color="blueGrey">TC Kimlik No: {tckn}</Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 6, marginTop: 12, padding: 16, backgroundColor: 'white', borderRadius: 12 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1 },
});
