import { EHomeTabScreens, EMenuTabScreens } from '../../config/navigation/routes';
import { useTabStackHeader } from '../../navigation/useTabStackHeader';
import { PlaceholderStack } from '../placeholder/PlaceholderStack';
import { HomeScreen } from './HomeScreen';

const ROUTES = [
  EHomeTabScreens.HOME,
  EMenuTabScreens.SINGLE_PRODUCT_DETAILS,
  EMenuTabScreens.PRODUCTS,
  EMenuTabScreens.NESTED_MENU,
  EMenuTabScreens.COMBO_PRODUCT_DETAILS,
];

export function HomeStackScreen() {
  return <PlaceholderStack header={useTabStackHeader()} routes={ROUTES} firstScreen={HomeScreen} />;
}
