/*
 * Turns a point movement into the title, signed amount, colour and note of its line in the
 * history. The status picks these in byStatus, and movementTexts then replaces the title alone for
 * one kind of event. The policy type is decided apart from that, by event name and status.
 */
import type { IPointMovement } from '../../stores';
import { legible } from '../../theme';

interface MovementTexts {
  /**
   * Null comes through from a movement without a campaign definition, except where a status has a
   * title of its own.
   */
  title?: string | null;
  /** Movements that have not changed the balance show none. */
  amount?: string;
  color: string;
  isStruckThrough?: boolean;
  /** What the customer may want to know of it. */
  note?: string;
}

/** What a line of the point history says. */
export function movementTexts(movement: IPointMovement): MovementTexts {
  const texts = byStatus(movement);
  if (movement.pointEventName !== 'tarvo_casco') return texts;
  const title =
    movement.status === 'USED' ? 'Tarvo Kasko Puan Dönüştürme' : 'Tarvo Kasko Km Bildirme';
  // The title stands after the spread, so it wins, while amount, colour and note stay those of the
  // status.
  return { ...texts, title };
}

function byStatus({
  status,
  campaignDefinition,
  earnedPoints,
  points,
}: IPointMovement): MovementTexts {
  const title = campaignDefinition;
  const gain = pointsWith('+', earnedPoints);
  const loss = pointsWith('-', points);
  switch (status) {
    case 'ACTIVE':
      return { title, amount: gain, color: '#1099FF' };
    case 'ZERO':
      return { title, amount: gain, color: '#797E9F' };
    case 'USED':
      // With || an empty campaign definition gets the fallback title just as null does.
      return { title: title || 'Puan Dönüştürme', amount: loss, color: '#E02F2F' };
    case 'CANCELLED':
      // The spread makes a copy, so the amount does not end up on the shared constant. The next
      // case returns that constant itself, so callers must not change what they get.
      return { ...cancellation, amount: loss };
    case 'POLICY_CANCELLED':
      return cancellation;
    case 'EXPIRED':
      return {
        title,
        amount: loss,
        color: '#8594E8',
        note: '*  Puanınızın geçerlilik süresi dolmuştur.',
      };
    case 'PENDING':
      return {
        title,
        color: '#8594E8',
        note: '*  Puanınız işlem tarihinden 1 ay sonra yüklenecektir.',
      };
    default:
      return { title, color: '#000000' };
  }
}

const cancellation: MovementTexts = {
  title: 'Poliçe İptali',
  color: legible('#FFB94A'),
  isStruckThrough: true,
  note: '*  Puanlarınız cüzdanınıza iade edilmiştir.',
};

/**
 * The loose comparison catches null and undefined but lets 0 through, which reads "+ 0 Puan".
 */
const pointsWith = (sign: string, points?: number | null) =>
  points == null ? undefined : `${sign} ${points} Puan`;

/** The kind of policy that the points came from or went into, where that says something. */
export function policyTypeOf(movement: IPointMovement): string | undefined {
  const { pointEventName, status, campaignDefinition, policyTypeName } = movement;
  if (pointEventName === null || pointEventName === 'tarvo_casco') return undefined;
  const isOfPolicy = pointEventName === 'payment' || pointEventName === 'issue_policy';
  // A used movement without a campaign gives its policy type whatever the event: USED with an
  // empty campaign and the event "gift" gives "KASKO", whereas EXPIRED with the event "campaign"
  // gives nothing.
  const isConversion = status === 'USED' && !campaignDefinition;
  return isOfPolicy || isConversion ? policyTypeName : undefined;
}
