export * from './fonts';
export * from './styles';
export { themeDecider, useColors } from './theme';
export * from './themes';
export * from './usePicture';
