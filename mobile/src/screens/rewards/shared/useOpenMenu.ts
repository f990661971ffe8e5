import { EAppTabsRoutes, EMenuTabScreens } from '../../../config/navigation/routes';
import { useOpenRoute } from '../../../navigation/links/useOpenRoute';

/** Goes to the menu tab, and closes what lies over the tabs. */
export function useOpenMenu() {
  const { openIn } = useOpenRoute();
  return () => openIn(EAppTabsRoutes.MENU_STACK, EMenuTabScreens.MENU);
}
