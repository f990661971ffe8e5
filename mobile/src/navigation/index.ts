export { initialTabsRouteParams } from '../config/navigation/tabs';
export { PlayStack } from '../screens/rewards/PlayStack';
export { NavigationProvider, useNavigationContext } from './NavigationProvider';
export { MiddleTabBarIcon, TabBarIcon } from './tabs/TabBarIcon';
export { useTabStackHeader } from './useTabStackHeader';
