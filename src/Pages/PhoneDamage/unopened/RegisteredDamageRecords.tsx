/*
 * Shows the damage records of the selected policy as a scrolling list of cards, or a notice when
 * there are none. The policy comes from the `useUser` store and the accent colour from the route,
 * so whoever navigates here passes a `color` but no policy. The list hands `RecordCard` the policy
 * along with each record, since a card prints details of both. Nothing is loaded or changed here.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { FlatList, StyleSheet, View } from 'react-native';
import { EmptyList } from '../../../Components/EmptyList';
import { Gradients } from '../../../Components/Gradients';
import { Picture } from '../../../Components/Picture';
import { Text } from '../../../Components/Text';
import type { DamageOperationsRoutes } from '../../../navigation/routes/damageOperations';
import { type ISamplePolicy, useUser } from '../../../stores/placeholders/useUser';
import { CommonStyles } from '../../../theme';

/** The damages on record for the sample customer's policy. */
export function RegisteredDamageRecords({
  route,
}: StackScreenProps<DamageOperationsRoutes, 'RegisteredDamageRecords'>) {
  // A policy must be selected by now: its `damageRecords` are read without a check for null.
  const { selectedPolicy: policy } = useUser();
  // Missing `damageRecords` count as an empty list for FlatList and bring up the notice, to which
  // `flexGrow: 1` gives the full height. The ids must be unique within a policy, as they become
  // the keys.
  return (
    <View style={styles.page}>
      <FlatList
        data={policy.damageRecords}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <RecordCard record={item} policy={policy} color={route.params.color} />
        )}
        ListEmptyComponent={
          <EmptyList
            picture={<Picture group="insurancePolicy" name="noItemsFound" />}
            text="Hasar dosyanız bulunmamaktadır."
          />
        }
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.cards}
      />
      <Gradients top bottom height={20} />
    </View>
  );
}

interface RecordCardProps {
  /**
   * Null and undefined have to be taken off the type before `[number]` can name that of one
   * element.
   */
  record: NonNullable<ISamplePolicy['damageRecords']>[number];
  policy: ISamplePolicy;
  color: string;
}

function RecordCard({ record, policy, color }: RecordCardProps) {
  // The first contact counts as the owner. With an empty list `owner` is undefined and the name
  // stays blank, while the rest of the card is drawn as usual.
  const [owner] = policy.contactList;
  // Colours the frame and the word alike, so that they agree: a truthy `status` goes with
  // 'Onaylandı', anything else, a missing one included, with 'Reddedildi'.
  const verdict = record.status ? 'rgb(62, 210, 211)' : 'rgb(255, 57, 117)';
  return (
    <View style={[styles.card, { borderBottomColor: color }]}>
      <View style={styles.row}>
        <View style={styles.owner}>
          <Text typography="h2" color="navyBlue">
            {owner && `${owner.name} ${owner.surname}`}
          </Text>
          <Text color="blueGrey" style={styles.small}>
            {policy.details}
          </Text>
        </View>
        <View style={styles.date}>
          <Text color="blueGrey"> 09</Text>
          <View style={styles.rule} />
          <Text color="blueGrey">MAR 19</Text>
        </View>
      </View>
      <Text typography="h3" color="darkGreyBlue">
        {policy.name}
      </Text>
      <Text color="blueGrey">Talep Numarası: {record.recordNo}</Text>
      <View style={styles.row}>
        <Text color="blueGrey">
          {'Toplam Tutar : '}
          <Text style={styles.price}>{`${record.price} TL`}</Text>
        </Text>
        <View style={[styles.verdict, { borderColor: verdict }]}>
          <Text center style={[styles.small, { color: verdict }]}>
            {record.status ? 'Onaylandı' : 'Reddedildi'}
          </Text>
        </View>
      </View>
    </View>
  );
}

/**
 * In `card` the shared style is spread last, so it wins over the gap, padding and border before it
 * wherever it names the same key.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  cards: { flexGrow: 1, gap: 20, padding: 24 },
  card: {
    gap: 8,
    padding: 16,
    borderBottomWidth: 8,
    ...CommonStyles.card,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  owner: { flex: 1 },
  small: { fontSize: 10, lineHeight: 14 },
  date: { alignItems: 'center', padding: 8, borderRadius: 8, backgroundColor: '#f2f3f8' },
  rule: { width: 20, height: 1, backgroundColor: '#a9acc3' },
  price: { color: 'rgb(255, 57, 117)' },
  verdict: { width: 85, height: 20, justifyContent: 'center', borderWidth: 1, borderRadius: 3 },
});
