export * from './HeaderWithBackTitle';
export * from './HeaderWithHamburger';
export * from './HeaderWithProgressArray';
