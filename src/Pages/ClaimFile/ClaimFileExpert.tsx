/*
 * Lists the firms that deal with the chosen line of a claim, each on a card with buttons to call,
 * write or find the way. The line picked in ClaimLineField decides which firms are read, and until
 * they are ready TabNotice stands in their place. Each card runs through the contacts table, which
 * ties a field of the firm to its label, icon and action, so another way of contact is another
 * entry there.
 */
import { Children, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../Components/Icon';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { Text } from '../../Components/Text';
import { useIdentifier } from '../../Components/useIdentifier';
import { useReading } from '../../Components/useReading';
import { wordBreak } from '../../platform/wordBreak';
import { getClaimExpertDetails, type IExpertFirm } from '../../services/claim';
import { useColors } from '../../theme';
import { Card } from './Card';
import { ClaimLineField, useClaimLine } from './ClaimLineField';
import { type ClaimFileProps, type ClaimKey, requestOf } from './claimKey';
import { callPhoneNumber, openEmailApp, openMap } from './firmContacts';
import { TabNotice } from './TabNotice';
import { TabPage } from './TabPage';

/** Who examines and repairs the damage, and how to reach them. */
export function ClaimFileExpert({ data, ...file }: ClaimFileProps) {
  const field = useClaimLine(data);
  const { line } = field;
  // The line's id is also the key of the reading, so choosing another line reads its firms anew.
  const firms = useReading(() => readFirms(file, line?.lineId), line?.lineId);
  return (
    <TabPage>
      <ClaimLineField {...field} />
      {firms.state === 'ready' ? (
        firms.answer.map((firm, position) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: firms have no number here
          <Firm key={position} firm={firm} position={position} />
        ))
      ) : (
        <TabNotice
          of={firms}
          nothing="Bu hasar konusu için eksper veya servis bilgisi bulunmamaktadır."
        />
      )}
    </TabPage>
  );
}

/**
 * Without a line there is nothing to ask for: the result is an empty list and no request is sent.
 */
const readFirms = async (file: ClaimKey, lineId?: string | number): Promise<IExpertFirm[]> =>
  lineId ? getClaimExpertDetails({ ...requestOf(file), lineId }) : [];

/** The icon before a value is pressed to reach the firm. */
const contacts = [
  {
    of: 'organizationPhone',
    label: 'Telefon :',
    control: 'call',
    icon: 'call',
    says: 'Ara',
    open: callPhoneNumber,
  },
  {
    of: 'organizationEmail',
    label: 'Mail :',
    control: 'mail',
    icon: 'send_email_2',
    says: 'E-posta gönder',
    open: openEmailApp,
  },
  {
    of: 'organizationAddress',
    label: 'Adres :',
    control: 'map',
    icon: 'location-arrow',
    says: 'Yol tarifi al',
    open: openMap,
  },
] as const;

interface FirmProps {
  firm: IExpertFirm;
  /**
   * The place in the list tells the buttons of several firms apart: the second firm's phone button
   * is identified by "call:1".
   */
  position: number;
}

function Firm({ firm, position }: FirmProps) {
  const identify = useIdentifier();
  const { primary } = useColors();
  return (
    <Card>
      <Text typography="h2" style={styles.type}>
        {firm.organizationType}
      </Text>
      <Row label="Ünvan :" value={firm.organizationName} />
      {contacts.map(({ of, label, control, icon, says, open }) => {
        // Row renders nothing without a value, so the button disappears along with it. The check
        // in onPress also narrows the type for open.
        const value = firm[of];
        return (
          <Row key={of} label={label} value={value}>
            <PressableOpacity
              {...identify(`${control}:${position}`)}
              hitSlop={8}
              onPress={() => value && open(value)}
              style={[styles.icon, { borderColor: primary }]}
            >
              <Icon name={icon} size={20} color={primary} strokeWidth={12} label={says} />
            </PressableOpacity>
          </Row>
        );
      })}
    </Card>
  );
}

interface RowProps extends PropsWithChildren {
  label: string;
  value?: string;
}

const Row = ({ label, value, children }: RowProps) =>
  value && (
    <View style={styles.row}>
      <Text typography="h4" color="blueGrey" style={styles.label}>
        {label}
      </Text>
      {children}
      <Text typography="h4" color="primary" style={styles.value}>
        {breakable(value)}
      </Text>
    </View>
  );

/** An e-mail address has no blank, and would break within a word. */
const breakable = (value: string) =>
  value.includes(' ')
    ? value
    : Children.toArray(value.split(/(?=[@.])/).flatMap((part) => [wordBreak, part]));

/**
 * The fixed label width lines the rows up, and minWidth 0 lets a long value shrink and wrap. The
 * button is 20 for the icon, plus twice 7 padding and twice 1 border, so 36 across, and a radius
 * of 18 makes it round.
 */
const styles = StyleSheet.create({
  type: { color: 'black' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { width: 62, flexShrink: 0 },
  icon: { padding: 7, borderWidth: 1, borderRadius: 18 },
  value: { flex: 1, minWidth: 0 },
});
