import { StyleSheet, View } from 'react-native';
import dayjs from '../dayjs';
import type { IIssue } from '../services/issues';
import { GlobalShadows, useColors } from '../theme';
import { Text } from './Text';

/** One of the customer's requests to the insurer. */
export function MessageCard({ message }: { message: IIssue }) {
  const { primary } = useColors();
  const { issueID, issueDate, category, customerResolutionStatus, issuerDescription } = message;
  const status = customerResolutionStatus?.customerResolutionStatusDescription;
  const color = status === 'Kapatıldı' ? '#e02f2f' : primary;
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Text typography="h3" color="darkGreyBlue" style={styles.number}>
          Bildirim numarası: {issueID}
        </Text>
        {status && (
          <View style={[styles.progressBox, { borderColor: color }]}>
            <Text typography="h5" style={{ color }}>
              {status}
            </Text>
          </View>
        )}
      </View>
      {issueDate && <Line label="Tarih:" value={dayjs(issueDate).format('DD / MM / YYYY')} />}
      {category?.categoryName && <Line label="Kategori:" value={category.categoryName} />}
      <View style={styles.hr} />
      <Text typography="h5" color="darkGreyBlue">
        Mesaj:
      </Text>
      <Text color="blueGrey">{issuerDescription}</Text>
    </View>
  );
}

const Line = ({ label, value }: { label: string; value: string }) => (
  <Text color="blueGrey">
    <Text typography="h5" color="darkGreyBlue">
      {label}
    </Text>{' '}
    {value}
  </Text>
);

const styles = StyleSheet.create({
  card: {
    minHeight: 150,
    gap: 6,
    padding: 16,
    borderRadius: 12,
    backgroundColor: 'white',
    ...GlobalShadows[5],
    shadowOpacity: 0.12,
  },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  number: { flexShrink: 1 },
  progressBox: { paddingVertical: 4, paddingHorizontal: 10, borderWidth: 1, borderRadius: 8 },
  hr: { marginVertical: 4, borderBottomWidth: 1, borderBottomColor: 'grey', opacity: 0.2 },
});
