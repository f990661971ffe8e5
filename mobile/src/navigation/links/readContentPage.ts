import { idAt } from '@corvane/core';
import { isPageOfThisBrand } from '../../config/navigation/brandPages';
import type { RouteParams } from '../../config/navigation/routeParams';

type PageWithNeededParams = {
  [Name in keyof RouteParams]: undefined extends RouteParams[Name] ? never : Name;
}[keyof RouteParams];

type NeededKeys<Params> = { [Key in keyof Params]-?: undefined extends Params[Key] ? never : Key }[keyof Params];

type StringKeys<Params> = { [Key in keyof Params]-?: string extends Params[Key] ? Key : never }[keyof Params];

/** Content from the back end can only pass strings. `undefined` if the page needs parameters of other types. */
type ContentParams<Params> =
  Exclude<NeededKeys<Params>, StringKeys<Params>> extends never
    ? { [Key in NeededKeys<Params>]: 'needed' } & { [Key in StringKeys<Params>]?: 'needed' | 'optional' }
    : undefined;

type Table = { [Name in PageWithNeededParams]: ContentParams<RouteParams[Name]> | undefined } & {
  [Name in Exclude<keyof RouteParams, PageWithNeededParams>]?: ContentParams<NonNullable<RouteParams[Name]>>;
};

/** The parameters that content from the back end, such as a banner, can pass. Other pages open without parameters. */
const CONTENT_PARAMS: Table = {
  COMMUNICATION_MODAL: { modalId: 'needed' },
  COMPLETED_ORDER_DETAILS: { orderId: 'needed' },
  DEAL_DETAILS: { id: 'needed' },
  DELIVERY_SCREEN: { storeId: 'needed' },
  LEGAL_MESSAGE: { legalMessage: 'needed', legalTitle: 'optional' },
  OFFER_DETAILS: { cardId: 'needed' },
  ORDER_DETAILS: { orderId: 'needed' },
  REDEEM_DEAL: { id: 'needed' },
  REWARDS_LIST: { description: 'optional' },

  // Content can't open these pages by name. Products and categories open by their ids (`readContentTarget`).
  ADD_CARD: undefined,
  ADD_GIFT_CARD: undefined,
  APPLIED_PROMO_EXPIRED_ALERT: undefined,
  CANCEL_ORDER: undefined,
  CANCEL_ORDER_CONFIRMATION_MODAL: undefined,
  CHECKIN_MULTIPLE_ORDERS_MODAL: undefined,
  CHECKIN_RESPONSE_MODAL: undefined,
  CHECKIN_STALL_NUMBER: undefined,
  CHECKOUT_ERROR_MODAL: undefined,
  COMBO_PRODUCT_DETAILS: undefined,
  DELIVERY_ALERT_MODAL: undefined,
  EDIT_CREDIT_CARD: undefined,
  EXPERIENCE_INFO_MODAL: undefined,
  EXTRAS_MODIFIER_MODAL: undefined,
  FAR_AWAY_MODAL: undefined,
  FEE_MODAL: undefined,
  LOCATION_DETAILS: undefined,
  MEMBER_BENEFIT_MODAL: undefined,
  MFA_VERIFY: undefined,
  MFA_VERIFY_OTP: undefined,
  MODIFY_LIST: undefined,
  MODIFY_MODIFIER_MODAL: undefined,
  MY_TEAMS_DETAILS: undefined,
  NESTED_MENU: undefined,
  PAYMENTS_ANIMATION_SCREEN: undefined,
  PAYMENT_CONFIRMATION_MODAL: undefined,
  PRODUCTS: undefined,
  PRODUCT_CHANGE: undefined,
  PRODUCT_CHOOSE_ITEM_GROUP: undefined,
  PRODUCT_COMBO_MODIFY: undefined,
  PRODUCT_COMBO_REVIEW: undefined,
  PRODUCT_CUSTOMIZE: undefined,
  PRODUCT_MODIFY: undefined,
  PRODUCT_MODIFY_WITH_TABS: undefined,
  PRODUCT_SINGLE_MODIFY: undefined,
  REDEEM_POINTS_MODAL: undefined,
  RELOAD_GIFT_CARD: undefined,
  REWARDS_ACTIVITY_DETAILS: undefined,
  REWARDS_RECEIPT_DETAILS_FLOW_CONFIRMATION_MODAL: undefined,
  SAUCE_LIST: undefined,
  SELECT_INTENSITY: undefined,
  SELECT_SIZE: undefined,
  SESSION_END_MODAL: undefined,
  SINGLE_PRODUCT_DETAILS: undefined,
  STORE_INFO: undefined,
  TORCHING_REWARDS_STATUS_MODAL: undefined,
  USER_CHECKIN_WRAPPER: undefined,
  USER_CHECK_IN_INFO: undefined,
};

/** Returns `undefined` if content from the back end, such as a banner, can't open this page. */
export function readContentPage(
  name: string,
  paramsFromContent: unknown,
): { name: string; params?: object } | undefined {
  if (!isPageOfThisBrand(name)) return undefined;
  if (!Object.hasOwn(CONTENT_PARAMS, name)) return { name };
  const needs = Object.entries(CONTENT_PARAMS).find(([page]) => page === name)?.[1];
  if (!needs) return undefined;

  const values = Object.entries(needs).map(([key, need]) => ({ key, need, value: idAt(paramsFromContent, key) }));
  if (values.some(({ need, value }) => need === 'needed' && !value)) return undefined;
  return { name, params: Object.fromEntries(values.map(({ key, value }) => [key, value])) };
}
