import { ParagraphHintStrong, type ThemeComponents } from '@corvane/ui-kit';
import { GiftCardViewPng } from '../../assets/images/payment/pictures';
import { t } from '../../locales/t';
import { palette } from '../colors/palette';
import { BADGE_HEIGHT, promotionBadgeStyles, TRIANGLE_WIDTH } from '../shared/badges';
import { borderBelow, centredContent, centredRow, framed } from '../shared/boxes';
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
import { asWritten, capitalized, centred, size, underlined, upper } from '../textStyle';

const black = { color: 'common.black' };
const nutritionArrow = { width: 10, height: 17 };

const formatPriceString = (priceText: string, isTopLevel: boolean) => (isTopLevel ? priceText : `+${priceText}`);

const giftCardProps = {
  source: GiftCardViewPng,
  labelPositiveBalance: t('common.edit'),
  labelZeroBalance: t('common.remove'),
};

export const nobixCommerce: ThemeComponents = {
  ProductItem: {
    baseStyles: mergeStyles(productTileStyles, {
      image: { height: 120 },
      smallTitle: { width: '100%', ...asWritten, ...centred },
      footer: {
        flexDirection: 'row-reverse',
        maxHeight: 44,
        backgroundColor: 'grey.1',
        borderTopWidth: 1,
        borderTopColor: 'grey.4',
        borderBottomLeftRadius: 6,
        borderBottomRightRadius: 6,
      },
    }),
  },
  FlagBadge: { baseStyles: { text: { font: 'primary.bold' } } },
  PromotionBadge: {
    baseStyles: mergeStyles(promotionBadgeStyles, {
      badge: { justifyContent: 'flex-start', paddingLeft: 6, paddingRight: 4 },
      badgeText: { typography: 'ProductLabel', color: 'common.white', marginTop: 3 },
    }),
    basePromoStyles: {
      badge: {
        backgroundColor: 'common.black',
        borderTopLeftRadius: 6,
        height: BADGE_HEIGHT,
        marginBottom: 10,
        marginRight: TRIANGLE_WIDTH,
      },
      triangle: { borderTopColor: 'common.black' },
    },
  },
  ModifierCard: {
    baseStyles: {
      container: { ...framed, width: '100%', minHeight: 190, padding: 4, backgroundColor: 'common.white' },
      disabledContainer: { opacity: 0.6 },
      checkboxContainer: { position: 'absolute', top: 4, right: 4, zIndex: 1, width: 18, height: 18 },
      imageContainer: { width: '100%', height: 78, ...centredContent, marginVertical: 8 },
      image: { width: '100%', height: '100%', resizeMode: 'contain' },
      title: { ...asWritten, marginBottom: 2 },
      footer: { ...centredContent, marginTop: 'auto' },
    },
    baseProps: { checkboxVariant: 'FilledCheckbox' },
  },
  ModifierProductCard: { baseProps: modifierProductCardProps },
  SodiumWarningIcon: sodiumWarning,
  NutritionInfo: {
    baseStyles: {
      title: { font: 'primary.bold', ...size(14, 16), ...black, ...underlined, ...asWritten },
      row: { minHeight: 45, justifyContent: 'space-between', ...borderBelow },
      rowText: { font: 'primary.main', lineHeight: 16, ...black },
      tabText: { font: 'primary.bold' },
      selectedTab: { borderBottomColor: 'common.accent' },
      fancyContainer: { borderTopWidth: 1, borderTopColor: 'grey.4', borderLeftWidth: 0 },
      fancyNameContainer: { minHeight: 64, ...borderBelow },
      fancyTitle: {
        font: 'primary.bold',
        ...size(16, 16),
        ...black,
        ...asWritten,
        ...centred,
        textDecorationLine: 'none',
      },
      noNutritionFacts: { font: 'secondary.main', marginVertical: 30 },
      allergens: { marginVertical: 30 },
      arrowIconDown: nutritionArrow,
      arrowIconUp: nutritionArrow,
    },
    baseProps: { ...nutritionInfoProps, noNutritionFactsString: t('components.nutritionInfo.noNutritionFacts') },
  },
  CaloriesLegal: {
    baseStyles: { caloriesLegalContainer: { marginTop: 29 }, caloriesLegalText: { font: 'primary.main' } },
  },

  BagItemComponentsRow: {
    baseStyles: {
      lineContainer: { alignItems: 'center' },
      dotContainer: { width: 3, height: 3, borderRadius: 1.5, marginRight: 6, backgroundColor: 'grey.6' },
    },
    baseProps: { numberOfLinesInTitle: 1, topLevelTextComponent: ParagraphHintStrong, formatPriceString },
  },
  BagItemComponents: {
    baseStyles: { expandButtonText: { marginTop: 0 } },
    baseProps: { ...commonBagItemComponentsProps, shouldHideEntryItemPrice: true, shortenIngredientsList: true },
  },
  OptionItem: { baseStyles: { active: { borderColor: 'common.black' } } },
  CreditCardDetails: {
    baseStyles: mergeStyles(commonCreditCardDetailsTheme, {
      nicknameText: { ...asWritten, ...black, textAlign: 'left', marginBottom: 11 },
    }),
    baseProps: creditCardDetailsProps,
  },
  CreditCard: {
    baseStyles: {
      ...mergeStyles(commonCreditCardTheme, { defaultText: capitalized }),
      container: { ...framed, paddingHorizontal: 20, paddingTop: 20, paddingBottom: 25 },
    },
    baseProps: {
      ...creditCardProps,
      icon: 'trash_nobix',
      hintText: t('common.edit'),
      isCanBeExpired: true,
      isShowHintLink: true,
    },
  },
  GiftCard: { baseStyles: { actionTxt: { font: 'primary.main' } }, baseProps: giftCardProps },
  AddNewPaymentItemButton: { baseStyles: { buttonText: { lineHeight: 16, ...capitalized, ...black } } },
  ApplePayButton: {
    baseStyles: { container: { borderRadius: 25 } },
    baseProps: { text: t('checkout.payWithApplePay') },
  },

  StoreListItemCard: {
    baseStyles: mergeStyles(commonStoreRowStyles, {
      listItem: { paddingVertical: 16 },
      listItemHighlighted: { borderLeftColor: 'primary.main', backgroundColor: 'grey.1' },
      mainTitle: { font: 'primary.main', ...size(20, 22), ...upper, textDecorationLine: 'none' },
      firstSubTitle: black,
      subTitle: black,
      detailsUnavailable: { color: 'primary.dark' },
      rightColumn: { justifyContent: 'space-between' },
    }),
  },
  StoreLocationCard: {
    baseStyles: {
      card: { ...framed, shadow: 'disableShadow', paddingVertical: 17, paddingHorizontal: 30 },
      locationTitle: { font: 'primary.italic', ...size(16, 18), ...asWritten, color: 'primary.main' },
      storeName: { font: 'primary.extraBold' },
      cancelOrderLocationStyle: { borderWidth: 0 },
      cancelOrderLocationTitle: { font: 'primary.bold', ...size(18, 20) },
      addressLinkText: { font: 'primary.bold' },
      storeAddress: { font: 'primary.main', ...black },
      text: { ...asWritten, lineHeight: 16 },
      phoneIcon: black,
      storeStatusContainer: { ...centredRow, justifyContent: 'center' },
      ctaContainer: { alignItems: 'baseline' },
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
