export * from './fonts';
export * from './styles';
export * from './theme';
export * from './themes';
