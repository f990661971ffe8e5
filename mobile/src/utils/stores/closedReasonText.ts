import type { TextKey } from '../../locales/TextKey';
import { t } from '../../locales/t';

const TEXTS = {
  offline: 'closedRestaurant.offline',
  temporarilyClosed: 'closedRestaurant.temporarilyClosed',
  pastLastOrder: 'closedRestaurant.pastLastOrder',
  closed: 'closedRestaurant.closed',
  /** It has left the directory. */
  unlisted: 'closedRestaurant.unlisted',
  noDelivery: 'closedRestaurant.noDelivery',
} satisfies Record<string, TextKey>;

/** Why a restaurant takes no orders, or not this one. */
export type ClosedReason = keyof typeof TEXTS;

export const closedReasonText = (reason: ClosedReason): string => t(TEXTS[reason]);
