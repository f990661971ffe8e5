import { isEmptyRecord, type StoreState } from '@corvane/core';
import { isBrowser, useBackButton } from '@corvane/platform';
import { Loader } from '@corvane/ui-kit';
import { NavigationContainer } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { hideSplash } from '../../app/hideSplash';
import { TryAgainPage } from '../../components/errors/TryAgainPage';
import { useBrandFlag } from '../../config/Flag';
import { BRANDS_WITH_LOADING_ON_APP_INIT } from '../../config/features/home';
import { navigationRef } from '../../config/navigation/navigationRef';
import { useAppInit } from '../../hooks/app/useAppInit';
import { useReloadOnReturn } from '../../hooks/app/useReloadOnReturn';
import { t } from '../../locales/t';
import { fetchLazyScreens } from '../../screens/lazyScreen';
import { select } from '../../store/select/select';
import { theme } from '../../theme/navigationTheme';
import { runPendingNavigation } from '../../utils/navigation/runWhenNavigationIsReady';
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
  navigation.goBack();
  return true;
}

/** Also starts tasks that don't belong to a single screen, such as loading data. */
export function RootNavigator() {
  const waitsForLoads = useBrandFlag(BRANDS_WITH_LOADING_ON_APP_INIT);
  const { initApp, retryFailed, isLoading, error } = useAppInit();
  const { startReports, reportRouteChange } = useRouteReports();
  const [haveLoadsBegun, setHaveLoadsBegun] = useState(false);
  const [isNavigationReady, setIsNavigationReady] = useState(false);

  const appStore = useStore<StoreState>();
  // The customer can use a stored menu or order even if a service is down, so don't show the loader.
  const [hasStoredData] = useState(() => {
    const state = appStore.getState();
    return !isEmptyRecord(select.menu.products(state)) || select.order.list(state).length > 0;
  });
  // Once the navigation is ready, a later `initApp` call must not replace the open screens with the loader.
  const isWaiting = waitsForLoads && !hasStoredData && !isNavigationReady;

  // On phones, the navigation container handles the back button.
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
  useReloadOnReturn(retryFailed);

  function handleReady() {
    setIsNavigationReady(true);
    startReports();
    fetchLazyScreens();
    runPendingNavigation();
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
      // Otherwise, the page's title in browsers would be a route name.
      documentTitle={{ enabled: false }}
      // Otherwise, in browsers, the tab bar would link to URLs that the app doesn't know.
      linking={NO_URLS}
    >
      <RootStack />
      <DeepLinkHandler />
    </NavigationContainer>
  );
}
