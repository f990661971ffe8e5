import { ELoginOptions } from '@corvane/core';
import { ERouteNames } from '../../analytics/vocabulary/ERouteNames';
import { BuildConfig } from '../../config/BuildConfig';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { useAuthorization } from '../../hooks/account/useAuthorization';
import { useAppDispatch } from '../../store/hooks';
import { openPage, type PageTarget } from '../../store/openPage';
import { openLink } from '../../utils/navigation/openLink';
import { LINK_PATHS } from './linkPaths';

const isNobix = isBrandIn(BRAND_IDS.Nobix);
const isZaq = isBrandIn(BRAND_IDS.ZAQ);

const HOME: PageTarget = { tab: 'HOME_STACK' };
const APP_MENU: PageTarget = { over: 'APP_MENU_SCREEN' };
const REWARDS: PageTarget = { tab: 'REWARDS_STACK' };
const ORDERS: PageTarget = { tab: 'ORDERS_STACK' };

/** The returned function ignores paths without a page. */
export function useOpenLinkPath() {
  const dispatch = useAppDispatch();
  const { getAuth } = useAuthorization();

  return (path: string, isLoggedIn: boolean) => {
    const forMembers = (target: PageTarget) => (isLoggedIn ? target : HOME);
    const places = new Map<string, PageTarget | false>([
      [LINK_PATHS.Home, !isNobix && { tab: 'MENU_STACK' }],
      [LINK_PATHS.Settings, forMembers({ over: 'SETTINGS_STACK' })],
      [LINK_PATHS.Bag, { tab: 'BAG_STACK' }],
      [LINK_PATHS.Locations, { over: 'LOCATIONS_STACK', params: { screen: 'LOCATIONS' } }],
      [LINK_PATHS.Account, isNobix ? forMembers({ over: 'ACCOUNT_STACK' }) : APP_MENU],
      [LINK_PATHS.Profile, forMembers({ over: 'ACCOUNT_STACK', params: { screen: 'PROFILE' } })],
      [LINK_PATHS.AccountRewards, REWARDS],
      [LINK_PATHS.Orders, ORDERS],
      [LINK_PATHS.OrdersSummary, ORDERS],
      [LINK_PATHS.ForYou, HOME],
      [LINK_PATHS.Rewards, isZaq && REWARDS],
      [LINK_PATHS.Deals, { tab: 'DEAL_STACK' }],
      [LINK_PATHS.GiftCard, isZaq && APP_MENU],
      [LINK_PATHS.Promos, isZaq && APP_MENU],
      [LINK_PATHS.Registration, !isNobix && !isLoggedIn && APP_MENU],
    ]);
    const target = places.get(path);
    if (!target) return;

    dispatch(openPage(target));
    if (path === LINK_PATHS.GiftCard) void openLink(BuildConfig.GIFT_CARDS);
    if (path === LINK_PATHS.Promos) void openLink(BuildConfig.PROMOS);
    if (path === LINK_PATHS.Registration)
      getAuth({ loginOption: ELoginOptions.SIGNUP, originalRoute: ERouteNames.MAIN_NAVIGATION_MENU });
  };
}
