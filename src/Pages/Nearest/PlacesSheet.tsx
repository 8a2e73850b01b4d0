/*
 * Lays a scrolling list of places into a sheet and leaves the look of a card to the caller's
 * `renderItem`. The notice about the reading takes the place of the cards only while `places` is
 * empty, so `of` may be in any state as long as there are cards to show.
 */
import type { ComponentProps, RefObject } from 'react';
import { type FlatListProps, StyleSheet, View } from 'react-native';
import { ReadingNotice } from '../../Components/ReadingNotice';
import type { Identifier } from '../../Components/useIdentifier';
import { Sheet, SheetList, type SheetListMotion, type SheetMotion } from '../../platform/sheet';
import { CommonStyles } from '../../theme';
import type { Place } from './places';

interface PlacesSheetProps
  extends Identifier,
    Pick<ComponentProps<typeof Sheet>, 'snapPoints' | 'shade'>,
    Pick<ComponentProps<typeof ReadingNotice>, 'of' | 'nothing'>,
    Pick<FlatListProps<Place>, 'renderItem' | 'initialNumToRender'> {
  /**
   * The owner moves the sheet through this, and scrolls the cards through `list` if it passes one.
   */
  sheet: RefObject<SheetMotion | null>;
  list?: RefObject<SheetListMotion | null>;
  /**
   * Their ids serve as keys in the list, so a place that occurs twice has to be dropped
   * beforehand.
   */
  places: Place[];
}

/** Keeps the first card off the edge of the map, which would cut its shadow. */
const ABOVE_LIST = 12;

/** Lies over the map with a card for each place. Of the sheet itself nothing is seen. */
export const PlacesSheet = ({
  snapPoints,
  shade,
  of,
  nothing,
  sheet,
  list,
  places,
  ...cards
}: PlacesSheetProps) => (
  <Sheet ref={sheet} snapPoints={snapPoints} shade={shade} handle={null} style={styles.ground}>
    <SheetList
      {...cards}
      ref={list}
      data={places}
      keyExtractor={({ id }) => id}
      ListEmptyComponent={
        <View style={styles.notice}>
          <ReadingNotice of={of} nothing={nothing} isLow />
        </View>
      }
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.cards}
    />
  </Sheet>
);

/**
 * The sheet's own shadow has to be taken away twice: `shadowOpacity` does it on iOS, `elevation`
 * on Android. The cards and the notice bring their own look.
 */
const styles = StyleSheet.create({
  ground: { backgroundColor: 'transparent', shadowOpacity: 0, elevation: 0 },
  cards: { paddingHorizontal: 24, paddingVertical: ABOVE_LIST },
  notice: { ...CommonStyles.card, padding: 16 },
});
