/*
 * Builds the Nobix style sheet for plain React Native components, starting from the entries that
 * ZAQ shares. The shared entries are spread first, so a name repeated below them would replace the
 * whole shared entry, not merge with it. Inside an entry the order counts too: font helpers come
 * first, and sizes, case and colors after them win. In `modifyHeader`, for example, `fontWeight`
 * follows `font('subheader')`, so the weight is '700' on iOS and 'normal' elsewhere. Colors here
 * are real values from the palettes, not theme names such as 'common.black'.
 */
import { os } from '@corvane/platform';
import { type FontEntry, getFontStyleForWeight } from '@corvane/ui-kit';
import { StyleSheet } from 'react-native';
import { colors } from '../colors/colors';
import { nobixBrandColors } from '../colors/nobix';
import { palette } from '../colors/palette';
import { sharedNamedStyles } from '../shared/namedStyles';
import { capitalized, centred, font, size, underlined, upper } from '../textStyle';

/**
 * Fixes the family, so an entry gives only a weight and, if needed, 'italic': `trayla('800',
 * 'italic')` asks the ui-kit for the weight 800 italic of `TraylaSans2024`. Spread the result
 * before any property that should override it. The same family name is written in `typography.ts`,
 * so a change of font has to reach both places, or named styles and themed components would
 * differ.
 */
const trayla = (weight: FontEntry['fontWeight'], style?: 'italic') =>
  getFontStyleForWeight('TraylaSans2024', weight, style);

/** Read these through `brandedCommonStyle`. */
export const nobixStyles = StyleSheet.create({
  ...sharedNamedStyles,

  underlineBtn: { ...font('link'), fontSize: 14, ...capitalized, color: colors.primary2 },
  linkText: { ...trayla('400'), color: palette.common.white },
  ButtonTextStyle: { ...size(16, 16), color: palette.common.accent },
  button: { backgroundColor: palette.common.white },
  joinButtonText: { ...size(16, 16), letterSpacing: 0.1 },
  signInText: { ...size(16, 20), marginHorizontal: 5 },
  regularButton: { ...trayla('800'), fontSize: 18, ...capitalized },
  regularButtonBase: { borderRadius: 36 },

  modifyHeader: { ...font('subheader'), ...size(16, 18), fontWeight: os === 'ios' ? '700' : 'normal', top: 2 },
  subheaderPrimary: { fontWeight: '700', ...size(18, 20) },
  mainTitle: { ...trayla('700'), ...size(20, 22), ...upper },
  descHeader: { ...trayla('700'), ...size(16, 16), color: palette.common.black },
  titleBottomLabel: { ...font('header'), ...size(28, 28), ...upper, ...centred, marginBottom: 9 },
  textLabel: { ...trayla('700'), ...size(18, 20), ...capitalized },

  bagItemsUnavailable: { ...trayla('500'), ...size(12, 16), color: nobixBrandColors.errorSecondary },

  paragraphSmallStrong: { ...trayla('700'), ...size(14, 22) },
  snackBar: { ...trayla('700'), ...size(18, 24) },
  baseInput: {
    ...trayla('400'),
    ...size(16, 24),
    height: 50,
    color: colors.primary2,
    borderColor: colors.primary2,
    borderRadius: 2,
    paddingLeft: 20,
  },

  bannerBackground: { backgroundColor: palette.grey[1] },
  bannerContainer: { paddingBottom: '25%' },
  bannerTitle: { ...trayla('800', 'italic'), ...size(36, 34), color: palette.common.black },
  bannerParagraph: { ...trayla('400'), ...size(16, 20), color: palette.common.black },
  exploreMoreButton: { borderRadius: 24 },
  cardDescription: {
    ...trayla('400'),
    ...size(12, 16),
    width: '90%',
    color: palette.common.white,
    textAlign: 'left',
    marginTop: 3,
  },
  whatsNewCard: { borderRadius: 6, backgroundColor: palette.common.accent },
  whatsNewCardHeader: {
    ...trayla('800', 'italic'),
    fontSize: 24,
    color: palette.common.white,
    textAlign: 'left',
    marginTop: 2,
  },
  whatsNewSubheader: { ...trayla('800', 'italic'), ...size(21, 20), color: nobixBrandColors.lemonade, marginTop: 2 },

  tabBarStyle: { backgroundColor: colors.white, borderTopWidth: 1, borderTopColor: colors.gray4, paddingTop: 2 },
  tabBarLabel: { color: colors.primary2 },
  tabBarFocusLabel: { ...trayla('700'), color: colors.primary },

  listContainer: { flexGrow: 1 },

  noRestaurantFoundTitle: { ...font('subheader') },
  underlinedTitle: { ...font('link'), ...size(12, 16), ...capitalized, ...underlined, marginTop: 6 },
  bannerLink: { ...trayla('400'), fontSize: 16, color: palette.common.black },
});
