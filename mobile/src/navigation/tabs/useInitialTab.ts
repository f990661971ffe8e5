import { attribution } from '@corvane/platform';
import { getFocusedRouteNameFromRoute, useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useEffect } from 'react';
import { OPTIMIZELY_LANDING_SCREEN_EXPERIMENT } from '../../analytics/experiments/flags';
import { useExperimentDecision } from '../../analytics/experiments/useOptimizelyDecision';
import type { RouteParams } from '../../config/navigation/routeParams';
import { EAppTabsRoutes } from '../../config/navigation/routes';
import { initialTabsRouteParams } from '../../config/navigation/tabs';
import { useAppInit } from '../../hooks/app/useAppInit';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

const { name: firstTab } = initialTabsRouteParams;

/** Returns the tab of the landing experiment, or else the brand's first tab. */
export function useInitialTab() {
  const navigation = useNavigation<StackNavigationProp<Pick<RouteParams, 'APP_TABS'>, 'APP_TABS'>>();
  const { initialTabsRoute } = useAppInit();
  const areExperimentsOn = useAppSelector(select.remoteConfig.showOptimizelyEnabled);
  const { decision } = useExperimentDecision(OPTIMIZELY_LANDING_SCREEN_EXPERIMENT.flagKey);
  const initialTab = areExperimentsOn && decision?.enabled ? initialTabsRoute : firstTab;

  // The experiment usually decides after the tabs have appeared, when `initialRouteName` has no effect.
  useEffect(() => {
    if (!initialTab || initialTab === firstTab || initialTab === EAppTabsRoutes.BAG_SCREEN) return;
    void attribution.isStartedByLink().then((isStartedByLink) => {
      const [tabsRoute] = navigation.getState().routes;
      const isUntouched = tabsRoute && !getFocusedRouteNameFromRoute(tabsRoute);
      if (isUntouched && !isStartedByLink) navigation.setParams({ screen: initialTab });
    });
  }, [initialTab, navigation]);

  return initialTab;
}
