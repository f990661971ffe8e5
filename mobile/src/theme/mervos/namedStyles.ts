/*
 * Creates Mervos's named styles for texts, buttons and blocks, which `brandedCommonStyle` returns
 * for brands other than ZAQ and Nobix. Entries are mostly put together by spreading fragments,
 * such as a font role, a size and a letter case, followed by single properties; on a conflict, the
 * later one wins. A name that all three style sheets have is required in the type of
 * `brandedCommonStyle`, so removing it here makes it optional for every caller. For Mervos,
 * `colors.black` is #2A221C, but `palette.common.black` and `mervosBrandColors.black` are #000000.
 */
import { os } from '@corvane/platform';
import { StyleSheet } from 'react-native';
import { colors } from '../colors/colors';
import { mervosBrandColors } from '../colors/mervos';
import { palette } from '../colors/palette';
import { shadows } from '../shadows';
import { capitalized, centred, font, size, underlined, upper } from '../textStyle';

/**
 * Names its face directly instead of through a role, as `font('paragraph')` does. The face is the
 * one that `MervosFonts` gives to `paragraph`, but a change there doesn't reach the entries that
 * spread this fragment, such as `linkText`, `bannerParagraph` and `cardDescription`, so update
 * both. `as const` keeps the weight as the literal '400'; as a plain `string`, it wouldn't fit the
 * type of `fontWeight` in `StyleSheet.create`.
 */
const smoked = { fontFamily: 'MervosSmoked-Regular', fontWeight: '400' } as const;
/**
 * The weight matches the face: on the web, `loadFonts` registers a bold face with weight 700, so a
 * browser has no reason to thicken letters that are already bold. Entries add their own size, such
 * as 32 in `viewDetailsHeader`. `bannerTitle` also asks for italics, but this face is registered
 * only as `normal`, so a browser slants the upright letters itself.
 */
const smokedBold = { fontFamily: 'MervosSmoked-Bold', fontWeight: '700' } as const;
/**
 * Keeps the face "MervosSmoked-Bold" and changes only the weight. The order matters: with the
 * spread last, 700 would replace 900. `titleTopLabel`, `titleBottomLabel` and `whatsNewSubheader`
 * use it. The first of them sets a line height of 20 but no font size, so its size comes from the
 * place where it is used. `whatsNewCardHeader` also asks for 900, but with another face and only
 * on iOS; elsewhere, its condition is `false`, and spreading `false` adds nothing.
 */
const smokedBlack = { ...smokedBold, fontWeight: '900' } as const;

