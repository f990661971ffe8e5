/*
 * Gives the bag screen two actions: one leads back to the menu, the other signs the customer in
 * and renews the price. Rewards and discount are requested only after a sign-in without an error,
 * one after the other.
 */
import { ELoginOptions, getBagDiscount } from '@corvane/core';
import { logCTABagEvents } from '../../analytics/events/bag';
import { ERouteNames } from '../../analytics/vocabulary/ERouteNames';
import { ANALYTICS_CTA_CLICK } from '../../analytics/vocabulary/parameterValues';
import { useAuthorization } from '../../hooks/account/useAuthorization';
import { useGetRewards } from '../../hooks/rewards/useGetRewards';
import { slices } from '../../store/appStore';
import { useAppDispatch } from '../../store/hooks';
import { openMenu } from '../../utils/navigation/openTab';

export function useBagActions() {
  const dispatch = useAppDispatch();

  const { getAuth } = useAuthorization();
  const { getUserRewardsAsync } = useGetRewards();

  function addMoreFromBag() {
    logCTABagEvents(ANALYTICS_CTA_CLICK.ADD_MORE_ITEMS, '');
    // Leaving the bag ends the chance to undo a removal, so the marked lines go before the menu
    // opens.
    dispatch(slices.bag.actions.removeMarkedItems());
    openMenu();
  }

  /** A member's offers can make the bag cheaper, so refetch the rewards and the discount. */
  async function signInAndReprice() {
    const result = await getAuth({ loginOption: ELoginOptions.SIGNIN, originalRoute: ERouteNames.BAG_LIST });
    // Without a successful sign-in there is no new member, so the bag keeps its current price.
    if (!result || result.error) return;
    await getUserRewardsAsync();
    dispatch(getBagDiscount());
  }

  // `void` drops the promise, so the caller can't wait for the new price.
  return { addMoreFromBag, signInFromBag: () => void signInAndReprice() };
}
