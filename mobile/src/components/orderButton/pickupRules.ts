import { t } from '../../locales/t';

type Situation = {
  isOrderAvailable: boolean;
  /**
   * The customer's variant of an A/B experiment, such as "startOrder". It decides which label the pickup button has,
   * and which page it opens.
   */
  optimizelyDecision?: string;
  isLocationSelected?: boolean;
  hasBagItems: boolean;
};

/** Returns the label of the button that starts a pickup order. */
export function pickupLabel({ isOrderAvailable, optimizelyDecision, hasBagItems }: Situation): string {
  if (!isOrderAvailable) return t('storesList.viewMenu');
  if (optimizelyDecision && hasBagItems) return t('home.addMoreItems');
  if (optimizelyDecision === 'startOrder') return t('home.startAnOrder');
  if (optimizelyDecision === 'orderNow') return t('home.orderNow');
  return t('navigation.header.defaultButtonTitle');
}

/**
 * True if the pickup button opens the menu, and not the list of restaurants. In the A/B experiment, customers skip the
 * list if they have already chosen a restaurant or have dishes in the bag.
 */
export const pickupOpensMenu = ({ optimizelyDecision, isLocationSelected, hasBagItems }: Situation): boolean =>
  !!optimizelyDecision && (!!isLocationSelected || hasBagItems);
