import { FlatList, Image, StyleSheet } from 'react-native';
import { PageContainer } from '../../Components/PageContainer';
import { useIdentifier } from '../../Components/useIdentifier';
import { useOneAtATime } from '../../Components/useOneAtATime';
import { products } from '../../products';
import { useInsurance, useUtilStore } from '../../stores';
import { useColors } from '../../theme';
import { CatalogueCard } from './CatalogueCard';
import { openProduct } from './openProduct';
import { productPictures } from './productPictures';

/** The products of the chosen category. */
export function Offer() {
  const identify = useIdentifier();
  const { primary } = useColors();
  const { fromTulvarBank } = useUtilStore();
  const { insurance } = useInsurance();
  const run = useOneAtATime();

  const colorOf = (productCode: number) => {
    if (fromTulvarBank) return primary;
    return productCode === products.tarvoCasco.extCode ? '#6BB9F3' : insurance.color;
  };
  return (
    <PageContainer noHorizontalPadding edges={['bottom']}>
      <FlatList
        data={insurance.products.filter(({ visible }) => visible)}
        keyExtractor={({ name }) => name}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.rows}
        renderItem={({ item: product, index }) => (
          <CatalogueCard
            identifier={identify(`product/${index}:${product.extCode}`)}
            buyIdentifier={identify(`buyButton/${index}:${product.extCode}`)}
            name={product.name}
            description={product.description}
            color={colorOf(product.extCode)}
            picture={<Image source={productPictures[product.name]} />}
            isWide
            onPress={() => run(() => openProduct(product))}
          />
        )}
      />
    </PageContainer>
  );
}

const styles = StyleSheet.create({ rows: { gap: 20, padding: 24, paddingTop: 8 } });
