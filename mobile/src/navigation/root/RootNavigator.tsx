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
  // A combo page may have opened over the page of its single product. Then the browser's back button closes both pages.
  if (fieldAt(navigation.getCurrentRoute()?.params, 'isOverDish')) navigation.dispatch(StackActions.pop(2));
  else navigation.goBack();
  return true;
}

/** Renders the navigation container, and starts everything that runs as long as the app but belongs to no screen. */
export function RootNavigator() {
  const waitsForLoads = useBrandFlag(BRANDS_WITH_LOADING_ON_APP_INIT);
  const { initApp, retryFailed, isLoading, error } = useAppInit();
  const { startReports, reportRouteChange } = useRouteReports();
  const [haveLoadsBegun, setHaveLoadsBegun] = useState(false);
  const [isNavigationReady, setIsNavigationReady] = useState(false);

  const appStore = useStore<StoreState>();
  // Don't show the loader to a customer with a stored menu or order: these can be used while a service is slow or down.
  const [hasStoredData] = useState(() => {
    const state = appStore.getState();
    return !isEmptyRecord(select.menu.products(state)) || select.order.list(state).length > 0;
  });
  // Show the loader only until the navigation is ready. When `initApp` runs again later, such as after a long absence,
  // the loader must not replace the open screens.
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
      // Without the next two props, browsers would show route names as the page's title, and the buttons of the tab bar
      // would be links to URLs.
      documentTitle={{ enabled: false }}
      linking={NO_URLS}
    >
      <RootStack />
      <DeepLinkHandler />
    </NavigationContainer>
  );
}
