import type { RootState, StoreState } from '@corvane/core';
import { useEventCallback } from '@corvane/ui-kit';
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { BRANDS_WITH_HOME_ONBOARDING } from '../../config/features/home';
import {
  EAppRoutes,
  EAppTabsRoutes,
  EHomeTabScreens,
  EMenuTabScreens,
  EModalScreens,
} from '../../config/navigation/routes';
import { slices } from '../../store/appStore';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { getMenuNavObj } from './getMenuNavObj';
import { readLink } from './readLink';
import { resetMenuToDeepLinkNavigation } from './resetMenuToDeepLinkNavigation';
import { useDeepLinkRewardRedeemHandler } from './useDeepLinkRewardRedeemHandler';
import { useOpenLinkPath } from './useOpenLinkPath';
import { useOpenRoute } from './useOpenRoute';

const { HOME_STACK, MENU_STACK } = EAppTabsRoutes;

const followsProductLinks = (state: RootState) =>
  !isBrandIn(BRAND_IDS.Nobix) || select.applicationConfig.configSelector(state).enableSocialSharing;

/** Gives the function that follows the waiting link, if there is one. */
export function useDeepLinkNavigation() {
  const { dispatch, getState } = useStore<StoreState>();
  const { open, openIn } = useOpenRoute();
  const openPath = useOpenLinkPath();
  const redeem = useDeepLinkRewardRedeemHandler();

  function openMenu(segments: string[], state: RootState) {
    const target = getMenuNavObj(select.menu.products(state), select.menu.categories(state), segments);
    if (target.name !== MENU_STACK) return openIn(HOME_STACK, EHomeTabScreens.HOME);
    if (isBrandIn(BRANDS_WITH_HOME_ONBOARDING) && !select.app.isOnboardingShown(state)) return;

    // Closes whatever lies over the tabs, and lets the back button lead from this tab to the first one.
    open(MENU_STACK);
    resetMenuToDeepLinkNavigation(target);
  }

  // Effects rely on its identity.
  return useEventCallback(() => {
    // Read now and not while drawing: the home and the menu screen both come here for the same link.
    const state = getState();
    if (select.deepLink.getDeeplinkEmpty(state)) return;

    if (!select.app.isOnboardingShown(state)) dispatch(slices.app.actions.setIsOnboardingShown(true));
    dispatch(slices.deeplink.actions.setDeeplinkEmpty());

    const { path, menuSegments, locationId, codes, productNavObj } = readLink(
      select.deepLink.getDeeplinkParams(state),
      select.deepLink.getDeeplinkData(state).uri,
    );
    if (menuSegments) openMenu(menuSegments, state);
    else if (locationId && isBrandIn(BRAND_IDS.ZAQ))
      openIn(EAppRoutes.LOCATIONS_STACK, EModalScreens.LOCATIONS, { deeplinkLocationId: locationId });
    else if (codes) redeem(codes);
    else if (productNavObj && followsProductLinks(state)) openIn(MENU_STACK, EMenuTabScreens.MENU, { productNavObj });
    else openPath(path, select.user.isLoggedIn(state));
  });
}

const waitingLink = (state: RootState) =>
  select.applicationConfig.isBranchIOEnabled(state) && !select.deepLink.getDeeplinkEmpty(state)
    ? select.deepLink.getDeeplinkData(state)
    : undefined;

/** For the screens that the app can start on: follows each link as it arrives. */
export function useFollowLinks(): void {
  const followLink = useDeepLinkNavigation();
  const link = useAppSelector(waitingLink);

  useEffect(() => {
    if (link) followLink();
  }, [link, followLink]);
}
