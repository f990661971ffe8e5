import { type FontEntry, getFontStyleForWeight } from '@corvane/ui-kit';
import { StyleSheet } from 'react-native';
import { colors } from '../colors/colors';
import { palette } from '../colors/palette';
import { zaqBrandColors } from '../colors/zaq';
import { shadows } from '../shadows';
import { sharedNamedStyles } from '../shared/namedStyles';
import { capitalized, centred, font, size, underlined, upper } from '../textStyle';

const barlow = (weight: FontEntry['fontWeight']) => getFontStyleForWeight('Barlow', weight);
const condensed = (weight: FontEntry['fontWeight'], style?: 'italic') =>
  getFontStyleForWeight('BarlowSemiCondensed', weight, style);

/** Read these through `brandedCommonStyle`. */
export const zaqStyles = StyleSheet.create({
  ...sharedNamedStyles,

  standardButton: { ...font('button', '800'), fontSize: 18, ...upper },
  storeListCtaBtn: { ...condensed('800'), ...size(16, 16) },
  underlineBtn: { ...font('link'), fontSize: 14 },
  linkText: { ...barlow('400'), color: palette.common.white },
  ButtonTextStyle: { ...size(16, 16) },
  joinButtonText: { ...size(16, 16), letterSpacing: 0.2 },
  signInText: { ...size(14, 16), marginHorizontal: 5 },
  regularButton: { ...font('button', '800'), fontSize: 18, ...upper },

  modifyHeader: { ...font('subheader', 'bold'), fontSize: 18, ...capitalized },
  subheaderPrimary: { fontWeight: 'bold', ...size(18, 18), ...upper },
  mainTitle: { ...font('header', 'bold'), ...size(20, 22) },
  descHeader: { ...font('subheader', 'bold'), fontSize: 18, ...upper },
  titleBottomLabel: { ...font('header'), fontSize: 28, ...upper, ...centred, marginBottom: 6 },
  viewDetailsHeader: { ...condensed('900'), fontSize: 32, ...upper },
  textLabel: { ...font('subheader', 'bold'), ...size(18, 18), ...upper },

  bagItemsUnavailable: { ...font('paragraph', '500'), ...size(12, 16), color: zaqBrandColors.errorSecondary },

  caloriesLegalContent: { ...barlow('400'), ...size(13, 18), color: palette.grey[6] },
  snackBar: { ...barlow('700'), ...size(18, 24) },
  baseInput: {
    ...font('paragraph'),
    fontSize: 16,
    height: 50,
    color: colors.filledBtnText,
    borderColor: colors.filledBtnText,
    borderRadius: 2,
    paddingLeft: 20,
  },

  bannerBackground: { backgroundColor: palette.secondary.brown },
  bannerContainer: { paddingBottom: '51%' },
  bannerTitle: { ...condensed('900', 'italic'), ...size(32, 32), color: palette.common.white },
  bannerParagraph: { ...barlow('400'), fontSize: 16, color: palette.common.white },
  cardRadius: {
    ...shadows.cardShadow,
    borderColor: palette.grey[1],
    backgroundColor: palette.grey[1],
    borderRadius: 6,
  },
  exploreMoreButton: { borderRadius: 0 },
  exploreMoreHeader: { ...condensed('700'), fontSize: 18, ...upper, color: palette.secondary.brown },
  exploreMoreSubheader: { ...condensed('900'), fontSize: 20, color: palette.common.black },
  cardDescription: {
    ...condensed('400'),
    ...size(12, 16),
    width: '90%',
    color: palette.common.white,
    textAlign: 'left',
    marginTop: 3,
  },
  whatsNewCard: { borderRadius: 6, backgroundColor: palette.common.black },
  whatsNewCardHeader: { fontSize: 28, color: palette.common.white, marginTop: 2 },
  whatsNewSubheader: { ...condensed('900'), ...size(21, 20), ...upper, color: palette.primary.main, marginTop: 2 },

  tabBarStyle: { backgroundColor: colors.black },
  tabBarLabel: { ...font('hint'), fontSize: 10 },

  cardContainer: { alignItems: 'center' },

  noRestaurantFoundTitle: { ...font('header') },
  underlinedTitle: { ...font('link'), ...size(14, 18), ...upper, ...underlined },
  subheader1: { ...font('subheader', 'bold'), fontSize: 18, ...upper },
  titleLG: { ...font('header'), ...size(28, 28), ...upper },
  bannerLink: { ...condensed('400'), fontSize: 14, color: palette.common.white },
  exploreMoreDescription: { ...barlow('500'), fontSize: 16, color: palette.common.black },
  whatsNewCardDesc: { color: palette.common.white },
});
