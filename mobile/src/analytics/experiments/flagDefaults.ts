import { BRAND_IDS } from '../../config/brandIds';
import { CheckoutComponentNames } from '../../config/constants/checkout';
import { APP_STORE_URLS } from '../../config/storePages';
import { t } from '../../locales/t';

// Used while the experiment service doesn't set a valid value for the flag.

/** Titles of checkout's sections, and some other labels. Despite its name, an object, not a JSON string. */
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

/** Sorted by `sequenceID`. */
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

export const DEFAULT_PDP_PRICE_DISPLAY_ENHANCEMENT_CONFIG = {
  showProductPriceOnlyInPDP: false,
  hideProductPriceInPDP: false,
  hideProductPriceInAddToBagCTA: false,
};

/** Empty strings keep the original headings. */
export const DEFAULT_PRODUCT_DETAIL_HEADERS_JSON = {
  productNameByOptimizely: { productId: '', defaultName: '', optimizelyName: '' },
  productModifierGroupsByOptimizely: [{ productGroupId: '', defaultName: '', optimizelyName: '' }],
  extrasNameByOptimizely: '',
};

/** With `showViewMenu`, the link to the menu is in "What's new", and otherwise in the top picks. */
export const DEFAULT_VIEW_MENU_IN_HOME_JSON = {
  showViewMenuInWhatsNew: { showViewMenu: false },
  highlightViewFullMenuInTopPicks: false,
};

/** "Soft" means that customers can close the banner. */
export const DEFAULT_SOFT_NOTIFICATION_JSON = {
  updatePromptText: 'New Version of the app is available.',
  minimumAppVersion: '1.0.0',
  updateRedirectionURLs: APP_STORE_URLS,
};

/** With "", a button keeps its own label. "PLP" means product list page. */
export const DEFAULT_PLP_CTA = { addToBagByOptimizely: '', modifyByOptimizely: '', viewItemByOptimizely: '' };

/** For brands outside `OPTIMIZELY_SUGGESTED_SELL_BRANDS`, the remote config decides instead. */
export const DEFAULT_SHOW_SUGGESTED_SELL = false;
