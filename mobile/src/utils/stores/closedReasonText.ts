/*
 * Looks up the translated message for a reason why a customer can't order from a restaurant.
 */
import type { TextKey } from '../../locales/TextKey';
import { t } from '../../locales/t';

/**
 * `satisfies` checks the values but keeps the literal keys, which `ClosedReason` needs. With a
 * type annotation, it would accept any string.
 */
const TEXTS = {
  offline: 'closedRestaurant.offline',
  temporarilyClosed: 'closedRestaurant.temporarilyClosed',
  pastLastOrder: 'closedRestaurant.pastLastOrder',
  closed: 'closedRestaurant.closed',
  /** The restaurant isn't in the store directory any more. */
  unlisted: 'closedRestaurant.unlisted',
  noDelivery: 'closedRestaurant.noDelivery',
} satisfies Record<string, TextKey>;

export type ClosedReason = keyof typeof TEXTS;

export const closedReasonText = (reason: ClosedReason): string => t(TEXTS[reason]);
