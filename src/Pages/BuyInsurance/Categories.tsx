/*
 * Shows the categories as a grid of two columns under a question, and hands the pressed one to
 * `openCategory`. Each entry from `useConstant` supplies its card's texts, colour, picture and
 * identifier. The question stands outside the list, so it stays in place while the cards scroll.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { Gradients } from '../../Components/Gradients';
import { PageContainer } from '../../Components/PageContainer';
import { Picture } from '../../Components/Picture';
import { Text } from '../../Components/Text';
import { useIdentifier } from '../../Components/useIdentifier';
import { openCategory } from '../../journeys/openCategory';
import { useConstant } from '../../products/useConstant';
import { CatalogueCard } from './CatalogueCard';

/** Everything that the insurer sells, by category. */
export function Categories() {
  const identify = useIdentifier();
  // The list uses the names as keys, so no two categories may share one.
  const { categories } = useConstant();
  return (
    <PageContainer noHorizontalPadding edges={['bottom']}>
      <Text color="blueGrey" center style={styles.question}>
        Satın almak istediğiniz poliçe tipini seçiniz.
      </Text>
      <View style={styles.grid}>
        <FlatList
          data={categories}
          keyExtractor={({ name }) => name}
          numColumns={2}
          showsVerticalScrollIndicator={false}
          columnWrapperStyle={styles.row}
          contentContainerStyle={styles.rows}
          renderItem={({ item: category }) => (
            <CatalogueCard
              identifier={identify(`category/${category.extCode}`)}
              name={category.name}
              description={category.description}
              color={category.color}
              picture={
                <Picture
                  group="catalogue"
                  name={category.categoryBigImage}
                  style={styles.picture}
                />
              }
              onPress={() => openCategory(category)}
            />
          )}
        />
        <Gradients top bottom />
      </View>
    </PageContainer>
  );
}

/**
 * The page is told to leave out its side padding, so the distances from the edge are set here. On
 * a screen 360 wide, two paddings of 20 and a gap of 10 leave 155 for each column. `grid` takes
 * the height that the question leaves, which bounds the list so that it can scroll.
 */
const styles = StyleSheet.create({
  question: { marginHorizontal: 24 },
  grid: { flex: 1 },
  // Any narrower, a card would break its text off.
  rows: { gap: 16, paddingVertical: 24, paddingHorizontal: 20 },
  row: { gap: 10 },
  picture: { width: '100%', height: 104, marginTop: 14 },
});
