/*
 * Chooses what the customer sees at the top level: a page for refused regions, a page for a
 * required update, or the app itself. `useCheckForUpdate` supplies the answer, and a later answer
 * can replace the running app. The hooks stand above the early returns, because React needs the
 * same hooks in the same order at each render.
 */
import { os } from '@corvane/platform';
import { ConfiguredToast, ForceAppUpdate, UIComponentsProvider, UnavailableLocation } from '@corvane/ui-kit';
import { useEffect } from 'react';
import { StatusBar } from 'react-native';
import { CustomOptimizelyProvider } from '../analytics/experiments/CustomOptimizelyProvider';
import { connectedTheme } from '../components/theme/connectedTheme';
import { BuildConfig } from '../config/BuildConfig';
import { isBrandIn } from '../config/brand';
import { BRAND_IDS } from '../config/brandIds';
import { FlagsProvider } from '../config/Flag';
import { FeatureTogglerProvider } from '../config/featureToggler';
import { APP_STORE_URLS } from '../config/storePages';
import { t } from '../locales/t';
import { NavigationProvider } from '../navigation/NavigationProvider';
import { RootNavigator } from '../navigation/root/RootNavigator';
import { KetchProvider } from './consent/KetchProvider';
import { hideSplash } from './hideSplash';
import { SessionProvider } from './session/SessionProvider';
import { useCheckForUpdate } from './useCheckForUpdate';
import { useLaunchServices } from './useLaunchServices';

const STATUS_BAR_STYLE = isBrandIn(BRAND_IDS.Nobix) ? 'dark-content' : 'light-content';

export function App() {
  const { shouldUpdate, appLink, locationRestricted } = useCheckForUpdate();
  useLaunchServices();

  // The region page is shown without the navigator and the session, so the splash screen is hidden
  // from here.
  useEffect(() => {
    if (locationRestricted) hideSplash();
  }, [locationRestricted]);

  // Comes before the update check, so a refused region wins if both are true.
  if (locationRestricted) {
    return (
      <UIComponentsProvider config={connectedTheme}>
        <UnavailableLocation header={t('restrictedLocation.header')} text={t('restrictedLocation.body')} />
      </UIComponentsProvider>
    );
  }

  // Returning a different tree unmounts the navigator, so the customer can't go on using the app
  // behind this page. An empty or missing `appLink` falls back to the platform's own store page.
  if (shouldUpdate) {
    return (
      <UIComponentsProvider config={connectedTheme}>
        <ForceAppUpdate
          header={t('forceAppUpdate.header')}
          body={t('forceAppUpdate.body')}
          button={t('forceAppUpdate.button')}
          appLink={appLink || APP_STORE_URLS[os]}
        />
      </UIComponentsProvider>
    );
  }

  // A provider can use only those around it: the session can read flags and consent, for example,
  // but not the navigation inside it. The toast and the status bar are outside the session and
  // navigation.
  return (
    <FeatureTogglerProvider toggler={BuildConfig.FEATURE}>
      <FlagsProvider brandFlag={BuildConfig.BRAND}>
        <UIComponentsProvider config={connectedTheme}>
          <CustomOptimizelyProvider>
            <KetchProvider>
              <SessionProvider>
                <NavigationProvider>
                  <RootNavigator />
                </NavigationProvider>
              </SessionProvider>
            </KetchProvider>
          </CustomOptimizelyProvider>
          <ConfiguredToast />
          <StatusBar barStyle={STATUS_BAR_STYLE} />
        </UIComponentsProvider>
      </FlagsProvider>
    </FeatureTogglerProvider>
  );
}
