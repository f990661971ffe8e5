import type { RootState } from '@corvane/core';
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { Screen } from '../../components/screen/Screen';
import { WebPage } from '../../components/webPage/WebPage';
import { BuildConfig } from '../../config/BuildConfig';
import type { ScreenProps } from '../../config/navigation/routeParams';
import { t } from '../../locales/t';
import { queryApi } from '../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { REFETCH_ONCE } from '../../store/listeners/refetchOptions';
import { select } from '../../store/select/select';

const KEEP_DEVICE_WIDTH = `document.head.appendChild(Object.assign(document.createElement('meta'), {
  name: 'viewport',
  content: 'width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no',
})); true;`;

function pageUrl(state: RootState) {
  const { customerId, name, lastName } = select.user;
  const query = Object.entries({ accountId: customerId(state), firstName: name(state), lastName: lastName(state) })
    .map(([key, value]) => `${key}=${encodeURIComponent(value ?? '')}`)
    .join('&');
  const page = BuildConfig.SHEER_ID_WEBVIEW;
  return `${page}${page.includes('?') ? '&' : '?'}${query}`;
}

/** On SheerID's page, customers prove that they are teachers. */
export function SheerIDWebview({ route }: ScreenProps<'SHEERID_WEBVIEW'>) {
  const dispatch = useAppDispatch();
  const uri = useAppSelector(pageUrl);
  const { goBack } = useNavigation();

  // When this page closes, refetch the profile, which tells the app whether the customer is a teacher.
  useEffect(() => () => void dispatch(queryApi.endpoints.getUserInfo.initiate(undefined, REFETCH_ONCE)), [dispatch]);

  function shouldOpen(url: string) {
    const isDone = url === BuildConfig.BRANCH_ACCOUNT_LINK;
    if (isDone) goBack();
    return !isDone;
  }

  return (
    <Screen>
      <WebPage
        source={{ uri }}
        title={t('components.teacherBanner.verify')}
        scriptAfterLoad={KEEP_DEVICE_WIDTH}
        shouldOpen={shouldOpen}
        onMessage={route.params?.onMessage}
        style={styles.page}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
