import { ELoginOptions } from '@corvane/core';
import { ERouteNames } from '../../analytics/vocabulary/ERouteNames';
import { BuildConfig } from '../../config/BuildConfig';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import {
  EAccountScreens,
  EAppRoutes,
  EAppTabsRoutes,
  EDealsScreens,
  EHomeTabScreens,
  EMenuTabScreens,
  EModalScreens,
  EOrdersTabScreen,
  ERewardsScreens,
} from '../../config/navigation/routes';
import { useAuthorization } from '../../hooks/account/useAuthorization';
import { openLink } from '../../utils/openLink';
import { LINK_PATHS } from './linkPaths';
import { useOpenRoute } from './useOpenRoute';

const isNobix = isBrandIn(BRAND_IDS.Nobix);
const isZaq = isBrandIn(BRAND_IDS.ZAQ);

/** Opens the place that a path without an id names. A path that this brand does not know does nothing. */
export function useOpenLinkPath() {
  const { open, openIn } = useOpenRoute();
  const { getAuth } = useAuthorization();

  const openHome = () => openIn(EAppTabsRoutes.HOME_STACK, EHomeTabScreens.HOME);
  const openAppMenu = () => open(EModalScreens.APP_MENU_SCREEN);
  const openOrders = () => openIn(EAppTabsRoutes.ORDERS_STACK, EOrdersTabScreen.ORDERS_SUMMARY);

  function openPage(url: string) {
    openAppMenu();
    void openLink(url);
  }

  function signUp() {
    openAppMenu();
    getAuth({ loginOption: ELoginOptions.SIGNUP, originalRoute: ERouteNames.MAIN_NAVIGATION_MENU });
  }

  return (path: string, isLoggedIn: boolean) => {
    const forMembers = (go: () => void) => (isLoggedIn ? go : openHome);
    const inAccount = (screen: string) => forMembers(() => openIn(EAppRoutes.ACCOUNT_STACK, screen));
    const rewardsScreen = isLoggedIn ? ERewardsScreens.USER_REWARDS : ERewardsScreens.GUEST_USER_REWARDS;
    const openRewards = () => openIn(EAppTabsRoutes.REWARDS_STACK, rewardsScreen, {});

    const places = new Map<string, (() => void) | false>([
      [LINK_PATHS.Home, !isNobix && (() => openIn(EAppTabsRoutes.MENU_STACK, EMenuTabScreens.MENU))],
      [LINK_PATHS.Settings, forMembers(() => open(EAppRoutes.SETTINGS_STACK))],
      [LINK_PATHS.Bag, () => openIn(EAppTabsRoutes.BAG_STACK, EAppTabsRoutes.BAG_SCREEN)],
      [LINK_PATHS.Locations, () => openIn(EAppRoutes.LOCATIONS_STACK, EModalScreens.LOCATIONS)],
      [LINK_PATHS.Account, isNobix ? inAccount(EModalScreens.ACCOUNT) : openAppMenu],
      [LINK_PATHS.Profile, inAccount(EAccountScreens.PROFILE)],
      [LINK_PATHS.AccountRewards, openRewards],
      [LINK_PATHS.Orders, openOrders],
      [LINK_PATHS.OrdersSummary, openOrders],
      [LINK_PATHS.ForYou, openHome],
      [LINK_PATHS.Rewards, isZaq && openRewards],
      [LINK_PATHS.Deals, !isZaq && !isNobix && (() => openIn(EAppTabsRoutes.DEAL_STACK, EDealsScreens.DEALS_LIST))],
      [LINK_PATHS.GiftCard, isZaq && (() => openPage(BuildConfig.GIFT_CARDS))],
      [LINK_PATHS.Promos, isZaq && (() => openPage(BuildConfig.PROMOS))],
      [LINK_PATHS.Registration, !isNobix && !isLoggedIn && signUp],
    ]);
    const go = places.get(path);
    if (go) go();
  };
}
