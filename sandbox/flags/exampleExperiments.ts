/*
 * Builds a set of enabled experiments from a brand's menu. It asks the catalog for the menu,
 * derives a few lists from the categories and the first group of top picks, and passes them to
 * `flagWith`, which wraps each value as the single variable of a flag. Nothing is kept between
 * calls, so each call asks the catalog again. `flags.ts` merges the result into a brand's
 * experiments, either just the tried flags or, when it inverts them, the whole set. `controls.ts`
 * uses only the names, to check what a shell sends.
 */
import type { Brand } from '../brand';
import type { Catalog } from '../catalog/catalog';
import type { Experiments } from './flags';
import { flagWith } from './sampleFlags';

/**
 * The category whose children fill the submenu, by brand. `submenu_categories_flag` uses the same
 * value as its key, so the filter and the key must keep reading it from here, or the submenu would
 * list the children of another category.
 */
const NESTING_PARENT = { MERVOS: '', ZAQ: 'watch-party', NOBIX: 'frozen-treats' };

/**
 * Reverses a list and numbers it anew from 1: [a, b, c] becomes c with `sequenceID` 1, b with 2
 * and a with 3. The list is copied first because `reverse` works in place and would reorder the
 * catalog's own array. The number comes after the spread, so it replaces a `sequenceID` that an
 * entry already has. A list that is undefined gives an empty one.
 */
const backwards = <Entry>(entries: Entry[] = []) =>
  [...entries].reverse().map((entry, index) => ({ ...entry, sequenceID: index + 1 }));

/** Values for experiments that aren't in `EXPERIMENTS`. Tests switch them on by `tryExperiment`. */
export function exampleExperiments(brand: Brand, catalog: Catalog): Experiments {
  const { categories, topPicks } = catalog.menuOf(brand);
  // Only the first group of top picks counts. A menu without such groups gives an empty list
  // instead of an exception.
  const picks = topPicks[0]?.products ?? [];
  // Both `plp_product_update_flag` and `product_detail_headers_flag` rename this product, so the
  // list and the details agree on its name.
  const pickId = picks[0]?.id ?? '';
  // Keeps two fields of each category, so that the flag doesn't carry all the products along.
  const named = categories.map(({ categoryId, categoryName }) => ({ categoryId, categoryName }));
  const nested = categories.filter(({ parentCategoryId }) => parentCategoryId === NESTING_PARENT[brand]);
  // For a category called "Wings", the header is "Our Wings". Products shrink to their ids before
  // they are numbered. A category without products gets an empty list, by the default in
  // `backwards`.
  const listOf = ({ categoryName, products }: (typeof categories)[number]) => ({
    categoryHeaderName: `Our ${categoryName}`,
    products: backwards(products?.map(({ id }) => ({ id }))),
  });

  // The names must be the same for all brands: `tryExperiment` looks a name up in the set for
  // MERVOS only, whichever brand is asked for later. Where a name also exists in `EXPERIMENTS`,
  // the tried example wins, because `experimentsOf` spreads it later.
  return {
    moengage_flag: flagWith('moengage_enabled'),
    moengage_cards_flag: flagWith('moengage_cards_enabled'),
    radar_geofencing_flag: flagWith('radar_enabled'),
    rokt_configuration_flag: {
      enabled: true,
      variables: { rokt_enabled: true, rokt_sandbox: true, rokt_tag_id: 'sandbox', rokt_view_name: 'confirmation' },
    },
    soft_notification_flag: {
      enabled: true,
      variables: { updatePromptText: 'A fresh version is ready.', minimumAppVersion: '99.0.0' },
    },

    landing_screen_experiment: flagWith('landingScreenVariant', 'MENU'),
    top_picks_flag: flagWith('top_picks_variable', {
      products: backwards(picks.map((pick) => ({ ...pick, showProductBadge: true }))),
    }),
    view_menu_cta_in_home: flagWith('view_menu_cta_in_home_variable', {
      showViewMenuInWhatsNew: {
        showViewMenu: true,
        buttonBackgroundColor: '#1C1C1C',
        buttonBorderColor: '#1C1C1C',
        buttonFontColor: '#FFFFFF',
      },
    }),
    switch_marketing_tiles_flag: flagWith('switch_marketing_tiles'),
    emphasize_reorder_button: flagWith('emphasize_reorder_button', 'button'),
    sticky_start_an_order_cta: flagWith('startOrder', 'startOrder'),
    remove_underutilized_space_in_home_screen: flagWith('remove_underutilized_space_in_home_screen_variable'),
    location_selection_bar_style: flagWith('location_bar_style', 'variant1'),

    menu_categories_flag: flagWith('menu_categories_variable', { categories: backwards(named) }),
    submenu_categories_flag: flagWith('submenu_categories_variable', {
      [NESTING_PARENT[brand]]: {
        categoryHeaderName: 'Take Your Pick',
        categories: backwards(nested.map(({ categoryId }) => ({ categoryId }))),
      },
    }),
    plp_customization_flag: flagWith(
      'plp_customization_variable',
      Object.fromEntries(categories.map((category) => [category.categoryId, listOf(category)])),
    ),
    plp_product_update_flag: flagWith('plp_product_update_variable', {
      [pickId]: {
        displayName: 'The House Favorite',
        image: catalog.picture('dish', '⭐', 'FFE9B8'),
        badge: 'Best Seller',
      },
    }),
    plp_cta_flag: flagWith('plp_cta_variable', {
      addToBagByOptimizely: 'Add It',
      modifyByOptimizely: 'Make It Mine',
      viewItemByOptimizely: 'Take a Look',
    }),
    plp_badge_color: flagWith('badge_color', '#5B3FA8'),
    default_wing_count: flagWith('default_wing_count_variable', { 'bone-in-wings-6': 'bone-in-wings-10' }),
    pdp_price_display_enablement: flagWith('pdp_price_display_enablement_variable', {
      showProductPriceOnlyInPDP: true,
    }),
    product_detail_headers_flag: flagWith('product_detail_headers_variable', {
      productNameByOptimizely: { productId: pickId, optimizelyName: 'The House Favorite' },
      productModifierGroupsByOptimizely: ['comes-with', 'sauce'].map((productGroupId) => ({
        productGroupId,
        optimizelyName: 'Your Way',
      })),
      extrasNameByOptimizely: 'Round It Out',
    }),
    discounted_price_display: flagWith('use_enlarged_font'),
    redirect_after_add_to_bag_flag: flagWith('redirect_target', 'MENU'),

    bag_screen_cta_layout: flagWith('cta_button_position_variable', 'row'),
    strike_through_pricing_in_bag: flagWith('strike_through_pricing_in_bag_variable', 'Variant1'),
    checkout_headers_flag: flagWith('checkout_headers_variable', {
      customerInfoByOptimizely: 'Who is hungry?',
      paymentInfoByOptimizely: 'Settle up',
    }),
    checkout_reorder_flag: flagWith('checkout_reorder_variable', {
      checkoutSequence: ['reviewDetails', 'pickupInfo', 'customerInfo', 'paymentPage'].map((sectionName, index) => ({
        sectionName,
        sequenceID: index + 1,
      })),
    }),
    enable_pickup_timeslots: flagWith('enable_pickup_timeslots'),

    torching_checkin_on_rewards_flag: flagWith('torching_checkin_on_rewards_enabled_variable'),
    torching_points_calculation_logic_flag: flagWith('torching_points_calculation_logic_enabled_variable'),
  };
}
