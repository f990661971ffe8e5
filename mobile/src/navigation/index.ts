export { NavigationProvider, useNavigationContext } from './NavigationProvider';
export { MiddleTabBarIcon, TabBarIcon } from './tabs/TabBarIcon';
export { useTabStackHeader } from './useTabStackHeader';
