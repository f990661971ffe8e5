import { t } from '../../locales/t';

type Situation = {
  isOrderAvailable: boolean;
  /** The customer's variant of the pickup button's experiment, such as "startOrder". */
  optimizelyDecision?: string;
  isLocationSelected?: boolean;
  hasBagItems: boolean;
};

export function pickupLabel({ isOrderAvailable, optimizelyDecision, hasBagItems }: Situation): string {
  if (!isOrderAvailable) return t('storesList.viewMenu');
  if (optimizelyDecision && hasBagItems) return t('home.addMoreItems');
  if (optimizelyDecision === 'startOrder') return t('home.startAnOrder');
  if (optimizelyDecision === 'orderNow') return t('home.orderNow');
  return t('navigation.header.defaultButtonTitle');
}

/** If false, the pickup button opens the list of restaurants. */
export const pickupOpensMenu = ({ optimizelyDecision, isLocationSelected, hasBagItems }: Situation): boolean =>
  !!optimizelyDecision && (!!isLocationSelected || hasBagItems);
