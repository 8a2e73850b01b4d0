/*
 * Lays out the cards of the travel screens. JourneyCard sets a title with an optional control
 * beside it and puts its content below. TravellerCard builds on it, making the title from the
 * person's name and setting his identity number above any further content.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../Components/Text';
import type { IContactInfo } from '../../stores';
import { CommonStyles } from '../../theme';

interface JourneyCardProps extends PropsWithChildren {
  title: string;
  /** Stands beside the title. */
  toggle?: ReactNode;
}

/** Something that the customer has told of his journey. */
export const JourneyCard = ({ title, toggle, children }: JourneyCardProps) => (
  <View style={styles.card}>
    <View style={styles.head}>
      <Text typography="h3" color="darkGreyBlue" style={styles.title}>
        {title}
      </Text>
      {toggle}
    </View>
    {children}
  </View>
);

/**
 * The title is left out because it is made from the traveller, so a caller cannot pass another
 * one.
 */
interface TravellerCardProps extends Omit<JourneyCardProps, 'title'> {
  traveller: IContactInfo;
}

export const TravellerCard = ({
  traveller: { name, surname, tckn },
  toggle,
  children,
}: TravellerCardProps) => (
  <JourneyCard title={`${name} ${surname}`} toggle={toggle}>
    <Text color="blueGrey">TC Kimlik No: {tckn}</Text>
    {children}
  </JourneyCard>
);

/**
 * The title takes the room that is left in the row, which keeps the toggle at the edge beside a
 * long name. The common card style is spread first, so the values here win.
 */
const styles = StyleSheet.create({
  card: { ...CommonStyles.card, gap: 6, marginTop: 12, padding: 16 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1 },
});
