/*
 * Looks up a page name in a table of the pages that only some brands have, and lets `isBrandIn`
 * decide about the brands found there. A page without an entry counts as available to every brand,
 * so a page that only some brands have needs an entry.
 */
import { isBrandIn } from '../brand';
import { BRAND_IDS, type BrandList } from '../brandIds';
import type { RouteName } from './routeParams';

const { Mervos, ZAQ, Nobix } = BRAND_IDS;

/** In other brands' apps, links in banners can't open these pages. */
const BRANDS_BY_PAGE: Partial<Record<RouteName, BrandList>> = {
  DELIVERY_SCREEN: [Mervos],
  DELIVERY_STACK: [Mervos],

  ADD_GIFT_CARD_PAYMENT_SCREEN: [ZAQ],
  MY_TEAMS: [ZAQ],
  REWARDS_ACTIVITY: [ZAQ],
  REWARDS_ENTER_CLAIM_NUMBER: [ZAQ],
  REWARDS_ENTER_RECEIPT_DETAILS: [ZAQ],
  REWARDS_LIST: [ZAQ],
  REWARDS_ROSTER: [ZAQ],
  REWARDS_SCAN_RECEIPT: [ZAQ],
  TORCHING_ROSTER: [ZAQ],
  USER_CHECKIN: [ZAQ],

  MORE_OPTIONS_MODAL: [ZAQ, Nobix],
  PAYMENTS_SCREEN: [ZAQ, Nobix],
  YOUR_REWARDS_LIST: [ZAQ, Nobix],

  ADD_CONDIMENTS: [Nobix],
  ADD_GIFT_CARD_NOBIX: [Nobix],
  CHANGE_PICKUP_OPTIONS: [Nobix],
  HEADS_UP: [Nobix],
  HOME_ONBOARDING: [Nobix],
  ONBOARDING_COMPLETED: [Nobix],
  REMOVE_ACCOUNT: [Nobix],
  REWARDS_PUSH_MODAL: [Nobix],
  SHEERID_WEBVIEW: [Nobix],
  STORE_IS_CLOSED_ALERT: [Nobix],
  SUPPORT_INFO: [Nobix],
  SUPPORT_INFO_STACK: [Nobix],
  USE_GIFT_CARD_MODAL: [Nobix],
  USE_GIFT_CARD_NOBIX: [Nobix],
};

/** Check this before opening a banner's link, because another brand's page lacks its texts here. */
export function isPageOfThisBrand(name: string): boolean {
  // Comparing own keys, instead of indexing with any string, keeps a name such as "toString" from
  // finding an inherited member.
  const brands = Object.entries(BRANDS_BY_PAGE).find(([page]) => page === name)?.[1];
  // An unknown name also gives true, so true doesn't prove that the page exists.
  return !brands || isBrandIn(brands);
}
