import { ERewardsScreens } from '../../config/navigation/routes';
import { useTabStackHeader } from '../../navigation/useTabStackHeader';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { PlaceholderStack } from '../placeholder/PlaceholderStack';

const GUEST_ROUTES = [ERewardsScreens.GUEST_USER_REWARDS];
const MEMBER_ROUTES = Object.values(ERewardsScreens).filter((name) => !GUEST_ROUTES.includes(name));

export function RewardsStackScreen() {
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  const header = { ...useTabStackHeader(), headerMode: undefined };
  return <PlaceholderStack header={header} routes={isLoggedIn ? MEMBER_ROUTES : GUEST_ROUTES} />;
}
