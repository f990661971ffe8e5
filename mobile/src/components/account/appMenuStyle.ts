/*
 * Collects the styles and colours of the account menu that depend on the brand. They are computed
 * once, when the module loads, so components can use them as plain constants. Each `byBrand` call
 * takes a table of brand ids and a fallback for the brands that the table leaves out.
 */
import type { TextStyle } from 'react-native';
import { byBrand } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { colors } from '../../theme/colors/colors';
import { palette } from '../../theme/colors/palette';
import { asWritten, font, size } from '../../theme/textStyle';

const { ZAQ, Nobix } = BRAND_IDS;

/**
 * Only Nobix sets the two `authCTA` styles, so code that reads them must accept `undefined`.
 */
type AppMenuStyle = { pressableTextStyle: TextStyle; authCTAParagraph?: TextStyle; authCTASignInBtn?: TextStyle };

export const appMenuStyle = byBrand<AppMenuStyle>(
  {
    [ZAQ]: { pressableTextStyle: { lineHeight: 22 } },
    [Nobix]: {
      pressableTextStyle: { lineHeight: 22, color: palette.common.black },
      authCTAParagraph: { fontFamily: 'TraylaSans2024', fontWeight: '500' },
      authCTASignInBtn: { height: 22 },
    },
  },
  { pressableTextStyle: { ...font('paragraph', '700'), ...size(16, 22), ...asWritten } },
);

export const USER_ICON_COLOR = palette.common.black;
/** The color of the dot on the account's icon. The dot means that the customer has deals or rewards. */
export const ACTIVE_ICON_COLOR = colors.primary;
export const DEALS_COUNT_TEXT_COLOR = byBrand({ [ZAQ]: palette.grey[8] }, palette.common.white);

/**
 * The radius is 2 for ZAQ, 6 for Nobix and 0 for other brands.
 */
export const cardBorder = { borderRadius: byBrand({ [ZAQ]: 2, [Nobix]: 6 }, 0) };
