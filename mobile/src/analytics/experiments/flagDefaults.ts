import { BRAND_IDS } from '../../config/brandIds';
import { CheckoutComponentNames } from '../../config/constants/checkout';
import { APP_STORE_URLS } from '../../config/storePages';
import { t } from '../../locales/t';

// The default values of flags. A default applies while the experiment service doesn't set a valid value for the flag.

/** The default titles ("headers") of checkout's sections, and some other labels. An object, not a JSON string. */
export const DEFAULT_CHECKOUT_HEADERS_JSON = {
  changeLocationByOptimizely: t('checkout.changeLocation'),
  pickupInfoByOptimizely: t('checkout.pickupInfo'),
  deliveryInfoByOptimizely: t('checkout.deliveryInfo'),
  customerInfoByOptimizely: t('checkout.whoPickingUp'),
  addTipByOptimizely: t('reviewOrder.addTip'),
  addDriverTipOptimizely: t('reviewOrder.addDriverTip'),
  paymentInfoByOptimizely: t('checkout.paymentInfo'),
  pickupOptionsByOptimizely: t('checkout.pickupOptions'),
};

/** The sequence of checkout's sections. They are sorted by `sequenceID`. */
export type CheckoutSequence = { checkoutSequence: { sectionName: CheckoutComponentNames; sequenceID: number }[] };

const DEFAULT_SEQUENCE: CheckoutSequence = {
  checkoutSequence: [
    { sectionName: CheckoutComponentNames.PICKUP_INFO, sequenceID: 1 },
    { sectionName: CheckoutComponentNames.CUSTOMER_INFO, sequenceID: 2 },
    { sectionName: CheckoutComponentNames.REVIEW_DETAILS, sequenceID: 3 },
    { sectionName: CheckoutComponentNames.PAYMENT_PAGE, sequenceID: 4 },
  ],
};

export const DEFAULT_CHECKOUT_SEQUENCE = {
  [BRAND_IDS.Mervos]: DEFAULT_SEQUENCE,
  [BRAND_IDS.ZAQ]: DEFAULT_SEQUENCE,
  [BRAND_IDS.Nobix]: DEFAULT_SEQUENCE,
};

/** Says where the app hides product prices. By default, all prices are shown. "PDP" is a product's page. */
export const DEFAULT_PDP_PRICE_DISPLAY_ENHANCEMENT_CONFIG = {
  showProductPriceOnlyInPDP: false,
  hideProductPriceInPDP: false,
  hideProductPriceInAddToBagCTA: false,
};

/** An experiment can replace the headings of a product's page. These empty strings keep the original headings. */
export const DEFAULT_PRODUCT_DETAIL_HEADERS_JSON = {
  productNameByOptimizely: { productId: '', defaultName: '', optimizelyName: '' },
  productModifierGroupsByOptimizely: [{ productGroupId: '', defaultName: '', optimizelyName: '' }],
  extrasNameByOptimizely: '',
};

/**
 * The default settings of home's link to the menu. If `showViewMenu` is true, the link is in "What's new", and
 * otherwise in the top picks.
 */
export const DEFAULT_VIEW_MENU_IN_HOME_JSON = {
  showViewMenuInWhatsNew: { showViewMenu: false },
  highlightViewFullMenuInTopPicks: false,
};

/** The default settings of the banner that suggests an app update. "Soft" means that customers can close the banner. */
export const DEFAULT_SOFT_NOTIFICATION_JSON = {
  updatePromptText: 'New Version of the app is available.',
  minimumAppVersion: '1.0.0',
  updateRedirectionURLs: APP_STORE_URLS,
};

/**
 * The labels of the buttons ("CTA": call to action) on the tiles of a product list ("PLP"). With "", a button keeps its
 * own label.
 */
export const DEFAULT_PLP_CTA = { addToBagByOptimizely: '', modifyByOptimizely: '', viewItemByOptimizely: '' };

/**
 * Whether the bag suggests additional items while experiments are off. Brands outside
 * `OPTIMIZELY_SUGGESTED_SELL_BRANDS` use the remote configuration instead.
 */
export const DEFAULT_SHOW_SUGGESTED_SELL = false;
