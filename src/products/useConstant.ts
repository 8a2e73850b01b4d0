/*
 * Builds the categories that the app shows and keeps them in a store with the policy groups and
 * the tiles of the claims area. When the module loads, each category takes its color from its
 * policy group and its products from the product records, so a new product appears by its group
 * alone. The store has no actions, and categoryOfGroup reads the list directly without going
 * through it.
 */
import { create } from 'zustand';
import type { IPolicyGroupInfo } from '../navigation/routes/policies';
import type { PolicyGroup } from '../stores';
import { inspected } from '../stores/inspected';
import type { PictureName } from '../theme';
import { allProducts, type ProductRecord, products } from '.';

interface Tile {
  name: string;
  description: string;
  color: string;
  extCode: number;
  categoryBigImage: PictureName<'catalogue'>;
  categorySmallImage: PictureName<'catalogue'>;
}

/**
 * A tile that stands for one policy group and carries that group's products.
 */
export interface ICategory extends Tile {
  value: PolicyGroup;
  products: readonly ProductRecord[];
}

/**
 * The type demands an entry for each PolicyGroup, so a new group does not compile until it has one
 * here. The list of categories has no such check and must be extended by hand.
 */
const policies: Record<PolicyGroup, IPolicyGroupInfo> = {
  VEHICLE: { title: 'Araç Poliçelerim', category: 'VEHICLE', color: '#ffb94a' },
  RESIDENCE: { title: 'Konut Poliçelerim', category: 'RESIDENCE', color: '#d97b7a' },
  OTHER: { title: 'Diğer Poliçelerim', category: 'OTHER', color: '#8594e8' },
  HEALTH: { title: 'Sağlık Poliçelerim', category: 'HEALTH', color: '#79cc81' },
  TRAVEL: { title: 'Seyahat Poliçelerim', category: 'TRAVEL', color: '#547307' },
  PET: { title: 'Lumvo Poliçelerim', category: 'PET', color: '#75339b' },
};

/**
 * Color and products are left out of the tile's type because they are derived here. The filter
 * keeps the order of allProducts and also keeps products without a picture, such as cyber in
 * OTHER.
 */
const category = (
  value: PolicyGroup,
  tile: Omit<ICategory, 'value' | 'color' | 'products'>,
): ICategory => ({
  ...tile,
  value,
  color: policies[value].color,
  products: allProducts.filter(({ group }) => group === value),
});

const categories: readonly ICategory[] = [
  category('VEHICLE', {
    name: 'Araç',
    extCode: 1001,
    description:
      'Tüm araç sahiplerinin ihtiyaçlarını karşılayacak araç sigortası çözümleriyle sizlere güvence sağlıyoruz.',
    categoryBigImage: 'vehicle',
    categorySmallImage: 'vehicleTile',
  }),
  category('RESIDENCE', {
    name: 'Konut',
    extCode: 1004,
    description:
      'Evinizin ve eşyalarınızın başına gelebilecek pek çok durum için koruma sağlıyoruz.',
    categoryBigImage: 'residence',
    categorySmallImage: 'residenceTile',
  }),
  category('HEALTH', {
    name: 'Sağlık',
    extCode: 1005,
    description:
      'Tamamlayıcı Sağlık Sigortası ile Velmira Sigortalı olmanın ayrıcalıklarını bütçenize uygun primlerle sunuyoruz.',
    categoryBigImage: 'health',
    categorySmallImage: 'healthTile',
  }),
  category('PET', {
    name: 'Lumvo',
    extCode: 1007,
    description: products.pet.description,
    categoryBigImage: 'pet',
    categorySmallImage: 'pet',
  }),
  category('TRAVEL', {
    name: 'Seyahat',
    extCode: 1006,
    description:
      'Tatil keyfinizi kaçırabilecek pek çok aksiliğe karşı, geniş kapsamlı ürünlerimizle sizleri koruyoruz.',
    categoryBigImage: 'travel',
    categorySmallImage: 'travelTile',
  }),
  category('OTHER', {
    name: 'Diğer',
    extCode: 1003,
    description:
      'Başınıza gelebilecek ani ve harici olaylar veya siber güvenliğinizi ihlal eden durumlar karşısında güvence sağlıyoruz.',
    categoryBigImage: 'other',
    categorySmallImage: 'otherTile',
  }),
];

/**
 * These tiles belong to no policy group and have no products, so categoryOfGroup does not find
 * them.
 */
const damageCentralCategories: readonly Tile[] = [
  {
    name: 'Hasar Dosyalarım',
    description: 'Hasar Dosyalarım',
    color: '#0c5098',
    extCode: 99001,
    categoryBigImage: 'claimFileSearch',
    categorySmallImage: 'claimFileSearch',
  },
];

/** The groups and categories of all products, in the order in which the app shows them. Nothing changes them. */
export const useConstant = create(
  inspected(() => ({ policies, categories, damageCentralCategories }), 'useConstant'),
);

/**
 * Gives undefined for a product without a group, such as phone.
 */
export const categoryOfGroup = (group: string | undefined) =>
  categories.find(({ value }) => value === group);
