import { EModalScreens } from '../../config/navigation/routes';
import { PlaceholderModalStack } from '../placeholder/PlaceholderStack';

const ROUTES = [EModalScreens.DELIVERY_SCREEN];

export function DeliveryStackScreen() {
  return <PlaceholderModalStack routes={ROUTES} />;
}
