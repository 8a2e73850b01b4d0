import type { HousingGuarantee, IHousingCover } from '../../stores';
import type { PictureName } from '../../theme';

interface FeaturedCover {
  extCode: string;
  name: string;
  picture: PictureName<'Guarantees'>;
}

/** What customers ask about first. */
export const featuredCovers: FeaturedCover[] = [
  { extCode: '2001915', name: 'Hırsızlık', picture: 'thief' },
  { extCode: '2001857', name: 'Yangın Zararları', picture: 'fire' },
  { extCode: '2001861', name: 'Sel, Su Baskını', picture: 'float' },
  { extCode: '2001864', name: 'Su Zararları', picture: 'water' },
  { extCode: '2001910', name: 'Mali Sorumluluk', picture: 'finance' },
  { extCode: '2001924', name: 'Cam Kırılması', picture: 'glass' },
];

/** The insurer's own names of these are not for customers. */
const names: Record<string, string> = {
  2001898: 'Kötü Niyetli Hareketler',
  2001891: 'Deprem ve Yanardağ',
};

/** What the offer says about a cover; nothing when it has no such cover. */
export const getCoverValue = (covers: IHousingCover[], code: string) =>
  covers.find(({ extCode }) => extCode === code)?.value ?? '';

export const guaranteesOf = (covers: IHousingCover[]): HousingGuarantee[] =>
  covers.map(({ extCode, value, mainDescriptionExtCode }) => ({
    id: extCode,
    guarantee: names[extCode] ?? mainDescriptionExtCode ?? '',
    price: value,
    assetName: '',
  }));

/** A cover without a name says nothing. */
export const isNamed = ({ guarantee }: HousingGuarantee) => guarantee !== '';

/** A cover without an amount is included as a whole. */
export const isIncluded = ({ price }: HousingGuarantee) => Number(price) === 0;
