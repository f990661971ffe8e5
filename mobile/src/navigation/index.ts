export { NavigationProvider, useNavigationContext } from './NavigationProvider';
export { PlayStack } from './stacks';
export { MiddleTabBarIcon, TabBarIcon } from './tabs/TabBarIcon';
export { initialTabsRouteParams } from './tabs/tabSets';
export { useTabStackHeader } from './useTabStackHeader';
