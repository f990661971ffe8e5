import { byBrand } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { defineFlag } from './FlagDescriptor';
import {
  DEFAULT_CHECKOUT_HEADERS_JSON,
  DEFAULT_CHECKOUT_SEQUENCE,
  DEFAULT_PDP_PRICE_DISPLAY_ENHANCEMENT_CONFIG,
  DEFAULT_PLP_CTA,
  DEFAULT_PRODUCT_DETAIL_HEADERS_JSON,
  DEFAULT_SOFT_NOTIFICATION_JSON,
  DEFAULT_VIEW_MENU_IN_HOME_JSON,
} from './flagDefaults';

// Services
/** Turns on in-app messages. */
export const MOENGAGE_FLAG = defineFlag('moengage_flag', 'moengage_enabled', false);
/** Turns on content cards. */
export const MOENGAGE_CARDS_FLAG = defineFlag('moengage_cards_flag', 'moengage_cards_enabled', false);
export const SOFT_NOTIFICATION_FLAG = defineFlag('soft_notification_flag', '', DEFAULT_SOFT_NOTIFICATION_JSON);
export const RADAR_GEOFENCING_FLAG = defineFlag('radar_geofencing_flag', 'radar_enabled', false);
/** Turns on the consent banner and the cookie preferences. */
export const KETCH_CONSENT_FLAG = defineFlag('ketch_consent_flag', 'ketch_consent_enabled', false);
/**
 * Read this flag with `useExperimentDecision`, because its variables are the settings of the partner offers that are
 * shown after an order.
 */
export const ROKT_CONFIGURATION_FLAG_KEY = 'rokt_configuration_flag';

// Home
export const OPTIMIZELY_TOP_PICKS_FLAG = defineFlag<{ products?: unknown[] }>('top_picks_flag', 'top_picks_variable', {
  products: [],
});
export const OPTIMIZELY_VIEW_MENU_IN_HOME_FLAG = defineFlag(
  'view_menu_cta_in_home',
  'view_menu_cta_in_home_variable',
  DEFAULT_VIEW_MENU_IN_HOME_JSON,
);
/** Sets the tab on which the app starts. */
export const OPTIMIZELY_LANDING_SCREEN_EXPERIMENT = defineFlag('landing_screen_experiment', 'landingScreenVariant', '');
export const OPTIMIZELY_SWITCH_MARKETING_TILES_FLAG = defineFlag(
  'switch_marketing_tiles_flag',
  'switch_marketing_tiles',
  false,
);
/** Reads all variables, because this flag's variable may be a string or a boolean. */
export const OPTIMIZELY_EMPHASIZE_REORDER_BUTTON = defineFlag<{ emphasize_reorder_button?: unknown }>(
  'emphasize_reorder_button',
  '',
  {},
);
export const OPTIMIZELY_STICKY_START_AN_ORDER_BTN = defineFlag('sticky_start_an_order_cta', 'startOrder', '');
export const OPTIMIZELY_REMOVE_UNDERUTILIZED_SPACE_IN_HOME = defineFlag(
  'remove_underutilized_space_in_home_screen',
  'remove_underutilized_space_in_home_screen_variable',
  false,
);

