import type { ThemeComponents } from '@corvane/ui-kit';
import { BuildConfig } from '../../config/BuildConfig';
import { t } from '../../locales/t';
import { palette } from '../colors/palette';
import { promotionBadgeStyles } from '../shared/badges';
import { centredRow } from '../shared/boxes';
import { mergeStyles } from '../shared/mergeStyles';
import {
  commonBagItemComponentsProps,
  modifierProductCardProps,
  nutritionInfoProps,
  productTileStyles,
} from '../shared/products';
import {
  commonCreditCardDetailsTheme,
  commonCreditCardTheme,
  creditCardDetailsProps,
  creditCardProps,
} from '../shared/savedCards';
import { commonStoreRowStyles, storeLocationCardCommonProps } from '../shared/storeCards';
import { capitalized, size, upper } from '../textStyle';
import { readableAccent } from './typography';

export const zaqCommerce: ThemeComponents = {
  ProductItem: { baseStyles: productTileStyles },
  StrikethroughPrice: { baseStyles: { newPrice: { color: 'error.main' } } },
  FlagBadge: { baseStyles: { text: { font: 'primary.extraBold' } } },
  PromotionBadge: {
    baseStyles: {
      ...promotionBadgeStyles,
      badgeText: { font: 'secondary.bold', ...size(10, 12), ...upper, letterSpacing: 0.1 },
    },
  },
  ModifierProductCard: { baseProps: modifierProductCardProps },
  SodiumWarningIcon: { baseStyles: { sodiumWarningText: { font: 'primary.main' } } },
  NutritionInfo: {
    baseStyles: {
      title: { font: 'secondary.bold' },
      rowText: { font: 'secondary.main' },
      tabText: { font: 'primary.extraBold' },
      selectedTab: { borderBottomColor: 'primary.main' },
      allergens: { color: 'error.main' },
      fancyContainer: { borderLeftColor: 'primary.main' },
      fancyTitle: { font: 'primary.extraBold', ...size(20, 22), color: 'common.black' },
    },
    baseProps: { ...nutritionInfoProps, noNutritionFactsString: t('components.nutritionInfo.noNutritionFacts') },
  },
  CaloriesLegal: { baseProps: { baseUrl: BuildConfig.SITE_BASE_URL } },

  BagItemComponentsRow: { baseStyles: { modifierTitle: capitalized } },
  BagItemComponents: { baseProps: commonBagItemComponentsProps },
  OptionItem: { baseStyles: { active: { borderColor: 'grey.8' } } },
  CreditCardDetails: {
    baseStyles: commonCreditCardDetailsTheme,
    baseProps: { ...creditCardDetailsProps, expiredColor: 'error.main' },
  },
  CreditCard: { baseStyles: commonCreditCardTheme, baseProps: creditCardProps },
  ApplePayButton: { baseStyles: { icon: { marginHorizontal: 8, transform: [{ scale: 1.25 }] } } },

  StoreListItemCard: {
    baseStyles: {
      ...mergeStyles(commonStoreRowStyles, {
        listItem: { backgroundColor: 'grey.7' },
        listItemHighlighted: { borderLeftColor: 'common.black', backgroundColor: 'common.white' },
        firstSubTitle: { font: 'secondary.italic', ...size(14, 20) },
        distance: { textAlign: 'left', ...size(12, 16) },
        rightColumn: { justifyContent: 'flex-end' },
      }),
      mainTitle: { font: 'primary.black', ...size(20, 22) },
    },
  },
  StoreLocationCard: {
    baseStyles: {
      locationTitle: { color: readableAccent },
      pickupOptionText: { color: readableAccent },
      storeAddress: { fontSize: 16 },
      referencePoint: { font: 'secondary.italic', ...size(16, 16) },
      storeStatusContainer: centredRow,
    },
    baseProps: { ...storeLocationCardCommonProps, phoneIconColor: 'common.black' },
  },

  TeamItem: { baseStyles: { buttonContainer: { height: 44 } }, baseProps: { footerButtonLabel: t('myTeams.remove') } },
  ProgressBar: {
    baseProps: {
      gradientColors: [palette.secondary.orange, palette.secondary.hotRed],
      inactiveColor: palette.grey[1],
      activeColor: palette.secondary.hotRed,
      height: 25,
    },
  },
};
