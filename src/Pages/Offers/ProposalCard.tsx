/*
 * Draws one proposal as a card with its title, number, remaining time, a few rows of detail, the
 * price and a button. The item supplies the content, while colours and the button text also depend
 * on the fromTulvarBank flag of the utility store. Rows that detailsOf picks by proposal group
 * come first, and covers fill the places left. The card navigates nowhere itself: it hands the
 * proposal to the handler it was given. It does not check isOpen either, so a list has to filter
 * before rendering.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../Components/Icon';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { RadiusButton } from '../../Components/RadiusButton';
import { Text } from '../../Components/Text';
import { type Identifier, partOf } from '../../Components/useIdentifier';
import { fireBaseController } from '../../controllers/fireBaseController';
import { type IProposal, useUtilStore } from '../../stores';
import { CommonStyles, GlobalFonts, legible } from '../../theme';
import { useBookmark } from './bookmarks';
import { CoverRow } from './CoverRow';
import { coverLabel, lira } from './covers';
import { plateOfProposal } from './plate';
import { useGroupColor } from './useGroupColor';
import { timeLeft } from './validity';

interface ProposalCardProps extends Partial<Identifier> {
  item: IProposal;
  /** Opens the proposal. */
  handleNavigation: (proposal: IProposal) => void;
  /** Its place in the list, for the names of its controls. */
  index?: number;
}

/** Whether the customer can still use the proposal. Others are shown nowhere. */
export const isOpen = ({ activeProposal }: IProposal) => activeProposal;

const RENEWAL_BLUE = '#1099FF';
const MOST_ROWS = 6;

/** An open proposal in a list. */
export function ProposalCard({ item, handleNavigation, index, ...names }: ProposalCardProps) {
  const groupColor = useGroupColor(item);
  const { fromTulvarBank } = useUtilStore();

  const isRenewal = item.proposalType === 'RENEWAL';
  // With fromTulvarBank set, a renewal keeps the colour of its group; just its badge stays blue.
  const isBlue = isRenewal && !fromTulvarBank;
  const color = isBlue ? RENEWAL_BLUE : groupColor;
  // Text and the button background take what legible makes of the group colour, while border,
  // bookmark and rows take that colour as it is. The renewal blue serves both unchanged.
  const textColor = isBlue ? RENEWAL_BLUE : legible(groupColor);
  const details = detailsOf(item);
  // Details and covers share six rows: a vehicle has two details and shows up to four covers, a
  // residence one and five, any other group none and six.
  const covers = item.coverList.slice(0, MOST_ROWS - details.length);
  const remaining = timeLeft(item.validUntil);
  // For index 2, identify('open') asks for the part ':open/2', which keeps the controls of
  // neighbouring cards apart.
  const identify = (control: string) => partOf(names, `:${control}/${index}`);

  // Navigation comes before logging, so the event is recorded only if the handler has not thrown.
  const open = () => {
    handleNavigation(item);
    fireBaseController().logEvents('view_offer_details', {
      policy_name: item.policyName,
      offer_id: item.proposalNumber,
      value: item.grossPremium,
    });
  };

  return (
    <View
      testID={partOf(names, `/${index}`).testID}
      style={[styles.card, { borderBottomColor: color }]}
    >
      <View style={styles.line}>
        <Text role="heading" style={[styles.title, { color: textColor }]}>
          {item.policyName}
        </Text>
        {isRenewal ? (
          <Text typography="h6" style={styles.badge}>
            Yenileme
          </Text>
        ) : (
          <Bookmark proposal={item} color={color} {...identify('bookmark')} />
        )}
      </View>
      <View style={[styles.line, styles.numbers]}>
        <Text color="blueGrey">Teklif No: {item.proposalNumber}</Text>
        {remaining && (
          <Text typography="h5" color="blueGrey">
            {remaining}
          </Text>
        )}
      </View>
      {details.map((detail) => (
        <CoverRow key={detail.name} {...detail} color={color} />
      ))}
      {covers.map((cover, position) => (
        <CoverRow
          // biome-ignore lint/suspicious/noArrayIndexKey: a proposal may name a cover twice
          key={position}
          name={cover.coverExtCode.value}
          value={coverLabel(cover)}
          color={color}
        />
      ))}
      <Text typography="h6" style={[styles.price, { color: textColor }]}>
        Size Özel İndirimli Peşin Tutar
      </Text>
      <View style={styles.line}>
        <Text typography="h1Small" style={{ color: textColor }}>
          {lira(item.grossPremium)}
        </Text>
        <RadiusButton
          {...identify('open')}
          innerText={buttonOf(item, fromTulvarBank)}
          disabled
          onPress={open}
          width={136}
          height={40}
          backGroundColor={textColor}
        />
      </View>
    </View>
  );
}

/** What tells the proposals of a customer apart. */
function detailsOf(proposal: IProposal) {
  // An empty make or address becomes '-', so the row stays and the number of covers does not
  // shift. Names must differ within a group, as they serve as React keys.
  switch (proposal.proposalGroup) {
    case 'VEHICLE':
      return [
        { name: 'Marka', value: proposal.make || '-' },
        { name: 'Plaka', value: plateOfProposal(proposal) },
      ];
    case 'RESIDENCE':
      return [{ name: 'Adres', value: proposal.address || '-' }];
    default:
      return [];
  }
}

/**
 * The bank's flow reads 'Seç' whatever proposalValid says. Elsewhere an open proposal may still
 * not be valid, as isOpen looks at activeProposal instead, and is then offered for viewing.
 */
function buttonOf({ proposalValid }: IProposal, fromTulvarBank: boolean) {
  if (fromTulvarBank) return 'Seç';
  return proposalValid ? 'Satın Al' : 'Teklifi Görüntüle';
}

interface BookmarkProps extends Partial<Identifier> {
  proposal: IProposal;
  color: string;
}

/**
 * Being a component of its own lets the card leave it out for renewals without calling the
 * useBookmark hook conditionally.
 */
function Bookmark({ proposal, color, ...names }: BookmarkProps) {
  const [isMarked, toggle] = useBookmark(Number(proposal.proposalNumber));
  return (
    <PressableOpacity {...names} aria-pressed={isMarked} hitSlop={12} onPress={toggle}>
      <Icon
        name={isMarked ? 'Bookmark-Filled' : 'Bookmark'}
        size={24}
        color={color}
        strokeWidth={isMarked ? 1 : 10}
        label="Teklifi işaretle"
      />
    </PressableOpacity>
  );
}

/**
 * The order of the spreads matters: CommonStyles.card comes last and wins over the values above
 * it, whereas fontSize follows the font and wins over that.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: 24,
    marginBottom: 20,
    padding: 16,
    borderBottomWidth: 8,
    ...CommonStyles.card,
  },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  title: { ...GlobalFonts.extraBold, flexShrink: 1, fontSize: 16 },
  badge: {
    overflow: 'hidden',
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 10,
    color: RENEWAL_BLUE,
    backgroundColor: '#E5F4FF',
  },
  numbers: { flexWrap: 'wrap', marginVertical: 8 },
  price: { marginTop: 12 },
});
