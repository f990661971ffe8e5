/*
 * Holds theme entries for shop widgets, such as product cards, tips and payment cards, which
 * `galleryTheme` spreads into its components. There they come after the layout entries and before
 * the inline ones, so an entry with the same key replaces a layout entry as a whole, and an inline
 * entry replaces one from here. `baseStyles` styles the named parts of a widget, and `baseProps`
 * gives it props such as labels and icons. Colours and fonts are paths like `grey.4` or
 * `primary.bold`, so they work only if the theme's palette and typography have them.
 */
import type { ThemeComponents, ThemeStyle } from '@corvane/ui-kit';
import { MastercardIcon, VisaIcon } from '../src/assets/images/payment/pictures';

/**
 * Some entries use this object directly and others spread it, so a change here reaches product
 * cards, tips, payment cards and store cards alike. Where it is spread, it comes first, so that
 * the keys after it can add to it or win.
 */
const row: ThemeStyle = { flexDirection: 'row', alignItems: 'center' };
/**
 * There is no `flexDirection` here, so in React Native's default column `alignItems` centres
 * horizontally and `justifyContent` vertically. In a row, the two would swap. The footer of
 * `ModifierCard` adds an automatic top margin, which pushes it to the bottom of a card that is
 * taller than its contents.
 */
const centred: ThemeStyle = { alignItems: 'center', justifyContent: 'center' };
/**
 * Keys after the spread override the frame. For example, `tipsContainer` sets `borderRadius: 2`,
 * so its corners are 2 instead of 6, while the border's width and colour stay. Spreading the frame
 * after such keys would undo them.
 */
const framed: ThemeStyle = { borderWidth: 1, borderColor: 'grey.4', borderRadius: 6 };
/**
 * Sets only the font role and the size. The family and the weight come from `primary.bold` in the
 * theme's typography, so they follow the brand, and `bold(16)` and `bold(12)` differ in size
 * alone.
 */
const bold = (fontSize: number): ThemeStyle => ({ font: 'primary.bold', fontSize });

