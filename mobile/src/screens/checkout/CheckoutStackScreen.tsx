import { EModalScreens } from '../../config/navigation/routes';
import { t } from '../../locales/t';
import { PlaceholderModalStack } from '../placeholder/PlaceholderStack';

const ROUTES = [
  EModalScreens.CHECKOUT,
  EModalScreens.PAYMENT_MODAL,
  EModalScreens.ADD_GIFT_CARD_PAYMENT_SCREEN,
  EModalScreens.PAYMENTS_SCREEN,
  EModalScreens.PAYMENTS_ANIMATION_SCREEN,
  EModalScreens.RELOAD_GIFT_CARD,
];

export function CheckoutStackScreen() {
  return <PlaceholderModalStack title={t('navigation.header.checkout')} routes={ROUTES} />;
}
