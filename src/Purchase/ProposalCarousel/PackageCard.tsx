/*
 * Builds the card of one package from top to bottom: title with optional help and comparison,
 * extra policy lines, covers, links to details, and prices. The texts come from `content`, while
 * the explanations are looked up in the product of the current purchase and are simply left out
 * where there are none. The card keeps no state; presses on the comparison and the details go to
 * the callbacks, and only the explanations are opened from here. Small row components below share
 * the styles, so that covers and detail links line up.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Amount } from '../../Components/Amount';
import { Icon } from '../../Components/Icon';
import { Picture } from '../../Components/Picture';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { Text } from '../../Components/Text';
import { type Identifier, useProductIdentifier } from '../../Components/useIdentifier';
import { AlertController } from '../../controllers/overlayControllers';
import { systemAlert } from '../../platform/systemAlert';
import { productOfType } from '../../products';
import { useInsurance } from '../../stores';
import { CommonStyles, useColors } from '../../theme';
import { CoverValue } from './CoverValue';
import { coverValue, type ICarouselPackage, type IPackageDiscount, listPrice } from './packages';

/** On a screen that is less high, the covers move together until the price is in sight. */
const LOW_SCREEN = 700;

interface PackageCardProps {
  content: ICarouselPackage;
  /**
   * Gets the name of a control within the card, such as "Compare", and returns the props that
   * identify it. The caller can thus tell the controls of several cards apart.
   */
  identify: (control: string) => Partial<Identifier>;
  /** Without it there is nothing to compare the package with. */
  onCompare?: () => void;
  /**
   * Reached only through the row that `policyDetail` brings; a package without that has no such
   * link.
   */
  onShowContent: () => void;
  /**
   * Its presence alone decides whether the row for the document is shown.
   */
  onShowGuaranteePdf?: () => void;
}

/** A package with its covers and its price. */
export function PackageCard({
  content,
  identify,
  onCompare,
  onShowContent,
  onShowGuaranteePdf,
}: PackageCardProps) {
  // A discount without a description brings the list price in above the discounts, so the customer
  // sees what it was taken from. With no discounts `some` gives false, and just the total remains,
  // labelled "Toplam Peşin Tutar"; with one or more, its label speaks of a discounted price. When
  // `giftAvailable` is set the total is left out, but the rows above it stay.
  const { title, extraPolicyInfo, covers, policyDetail, discounts, giftAvailable, totalPrice } =
    content;
  const { primary } = useColors();
  // The purchase may go by the code of a kind of casco by now, under which no product is sold.
  const product = productOfType(useInsurance().product.extCode);
  // Found by the exact title, so a package renamed in the data loses its explanation unless the
  // product's texts are renamed too. The covers are looked up by `coverExtCode` instead, and
  // changing their labels does no harm.
  const explanation = product?.packageExplanations?.[title];
  // The comparison is strict: at a height of 667 the cover rows shrink from at least 36 points to
  // at least 26, while at exactly 700 they keep their full size.
  const { height } = useWindowDimensions();
  return (
    <View style={styles.card}>
      <View style={styles.titleLine}>
        <Text typography="h2" color="navyBlue" role="heading" style={styles.title}>
          {title}
        </Text>
        {explanation && <ExplanationButton title={title} explanation={explanation} />}
        {onCompare && (
          <PressableOpacity
            {...identify('Compare')}
            hitSlop={13}
            onPress={onCompare}
            style={styles.compare}
          >
            <Icon name="Compare" size={18} color={primary} strokeWidth={10} />
            <Text typography="h5" color="primary">
              Karşılaştır
            </Text>
          </PressableOpacity>
        )}
      </View>

      {extraPolicyInfo?.map(({ label, value }) => (
        <Text key={label} color="blueGrey" style={styles.info}>
          <Text typography="h5">{label}</Text>
          {` : ${value}`}
        </Text>
      ))}

      {covers.map((cover, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a package may name a cover twice
        <View key={position} style={[styles.row, height < LOW_SCREEN && styles.lowRow]}>
          <CoverName
            label={cover.label}
            explanation={product?.coverExplanations?.[cover.coverExtCode ?? '']}
          />
          <View style={styles.value}>
            <CoverValue value={coverValue(cover)} style={styles.valueText} />
          </View>
        </View>
      ))}
      {policyDetail && (
        <DetailsRow
          {...identify('AllGuaranteeDetails')}
          label={policyDetail.label}
          onPress={onShowContent}
        />
      )}
      {onShowGuaranteePdf && (
        <DetailsRow
          {...identify('AllGuaranteeDetails')}
          label="Tüm teminat detaylarını görüntüleyin"
          onPress={onShowGuaranteePdf}
        />
      )}

      <View style={styles.prices}>
        {discounts.some(({ description }) => !description) && (
          <PriceRow label="Toplam Peşin Tutar" value={listPrice(content)} />
        )}
        {discounts.map((discount, position) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two discounts may have one name
          <PriceRow key={position} {...discount} />
        ))}
        {!giftAvailable && (
          <View style={styles.total}>
            <Text typography="h5" color="navyBlue">
              {discounts.length > 0 ? 'Size Özel İndirimli Peşin Tutar' : 'Toplam Peşin Tutar'}
            </Text>
            <Amount
              typography="h1Small"
              color="primary"
              style={styles.totalPrice}
              text={totalPrice}
            />
          </View>
        )}
      </View>
    </View>
  );
}

