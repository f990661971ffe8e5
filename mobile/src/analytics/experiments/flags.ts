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

// Some flags only work for certain brands, or for members. The code that reads a flag tells.

// Third-party services, and app updates
export const MOENGAGE_FLAG = defineFlag('moengage_flag', 'moengage_enabled', false);
/** If on, home's carousels show MoEngage's cards instead of their own tiles. */
export const MOENGAGE_CARDS_FLAG = defineFlag('moengage_cards_flag', 'moengage_cards_enabled', false);
/** Home suggests an update if the app is older than `minimumAppVersion`. */
export const SOFT_NOTIFICATION_FLAG = defineFlag('soft_notification_flag', '', DEFAULT_SOFT_NOTIFICATION_JSON);
/** Only on iOS. */
export const RADAR_GEOFENCING_FLAG = defineFlag('radar_geofencing_flag', 'radar_enabled', false);
export const KETCH_CONSENT_FLAG = defineFlag('ketch_consent_flag', 'ketch_consent_enabled', false);
/** Sets up the partner offers. */
export const ROKT_CONFIGURATION_FLAG_KEY = 'rokt_configuration_flag';

// Home
/** Changes the sequence, names, pictures and badges of the top picks. */
export const OPTIMIZELY_TOP_PICKS_FLAG = defineFlag<{ products?: unknown[] }>('top_picks_flag', 'top_picks_variable', {
  products: [],
});
/** Decides where home shows the link to the full menu, and how this link looks. */
export const OPTIMIZELY_VIEW_MENU_IN_HOME_FLAG = defineFlag(
  'view_menu_cta_in_home',
  'view_menu_cta_in_home_variable',
  DEFAULT_VIEW_MENU_IN_HOME_JSON,
);
/** The tab on which the app starts. */
export const OPTIMIZELY_LANDING_SCREEN_EXPERIMENT = defineFlag('landing_screen_experiment', 'landingScreenVariant', '');
/** Swaps the designs of "what's new" and "explore more", not their contents. */
export const OPTIMIZELY_SWITCH_MARKETING_TILES_FLAG = defineFlag(
  'switch_marketing_tiles_flag',
  'switch_marketing_tiles',
  false,
);
/** Shows "Reorder" as a button instead of a link on home's order cards. */
export const OPTIMIZELY_EMPHASIZE_REORDER_BUTTON = defineFlag<{ emphasize_reorder_button?: unknown }>(
  'emphasize_reorder_button',
  // A single variable needs a fixed type, but `emphasize_reorder_button` can be a string or a boolean.
  '',
  {},
);
/**
 * With a value such as "orderNow", home's floating order button stays after a restaurant is chosen, with another label.
 */
export const OPTIMIZELY_STICKY_START_AN_ORDER_BTN = defineFlag('sticky_start_an_order_cta', 'startOrder', '');
/** Reduces the height of the banner that invites guests to sign up. */
export const OPTIMIZELY_REMOVE_UNDERUTILIZED_SPACE_IN_HOME = defineFlag(
  'remove_underutilized_space_in_home_screen',
  'remove_underutilized_space_in_home_screen_variable',
  false,
);

/** Changes the names and the sequence of the menu's categories. */
export const OPTIMIZELY_MENU_CATEGORIES_FLAG = defineFlag<Record<string, unknown>>(
  'menu_categories_flag',
  'menu_categories_variable',
  {},
);
/** Decides where prices are hidden. */
export const OPTIMIZELY_PDP_PRICE_DISPLAY_ENABLEMENT_FLAG = defineFlag(
  'pdp_price_display_enablement',
  'pdp_price_display_enablement_variable',
  DEFAULT_PDP_PRICE_DISPLAY_ENHANCEMENT_CONFIG,
);
/** Replaces the names of the product, its modifier groups and the extras section. */
export const OPTIMIZELY_PRODUCT_DETAIL_HEADERS_FLAG = defineFlag(
  'product_detail_headers_flag',
  'product_detail_headers_variable',
  DEFAULT_PRODUCT_DETAIL_HEADERS_JSON,
);
/** Replaces headings, and sorts the products. */
export const OPTIMIZELY_PLP_CUSTOMIZATION_FLAG = defineFlag<Record<string, unknown>>(
  'plp_customization_flag',
  'plp_customization_variable',
  {},
);
/** Labels of the buttons on product tiles. */
export const OPTIMIZELY_PLP_CTA_FLAG = defineFlag('plp_cta_flag', 'plp_cta_variable', DEFAULT_PLP_CTA);
/** Replaces names, pictures and badges of products and nested categories. */
export const OPTIMIZELY_PLP_PRODUCT_UPDATE_FLAG = defineFlag<Record<string, unknown>>(
  'plp_product_update_flag',
  'plp_product_update_variable',
  {},
);
export const OPTIMIZELY_PLP_BADGE_COLOR_FLAG = defineFlag('plp_badge_color', 'badge_color', '');
/** Changes the sequence of nested categories, and the heading above them. */
export const OPTIMIZELY_SUBMENU_CATEGORIES_FLAG = defineFlag<Record<string, unknown>>(
  'submenu_categories_flag',
  'submenu_categories_variable',
  {},
);
/** The page that opens after the customer adds a product, such as "MENU". ZAQ's combo pages ignore this flag. */
export const OPTIMIZELY_ADD_TO_BAG_REDIRECT_EXPERIMENT = defineFlag(
  'redirect_after_add_to_bag_flag',
  'redirect_target',
  '',
);
/** Lists show a product in another size, such as 10 wings instead of 6. Maps a product id to the other size's. */
export const OPTIMIZELY_DEFAULT_WING_COUNT_EXPERIMENT = defineFlag<Record<string, unknown>>(
  'default_wing_count',
  'default_wing_count_variable',
  {},
);
/** Enlarges the happy-hour price on a product's page. */
export const OPTIMIZELY_ENHANCE_DISCOUNTED_PRICE_DISPLAY = defineFlag(
  'discounted_price_display',
  'use_enlarged_font',
  false,
);

