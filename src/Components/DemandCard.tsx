import { StyleSheet } from 'react-native';
import { useColors } from '../theme';
import { Icon } from './Icon';
import { Pressable } from './Pressable';
import { PressableOpacity } from './PressableOpacity';
import { CustomerNote, RequestCard } from './RequestCard';
import { Text } from './Text';

type DemandCardProps = {
  onPress?: () => void;
  /** Opens what the insurer knows about the damage. */
  onDetailsPress?: () => void;
} & (
  | { type: 'DamageCard'; demand: IDamageFile }
  | { type: 'ServiceCard'; demand: IRequestedService }
);

interface Demand {
  title: string;
  /** How far the insurer is with it, such as "İletildi". */
  progress: string;
}

/** A damage that the insurer keeps a file on. */
export interface IDamageFile extends Demand {
  fileNumber?: string | number;
  date?: string;
  time?: string;
  paidTo?: string;
  /** How the file was closed. Only the details of one with an empty text can be opened. */
  closingType?: string;
}

/** A service that the customer has asked for. */
export interface IRequestedService extends Demand {
  notificationNumber?: string | number;
  openDate?: string;
  /** What he has written to it. */
  info?: string;
}

export function DemandCard({ onPress, onDetailsPress, ...card }: DemandCardProps) {
  const content =
    card.type === 'DamageCard' ? (
      <DamageFile file={card.demand} onDetailsPress={onDetailsPress} />
    ) : (
      <ServiceRequest request={card.demand} />
    );
  return onPress ? <Pressable onPress={onPress}>{content}</Pressable> : content;
}

const DamageFile = ({
  file,
  onDetailsPress,
}: {
  file: IDamageFile;
  onDetailsPress?: () => void;
}) => (
  <RequestCard
    title={file.title}
    progress={file.progress}
    lines={[
      ['Dosya Numarası:', file.fileNumber],
      ['Tarihi:', file.date],
      ['Saat:', file.time],
      ['Ödeme Yapılan Kişi/Kurum:', file.paidTo],
    ]}
  >
    {file.closingType === '' && <DetailsLink onPress={onDetailsPress} />}
  </RequestCard>
);

const ServiceRequest = ({ request }: { request: IRequestedService }) => (
  <RequestCard
    title={request.title}
    progress={request.progress}
    lines={[
      ['Bildirim Numarası:', request.notificationNumber],
      ['Açılış Tarihi:', request.openDate],
    ]}
  >
    <CustomerNote label="Müşteri Notu:" text={request.info} />
  </RequestCard>
);

function DetailsLink({ onPress }: { onPress?: () => void }) {
  const { primary } = useColors();
  return (
    <PressableOpacity onPress={onPress} hitSlop={12} style={styles.details}>
      <Text typography="h5" color="primary">
        Detaylar
      </Text>
      <Icon name="Arrow-1-Right" size={20} color={primary} />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  details: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end', gap: 4 },
});
