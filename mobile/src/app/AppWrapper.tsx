import { ignoreErrors } from '@corvane/core';
import { attribution, monitoring, PressGuard, useBrowserTab } from '@corvane/platform';
import { useEffect } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { OutsidePressProvider } from '../components/screen/OutsidePress';
import { BuildConfig } from '../config/BuildConfig';
import { CoreProvider } from '../store/CoreProvider';
import { App } from './App';
import { AppErrorBoundary } from './AppErrorBoundary';
import { OpenInAnotherTab } from './OpenInAnotherTab';

const MONITORING_OPTIONS = {
  realm: 'us0',
  appName: `${BuildConfig.APP_BUNDLE_ID}${BuildConfig.APP_BUNDLE_ID_POSTFIX}`,
  accessToken: BuildConfig.SPLUNK_RUM_MOBILE_KEY,
  // `appName` already differs between production and test builds.
  environment: 'prod',
  allowInsecureBeacon: false,
  debug: false,
};

/** In browsers, only one tab at a time runs the app. Other tabs show a notice. */
export function AppWrapper() {
  const { isActiveTab, goOnHere } = useBrowserTab();

  useEffect(() => {
    void ignoreErrors(() => monitoring.start(MONITORING_OPTIONS));
    return attribution.forgetInitialLink;
  }, []);

  if (isActiveTab === undefined) return null;

  return (
    <PressGuard>
      {isActiveTab ? (
        <SafeAreaProvider initialMetrics={initialWindowMetrics}>
          <CoreProvider>
            <OutsidePressProvider>
              <AppErrorBoundary>
                <App />
              </AppErrorBoundary>
            </OutsidePressProvider>
          </CoreProvider>
        </SafeAreaProvider>
      ) : (
        <OpenInAnotherTab onContinue={goOnHere} />
      )}
    </PressGuard>
  );
}
