import type { StoreState } from '@corvane/core';
import { useAppState, useEventCallback } from '@corvane/ui-kit';
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { BRANDS_WITH_HOME_ONBOARDING } from '../../config/features/home';
import { slices } from '../../store/appStore';
import { findMenuTarget } from '../../store/findMenuTarget';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { openPage } from '../../store/openPage';
import { select } from '../../store/select/select';
import { readLink } from './readLink';
import { useDeepLinkRewardRedeemHandler } from './useDeepLinkRewardRedeemHandler';
import { useLinkedPromoCode } from './useLinkedPromoCode';
import { useOpenLinkPath } from './useOpenLinkPath';

const followsProductLinks = (state: StoreState) =>
  !isBrandIn(BRAND_IDS.Nobix) || select.applicationConfig.configSelector(state).enableSocialSharing;

export function useDeepLinkNavigation() {
  const dispatch = useAppDispatch();
  const { getState } = useStore<StoreState>();
  const openPath = useOpenLinkPath();
  const redeem = useDeepLinkRewardRedeemHandler();
  const { redeemWithoutPage } = useLinkedPromoCode();

  return useEventCallback(() => {
    const state = getState();
    const wasOnboardingShown = select.app.isOnboardingShown(state);
    if (!wasOnboardingShown) dispatch(slices.app.actions.setIsOnboardingShown(true));
    dispatch(slices.deeplink.actions.setDeeplinkEmpty());

    const { uri, opensNoPage } = select.deepLink.getDeeplinkData(state);
    const link = readLink(select.deepLink.getDeeplinkParams(state), uri);
    const { path, menuSegments, locationId, codes, productNavObj } = link;
    if (opensNoPage) {
      if (codes?.promocode) redeemWithoutPage(codes.promocode);
    } else if (menuSegments) {
      const target = findMenuTarget({ menuSegments }, state);
      const isDropped = isBrandIn(BRANDS_WITH_HOME_ONBOARDING) && !wasOnboardingShown && target.tab === 'MENU_STACK';
      if (!isDropped) dispatch(openPage(target));
    } else if (locationId && isBrandIn(BRAND_IDS.ZAQ)) {
      const params = { screen: 'LOCATIONS', params: { deeplinkLocationId: locationId } } as const;
      dispatch(openPage({ over: 'LOCATIONS_STACK', params }));
    } else if (codes) {
      redeem(codes);
    } else if (productNavObj && followsProductLinks(state)) {
      dispatch(openPage({ tab: 'MENU_STACK', params: { productNavObj } }));
    } else {
      openPath(path, select.user.isLoggedIn(state));
    }
  });
}

/** During a payment, a link has to wait. */
const selectLinkToFollow = (state: StoreState) =>
  !select.deepLink.getDeeplinkEmpty(state) &&
  !select.order.isBeingPaid(state) &&
  select.applicationConfig.isBranchIOEnabled(state)
    ? select.deepLink.getDeeplinkData(state)
    : undefined;

export function DeepLinkHandler() {
  const followLink = useDeepLinkNavigation();
  const link = useAppSelector(selectLinkToFollow);
  // Some links open the sign-in page, which only works in an active app.
  const isInFront = useAppState().appState === 'active';

  useEffect(() => {
    if (link && isInFront) followLink();
  }, [link, isInFront, followLink]);
  return null;
}
