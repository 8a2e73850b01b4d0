/*
 * Lists the extra covers of a policy as cards with a check box and a picture. The list keeps no
 * ticks of its own: a touch reports the place of the cover in `data`, and the box changes when the
 * owner passes new `data`. Touches on all cards go through one shared runner. The heading and the
 * card are exported too, so they can be used without the list.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { CheckBoxWithExplanation } from '../Components/CheckBoxWithExplanation';
import { Icon } from '../Components/Icon';
import { Picture } from '../Components/Picture';
import { Text } from '../Components/Text';
import { type Identifier, region, useIdentifier } from '../Components/useIdentifier';
import { useOneAtATime } from '../Components/useOneAtATime';
import { useInsurance } from '../stores';
import { CommonStyles, type PictureName, useColors } from '../theme';

export interface AdditionalGuarantee {
  /**
   * Serves as the React key of the card, so it must be unique within the list.
   */
  id: number | string;
  title?: string;
  description: string;
  icon?: string;
  image?: PictureName<'Guarantees'>;
  /**
   * A hidden cover draws no card but still takes up a place in `data`, and so counts in the index
   * that is reported.
   */
  visible: boolean;
  checked: boolean;
}

interface AdditionalGuaranteesProps {
  /**
   * The order matters, since touches are reported by index. If the first of two covers is hidden,
   * the only card shown reports 1, not 0. Filtering the list before the `map` would shift these
   * numbers.
   */
  data: AdditionalGuarantee[];
  /**
   * Told the place in `data` of what the customer has touched. Its box waits for new `data`, and all of
   * them for the end of a promise that this has returned.
   */
  onSelectedGuarantees: (index: number) => unknown;
}

/** Covers that a policy can be extended by. */
export function AdditionalGuarantees({ data, onSelectedGuarantees }: AdditionalGuaranteesProps) {
  const identify = useIdentifier();
  // Made once for the list rather than in each card, because a change under way for one cover has
  // to hold back touches on the others as well.
  const run = useOneAtATime();
  // Goes into the identifiers of the region and of every box, where the index in `data` follows
  // it.
  const { extCode } = useInsurance().product;
  const { primary } = useColors();
  return (
    <View {...region(identify(`additionalGuaranteesFlatlist/${extCode}`))}>
      <GuaranteesHeading />
      {data.map(
        ({ id, visible, icon, image, ...guarantee }, index) =>
          visible && (
            <GuaranteeCard
              key={id}
              {...guarantee}
              {...identify(`checkBoxComponent/${extCode}/${index}`)}
              color={primary}
              onTouch={() => run(() => onSelectedGuarantees(index))}
            >
              {icon && <Icon name={icon} size={20} color={primary} strokeWidth={12} />}
              {image && <Picture group="Guarantees" name={image} />}
            </GuaranteeCard>
          ),
      )}
    </View>
  );
}

export const GuaranteesHeading = () => (
  <>
    <Text typography="h2" color="navyBlue" role="heading">
      Ek Teminatlar
    </Text>
    <Text color="blueGrey" style={styles.introduction}>
      Poliçenize ekleyeceğiniz ek teminatlarla beklenmedik diğer aksiliklere karşı önlem
      alabilirsiniz.
    </Text>
  </>
);

/**
 * Whatever the card does not take out by name is treated as part of the identifier and spread onto
 * the check box. A new prop must therefore be named in the card, or it ends up there.
 */
interface GuaranteeCardProps extends PropsWithChildren, Identifier {
  title?: string;
  description: string;
  checked: boolean;
  /**
   * Receives no new value: it says only that the box was touched, and the owner works out what
   * `checked` becomes.
   */
  onTouch: () => void;
  color?: string;
}

/** A cover that a policy can be extended by, with its picture. */
export const GuaranteeCard = ({
  title,
  description,
  checked,
  onTouch,
  color,
  children,
  ...identifier
}: GuaranteeCardProps) => (
  <View style={styles.card}>
    <View style={styles.choice}>
      <CheckBoxWithExplanation
        {...identifier}
        value={checked}
        handleValue={onTouch}
        color={color}
        explanation={
          <>
            {title && (
              <Text typography="h3" color="darkGreyBlue">
                {title}
              </Text>
            )}
            <Text color="blueGrey">{description}</Text>
          </>
        }
      />
    </View>
    <View style={styles.picture}>{children}</View>
  </View>
);

/**
 * The shared card style comes first, so the keys after it win. The top padding is 1 because the
 * check box brings its own room; the picture has none and gets a margin of 15, which makes 1 + 15
 * = 16, the padding of the other sides.
 */
const styles = StyleSheet.create({
  introduction: { marginTop: 4 },
  card: {
    ...CommonStyles.card,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 100,
    marginTop: 16,
    padding: 16,
    paddingTop: 1,
  },
  choice: { flex: 1 },
  // A check box keeps this room above itself.
  picture: { marginTop: 15 },
});
