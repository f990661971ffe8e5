import { fieldAt, isEmptyRecord, type StoreState } from '@corvane/core';
import { isBrowser, useBackButton } from '@corvane/platform';
import { Loader } from '@corvane/ui-kit';
import { NavigationContainer, StackActions } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { hideSplash } from '../../app/hideSplash';
import { TryAgainPage } from '../../components/errors/TryAgainPage';
import { useBrandFlag } from '../../config/Flag';
import { BRANDS_WITH_LOADING_ON_APP_INIT } from '../../config/features/home';
import { navigationRef } from '../../config/navigation/navigationRef';
import { useAppInit } from '../../hooks/app/useAppInit';
import { useWhenBack } from '../../hooks/app/useWhenBack';
import { t } from '../../locales/t';
import { fetchLazyScreens } from '../../screens/lazyScreen';
import { select } from '../../store/select/select';
import { theme } from '../../theme/navigationTheme';
import { runWaitingNavigation } from '../../utils/navigation/whenNavigationIsReady';
import { DeepLinkHandler } from '../links/useDeepLinkNavigation';
import { RootStack } from './RootStack';
import { useAfterLongAbsence } from './useAfterLongAbsence';
import { useAnnouncePages } from './useAnnouncePages';
import { useIncomingLinks } from './useIncomingLinks';
import { useKeepDataFresh } from './useKeepDataFresh';
import { useRouteReports } from './useRouteReports';
import { useServicesAndSwitches } from './useServicesAndSwitches';

const NO_URLS = { enabled: false, prefixes: [] };

function goBackIfPossible(): boolean {
  const navigation = navigationRef.current;
  if (!navigation?.isReady() || !navigation.canGoBack()) return false;
  // For the browser's button, a dish and the meal that was made of it are one step.
  if (fieldAt(navigation.getCurrentRoute()?.params, 'isOverDish')) navigation.dispatch(StackActions.pop(2));
  else navigation.goBack();
  return true;
}

/** Owns navigation, and runs what must happen once the app is up but belongs to no screen. */
export function RootNavigator() {
  const waitsForLoads = useBrandFlag(BRANDS_WITH_LOADING_ON_APP_INIT);
  const { initApp, retryFailed, isLoading, error } = useAppInit();
  const { startReports, reportRouteChange } = useRouteReports();
  const [haveLoadsBegun, setHaveLoadsBegun] = useState(false);
  const [isNavigationReady, setIsNavigationReady] = useState(false);

  const appStore = useStore<StoreState>();
  // Who has a menu or an order on this phone can use them, also while a service is slow or down.
  const [hasStoredData] = useState(() => {
    const state = appStore.getState();
    return !isEmptyRecord(select.menu.products(state)) || select.order.list(state).length > 0;
  });
  // The loads' state can change later, as when a sign-out repeats one. That must not take the open screens away.
  const isWaiting = waitsForLoads && !hasStoredData && !isNavigationReady;

  // On a phone the navigation container does this itself.
  useBackButton(goBackIfPossible, isBrowser);
  useAnnouncePages(isNavigationReady);
  useServicesAndSwitches();
  useIncomingLinks(isNavigationReady);

  useEffect(() => {
    void initApp();
    setHaveLoadsBegun(true);
  }, [initApp]);

  useEffect(hideSplash, []);

  useKeepDataFresh();
  useAfterLongAbsence(() => void initApp());
  useWhenBack(retryFailed);

  function handleReady() {
    setIsNavigationReady(true);
    startReports();
    fetchLazyScreens();
    runWaitingNavigation();
  }

  if (isWaiting && (isLoading || !haveLoadsBegun)) return <Loader isActive />;

  if (isWaiting && error) {
    return <TryAgainPage title={t('welcome.error.title')} subtitle={t('welcome.error.subtitle')} onRetry={initApp} />;
  }

  return (
    <NavigationContainer
      ref={navigationRef}
      theme={theme.light}
      onReady={handleReady}
      onStateChange={reportRouteChange}
      // A browser's tab would otherwise be titled with route names, and the bar's tabs would link to addresses of theirs.
      documentTitle={{ enabled: false }}
      linking={NO_URLS}
    >
      <RootStack />
      <DeepLinkHandler />
    </NavigationContainer>
  );
}
