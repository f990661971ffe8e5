import { EOrdersTabScreen } from '../../config/navigation/routes';
import { useTabStackHeader } from '../../navigation/useTabStackHeader';
import { PlaceholderStack } from '../placeholder/PlaceholderStack';

const ROUTES = Object.values(EOrdersTabScreen);

export function OrdersStackScreen() {
  return <PlaceholderStack header={{ ...useTabStackHeader(), headerMode: undefined }} routes={ROUTES} />;
}