/** Read these through `brandedCommonStyle`. */
export const mervosStyles = StyleSheet.create({
  // Button and link labels
  filledBtnTxt: { ...font('button', '800'), fontSize: 16, color: colors.filledBtnText },
  outlinedBtnTxtLbl: { ...font('button', '800'), fontSize: 16, color: colors.outlinedBtn },
  disabledTxtStyle: { ...font('button', '800'), fontSize: 16, color: colors.outlinedBtnDisabledText },
  bagCtaBtnText: { ...font('button', '800'), ...size(16, 26) },
  standardButton: { ...font('button', '800'), ...size(16, 16), letterSpacing: 1, ...upper },
  storeListCtaBtn: { ...font('button', '800'), ...size(12, 12) },
  useLocationCtaBtnText: { ...font('button', '800'), ...size(12, 12) },
  useLocationTitle: { ...font('paragraph') },
  underlineBtn: { ...font('button', 'bold'), ...size(11, 11), fontStyle: 'normal' },
  secondaryLinkText: { ...font('paragraph', '700'), ...size(14, 24), ...underlined, ...capitalized, marginBottom: 2 },
  editLinkText: { ...font('link'), ...size(11, 18), ...upper, ...underlined },
  emptyTextLabel: { ...font('paragraph', 'bold'), fontSize: 11.5, ...upper, ...underlined },
  linkText: { ...smoked, color: palette.common.black },
  ButtonTextStyle: { ...smokedBold, ...size(12, 12) },
  joinButtonText: { ...size(12, 12), letterSpacing: 0.1 },
  signInText: { ...size(11, 14), paddingBottom: 2, marginHorizontal: 5 },
  regularButton: { ...font('button', 'normal'), fontSize: 22, ...upper },

  // Titles and headers
  primaryHeader: { ...font('paragraph'), ...capitalized },
  modifyHeader: { ...font('header', '700'), fontSize: 16, ...capitalized },
  subheaderPrimary: { fontWeight: 'normal', ...size(24, 24), ...upper },
  mainTitle: { ...font('paragraph', '700'), ...size(18, 22) },
  menuHeader: { ...font('paragraph', '800'), ...size(32, 34), ...capitalized },
  modifyCardHeader: { ...font('header', 'bold'), fontSize: 16, ...capitalized },
  descHeader: { ...font('header', 'bold'), ...size(16, 18), ...capitalized },
  orderHeader: { ...font('header', '800'), ...capitalized },
  modifySection: {
    ...font('subheader', '900'),
    ...size(20, 22),
    ...upper,
    marginHorizontal: 20,
    marginTop: 30,
    marginBottom: 16,
  },
  modifySectionHeader: { ...font('subheader', 'bold'), ...size(20, 20), ...upper, paddingTop: 14, paddingBottom: 9 },
  orderTextStyle: { ...font('subheader', '900'), ...size(20, 20), ...upper },
  editTitleText: { ...font('subheader', '800'), ...size(28, 28), ...upper, paddingTop: 2 },
  settingsTitle: { ...font('subheader', 'bold'), ...size(28, 30), ...upper },
  titleTopLabel: { ...smokedBlack, lineHeight: 20, ...upper, marginTop: 24, marginBottom: 5 },
  titleBottomLabel: { ...smokedBlack, ...size(28, 30), ...upper, ...centred, marginBottom: 9 },
  viewDetailsHeader: { ...smokedBold, fontSize: 32 },
  textLabel: { ...font('header', 'bold'), ...size(16, 22) },

  // Texts in the bag
  bagItemsUnavailable: { ...smoked, ...size(14, 18), color: mervosBrandColors.errorSecondary },
  bagSubtotalTitle: { fontWeight: '400', fontSize: 12 },
  bagSubtotalValue: { ...font('paragraph', '700'), fontSize: 20 },

  // Body text and fields
  paragraph: { ...font('paragraph', '400'), ...size(16, 24) },
  noteText: {
    ...font('paragraph', '400'),
    ...size(12, 18),
    letterSpacing: 0,
    marginVertical: 10,
    marginHorizontal: 20,
  },
  paragraphSmall: { ...font('paragraph', '400'), ...size(14, 22) },
  paragraphSmallStrong: { ...font('paragraph', '700'), ...size(14, 22) },
  caloriesLegalContent: { ...smoked, ...size(12.5, 18), color: colors.gray6 },
  snackBar: { ...smokedBold, ...size(16, 26) },
  baseInput: { height: 40 },

  // Banners and other blocks on home
  bannerBackground: { backgroundColor: palette.primary.dark },
  bannerContainer: { paddingBottom: '51%' },
  bannerTitle: { ...smokedBold, fontStyle: 'italic', ...size(34, 34), color: palette.common.white },
  bannerParagraph: { ...smoked, fontSize: 16, color: palette.common.white },
  cardRadius: { borderRadius: 0, borderColor: colors.white, backgroundColor: colors.white, ...shadows.basicShadow },
  exploreMoreButton: { borderRadius: 0 },
  exploreMoreTitleWrapper: { paddingHorizontal: 0, paddingEnd: 15 },
  cardDescription: {
    ...smoked,
    ...size(12, 20),
    width: '60%',
    color: palette.common.black,
    textAlign: 'left',
    marginTop: 3,
  },
  whatsNewCard: { borderRadius: 0, backgroundColor: palette.common.white },
  whatsNewCardHeader: {
    fontFamily: 'MervosSirloin-Regular',
    ...(os === 'ios' && { fontWeight: '900' }),
    fontSize: 24,
    color: palette.common.black,
  },
  whatsNewSubheader: { ...smokedBlack, ...size(20, 20), ...upper, color: palette.primary.light, marginTop: -2 },
  contentWrap: { paddingBottom: 5, marginVertical: 5, marginHorizontal: 20 },

  tabBarStyle: { backgroundColor: mervosBrandColors.black },
  tabBarLabel: { ...font('hint'), fontSize: 10 },
  tabBarFocusLabel: { backgroundColor: mervosBrandColors.white },

  cardHeader: { ...font('paragraph', '700'), ...size(16, 18), ...capitalized },
  bagSectionHeader: { ...font('subheader', '900') },
  totalTitle: { ...font('paragraph', '700'), ...size(18, 28) },
  totalValue: { ...font('paragraph', '700'), ...size(18, 28) },
  noRestaurantFoundTitle: { ...font('subheader') },
  statusText: { ...font('paragraph', 'bold'), fontSize: 12, ...upper, paddingHorizontal: 10, paddingVertical: 4 },
  sectionTitleLbl: { ...font('subheader', '900') },
  titleHeader: { ...font('header', 'bold'), fontSize: 16, ...capitalized },
  storeNameLabel: {
    ...font('subheader', 'bold'),
    ...size(20, 20),
    ...capitalized,
    ...underlined,
    ...centred,
    paddingHorizontal: 20,
  },
  storeAddressLbl: { ...font('paragraph', '400'), ...size(14, 24), ...capitalized, color: colors.black },
  fancyTitle: { ...font('paragraph'), ...size(14, 18), color: colors.primary },
  detailsHeader: { ...font('subheader', '900'), fontSize: 24, ...upper },
  selectedText: { ...font('paragraph', 'bold'), fontSize: 16, ...capitalized },
  underlinedTitle: { ...font('paragraph', 'bold'), ...size(12, 18), ...upper, ...underlined },
  nutritionTextLabel: { ...font('paragraph'), fontSize: 14, ...upper },
  superHeaderTxt: { ...font('subheader', 'bold'), ...size(18, 20) },
  captionTextStyle: { ...font('subheader', '900'), ...size(33, 34), ...upper, marginTop: 10 },
  routeLabel: { ...capitalized },
  subheader1: { ...font('subheader', '700'), ...size(18, 20), ...upper },
  titleLG: { ...font('paragraph', '900'), ...size(34, 34), ...upper },
  bannerLink: { ...smoked, fontSize: 14, color: palette.common.white },
  exploreMoreDescription: { ...smoked, fontSize: 16, color: palette.common.black },
  whatsNewCardDesc: { color: palette.common.black },
});
