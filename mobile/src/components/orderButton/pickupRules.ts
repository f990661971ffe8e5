import { t } from '../../locales/t';

type Situation = {
  isOrderAvailable: boolean;
  /**
   * The variant of the experiment that sets the pickup button's label and the page that it opens, such as "startOrder".
   * Only the home page sets it.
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
 * True if the button opens the menu directly. In the experiment, customers who have begun an order aren't asked for a
 * restaurant again.
 */
export const leadsToMenu = ({ optimizelyDecision, isLocationSelected, hasBagItems }: Situation): boolean =>
  !!optimizelyDecision && (!!isLocationSelected || hasBagItems);
