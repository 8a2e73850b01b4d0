/*
 * Shows a warning or a success message as a card on a translucent backdrop. The event supplies the
 * texts, the buttons and the name of the picture, while closing is left to the function passed in.
 * Pressing a button runs its own action and then closes; the cross just closes.
 */
import { StyleSheet, View } from 'react-native';
import type { IAlertEvent } from '../../controllers/eventBus';
import { useColors } from '../../theme';
import { Icon } from '../Icon';
import { Picture } from '../Picture';
import { useProductIdentifier } from '../useIdentifier';
import { DialogCard } from './DialogCard';

/**
 * The isCard guard in AlertDialog names the same two types by hand. Change both together, as the
 * compiler does not compare them.
 */
export type CardEvent = Extract<IAlertEvent, { type: 'warning' | 'successAlert' }>;

interface AlertCardProps {
  event: CardEvent;
  close: () => void;
}

/** A message with answers, over the dimmed screen. */
export function AlertCard({ event, close }: AlertCardProps) {
  const identify = useProductIdentifier();
  return (
    <View style={styles.backdrop}>
      <DialogCard
        width={0.7}
        top={event.type === 'warning' ? 0.5 : 0.9}
        picture={<AlertPicture imageType={event.imageType} />}
        title={event.title}
        message={event.message}
        buttons={event.buttons}
        onButton={(button) => {
          // The action comes first, so if it throws, the card stays open. A press that brings no
          // button just closes.
          button?.action();
          close();
        }}
        onClose={close}
        identifiers={{
          close: identify('warningClose'),
          buttons: [identify('warningContinue'), identify('warningCancel')],
        }}
      />
    </View>
  );
}

function AlertPicture({ imageType }: { imageType?: string }) {
  const { primary } = useColors();
  // No name and an empty one get the default illustration, while an unknown name gets no picture
  // at all.
  switch (imageType) {
    case undefined:
    case '':
      return <Picture group="OTP" name="illustration" style={styles.picture} />;
    case 'proposalImage':
    case 'receipt':
    case 'checkmark':
      return <Picture group="dialogs" name={imageType} style={styles.picture} />;
    case 'info':
      return (
        <View style={styles.icon}>
          <Icon name="Info" size={80} color={primary} />
        </View>
      );
    default:
      return null;
  }
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: 'rgba(255,255,255,0.6)' },
  picture: { alignSelf: 'center', width: '100%', height: 120, marginBottom: 16 },
  icon: { alignItems: 'center', marginBottom: 16 },
});
