import { EModalScreens } from '../../config/navigation/routes';
import { PlaceholderModalStack } from '../placeholder/PlaceholderStack';

const ROUTES = [EModalScreens.SUPPORT_INFO];

export function SupportInfoStackScreen() {
  return <PlaceholderModalStack routes={ROUTES} />;
}
