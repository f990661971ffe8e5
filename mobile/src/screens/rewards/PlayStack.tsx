import { EPlayTabScreens } from '../../config/navigation/routes';
import { useTabStackHeader } from '../../navigation/useTabStackHeader';
import { PlaceholderStack } from '../placeholder/PlaceholderStack';

const ROUTES = [EPlayTabScreens.PLAY_DASHBOARD];

export function PlayStack() {
  return <PlaceholderStack header={useTabStackHeader()} routes={ROUTES} />;
}
