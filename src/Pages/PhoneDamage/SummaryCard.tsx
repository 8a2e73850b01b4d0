/*
 * Shows the insured phone and, unless the customer is editing, everything he has entered.
 * `SummaryCard` draws the part that stays the same and leaves the answers to `Entered`, which
 * reads them from the damage store and groups them by the way of delivery. `Section`, `Heading`
 * and `Row` give all groups the same look. Nothing is changed here: the pencil only calls
 * `onEdit`, and the parent decides what follows.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../Components/Icon';
import { Note } from '../../Components/Note';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { Text } from '../../Components/Text';
import { useContact, useDamagePhoneStore } from '../../stores';
import { CommonStyles, useColors } from '../../theme';
import { sampleDevice } from './samples';

interface SummaryCardProps {
  /** What can be changed stands in fields below the card then. */
  isEditing: boolean;
  /**
   * Called by the pencil, which is there only while `isEditing` is false.
   */
  onEdit: () => void;
}

/**
 * Editing hides `Entered` altogether, so that an old answer does not stand above the field in
 * which it is being changed.
 */
export function SummaryCard({ isEditing, onEdit }: SummaryCardProps) {
  const { primary } = useColors();
  // The contact may have no number; its row then keeps the label and leaves the value empty.
  const { phoneNumber } = useContact();
  return (
    <View style={[styles.card, { borderBottomColor: primary }]}>
      <View style={styles.head}>
        <Heading>{isEditing ? 'Telefon Bilgileri' : 'Poliçe Bilgileri'}</Heading>
        {!isEditing && (
          <PressableOpacity aria-label="Düzenle" hitSlop={12} onPress={onEdit}>
            <Icon name="Edit" size={24} color={primary} strokeWidth={10} />
          </PressableOpacity>
        )}
      </View>
      <Text typography="h3" color="primary">
        {sampleDevice.title}
      </Text>
      <Row label="IMEI:" value={sampleDevice.imei} />
      <Row label="POLİÇE NO:" value={sampleDevice.policyNumber} />
      <Row label="Telefon Numarası:" value={phoneNumber?.phoneNumber} />
      {!isEditing && <Entered />}
    </View>
  );
}

/**
 * Reads the store rather than the form of `InfoSummary`, so it shows what was last saved. A parcel
 * gets two sections, for sending and for return, and the courier a single one with date and time.
 */
function Entered() {
  const { email, secondPhoneNumber, outOfIstanbul, date, time, ...place } = useDamagePhoneStore();
  // Empty parts are dropped before joining, so no slash is left over: 'Istanbul' and 'Kadıköy'
  // give 'Istanbul / Kadıköy', while 'Istanbul' with an empty county gives just 'Istanbul'.
  const town = [place.city, place.county].filter(Boolean).join(' / ');
  const address = `${place.address} ${town}`;
  return (
    <>
      <Section title="Kişisel Bilgiler">
        <Row label="E-Posta:" value={email} />
        <Row label="İkinci Telefon Numarası:" value={secondPhoneNumber} />
      </Section>
      {outOfIstanbul ? (
        <>
          <Section title="Kargo Bilgileri">
            <Row label="Kargo Kodu:" value={sampleDevice.cargoCode} />
            <Row label="Adres:" value={address} />
            <Note>Dilediğiniz şubemize teslim edebileceğinizi unutmayınız.</Note>
          </Section>
          <Section title="Tamir Edilmiş Telefon Gönderim Bilgileri">
            <Row label="Adres:" value={address} />
          </Section>
        </>
      ) : (
        <Section title="Kurye Teslim Alma Bilgileri">
          <Row label="Adres:" value={address} />
          <Row label="Tarih:" value={date} />
          <Row label="Saat:" value={time} />
        </Section>
      )}
      <Note>Müşteri temsilcisini arayarak detaylı bilgiye ulaşabilirsiniz.</Note>
    </>
  );
}

/**
 * The line belongs to the top of each section, which also parts the first one from the phone's
 * data above it.
 */
const Section = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <>
    <View style={[CommonStyles.hr, styles.divider]} />
    <Heading>{title}</Heading>
    {children}
  </>
);

/**
 * In the head of the card, its flex takes up the free width and so pushes the pencil to the right
 * edge.
 */
const Heading = ({ children }: PropsWithChildren) => (
  <Text role="heading" typography="h3" color="darkGreyBlue" style={styles.heading}>
    {children}
  </Text>
);

const Row = ({ label, value }: { label: string; value?: string }) => (
  <View style={styles.row}>
    <Text color="darkGreyBlue" style={styles.label}>
      {label}
    </Text>
    <Text color="blueGrey" style={styles.value}>
      {value}
    </Text>
  </View>
);

/**
 * The bottom border's colour is not here because it comes from `useColors`, a hook that can run
 * only while rendering, whereas these styles are made once on loading.
 */
const styles = StyleSheet.create({
  card: {
    gap: 8,
    marginTop: 12,
    padding: 16,
    borderBottomWidth: 6,
    ...CommonStyles.card,
  },
  head: { flexDirection: 'row', alignItems: 'center' },
  heading: { flex: 1 },
  divider: { marginVertical: 4 },
  row: { flexDirection: 'row', gap: 12 },
  label: { flexShrink: 0 },
  // A long e-mail address would otherwise leave the card.
  value: { flex: 1, minWidth: 0, textAlign: 'right' },
});