/** Tells what a package means by its name. */
function ExplanationButton({ title, explanation }: { title: string; explanation: string }) {
  const { primary } = useColors();
  // The button is named by the product's identifier and not by the card's `identify`, so its name
  // does not depend on the card's position.
  const identify = useProductIdentifier();
  const explain = () => new AlertController().warning(title, explanation, undefined, 'info');
  return (
    <PressableOpacity {...identify('proposalCarousel')} hitSlop={12} onPress={explain}>
      <Icon name="Info" size={20} color={primary} strokeWidth={10} label="Bilgi" />
    </PressableOpacity>
  );
}

/**
 * The cover's name takes the width that its value leaves, and the value is held to half of the
 * row. A long name therefore wraps and does not push the value out.
 */
function CoverName({ label, explanation }: { label: string; explanation?: string }) {
  const { primary } = useColors();
  return (
    <View style={styles.cover}>
      {explanation && (
        <PressableOpacity
          accessibilityLabel={`${label}?`}
          hitSlop={12}
          onPress={() => systemAlert(label, explanation)}
        >
          <Icon name="Question" size={18} color={primary} strokeWidth={10} />
        </PressableOpacity>
      )}
      <Text color="blueGrey" style={styles.coverLabel}>
        {label}
      </Text>
    </View>
  );
}

/**
 * All identifier props are optional; whatever is given is collected by the rest parameter and
 * passed to the pressable area.
 */
interface DetailsRowProps extends Partial<Identifier> {
  label: string;
  onPress: () => void;
}

/**
 * The label for screen readers is set after the spread, because an identifier that carries it as
 * undefined would otherwise wipe out the fallback to the visible `label`.
 */
function DetailsRow({ label, onPress, ...identifier }: DetailsRowProps) {
  const { primary } = useColors();
  return (
    <PressableOpacity
      {...identifier}
      accessibilityLabel={identifier.accessibilityLabel ?? label}
      hitSlop={4}
      onPress={onPress}
      style={styles.row}
    >
      <Text typography="h5" color="primary" style={styles.coverLabel}>
        {label}
      </Text>
      <Icon name="Arrow-1-Right" size={18} color={primary} strokeWidth={15} />
    </PressableOpacity>
  );
}

/**
 * Serves both the discounts and the list price, which passes only a label and a value. A
 * description turns the label into a small heading with the description below it; without one the
 * label is plain text. Icon and picture are independent of each other, and both are drawn if both
 * are given.
 */
function PriceRow({ label, description, value, icon, picture }: IPackageDiscount) {
  const { primary } = useColors();
  return (
    <View style={styles.price}>
      {picture && <Picture group="catalogue" name={picture} style={styles.picture} />}
      {icon && <Icon name={icon} size={20} color={primary} strokeWidth={10} />}
      <View style={styles.coverLabel}>
        <Text
          typography={description ? 'h5' : 'text'}
          color={description ? 'navyBlue' : 'blueGrey'}
        >
          {label}
        </Text>
        {description && <Text color="blueGrey">{description}</Text>}
      </View>
      <Amount typography="h3" color="darkGreyBlue" text={value} />
    </View>
  );
}

/**
 * `row` is shared by the covers and the detail links, but only the covers add `lowRow` on top of
 * it. `lowRow` has to come second in the style list, since later entries win.
 */
const styles = StyleSheet.create({
  card: { ...CommonStyles.card, padding: 16 },
  titleLine: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingBottom: 8 },
  title: { flexShrink: 1 },
  compare: { flexDirection: 'row', alignItems: 'center', gap: 4, marginLeft: 'auto' },
  info: { paddingBottom: 6 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 36,
    paddingVertical: 8,
    borderTopWidth: 1,
    borderColor: '#eef1f6',
  },
  lowRow: { minHeight: 26, paddingVertical: 4 },
  cover: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  coverLabel: { flex: 1 },
  value: { maxWidth: '50%' },
  valueText: { textAlign: 'right' },
  prices: { paddingTop: 8, borderTopWidth: 1, borderColor: '#eef1f6' },
  price: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 4 },
  picture: { width: 30, height: 30 },
  // A price in two currencies takes a line of its own.
  total: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 8,
    paddingTop: 8,
  },
  totalPrice: { marginLeft: 'auto' },
});
