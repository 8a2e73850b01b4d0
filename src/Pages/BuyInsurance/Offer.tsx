/*
 * Lists the products of the category held in the insurance store, one wide card to a row, and
 * opens the pressed one through `openProduct`. Products without a picture are left out before the
 * list sees them, so the index in the identifiers counts only the cards shown.
 */
import { FlatList, Image, StyleSheet } from 'react-native';
import { PageContainer } from '../../Components/PageContainer';
import { useIdentifier } from '../../Components/useIdentifier';
import { useOneAtATime } from '../../Components/useOneAtATime';
import { categoryOfGroup } from '../../products/useConstant';
import { useInsurance, useUtilStore } from '../../stores';
import { useArea } from '../../stores/areas';
import { useColors } from '../../theme';
import { CatalogueCard } from './CatalogueCard';
import { openProduct } from './openProduct';

/** The products of the chosen category. */
export function Offer() {
  // A hook cannot be called from a press, so the area is read while rendering and handed on then.
  const area = useArea();
  const identify = useIdentifier();
  const { primary } = useColors();
  const { fromTulvarBank } = useUtilStore();
  // Where `categoryOfGroup` finds no category for this value, the list gets no data and stays
  // empty.
  const { insurance } = useInsurance();
  // One runner serves all cards: until the promise of a first `openProduct` has settled, a press
  // on another card is ignored, too.
  const run = useOneAtATime();

  return (
    <PageContainer noHorizontalPadding edges={['bottom']}>
      <FlatList
        data={categoryOfGroup(insurance.value)?.products.filter(({ picture }) => picture)}
        keyExtractor={({ name }) => name}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.rows}
        renderItem={({ item: product, index }) => (
          <CatalogueCard
            identifier={identify(`product/${index}:${product.extCode}`)}
            buyIdentifier={identify(`buyButton/${index}:${product.extCode}`)}
            name={product.name}
            description={product.description}
            color={fromTulvarBank ? primary : (product.color ?? insurance.color)}
            picture={<Image source={product.picture} />}
            isWide
            onPress={() => run(() => openProduct(area, product))}
          />
        )}
      />
    </PageContainer>
  );
}

/**
 * `paddingTop` outweighs `padding`: 8 above the first card, 24 on the other sides.
 */
const styles = StyleSheet.create({ rows: { gap: 20, padding: 24, paddingTop: 8 } });
