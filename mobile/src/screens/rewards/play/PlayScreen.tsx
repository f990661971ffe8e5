import { ELoginOptions, updateUserCurrentGeolocation } from '@corvane/core';
import type { WebViewMessage } from '@corvane/platform';
import { Loader, useAppState } from '@corvane/ui-kit';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { logFanHubEvent } from '../../../analytics/events/rewards';
import { ERouteNames } from '../../../analytics/vocabulary/ERouteNames';
import { WebPage } from '../../../components/webPage/WebPage';
import { useAuthorization } from '../../../hooks/account/useAuthorization';
import { t } from '../../../locales/t';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import {
  checkLocationPermissions,
  PermissionResult,
  requestLocationPermissions,
} from '../../../utils/permissions/permissions';
import { generatePlayUrl, getTorchinHashedCookie, setTorchinCookieScript } from './playPage';
import { readPlayMessage } from './readPlayMessage';

/** The loader disappears after this time, even if the page is still loading. */
const LONGEST_WAIT_MS = 2000;
/** Keep the loader this long after a load, because the page may still reload to apply new cookies. */
const WAIT_AFTER_LOAD_MS = 500;

/** Asks for the location permission. Returns true as soon as the answer is known, even if it is a refusal. */
function useLocationAnswer(): boolean {
  const dispatch = useAppDispatch();
  const [permission, setPermission] = useState<PermissionResult>();

  useEffect(() => {
    requestLocationPermissions().then(setPermission, () => setPermission(PermissionResult.Unavailable));
  }, []);

  // Don't ask here. Closing the system's dialog can call `onForeground` again, which would reopen the dialog.
  useAppState({ onForeground: () => permission && checkLocationPermissions().then(setPermission, () => undefined) });

  useEffect(() => {
    if (permission === PermissionResult.Granted) dispatch(updateUserCurrentGeolocation());
  }, [dispatch, permission]);

  return permission !== undefined;
}

function useHasElapsed(ms: number, hasStarted = true): boolean {
  const [hasElapsed, setHasElapsed] = useState(false);
  useEffect(() => {
    if (!hasStarted) return;
    const timer = setTimeout(() => setHasElapsed(true), ms);
    return () => clearTimeout(timer);
  }, [ms, hasStarted]);
  return hasElapsed;
}

/** A cookie tells the web page who the customer is and where they are. */
export function PlayScreen() {
  const uri = generatePlayUrl(useAppSelector(select.play.playUrlParams));
  const cookiePayload = JSON.stringify(useAppSelector(select.play.cookieParams));
  const isLocationAnswered = useLocationAnswer();
  const { getAuth } = useAuthorization();
  const [hasLoaded, setHasLoaded] = useState(false);
  const hasWaitedEnough = useHasElapsed(LONGEST_WAIT_MS);
  const hasSettled = useHasElapsed(WAIT_AFTER_LOAD_MS, hasLoaded);

  function handleMessage(message: WebViewMessage) {
    const { event, wantsSignIn } = readPlayMessage(message);
    if (event) logFanHubEvent(event.name, event.parameters);
    if (wantsSignIn) getAuth({ loginOption: ELoginOptions.SIGNIN, originalRoute: ERouteNames.PLAY });
  }

  return (
    <View testID="playContainer" style={styles.fill}>
      {isLocationAnswered ? (
        <WebPage
          title={t('play.navTitle')}
          source={{ uri }}
          scriptBeforeLoad={setTorchinCookieScript(cookiePayload, getTorchinHashedCookie(cookiePayload))}
          keepsData
          allowsBackForwardNavigationGestures={false}
          onMessage={handleMessage}
          onLoadEnd={() => setHasLoaded(true)}
          style={styles.page}
        />
      ) : null}
      <Loader isActive={!hasWaitedEnough && !hasSettled} />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // An opaque web view can crash Android during a screen transition.
  page: { flex: 1, opacity: 0.99 },
});