// Bag and checkout
export const OPTIMIZELY_SUGGESTED_SELL_FLAG = defineFlag('suggested_sell_flag', 'suggested_sell_variable', false);
/** Changes the titles of checkout's sections, and some other labels. */
export const OPTIMIZELY_CHECKOUT_HEADERS_FLAG = defineFlag(
  'checkout_headers_flag',
  'checkout_headers_variable',
  DEFAULT_CHECKOUT_HEADERS_JSON,
);
/** Changes the sequence of checkout's sections. Here, "reorder" doesn't mean ordering again. */
export const OPTIMIZELY_CHECKOUT_REORDER_FLAG = defineFlag(
  'checkout_reorder_flag',
  'checkout_reorder_variable',
  byBrand(DEFAULT_CHECKOUT_SEQUENCE, DEFAULT_CHECKOUT_SEQUENCE[BRAND_IDS.Mervos]),
);
/** The place of "add more": "row" (beside "checkout"), "column" (above it) or "split" (above the products). */
export const OPTIMIZELY_BAG_CTA_LAYOUT = defineFlag('bag_screen_cta_layout', 'cta_button_position_variable', '');
/** "variant1" adds the crossed-out regular price to the bag's title, and "variant2" hides the total. */
export const OPTIMIZELY_STRIKE_THROUGH_PRICE_IN_BAG = defineFlag(
  'strike_through_pricing_in_bag',
  'strike_through_pricing_in_bag_variable',
  '',
);
/** If off, Nobix' app calculates the pickup times from the opening hours. */
export const BRAND_WITH_PICKUP_TIMESLOTS_ENABLED = defineFlag(
  'enable_pickup_timeslots',
  'enable_pickup_timeslots',
  false,
);

// Restaurants and delivery
/** Changes the look of the main header's title. */
export const OPTIMIZELY_LOCATION_SELECTION_BAR_STYLE_FLAG = defineFlag(
  'location_selection_bar_style',
  'location_bar_style',
  '',
);
/** Some delivery features need this flag, such as the delivery button in `OrderButton`. */
export const BRAND_WITH_DELIVERY_ENABLED = defineFlag('enable_delivery_flag', 'enable_delivery_variable', false);
/** After an order, the app forgets the chosen restaurant. After a long absence, it also forgets the bag. */
export const OPTIMIZELY_ENABLE_CLEAR_LOCATION_DATA = defineFlag(
  'enable_clear_location_data',
  'enable_clear_location_data_variable',
  false,
);
/** In seconds. With "", there is no limit. */
export const OPTIMIZELY_LOCATION_DATA_EXPIRY_INTERVAL = defineFlag(
  'location_data_expiry_interval',
  'location_data_expiry_interval_variable',
  '',
);

/** Despite its name, hides the check-in on the rewards page. */
export const OPTIMIZELY_TORCHING_CHECKIN_ON_REWARDS = defineFlag(
  'torching_checkin_on_rewards_flag',
  'torching_checkin_on_rewards_enabled_variable',
  false,
);
/** If on, `estimatePoints` counts the whole subtotal, not only every full $10. */
export const OPTIMIZELY_TORCHING_POINTS_CALCULATION = defineFlag(
  'torching_points_calculation_logic_flag',
  'torching_points_calculation_logic_enabled_variable',
  false,
);
/** Lets customers redeem a deal in the restaurant, with a code. */
export const REDEEM_DEAL_INSTORE_FLAG = defineFlag('instore_redemption_flag', 'is_instore_redemption_variable', false);
