import { GlobalFonts } from '../../theme';

/** How a field shows its value. */
export const valueText = { ...GlobalFonts.bold, fontSize: 14, letterSpacing: 0.3 };

/** How a field shows its hint, as long as it has no value. */
export const hintText = GlobalFonts.regular;
