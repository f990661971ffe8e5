import { BRAND_IDS } from '../../config/brandIds';
import { CheckoutComponentNames } from '../../config/constants/checkout';
import { STORE_PAGES } from '../../config/storePages';
import { t } from '../../locales/t';

// The default values of flags. They apply while experiments are off, and if the service sends no valid value.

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

/** The order of checkout's sections. */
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

export const DEFAULT_PRODUCT_DETAIL_HEADERS_JSON = {
  productNameByOptimizely: { productId: '', defaultName: '', optimizelyName: '' },
  productModifierGroupsByOptimizely: [{ productGroupId: '', defaultName: '', optimizelyName: '' }],
  extrasNameByOptimizely: '',
};

export const DEFAULT_VIEW_MENU_IN_HOME_JSON = {
  showViewMenuInWhatsNew: { showViewMenu: false },
  highlightViewFullMenuInTopPicks: false,
};

/** The message that suggests an update of the app, and the oldest version that doesn't need it. */
export const DEFAULT_SOFT_NOTIFICATION_JSON = {
  updatePromptText: 'New Version of the app is available.',
  minimumAppVersion: '1.0.0',
  updateRedirectionURLs: STORE_PAGES,
};

/** The labels of the buttons on product tiles. An empty string leaves the button's own label. */
export const DEFAULT_PLP_CTA = { addToBagByOptimizely: '', modifyByOptimizely: '', viewItemByOptimizely: '' };

/** Whether the bag suggests items while the experiment has no decision. */
export const DEFAULT_SHOW_SUGGESTED_SELL = false;
