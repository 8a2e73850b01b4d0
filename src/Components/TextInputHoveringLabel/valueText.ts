import { GlobalFonts } from '../../theme';

/** How a field shows its value. */
export const valueText = { ...GlobalFonts.bold, fontSize: 14, letterSpacing: 0.3 };

/** And what it says as long as it has none. */
export const hintText = GlobalFonts.regular;
