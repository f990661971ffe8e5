import type { TextStyle } from 'react-native';
import { byBrand } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { colors } from '../../theme/colors/colors';
import { palette } from '../../theme/colors/palette';
import { asWritten, font, size } from '../../theme/textStyle';

const { ZAQ, Nobix } = BRAND_IDS;

type AppMenuStyle = { pressableTextStyle: TextStyle; authCTAParagraph?: TextStyle; authCTASignInBtn?: TextStyle };

/** The brand's text styles for `LinkList`, and for the sign-in link in the app menu. */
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

/** The color of the account's icon in `AppMenuScreen`, and of the icons beside the links in `AccountScreen`. */
export const USER_ICON_COLOR = palette.common.black;
/**
 * The color of the dot that marks the account's icon in `AppMenuScreen` as "active": the customer has deals or rewards.
 */
export const ACTIVE_ICON_COLOR = colors.primary;
/** The color of the number beside "Deals" or "Rewards" in `AccountScreen`. */
export const DEALS_COUNT_TEXT_COLOR = byBrand({ [ZAQ]: palette.grey[8] }, palette.common.white);

/** The border radius of the cards in `AppMenuScreen` and `AccountScreen`, as a style. */
export const cardBorder = { borderRadius: byBrand({ [ZAQ]: 2, [Nobix]: 6 }, 0) };
