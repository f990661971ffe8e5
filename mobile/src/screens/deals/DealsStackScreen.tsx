import { EDealsScreens } from '../../config/navigation/routes';
import { useTabStackHeader } from '../../navigation/useTabStackHeader';
import { PlaceholderStack } from '../placeholder/PlaceholderStack';

const ROUTES = [EDealsScreens.DEALS_LIST, EDealsScreens.DEAL_DETAILS] as const;

export function DealsStackScreen() {
  return <PlaceholderStack header={useTabStackHeader()} routes={ROUTES} />;
}
