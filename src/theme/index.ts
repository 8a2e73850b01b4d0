export * from './fonts';
export * from './legible';
export * from './styles';
export { themeDecider, useColors } from './theme';
export * from './themes';
export * from './usePicture';
