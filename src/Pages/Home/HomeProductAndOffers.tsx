/*
 * Lays out two grids of category cards for the home screen: what is on sale, and below it the
 * damage centre for a signed-in customer. Both lists come from useConstant and go through the same
 * Grid and Card, which differ only in kind, picture ratio and press handler. A sale card opens its
 * own category, while the damage cards share one handler.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Picture } from '../../Components/Picture';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { Text } from '../../Components/Text';
import { useIdentifier } from '../../Components/useIdentifier';
import { openCategory } from '../../journeys/openCategory';
import { go } from '../../navigation';
import { Entrance } from '../../platform/entrance';
import { Presence } from '../../platform/presence';
import { type ICategory, useConstant } from '../../products/useConstant';
import { useAuth, useContact } from '../../stores';
import { CommonStyles } from '../../theme';
import { SectionTitle } from './SectionTitle';

/** Everything that the insurer sells, and the way to the claims of who is signed in. */
export function HomeProductAndOffers() {
  const { isUserLoggedIn } = useAuth();
  const { categories, damageCentralCategories } = useConstant();
  return (
    <>
      <Grid title="ÜRÜN VE TEKLİFLERİMİZ">
        {categories.map((category, position) => (
          <Card
            key={category.extCode}
            kind="categories"
            card={category}
            position={position}
            pictureRatio={0.88}
            onPress={() => openCategory(category)}
          />
        ))}
      </Grid>
      <Presence>
        {isUserLoggedIn && (
          <Grid title="HASAR MERKEZİ">
            {damageCentralCategories.map((entry, position) => (
              <Card
                key={entry.extCode}
                kind="damageCentralCategories"
                card={entry}
                position={position}
                pictureRatio={0.9}
                onPress={handleDamageCentralItem}
              />
            ))}
          </Grid>
        )}
      </Presence>
    </>
  );
}

/**
 * Each damage card leads to the same list of files. The tckn is read from the store at the moment
 * of the press, so the grid needs no subscription to the contact and can't pass on a value from an
 * earlier render.
 */
const handleDamageCentralItem = () =>
  go('DamageOperationsStack', {
    screen: 'DamageFiles',
    params: { tckn: useContact.getState().tckn },
  });

const Grid = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <View>
    <SectionTitle title={title} />
    <View style={styles.grid}>{children}</View>
  </View>
);

interface CardProps {
  /**
   * Goes before extCode in the identifier, so that a code found in both lists still gives two
   * different identifiers.
   */
  kind: 'categories' | 'damageCentralCategories';
  card: Pick<ICategory, 'name' | 'color' | 'extCode' | 'categorySmallImage'>;
  /**
   * Counted from 0 within its own grid. It sets the delay of the entrance: 140 for the first card,
   * 280 for the second, 420 for the third.
   */
  position: number;
  /** The height of its picture, as a share of the width. */
  pictureRatio: number;
  onPress: () => void;
}

function Card({ kind, card, position, pictureRatio, onPress }: CardProps) {
  const identify = useIdentifier();
  const { width, height } = useWindowDimensions();
  // A card is a third of what is left after two margins of 24 and two gaps of 10, 68 in all. The
  // picture takes 98 off instead, which makes it 10 narrower than its card: at a width of 398 the
  // card has 110 and the picture 100, with a height of 88 at a ratio of 0.88. Whoever changes the
  // grid's margin or gap must change both numbers.
  const pictureWidth = (width - 98) / 3;
  return (
    <Entrance from={{ scale: 0.8 }} delay={140 * (position + 1)}>
      <PressableOpacity
        {...identify(`${kind}/${card.extCode}`)}
        style={[
          styles.card,
          { width: (width - 68) / 3, minHeight: cardHeight(height), borderBottomColor: card.color },
        ]}
        onPress={onPress}
      >
        <Picture
          group="catalogue"
          name={card.categorySmallImage}
          style={{ width: pictureWidth, height: pictureWidth * pictureRatio }}
        />
        <Text typography="h5" color="darkGreyBlue" center>
          {card.name.toLocaleUpperCase('tr')}
        </Text>
      </PressableOpacity>
    </Entrance>
  );
}

/** On long and on short screens the cards take a larger part of the height. */
function cardHeight(screenHeight: number): number {
  // The limits themselves belong to the middle cases: 1350 gives 0.25 of the height, while 950 and
  // 670 give 0.21. A screen of 800 gets cards of at least 168, one of 600 at least 150. As a
  // minHeight it lets a long name make its card taller.
  if (screenHeight > 1350) return screenHeight * 0.27;
  if (screenHeight > 950 || screenHeight < 670) return screenHeight * 0.25;
  return screenHeight * 0.21;
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, marginHorizontal: 24 },
  card: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    paddingVertical: 10,
    borderBottomWidth: 4,
    ...CommonStyles.card,
  },
});
