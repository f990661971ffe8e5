/*
 * Tells the monitoring, analytics, feedback, session replay and campaign services which page is
 * open. `startReports` records the first page, and `reportRouteChange` then compares the current
 * route with the name kept in `lastRouteName`. A ref holds that name, because changing it must not
 * cause a render.
 */
import {
  apptentiveView,
  EPostOrderFixedCacheKey,
  ignoreErrors,
  KETCH_OPTIONS,
  SCREEN_TO_EVENT,
  type StoreState,
  withConsent,
} from '@corvane/core';
import { analytics, messaging, monitoring } from '@corvane/platform';
import { useRef } from 'react';
import { useStore } from 'react-redux';
import { MOENGAGE_FLAG } from '../../analytics/experiments/flags';
import { useOptimizelyDecision } from '../../analytics/experiments/useOptimizelyDecision';
import { qmLogPageName } from '../../analytics/sessionReplay';
import { navigationRef } from '../../config/navigation/navigationRef';
import { STACK_ROUTES } from '../../config/navigation/stackRoutes';
import { queryApi } from '../../store/appStore';
import { select } from '../../store/select/select';
import { useNavigationContext } from '../NavigationProvider';
import { setReactMoEContext } from './setReactMoEContext';

/**
 * The fixed cache key finds the result of the order submission from outside the component that
 * sent it, so no request ID is needed.
 */
const selectOrderSubmission = queryApi.endpoints.postOrder.select({
  requestId: undefined,
  fixedCacheKey: EPostOrderFixedCacheKey.DEFAULT,
});

function reportScreenView(name: string, state: StoreState) {
  void ignoreErrors(() => monitoring.trackScreen(name));
  void ignoreErrors(() => analytics.logScreenView({ screen_name: name, screen_class: name }));
  if (!select.remoteConfig.showQuantumMetric(state)) return;
  const responseError = selectOrderSubmission(state).error;
  void withConsent(KETCH_OPTIONS.ANALYTICS, () => qmLogPageName(name, { responseError }));
}

const showCampaignsFor = (name?: string, params?: object) =>
  withConsent(KETCH_OPTIONS.PERSONALIZATION, async () => {
    // The order matters: the old page's context must be gone and the new one set before campaigns
    // are requested, or they could be chosen for the page just left.
    await messaging.resetContext();
    setReactMoEContext(name, params);
    await messaging.showInApp();
    await messaging.showNudge('any');
  });

export function useRouteReports() {
  const appStore = useStore<StoreState>();
  const isMessagingOn = useOptimizelyDecision(MOENGAGE_FLAG);
  const { setLastVisitedScreen } = useNavigationContext();
  const lastRouteName = useRef<string>(undefined);

  function startReports() {
    const name = navigationRef.current?.getCurrentRoute()?.name;
    lastRouteName.current = name;
    if (name) void ignoreErrors(() => monitoring.trackScreen(name));
  }

  function reportRouteChange() {
    const state = appStore.getState();
    const { name, params } = navigationRef.current?.getCurrentRoute() ?? {};
    // While a browser loads a stack's code, the stack itself is the current route. Don't report it as a page.
    if (name && Object.hasOwn(STACK_ROUTES, name)) return;
    // Read before it is overwritten. The return above leaves the ref alone, so going from page A
    // through a loading stack to page B still gives A as the previous page.
    const previous = lastRouteName.current;
    lastRouteName.current = name;

    if (previous && previous !== name) setLastVisitedScreen(previous);

    const feedbackEvent = name && SCREEN_TO_EVENT[name];
    if (feedbackEvent) void apptentiveView(feedbackEvent);

    // If only the params change, `name` equals `previous`: no screen view is logged, but the
    // feedback event and the campaigns still run.
    if (name && name !== previous) reportScreenView(name, state);
    if (isMessagingOn) void showCampaignsFor(name, params);
  }

  return { startReports, reportRouteChange };
}
