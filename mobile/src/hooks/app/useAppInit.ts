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

/**
 * `forceRefetch` ignores the cache. `subscribe` lets RTK Query refetch the data later, after its tags were invalidated.
 */
const REFETCH = { forceRefetch: true, subscribe: true };

const { endpoints } = queryApi;
const { useGetFavoriteItemsMutation, useLazyGetAssembledDataQuery, useLazyRefreshMenuQuery } = queryApi.hooks;

const isLoadingFirstData = ({ isFetching, data }: { isFetching: boolean; data?: unknown }) => isFetching && !data;

async function loadLoyalty(dispatch: CoreDispatch) {
  await dispatch(endpoints.getUserRewards.initiate(undefined, REFETCH));
  await dispatch(endpoints.getMyTeamsSurvey.initiate(undefined, REFETCH));
  await dispatch(endpoints.getUserRewardsLoyaltyProfile.initiate(undefined, REFETCH));
}

async function loadRewardsAndBanners(dispatch: CoreDispatch) {
  if (isBrandIn(FETCH_USER_REWARDS_ON_STARTUP)) void dispatch(endpoints.getUserRewards.initiate(undefined, REFETCH));
  if (isBrandIn(PROMOTION_BANNER_ENABLED)) void dispatch(endpoints.getPromotionBanner.initiate(undefined, REFETCH));
  if (isBrandIn(ALERT_BANNER_ENABLED)) await dispatch(endpoints.getAlertBanner.initiate(undefined, REFETCH));
}

/** Returns functions that load the app's initial data and repeat failed loads. */
export function useAppInit() {
  const dispatch = useAppDispatch();
  const appStore = useStore<StoreState>();
  const [getAssembledData, content] = useLazyGetAssembledDataQuery();
  const [refreshMenu, menu] = useLazyRefreshMenuQuery();
  const [getFavoriteItems, favorites] = useGetFavoriteItemsMutation();
  const { decision: landing } = useExperimentDecision(OPTIMIZELY_LANDING_SCREEN_EXPERIMENT.flagKey);

  // These are functions, so that each load reads the current state. The customer may have signed out since the last
  // load.
  const locationId = () => select.user.storeId(appStore.getState());
  const isLoggedIn = () => select.user.isLoggedIn(appStore.getState());
  const loadConfiguration = () => dispatch(refreshApplicationConfig({ platform: os, version: deviceInfo.version() }));
  /** Loads the texts and images that editors maintain in the back end, such as those of the home screen. */
  function loadContent(start = Infinity) {
    const request = { locationId: locationId(), isLoggedIn: isLoggedIn() };
    const { fulfilledTimeStamp = 0 } = endpoints.getAssembledData.select(request)(appStore.getState());
    // Don't load the content again if it was loaded after the time `start`. Otherwise, the home screen would show its
    // placeholders again.
    return getAssembledData(request, fulfilledTimeStamp > start);
  }
  const loadMenu = () => refreshMenu({ locationId: locationId() });

  async function loadEverything() {
    const start = Date.now();
    // Read this value before loading the new configuration. Otherwise, if the configuration enables favorites, they
    // would be loaded twice: below and by a listener.
    const hasFavorites = select.favoriteItems.areFavoritesEnabled(appStore.getState());
    dispatch(slices.suggestedSell.actions.saveCorrelationId(randomUuid()));
    loadConfiguration();
    dispatch(getFirebaseConfig());

    if (isBrandIn(BRAND_IDS.ZAQ) && isLoggedIn()) await loadLoyalty(dispatch);
    void loadContent(start);
    void loadMenu();
    await loadRewardsAndBanners(dispatch);
    void dispatch(endpoints.checkAuth.initiate());
    if (hasFavorites && isLoggedIn()) void getFavoriteItems();
  }

  /** Repeats the loads in `retries` that have failed. Other data, such as the rewards, is refetched elsewhere. */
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

  // Wait for the menu only if a restaurant is chosen. Without a restaurant, the back end may have no menu.
  const needed = useAppSelector(select.user.storeId) ? [content, menu] : [content];

  // The root navigator calls this in an effect, so the function must stay the same between renders.
  const initApp = useEventCallback(() => loadEverything().catch(reportFailedStart));

  return {
    initApp,
    retryFailed,
    isLoading: needed.some(isLoadingFirstData) || favorites.isLoading,
    error: needed.find(({ isError }) => isError)?.error,
    /** The tab on which the app should start, according to an experiment. `undefined` if the experiment sets none. */
    initialTabsRoute: TAB_OF_LANDING_SCREEN.get(landing?.variables[OPTIMIZELY_LANDING_SCREEN_EXPERIMENT.flagVariable]),
  };
}

function reportFailedStart(error: unknown) {
  void logger({ level: LogLevel.ERROR, eventName: 'app_init_failure', params: { error } });
}
