/*
 * Sets the Mervos look of the ui-kit's components for products, the bag, saved cards and stores.
 * Each entry can hold `baseStyles`, `baseProps` or both, and many start from styles and props in
 * `shared` and then add what differs for this brand. Styles name their colors by group and shade,
 * such as `grey.6`, while `ProgressBar` gets color values from `palette` in its props.
 */
import type { ThemeComponents } from '@corvane/ui-kit';
import { palette } from '../colors/palette';
import { promotionBadgeStyles } from '../shared/badges';
import { centredRow } from '../shared/boxes';
import { mergeStyles } from '../shared/mergeStyles';
import {
  commonBagItemComponentsProps,
  modifierProductCardProps,
  nutritionInfoProps,
  productTileStyles,
  sodiumWarning,
} from '../shared/products';
import {
  commonCreditCardDetailsTheme,
  commonCreditCardTheme,
  creditCardDetailsProps,
  creditCardProps,
} from '../shared/savedCards';
import { commonStoreRowStyles, storeLocationCardCommonProps } from '../shared/storeCards';
import { asWritten, capitalized, size, underlined, upper } from '../textStyle';

/**
 * Mind how an entry combines shared and own values. A plain spread is shallow: in
 * `PromotionBadge`, the `badgeText` given here replaces the whole shared `badgeText`, so whatever
 * should stay has to be repeated. In `NutritionInfo`, `shouldShowEmptyNutritionFactsStr` comes
 * after the shared props, so `false` wins even if they set it too. For Mervos, the gradient of
 * `ProgressBar` runs from #981B32 to #000000, and a highlighted store row changes from #FAFBF8 to
 * white with #DC0032 as the color of its left and bottom borders.
 */
export const mervosCommerce: ThemeComponents = {
  ProductItem: { baseStyles: productTileStyles },
  ProductCard: { baseStyles: { title: { typography: 'Subheader2' } } },
  FlagBadge: { baseStyles: { text: { font: 'secondary.bold' } } },
  PromotionBadge: {
    baseStyles: { ...promotionBadgeStyles, badgeText: { font: 'primary.bold', ...size(10, 12), ...upper } },
  },
  ModifierProductCard: {
    baseStyles: { cardHeader: { fontSize: 16, ...asWritten }, subheader: { font: 'primary.main' } },
    baseProps: modifierProductCardProps,
  },
  SodiumWarningIcon: sodiumWarning,
  NutritionInfo: {
    baseStyles: {
      title: { font: 'primary.bold' },
      tabText: { font: 'secondary.bold' },
      selectedTab: { borderBottomColor: 'primary.light' },
      fancyContainer: { borderLeftColor: 'primary.light' },
      fancyTitle: { font: 'primary.main', ...size(14, 18), color: 'primary.light' },
    },
    baseProps: { ...nutritionInfoProps, shouldShowEmptyNutritionFactsStr: false },
  },

  BagItemComponentsRow: { baseStyles: { modifierTitle: asWritten } },
  BagItemComponents: { baseProps: commonBagItemComponentsProps },
  OptionItem: {
    baseStyles: {
      active: { borderColor: 'common.black' },
      title: { font: 'primary.bold', color: 'common.black' },
      description: { color: 'grey.6' },
    },
  },
  CreditCardDetails: {
    baseStyles: mergeStyles(commonCreditCardDetailsTheme, { cardDetailText: { color: 'grey.6' } }),
    baseProps: creditCardDetailsProps,
  },
  CreditCard: {
    baseStyles: mergeStyles(commonCreditCardTheme, { defaultWrapper: { backgroundColor: 'primary.light' } }),
    baseProps: creditCardProps,
  },

  StoreListItemCard: {
    baseStyles: mergeStyles(commonStoreRowStyles, {
      listItem: { backgroundColor: 'grey.1' },
      listItemHighlighted: {
        borderLeftColor: 'primary.light',
        borderBottomColor: 'primary.light',
        backgroundColor: 'common.white',
      },
      mainTitle: { font: 'primary.bold', ...size(18, 22), textDecorationLine: 'none' },
      firstSubTitle: { font: 'primary.italic', ...size(14, 22), fontWeight: '400' },
    }),
  },
  StoreLocationCard: {
    baseStyles: {
      locationTitle: { ...size(16, 18), ...capitalized, color: 'primary.light' },
      storeName: { font: 'secondary.bold', lineHeight: 20, ...capitalized, ...underlined },
      storeAddress: { font: 'primary.main', ...capitalized },
      referencePoint: { font: 'primary.italic', fontWeight: '400' },
      text: { fontSize: 11.5 },
      storeStatusContainer: centredRow,
    },
    baseProps: storeLocationCardCommonProps,
  },

  ProgressBar: {
    baseProps: {
      gradientColors: [palette.primary.main, palette.common.black],
      inactiveColor: palette.grey[1],
      activeColor: palette.common.black,
      height: 25,
    },
  },
};
