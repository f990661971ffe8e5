import type { TextStyle } from 'react-native';
import { byBrand } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { mervosBrandColors } from '../../theme/colors/mervos';
import { nobixColors } from '../../theme/colors/nobix';
import { zaqBrandColors, zaqColors } from '../../theme/colors/zaq';
import { asWritten, font, size } from '../../theme/textStyle';

const { ZAQ, Nobix } = BRAND_IDS;

type AppMenuStyle = { pressableTextStyle: TextStyle; authCTAParagraph?: TextStyle; authCTASignInBtn?: TextStyle };

export const appMenuStyle = byBrand<AppMenuStyle>(
  {
    [ZAQ]: { pressableTextStyle: { lineHeight: 22 } },
    [Nobix]: {
      pressableTextStyle: { lineHeight: 22, color: nobixColors.primary2 },
      authCTAParagraph: { fontFamily: 'TraylaSans2024', fontWeight: '500' },
      authCTASignInBtn: { height: 22 },
    },
  },
  { pressableTextStyle: { ...font('paragraph', '700'), ...size(16, 22), ...asWritten } },
);

export const USER_ICON_COLOR = byBrand(
  { [ZAQ]: zaqColors.black, [Nobix]: nobixColors.primary2 },
  mervosBrandColors.black,
);

export const ACTIVE_ICON_COLOR = byBrand(
  { [ZAQ]: zaqColors.primary, [Nobix]: nobixColors.primary },
  mervosBrandColors.passionRed,
);

export const DEALS_COUNT_TEXT_COLOR = byBrand(
  { [ZAQ]: zaqBrandColors.grey8, [Nobix]: nobixColors.white },
  mervosBrandColors.white,
);

/** The corners of the cards in the app menu and the account menu. */
export const cardBorder = { borderRadius: byBrand({ [ZAQ]: 2, [Nobix]: 6 }, 0) };