/** Stand-ins for the brands' entries of the widgets that have little or no look of their own. */
export const commerceEntries: ThemeComponents = {
  Badge: {
    baseStyles: {
      badge: { flexDirection: 'row', borderTopLeftRadius: 6, overflow: 'hidden', paddingRight: 4 },
      badgeText: { zIndex: 1, paddingHorizontal: 6, lineHeight: 18, color: 'common.white', backgroundColor: 'common.black' },
      badgeTriangle: {
        width: 11,
        height: 25,
        marginTop: -7,
        marginLeft: -6,
        transform: [{ rotate: '30deg' }],
        backgroundColor: 'common.black',
      },
    },
  },
  ProductItem: {
    baseStyles: {
      wrapper: framed,
      container: { flex: 1 },
      image: { height: 105, width: '100%', resizeMode: 'contain' },
      info: { alignItems: 'center', gap: 4, padding: 8 },
      cardSubheader: { color: 'grey.6' },
      subtitleContainer: { ...row, gap: 4 },
      footer: { ...row, justifyContent: 'space-around', minHeight: 44, borderTopWidth: 1, borderColor: 'grey.4' },
    },
  },
  ModifierCard: {
    baseStyles: {
      container: { ...framed, minHeight: 170, padding: 4 },
      disabledContainer: { opacity: 0.6 },
      checkboxContainer: { position: 'absolute', top: 4, right: 4, zIndex: 1 },
      image: { height: 78, width: '100%', resizeMode: 'contain' },
      footer: { ...centred, marginTop: 'auto' },
    },
  },
  ModifierProductCard: { baseProps: { modifyText: 'Modify' } },
  OptionItem: { baseStyles: { active: { borderColor: 'common.black' } } },
  NutritionInfo: {
    baseStyles: { selectedTab: { borderBottomColor: 'primary.main' }, fancyContainer: { borderLeftColor: 'primary.main' } },
    baseProps: {
      expandedTitle: 'Hide nutrition info',
      hiddenTitle: 'View nutrition info',
      noNutritionFactsString: 'Nutrition facts are not available.',
    },
  },
  BagItemComponentsRow: {
    baseStyles: {
      lineContainer: row,
      dotContainer: { width: 3, height: 3, borderRadius: 1.5, marginRight: 6, backgroundColor: 'grey.6' },
    },
  },
  BagItemComponents: { baseProps: { renderExpandButtonText: (count: number) => `+ ${count} more` } },
  Tip: { baseProps: { noTipText: 'No tip' } },
  Tips: {
    baseStyles: {
      tipsContainer: { ...framed, flexDirection: 'row', minHeight: 56, borderRadius: 2 },
      errorColor: { borderColor: 'error.main' },
      errorText: { font: 'primary.main', fontSize: 12, textAlign: 'right', color: 'error.main' },
      titleSubtitleContainer: { ...centred, flex: 1 },
      titleSubtitleHeaderText: bold(16),
      titleSubtitleSubheaderText: bold(12),
      tipFirstText: { font: 'primary.main', fontSize: 12, lineHeight: 13, textAlign: 'center', color: 'grey.6' },
      activeTipBackground: { backgroundColor: 'common.black' },
      activeTipText: { color: 'common.white' },
      tipCustomContainer: centred,
      customTip: { flex: 1.5, paddingHorizontal: 8 },
      button: { flex: 1, alignSelf: 'stretch' },
      text: bold(16),
      textSmall: { fontSize: 12 },
      moneyInputContainer: { ...row, justifyContent: 'center', width: '100%', borderRadius: 2, paddingHorizontal: 4 },
      currencyText: bold(16),
      inputText: bold(16),
    },
  },
  CreditCardDetails: {
    baseStyles: {
      commonWrapper: row,
      nicknameText: { marginBottom: 12 },
      cardIcon: { width: 48, height: 30, resizeMode: 'contain' },
      cardDigits: { marginLeft: 10 },
      divider: { height: 20, marginHorizontal: 10 },
    },
    baseProps: {
      cardIconsMap: { visa: VisaIcon, mastercard: MastercardIcon },
      // Returns only the word in front of the date: `Expired` for true, `Expires` for false. The
      // date isn't passed in, so this text can't contain it.
      renderExpirationMessage: (isExpired: boolean) => (isExpired ? 'Expired' : 'Expires'),
    },
  },
  CreditCard: {
    baseStyles: {
      container: { ...framed, padding: 20 },
      commonWrapper: { ...row, gap: 4 },
      actionsWrapper: { justifyContent: 'space-between', marginTop: 16 },
      defaultWrapper: { borderRadius: 27, paddingHorizontal: 12, paddingVertical: 3, backgroundColor: 'common.black' },
      defaultText: { color: 'common.white' },
      actionButtonsSeparator: { width: 12 },
    },
    baseProps: {
      icon: 'trash',
      isCanBeExpired: true,
      isDefaultCardEnabled: true,
      isShowHintLink: true,
      defaultText: 'Default',
      makeDefaultText: 'Make default',
      hintText: 'Edit',
      removeText: 'Remove',
    },
  },
  StoreListItemCard: {
    baseStyles: {
      listItem: { flexDirection: 'row', gap: 12, padding: 20, borderBottomWidth: 1, borderBottomColor: 'grey.4' },
      listItemHighlighted: { borderLeftWidth: 5, paddingLeft: 15, borderLeftColor: 'primary.main', backgroundColor: 'grey.1' },
      leftColumn: { flex: 1, gap: 4 },
      rightColumn: { justifyContent: 'space-between', alignItems: 'flex-end' },
      storeStatusWrapper: { ...row, gap: 4 },
      details: { color: 'grey.6' },
      detailsUnavailable: { color: 'error.main' },
    },
  },
  StoreLocationCard: { baseStyles: { storeStatusContainer: row }, baseProps: { temporaryHoursEnabled: true } },
};
