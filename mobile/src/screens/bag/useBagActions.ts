import { ELoginOptions, getBagDiscount } from '@corvane/core';
import { useNavigation } from '@react-navigation/native';
import { logCTABagEvents } from '../../analytics/events/bag';
import { ERouteNames } from '../../analytics/vocabulary/ERouteNames';
import { ANALYTICS_CTA_CLICK } from '../../analytics/vocabulary/parameterValues';
import { EAppTabsRoutes, EMenuTabScreens } from '../../config/navigation/routes';
import { useAuthorization } from '../../hooks/account/useAuthorization';
import { useGetRewards } from '../../hooks/rewards/useGetRewards';
import { slices } from '../../store/appStore';
import { useAppDispatch } from '../../store/hooks';

/** Opens the menu tab at its first page. */
export function useOpenMenu() {
  const navigation = useNavigation();
  return () => navigation.navigate(EAppTabsRoutes.MENU_STACK, { screen: EMenuTabScreens.MENU, pop: true });
}

export function useBagActions() {
  const dispatch = useAppDispatch();
  const openMenu = useOpenMenu();
  const { getAuth } = useAuthorization();
  const { getUserRewardsAsync } = useGetRewards();

  function addMoreFromBag() {
    logCTABagEvents(ANALYTICS_CTA_CLICK.ADD_MORE_ITEMS, '');
    dispatch(slices.bag.actions.removeMarkedItems());
    openMenu();
  }

  /** A member's offers can change what the same lines cost. */
  async function signInAndReprice() {
    const result = await getAuth({ loginOption: ELoginOptions.SIGNIN, originalRoute: ERouteNames.BAG_LIST });
    if (!result || result.error) return;
    await getUserRewardsAsync();
    dispatch(getBagDiscount());
  }

  return { addMoreFromBag, signInFromBag: () => void signInAndReprice() };
}
