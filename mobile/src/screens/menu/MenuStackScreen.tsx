import { EMenuTabScreens } from '../../config/navigation/routes';
import { useTabStackHeader } from '../../navigation/useTabStackHeader';
import { PlaceholderStack } from '../placeholder/PlaceholderStack';
import { MenuScreen } from './MenuScreen';

const ROUTES = Object.values(EMenuTabScreens);

export function MenuStackScreen() {
  return <PlaceholderStack header={useTabStackHeader()} routes={ROUTES} firstScreen={MenuScreen} />;
}
