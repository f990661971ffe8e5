import { colors } from '../colors/colors';
import { centred, font, size, underlined, upper } from '../textStyle';

/** What ZAQ and Nobix share. Read these through `brandedCommonStyle`. */
export const sharedNamedStyles = {
  filledBtnTxt: { color: colors.filledBtnText },
  outlinedBtnTxtLbl: { color: colors.outlinedBtn },
  disabledTxtStyle: { color: colors.outlinedBtnDisabledText },
  useLocationTitle: { ...font('hint') },
  secondaryLinkText: { ...font('link'), ...size(16, 24), ...underlined, ...upper },
  editLinkText: { ...font('link'), ...size(14, 18), ...upper, ...underlined },
  emptyTextLabel: { ...font('link'), fontSize: 14, ...upper, ...underlined },

  primaryHeader: { ...font('header'), ...upper },
  menuHeader: { ...font('header'), fontSize: 28, ...upper },
  modifyCardHeader: { ...font('subheader', 'bold'), fontSize: 18, ...upper },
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
  emptyLayoutContentTitle: { ...font('header') },

  bagSubtotalTitle: { fontSize: 18 },
  bagSubtotalValue: { ...font('subheader'), fontSize: 34 },

  exploreMoreTitleWrapper: { paddingHorizontal: 20 },
  contentWrap: { width: '56%', paddingBottom: 5, marginVertical: 5, marginHorizontal: 20 },

  cardHeader: { ...font('subheader', 'bold'), fontSize: 18, ...upper },
  bagSectionHeader: { ...font('header') },
  totalTitle: { ...font('paragraph'), fontSize: 16 },
  totalValue: { ...font('paragraph'), fontSize: 16 },
  statusText: { ...font('link'), fontSize: 14, ...upper, paddingHorizontal: 10, paddingVertical: 4 },
  sectionTitleLbl: { ...font('header') },
  titleHeader: { ...font('subheader', 'bold'), ...upper },
  storeNameLabel: { ...font('header'), ...upper, ...centred, paddingHorizontal: 20 },
  storeAddressLbl: { ...font('paragraph', '400'), ...size(16, 24), color: colors.black },
  fancyTitle: { ...font('subheader'), ...size(20, 22), color: colors.primary },
  detailsHeader: { ...font('header'), fontSize: 28, ...upper },
  nutritionTextLabel: { ...font('paragraph'), fontSize: 14, ...upper },
  superHeaderTxt: { ...font('header', '700'), ...size(18, 18) },
  captionTextStyle: { ...font('header'), ...size(28, 28), ...upper },
  routeLabel: { ...upper },
} as const;