// Menu and product pages
export const OPTIMIZELY_MENU_CATEGORIES_FLAG = defineFlag<Record<string, unknown>>(
  'menu_categories_flag',
  'menu_categories_variable',
  {},
);
export const OPTIMIZELY_PDP_PRICE_DISPLAY_ENABLEMENT_FLAG = defineFlag(
  'pdp_price_display_enablement',
  'pdp_price_display_enablement_variable',
  DEFAULT_PDP_PRICE_DISPLAY_ENHANCEMENT_CONFIG,
);
export const OPTIMIZELY_PRODUCT_DETAIL_HEADERS_FLAG = defineFlag(
  'product_detail_headers_flag',
  'product_detail_headers_variable',
  DEFAULT_PRODUCT_DETAIL_HEADERS_JSON,
);
export const OPTIMIZELY_PLP_CUSTOMIZATION_FLAG = defineFlag<Record<string, unknown>>(
  'plp_customization_flag',
  'plp_customization_variable',
  {},
);
export const OPTIMIZELY_PLP_CTA_FLAG = defineFlag('plp_cta_flag', 'plp_cta_variable', DEFAULT_PLP_CTA);
export const OPTIMIZELY_PLP_PRODUCT_UPDATE_FLAG = defineFlag<Record<string, unknown>>(
  'plp_product_update_flag',
  'plp_product_update_variable',
  {},
);
export const OPTIMIZELY_PLP_BADGE_COLOR_FLAG = defineFlag('plp_badge_color', 'badge_color', '');
export const OPTIMIZELY_SUBMENU_CATEGORIES_FLAG = defineFlag<Record<string, unknown>>(
  'submenu_categories_flag',
  'submenu_categories_variable',
  {},
);
export const OPTIMIZELY_ADD_TO_BAG_REDIRECT_EXPERIMENT = defineFlag(
  'redirect_after_add_to_bag_flag',
  'redirect_target',
  '',
);
/** Maps a product id to the related product that a list shows instead. */
export const OPTIMIZELY_DEFAULT_WING_COUNT_EXPERIMENT = defineFlag<Record<string, unknown>>(
  'default_wing_count',
  'default_wing_count_variable',
  {},
);
export const OPTIMIZELY_ENHANCE_DISCOUNTED_PRICE_DISPLAY = defineFlag(
  'discounted_price_display',
  'use_enlarged_font',
  false,
);

// Bag and checkout
export const OPTIMIZELY_SUGGESTED_SELL_FLAG = defineFlag('suggested_sell_flag', 'suggested_sell_variable', false);
export const OPTIMIZELY_CHECKOUT_HEADERS_FLAG = defineFlag(
  'checkout_headers_flag',
  'checkout_headers_variable',
  DEFAULT_CHECKOUT_HEADERS_JSON,
);
export const OPTIMIZELY_CHECKOUT_REORDER_FLAG = defineFlag(
  'checkout_reorder_flag',
  'checkout_reorder_variable',
  byBrand(DEFAULT_CHECKOUT_SEQUENCE, DEFAULT_CHECKOUT_SEQUENCE[BRAND_IDS.Mervos]),
);
export const OPTIMIZELY_BAG_CTA_LAYOUT = defineFlag('bag_screen_cta_layout', 'cta_button_position_variable', '');
export const OPTIMIZELY_STRIKE_THROUGH_PRICE_IN_BAG = defineFlag(
  'strike_through_pricing_in_bag',
  'strike_through_pricing_in_bag_variable',
  '',
);
export const BRAND_WITH_PICKUP_TIMESLOTS_ENABLED = defineFlag(
  'enable_pickup_timeslots',
  'enable_pickup_timeslots',
  false,
);

// Restaurants
export const OPTIMIZELY_LOCATION_SELECTION_BAR_STYLE_FLAG = defineFlag(
  'location_selection_bar_style',
  'location_bar_style',
  '',
);
export const BRAND_WITH_DELIVERY_ENABLED = defineFlag('enable_delivery_flag', 'enable_delivery_variable', false);
export const OPTIMIZELY_ENABLE_CLEAR_LOCATION_DATA = defineFlag(
  'enable_clear_location_data',
  'enable_clear_location_data_variable',
  false,
);
/** After how many seconds the shopping session expires, as a string. "" means never. */
export const OPTIMIZELY_LOCATION_DATA_EXPIRY_INTERVAL = defineFlag(
  'location_data_expiry_interval',
  'location_data_expiry_interval_variable',
  '',
);

// Deals and rewards
/** If true, the rewards screen doesn't show the check-in. */
export const OPTIMIZELY_TORCHING_CHECKIN_ON_REWARDS = defineFlag(
  'torching_checkin_on_rewards_flag',
  'torching_checkin_on_rewards_enabled_variable',
  false,
);
export const OPTIMIZELY_TORCHING_POINTS_CALCULATION = defineFlag(
  'torching_points_calculation_logic_flag',
  'torching_points_calculation_logic_enabled_variable',
  false,
);
export const REDEEM_DEAL_INSTORE_FLAG = defineFlag('instore_redemption_flag', 'is_instore_redemption_variable', false);
