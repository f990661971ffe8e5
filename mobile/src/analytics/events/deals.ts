import type { EOrderOption, MenuProduct, Offer } from '@corvane/core';
import { byBrand } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { toHandoffType } from '../eventParams';
import { type EventParams, logAnalyticsEvent } from '../logAnalyticsEvent';
import { ANALYTICS_EVENTS, DEALS_ANALYTICS_EVENTS as EVENTS } from '../vocabulary/eventNames';

type Deal = Pick<Offer, 'name'>;
/** No caller passes `hero` at present. */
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

/** For a deal in the bag or the countdown banner. For the list of deals, use `logDetailedRewardEvent`. */
export const logDealsViewDeal = (deal: Deal, placement: DealPlacement = 'rewards') => report.view(deal.name, placement);
/** @public */
export const logDealsRedeemOnline = (deal: Deal) => report.redeemOnline(deal.name);
/** For the bag's carousel of deals. */
export const logDealsRedeem = (deal: Deal) => report.redeem(deal.name);
/** Pass the name of the deal that is replaced. */
export const logDealsSwapDeal = report.swap;
/** @public */
export const logDealsRedeemInStore = (deal: Deal) => reportInStore(deal.name);
/** For a suggested deal that the bag already fulfills. For the bag's carousel, use `logDealsRedeem`. */
export const logDealsSuggestionRedeem = redemptionLogger(EVENTS.REDEEM_DEAL, 'Redeem');
/** For a deal suggested on a bag line. */
export const logApplyDealsSuggestion = redemptionLogger(EVENTS.APPLY_DEAL, 'Apply');
export const logRewardsBagRemove = engagementLogger('Remove Rewards Cart');

/** For the list of deals. For deals in the bag, use `logDealsRedeem` or `logDealsSuggestionRedeem`. */
export const logRewardsRedeem = (offerName?: string, placement: DealPlacement = 'rewards') =>
  engagementLogger(REDEEM_ENGAGEMENTS[placement])(offerName);

/** Despite its name, for the list of rewards. `count` is their number. */
export const logDealsWithPillNumber = (count: number) =>
  logAnalyticsEvent(ANALYTICS_EVENTS.VIEW_DEAL, {
    event_category: 'Rewards and Deals',
    user_action: 'Click Bottom Nav',
    event_label: 'View Deal',
    event_value: count,
  });

export const logDealsSelectLocation = () =>
  logAnalyticsEvent(EVENTS.SELECT_LOCATION, {
    CATEGORY: 'location',
    ACTION: 'Select A Location',
    LABEL: 'select a location',
  });

/** When the list of deals opens after the choice of a store. For a single deal, use `logDealsViewDeal`. */
export const logDealsViewDeals = () =>
  logAnalyticsEvent(EVENTS.REWARDS_AND_DEALS, { CATEGORY: 'location', ACTION: 'View Deals' });

/** Also for a product that is chosen by default. */
export const logDealsSelectProduct = ({ displayName }: Pick<MenuProduct, 'displayName'>) =>
  logAnalyticsEvent(EVENTS.PRODUCT_VIEW, {
    CATEGORY: 'Ecommerce',
    ACTION: 'Product View',
    LABEL: displayName,
    product_viewed: displayName,
  });

/** `label` contains the names of the items. */
export const logDealsAddToBag = (label?: string, orderOption?: EOrderOption) =>
  logAnalyticsEvent(EVENTS.ADD_TO_CART, {
    CATEGORY: 'Order',
    ACTION: 'Add To Cart',
    LABEL: label,
    item_added_to_cart: label,
    handoff_type: toHandoffType(orderOption),
  });
