import { t } from '../../locales/t';

type Situation = {
  isOrderAvailable: boolean;
  /** The customer's variant of the A/B experiment for the pickup button, such as "startOrder". */
  optimizelyDecision?: string;
  isLocationSelected?: boolean;
  hasBagItems: boolean;
};

/** Returns the label of the pickup button, such as "Order Now". */
export function pickupLabel({ isOrderAvailable, optimizelyDecision, hasBagItems }: Situation): string {
  if (!isOrderAvailable) return t('storesList.viewMenu');
  if (optimizelyDecision && hasBagItems) return t('home.addMoreItems');
  if (optimizelyDecision === 'startOrder') return t('home.startAnOrder');
  if (optimizelyDecision === 'orderNow') return t('home.orderNow');
  return t('navigation.header.defaultButtonTitle');
}

/**
 * True if the pickup button opens the menu instead of the list of restaurants. Always false for customers outside the
 * button's A/B experiment.
 */
export const pickupOpensMenu = ({ optimizelyDecision, isLocationSelected, hasBagItems }: Situation): boolean =>
  !!optimizelyDecision && (!!isLocationSelected || hasBagItems);
