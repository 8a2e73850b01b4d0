import { StyleSheet, View } from 'react-native';
import { Icon } from '../../Components/Icon';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { ReadingNotice } from '../../Components/ReadingNotice';
import { Text } from '../../Components/Text';
import { useIdentifier } from '../../Components/useIdentifier';
import { useReading } from '../../Components/useReading';
import { LoadingController } from '../../controllers/overlayControllers';
import { getClaimExpertDetails, type IExpertFirm } from '../../services/claim';
import { useColors } from '../../theme';
import { Card } from './Card';
import { ClaimLineField, useClaimLine } from './ClaimLineField';
import type { ClaimFileProps } from './claimFile.types';
import { callPhoneNumber, openEmailApp, openMap } from './firmContacts';
import { NoData } from './NoData';
import { TabPage } from './TabPage';

/** Who examines and repairs the damage, and how to reach them. */
export function ClaimFileExpert({ data, ...file }: ClaimFileProps) {
  const field = useClaimLine(data);
  const { line } = field;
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
        <ReadingNotice
          of={firms}
          nothing="Bu hasar konusu için eksper veya servis bilgisi bulunmamaktadır."
          picture={<NoData />}
        />
      )}
    </TabPage>
  );
}

async function readFirms(
  { fileNumber, nationalNumber, roleId }: Omit<ClaimFileProps, 'data'>,
  lineId?: string,
): Promise<IExpertFirm[]> {
  if (!lineId) return [];
  const { expertServiceDetails } = await new LoadingController().during(() =>
    getClaimExpertDetails({
      claimNumber: fileNumber,
      tckn: nationalNumber,
      involvementRoleId: roleId,
      lineId,
    }),
  );
  return expertServiceDetails ?? [];
}

interface FirmProps {
  firm: IExpertFirm;
  position: number;
}

function Firm({ firm, position }: FirmProps) {
  const { organizationType, organizationName, organizationPhone } = firm;
  const { organizationEmail, organizationAddress } = firm;
  return (
    <Card>
      <Text typography="h2" style={styles.type}>
        {organizationType}
      </Text>
      <Row label="Ünvan :" value={organizationName} />
      <Row
        label="Telefon :"
        value={organizationPhone}
        contact={{ icon: 'call', says: 'Ara', open: callPhoneNumber, control: `call:${position}` }}
      />
      <Row
        label="Mail :"
        value={organizationEmail}
        contact={{
          icon: 'send_email_2',
          says: 'E-posta gönder',
          open: openEmailApp,
          control: `mail:${position}`,
        }}
      />
      <Row
        label="Adres :"
        value={organizationAddress}
        contact={{
          icon: 'location-arrow',
          says: 'Yol tarifi al',
          open: openMap,
          control: `map:${position}`,
        }}
      />
    </Card>
  );
}

interface RowProps {
  label: string;
  value?: string;
  /** What a press on the icon before the value does. */
  contact?: { icon: string; says: string; open: (value: string) => void; control: string };
}

function Row({ label, value, contact }: RowProps) {
  const identify = useIdentifier();
  const { primary } = useColors();
  if (!value) return null;
  return (
    <View style={styles.row}>
      <Text typography="h4" color="blueGrey" style={styles.label}>
        {label}
      </Text>
      {contact && (
        <PressableOpacity
          {...identify(contact.control)}
          hitSlop={8}
          onPress={() => contact.open(value)}
          style={[styles.icon, { borderColor: primary }]}
        >
          <View role="img" aria-label={contact.says}>
            <Icon name={contact.icon} size={20} color={primary} strokeWidth={12} />
          </View>
        </PressableOpacity>
      )}
      <Text typography="h4" color="primary" style={styles.value}>
        {value}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  type: { color: 'black' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { width: 62, flexShrink: 0 },
  icon: { padding: 7, borderWidth: 1, borderRadius: 18 },
  // An e-mail address has no blank to break at.
  value: { flex: 1, minWidth: 0 },
});
