export { PlayStack } from '../screens/rewards/PlayStack';
export { NavigationProvider, useNavigationContext } from './NavigationProvider';
export { MiddleTabBarIcon, TabBarIcon } from './tabs/TabBarIcon';
export { initialTabsRouteParams } from './tabs/tabSets';
export { useTabStackHeader } from './useTabStackHeader';
