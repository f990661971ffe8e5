import type { EOrderOption, MenuProduct, Offer } from '@corvane/core';
import { byBrand } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { toHandoffType } from '../eventParams';
import { type EventParams, logAnalyticsEvent } from '../logAnalyticsEvent';
import { ANALYTICS_EVENTS, DEALS_ANALYTICS_EVENTS as EVENTS } from '../vocabulary/eventNames';

type Deal = Pick<Offer, 'name'>;
/** Where the customer sees the deal. At present, no caller passes `hero`, a large banner. */
export type DealPlacement = 'hero' | 'rewards' | 'bag';
type ByPlacement = Partial<Record<DealPlacement, string>>;

const VIEW_ENGAGEMENTS: ByPlacement = {
  hero: 'View Details Hero Banner',
  rewards: 'View Details Rewards Page',
  bag: 'View Details Cart',
};
const REDEEM_ENGAGEMENTS: ByPlacement = { hero: 'Redeem Rewards Hero Banner', rewards: 'Redeem Rewards Page' };
const ON_MOBILE = { device: 'mobile' };

const logDealAction = (event: string, action: string, label: string | undefined, params: EventParams) =>
  logAnalyticsEvent(event, { CATEGORY: 'Rewards & Deals', ACTION: action, LABEL: label, ...params });

const redemptionLogger = (event: string, action: string, params?: EventParams) => (name?: string) =>
  logDealAction(event, action, name, { deal_redeemed: name, ...params });

const engagementLogger = (engagement?: string) => (name?: string) =>
  logAnalyticsEvent(EVENTS.REWARDS, { reward_engagement: engagement, offer_name: name });

const AS_REWARDS = {
  view: (name: string | undefined, placement: DealPlacement) => engagementLogger(VIEW_ENGAGEMENTS[placement])(name),
  redeemOnline: engagementLogger('Redeem Rewards Detail Page'),
  redeem: engagementLogger('Redeem Rewards Cart'),
  swap: engagementLogger('Swap Rewards'),
};

const AS_DEALS: typeof AS_REWARDS = {
  view: (name) => logDealAction(EVENTS.REWARDS_AND_DEALS, 'Click', 'View Deal', { view_deal: name }),
  redeemOnline: redemptionLogger(EVENTS.REDEEM_DEAL_ONLINE, 'Redeem Online', ON_MOBILE),
  redeem: redemptionLogger(EVENTS.REDEEM_DEAL, 'Redeem', ON_MOBILE),
  swap: (name) => logDealAction(EVENTS.SWAP_DEAL, 'Swap Deal', name, { deal_swapped: name, ...ON_MOBILE }),
};

const report = byBrand({ [BRAND_IDS.Nobix]: AS_REWARDS }, AS_DEALS);
const reportInStore = redemptionLogger(EVENTS.REDEEM_DEAL_IN_STORE, 'Redeem In Store', ON_MOBILE);

/**
 * Logs that the customer opens a deal's details from the bag or from the countdown banner. For the cards in the list of
 * deals, use `logDetailedRewardEvent`.
 */
export const logDealsViewDeal = (deal: Deal, placement: DealPlacement = 'rewards') => report.view(deal.name, placement);
/** @public */
export const logDealsRedeemOnline = (deal: Deal) => report.redeemOnline(deal.name);
/** Logs a press on a deal's "Redeem" button in the bag's carousel of deals. */
export const logDealsRedeem = (deal: Deal) => report.redeem(deal.name);
/** Logs that the deal in the bag is replaced by another deal. Pass the name of the old deal. */
export const logDealsSwapDeal = report.swap;
/** @public */
export const logDealsRedeemInStore = (deal: Deal) => reportInStore(deal.name);
/**
 * Logs a press on "Redeem" for a suggested deal that the bag already fulfills. For deals in the bag's carousel, use
 * `logDealsRedeem`.
 */
export const logDealsSuggestionRedeem = redemptionLogger(EVENTS.REDEEM_DEAL, 'Redeem');
/**
 * Logs that the customer applies the deal suggested on a bag line. The link for this is called "Apply Deal" or "Apply
 * Reward".
 */
export const logApplyDealsSuggestion = redemptionLogger(EVENTS.APPLY_DEAL, 'Apply');
/** Logs that the customer removes a deal or reward from the bag. */
export const logRewardsBagRemove = engagementLogger('Remove Rewards Cart');

/**
 * Logs a press on "Redeem" in the list of deals, which analytics calls the "Rewards Page". For deals in the bag, use
 * `logDealsRedeem` or `logDealsSuggestionRedeem`.
 */
export const logRewardsRedeem = (offerName?: string, placement: DealPlacement = 'rewards') =>
  engagementLogger(REDEEM_ENGAGEMENTS[placement])(offerName);

/**
 * Logs that the customer sees the list of rewards, which this event calls "deals". `count` is the number of rewards.
 */
export const logDealsWithPillNumber = (count: number) =>
  logAnalyticsEvent(ANALYTICS_EVENTS.VIEW_DEAL, {
    event_category: 'Rewards and Deals',
    user_action: 'Click Bottom Nav',
    event_label: 'View Deal',
    event_value: count,
  });

/** Logs a press on the deals tab's button "Select a location", which opens the list of restaurants. */
export const logDealsSelectLocation = () =>
  logAnalyticsEvent(EVENTS.SELECT_LOCATION, {
    CATEGORY: 'location',
    ACTION: 'Select A Location',
    LABEL: 'select a location',
  });

/**
 * Logs that the list of deals opens after the customer has chosen a store. For a single deal, use `logDealsViewDeal`.
 */
export const logDealsViewDeals = () =>
  logAnalyticsEvent(EVENTS.REWARDS_AND_DEALS, { CATEGORY: 'location', ACTION: 'View Deals' });

/** Logs a product that is chosen for a deal, either by the customer or by default. */
export const logDealsSelectProduct = ({ displayName }: Pick<MenuProduct, 'displayName'>) =>
  logAnalyticsEvent(EVENTS.PRODUCT_VIEW, {
    CATEGORY: 'Ecommerce',
    ACTION: 'Product View',
    LABEL: displayName,
    product_viewed: displayName,
  });

/** Logs that the items of a deal were added to the bag. `label` contains their names. */
export const logDealsAddToBag = (label?: string, orderOption?: EOrderOption) =>
  logAnalyticsEvent(EVENTS.ADD_TO_CART, {
    CATEGORY: 'Order',
    ACTION: 'Add To Cart',
    LABEL: label,
    item_added_to_cart: label,
    handoff_type: toHandoffType(orderOption),
  });
