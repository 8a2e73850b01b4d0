/** The faces of the app's one font family. */
export const GlobalFonts = {
  extraLight: { fontFamily: 'NunitoSans-ExtraLight', fontWeight: '200' },
  extraLightItalic: { fontFamily: 'NunitoSans-ExtraLightItalic', fontWeight: '200' },
  light: { fontFamily: 'NunitoSans-Light', fontWeight: '300' },
  lightItalic: { fontFamily: 'NunitoSans-LightItalic', fontWeight: '300' },
  regular: { fontFamily: 'NunitoSans-Regular', fontWeight: '400' },
  regularItalic: { fontFamily: 'NunitoSans-RegularItalic', fontWeight: '400' },
  semiBold: { fontFamily: 'NunitoSans-SemiBold', fontWeight: '600' },
  semiBoldItalic: { fontFamily: 'NunitoSans-SemiBoldItalic', fontWeight: '600' },
  bold: { fontFamily: 'NunitoSans-Bold', fontWeight: '700' },
  boldItalic: { fontFamily: 'NunitoSans-BoldItalic', fontWeight: '700' },
  extraBold: { fontFamily: 'NunitoSans-ExtraBold', fontWeight: '800' },
  extraBoldItalic: { fontFamily: 'NunitoSans-ExtraBoldItalic', fontWeight: '800' },
  black: { fontFamily: 'NunitoSans-Black', fontWeight: '900' },
  blackItalic: { fontFamily: 'NunitoSans-BlackItalic', fontWeight: '900' },
} as const;

/** The text styles that screens name. */
export const typographies = {
  h1: { fontSize: 24, fontFamily: 'NunitoSans-Bold' },
  h1Medium: { fontSize: 22, fontFamily: 'NunitoSans-Bold' },
  h1Small: { fontSize: 20, fontFamily: 'NunitoSans-Bold' },
  h2: { fontSize: 16, fontFamily: 'NunitoSans-Bold' },
  h2semiBold: { fontSize: 16, fontFamily: 'NunitoSans-SemiBold' },
  h3: { fontSize: 14, fontFamily: 'NunitoSans-Bold' },
  h3Extra: { fontSize: 14, fontFamily: 'NunitoSans-ExtraBold' },
  h4: { fontSize: 14, fontFamily: 'NunitoSans-SemiBold' },
  h5: { fontSize: 12, fontFamily: 'NunitoSans-Bold' },
  h5Extra: { fontSize: 12, fontFamily: 'NunitoSans-ExtraBold' },
  h5semiBold: { fontSize: 12, fontFamily: 'NunitoSans-SemiBold' },
  h6: { fontSize: 10, fontFamily: 'NunitoSans-Bold' },
  h6Extra: { fontSize: 10, fontFamily: 'NunitoSans-ExtraBold' },
  h6Semi: { fontSize: 10, fontFamily: 'NunitoSans-SemiBold' },
  p: { fontSize: 16, fontFamily: 'NunitoSans-Light' },
  light11: { fontSize: 11, fontFamily: 'NunitoSans-Light' },
  bold11: { fontSize: 11, fontFamily: 'NunitoSans-Bold' },
  normal11: { fontSize: 11, fontFamily: 'NunitoSans-Regular' },
  text: { fontSize: 12, fontFamily: 'NunitoSans-Regular' },
  text14: { fontSize: 14, fontFamily: 'NunitoSans-Regular' },
  text16: { fontSize: 16, fontFamily: 'NunitoSans-Regular' },
  buttonText: { fontSize: 14, fontFamily: 'NunitoSans-Black' },
} as const;

/**
 * The union of the keys of typographies: typeof takes the type of the constant, and keyof its
 * names. A style added above therefore becomes a valid name by itself, and a renamed one stops the
 * code that still uses the old name from compiling. Names must match exactly and are not uniform:
 * 'h5semiBold' is one, but for size 10 it is 'h6Semi'. Nor does a name always tell the size, since
 * 'text' is 12, 'text14' is 14 and 'p' is 16. The type is gone at run time, so a name that arrives
 * as plain data has to be checked against the object first.
 */
export type TypographyName = keyof typeof typographies;
