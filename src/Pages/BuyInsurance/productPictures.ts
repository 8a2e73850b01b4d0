import type { ImageSourcePropType } from 'react-native';

/** By the name in the catalogue: the accident packages share one code. */
export const productPictures: Record<string, ImageSourcePropType> = {
  TRAFİK: require('../../assets/imgs/products/traffic.png'),
  KASKO: require('../../assets/imgs/products/casco.png'),
  'TARVO KASKO': require('../../assets/imgs/products/tarvoCasco.png'),
  'YEŞİL KART': require('../../assets/imgs/products/greenCard.png'),
  DASK: require('../../assets/imgs/products/dask.png'),
  Konut: require('../../assets/imgs/products/housing.png'),
  'Tamamlayıcı Sağlık Sigortası': require('../../assets/imgs/products/health.png'),
  Lumvo: require('../../assets/imgs/products/pet.png'),
  'Yurt Dışı Seyahat': require('../../assets/imgs/products/travel.png'),
  Serdo: require('../../assets/imgs/products/flightDelay.png'),
  'FERDİ KAZA': require('../../assets/imgs/products/accident.png'),
  'NELVI FERDİ KAZA': require('../../assets/imgs/products/nelvi.png'),
  ORMADA: require('../../assets/imgs/products/ormada.png'),
};
