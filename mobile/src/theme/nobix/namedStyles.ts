import { os } from '@corvane/platform';
import { type FontEntry, getFontStyleForWeight } from '@corvane/ui-kit';
import { StyleSheet } from 'react-native';
import { colors } from '../colors/colors';
import { nobixBrandColors, nobixPalette as palette } from '../colors/nobix';
import { capitalized, centred, font, size, underlined, upper } from '../textStyle';

const trayla = (weight: FontEntry['fontWeight'], style?: 'italic') =>
  getFontStyleForWeight('TraylaSans2024', weight, style);

export const nobixStyles = StyleSheet.create({
  // Button and link labels
  filledBtnTxt: { color: colors.filledBtnText },
  outlinedBtnTxtLbl: { color: colors.outlinedBtn },
  disabledTxtStyle: { color: colors.outlinedBtnDisabledText },
  useLocationTitle: { ...font('hint') },
  underlineBtn: { ...font('link'), fontSize: 14, ...capitalized, color: colors.primary2 },
  secondaryLinkText: { ...font('link'), ...size(16, 24), ...underlined, ...upper },
  editLinkText: { ...font('link'), ...size(14, 18), ...upper, ...underlined },
  emptyTextLabel: { ...font('link'), fontSize: 14, ...upper, ...underlined },
  linkText: { ...trayla('400'), color: palette.common.white },
  ButtonTextStyle: { ...size(16, 16), color: palette.common.accent },
  button: { backgroundColor: palette.common.white },
  joinButtonText: { ...size(16, 16), letterSpacing: 0.1 },
  signInText: { ...size(16, 20), marginHorizontal: 5 },
  regularButton: { ...trayla('800'), fontSize: 18, ...capitalized },
  regularButtonBase: { borderRadius: 36 },

  // Titles and headers
  primaryHeader: { ...font('header'), ...upper },
  modifyHeader: { ...font('subheader'), ...size(16, 18), fontWeight: os === 'ios' ? '700' : 'normal', top: 2 },
  subheaderPrimary: { fontWeight: '700', ...size(18, 20) },
  mainTitle: { ...trayla('700'), ...size(20, 22), ...upper },
  menuHeader: { ...font('header'), fontSize: 28, ...upper },
  modifyCardHeader: { ...font('subheader', 'bold'), fontSize: 18, ...upper },
  descHeader: { ...trayla('700'), ...size(16, 16), color: palette.common.black },
  orderHeader: { ...font('header'), ...upper },
  modifySection: {
    ...font('header'),
    ...size(20, 20),
    ...upper,
    marginHorizontal: 20,
    marginTop: 30,
    marginBottom: 16,
  },
  modifySectionHeader: { ...font('header') },
  orderTextStyle: { ...font('header') },
  editTitleText: { ...font('header'), ...size(28, 28), ...upper },
  settingsTitle: { ...font('header'), ...size(28, 28), ...upper },
  titleTopLabel: { ...font('subheader'), ...upper, marginTop: 24, marginBottom: 5 },
  titleBottomLabel: { ...font('header'), ...size(28, 28), ...upper, ...centred, marginBottom: 9 },
  emptyLayoutContentTitle: { ...font('header') },
  textLabel: { ...trayla('700'), ...size(18, 20), ...capitalized },

  // Bag
  bagItemsUnavailable: { ...trayla('500'), ...size(12, 16), color: nobixBrandColors.errorSecondary },
  bagSubtotalTitle: { fontSize: 18 },
  bagSubtotalValue: { ...font('subheader'), fontSize: 34 },

  // Body text and fields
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

  // Home content blocks
  bannerBackground: { backgroundColor: palette.grey[1] },
  bannerContainer: { paddingBottom: '25%' },
  bannerTitle: { ...trayla('800', 'italic'), ...size(36, 34), color: palette.common.black },
  bannerParagraph: { ...trayla('400'), ...size(16, 20), color: palette.common.black },
  exploreMoreButton: { borderRadius: 24 },
  exploreMoreTitleWrapper: { paddingHorizontal: 20 },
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
  contentWrap: { width: '56%', paddingBottom: 5, marginVertical: 5, marginHorizontal: 20 },

  // Bottom tab bar
  tabBarStyle: { backgroundColor: colors.white, borderTopWidth: 1, borderTopColor: colors.gray4, paddingTop: 2 },
  tabBarLabel: { color: colors.primary2 },
  tabBarFocusLabel: { ...trayla('700'), color: colors.primary },

  // Containers
  listContainer: { flexGrow: 1 },

  // Other texts
  cardHeader: { ...font('subheader', 'bold'), fontSize: 18, ...upper },
  bagSectionHeader: { ...font('header') },
  totalTitle: { ...font('paragraph'), fontSize: 16 },
  totalValue: { ...font('paragraph'), fontSize: 16 },
  noRestaurantFoundTitle: { ...font('subheader') },
  statusText: { ...font('link'), fontSize: 14, ...upper, paddingHorizontal: 10, paddingVertical: 4 },
  sectionTitleLbl: { ...font('header') },
  titleHeader: { ...font('subheader', 'bold'), ...upper },
  storeNameLabel: { ...font('header'), ...upper, ...centred, paddingHorizontal: 20 },
  storeAddressLbl: { ...font('paragraph', '400'), ...size(16, 24), color: colors.black },
  fancyTitle: { ...font('subheader'), ...size(20, 22), color: colors.primary },
  detailsHeader: { ...font('header'), fontSize: 28, ...upper },
  underlinedTitle: { ...font('link'), ...size(12, 16), ...capitalized, ...underlined, marginTop: 6 },
  nutritionTextLabel: { ...font('paragraph'), fontSize: 14, ...upper },
  superHeaderTxt: { ...font('header', '700'), ...size(18, 18) },
  captionTextStyle: { ...font('header'), ...size(28, 28), ...upper },
  routeLabel: { ...upper },
  bannerLink: { ...trayla('400'), fontSize: 16, color: palette.common.black },
});
