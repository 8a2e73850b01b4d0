import { GlobalFonts } from '../../theme';

/** How a field shows its value. */
export const valueText = { ...GlobalFonts.bold, fontSize: 14, letterSpacing: 0.3 };
