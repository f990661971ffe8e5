import {
  type CoreDispatch,
  getFirebaseConfig,
  LogLevel,
  logger,
  refreshApplicationConfig,
  type StoreState,
} from '@corvane/core';
import { deviceInfo, os, randomUuid } from '@corvane/platform';
import { useEventCallback } from '@corvane/ui-kit';
import { useStore } from 'react-redux';
import { OPTIMIZELY_LANDING_SCREEN_EXPERIMENT } from '../../analytics/experiments/flags';
import { useExperimentDecision } from '../../analytics/experiments/useOptimizelyDecision';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { ALERT_BANNER_ENABLED, PROMOTION_BANNER_ENABLED } from '../../config/features/home';
import { FETCH_USER_REWARDS_ON_STARTUP } from '../../config/features/offers';
import { EAppTabsRoutes, EHomeTabScreens, EMenuTabScreens } from '../../config/navigation/routes';
import { queryApi, slices } from '../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

const TAB_OF_LANDING_SCREEN = new Map<unknown, EAppTabsRoutes>([
  [EHomeTabScreens.HOME, EAppTabsRoutes.HOME_STACK],
  [EMenuTabScreens.MENU, EAppTabsRoutes.MENU_STACK],
]);

/** `subscribe` lets RTK Query refetch the data later, after its tags were invalidated. */
const REFETCH = { forceRefetch: true, subscribe: true };

const { endpoints } = queryApi;
const { useLazyGetAssembledDataQuery, useLazyRefreshMenuQuery } = queryApi.hooks;

function loadLoyalty(dispatch: CoreDispatch) {
  void dispatch(endpoints.getUserRewards.initiate(undefined, REFETCH));
  void dispatch(endpoints.getMyTeamsSurvey.initiate(undefined, REFETCH));
  void dispatch(endpoints.getUserRewardsLoyaltyProfile.initiate(undefined, REFETCH));
}

function loadRewardsAndBanners(dispatch: CoreDispatch) {
  if (isBrandIn(FETCH_USER_REWARDS_ON_STARTUP)) void dispatch(endpoints.getUserRewards.initiate(undefined, REFETCH));
  if (isBrandIn(PROMOTION_BANNER_ENABLED)) void dispatch(endpoints.getPromotionBanner.initiate(undefined, REFETCH));
  if (isBrandIn(ALERT_BANNER_ENABLED)) void dispatch(endpoints.getAlertBanner.initiate(undefined, REFETCH));
}

export function useAppInit() {
  const dispatch = useAppDispatch();
  const appStore = useStore<StoreState>();
  const [getAssembledData] = useLazyGetAssembledDataQuery();
  const [refreshMenu, menu] = useLazyRefreshMenuQuery();
  const { decision: landing } = useExperimentDecision(OPTIMIZELY_LANDING_SCREEN_EXPERIMENT.flagKey);

  // These are functions, because the customer may have signed out since the last load.
  const locationId = () => select.user.storeId(appStore.getState());
  const isLoggedIn = () => select.user.isLoggedIn(appStore.getState());
  const loadConfiguration = () => dispatch(refreshApplicationConfig({ platform: os, version: deviceInfo.version() }));
  /** Loads the texts and images that editors maintain in the back end. */
  const loadContent = () => getAssembledData({ locationId: locationId(), isLoggedIn: isLoggedIn() });
  const loadMenu = () => refreshMenu({ locationId: locationId() });

  // Don't await these calls, because a call without a response would hold up the next ones.
  function loadEverything() {
    // Read this value before the new configuration, which may enable favorites. A listener loads them then.
    const hasFavorites = select.favoriteItems.areFavoritesEnabled(appStore.getState());
    dispatch(slices.suggestedSell.actions.saveCorrelationId(randomUuid()));
    loadConfiguration();
    dispatch(getFirebaseConfig());

    void loadContent();
    void loadMenu();
    if (isBrandIn(BRAND_IDS.ZAQ) && isLoggedIn()) loadLoyalty(dispatch);
    loadRewardsAndBanners(dispatch);
    void dispatch(endpoints.checkAuth.initiate());
    if (hasFavorites) void dispatch(endpoints.getFavoriteItems.initiate(undefined, { track: false }));
  }

  /** Other data, such as the rewards, is refetched elsewhere. */
  const retryFailed = useEventCallback(() => {
    const retries = {
      getAppVersion: loadConfiguration,
      getAssembledData: loadContent,
      refreshMenu: loadMenu,
      getMenuData: loadMenu,
      getPromotionBanner: () => dispatch(endpoints.getPromotionBanner.initiate(undefined, REFETCH)),
      getAlertBanner: () => dispatch(endpoints.getAlertBanner.initiate(undefined, REFETCH)),
      getMyTeamsSurvey: () => dispatch(endpoints.getMyTeamsSurvey.initiate(undefined, REFETCH)),
      checkAuth: () => dispatch(endpoints.checkAuth.initiate()),
    };
    const { loads } = appStore.getState();
    const due = Object.entries(retries).flatMap(([name, retry]) => (loads[name] === 'failed' ? retry : []));
    if (due.length === 0) return false;
    dispatch(getFirebaseConfig());
    for (const retry of new Set<() => unknown>(due)) void retry();
    return true;
  });

  // Without a restaurant, the back end may have no menu.
  const needsMenu = !!useAppSelector(select.user.storeId);

  // The root navigator calls this in an effect, so the function must stay the same between renders.
  const initApp = useEventCallback(() => {
    try {
      loadEverything();
    } catch (error) {
      void logger({ level: LogLevel.ERROR, eventName: 'app_init_failure', params: { error } });
    }
  });

  return {
    initApp,
    retryFailed,
    /** True while the chosen restaurant's menu loads for the first time. The customer can order without the rest. */
    isLoading: needsMenu && menu.isFetching && !menu.data,
    error: needsMenu && menu.isError ? menu.error : undefined,
    /** The tab on which the app should start. `undefined` if no experiment sets a tab. */
    initialTabsRoute: TAB_OF_LANDING_SCREEN.get(landing?.variables[OPTIMIZELY_LANDING_SCREEN_EXPERIMENT.flagVariable]),
  };
}
