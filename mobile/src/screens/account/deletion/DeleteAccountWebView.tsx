/*
 * Shows the deletion page and acts on the messages it posts. `readDeletionMessage` turns a message
 * from another origin or with unreadable content into an empty object, so neither branch in
 * `onMessage` runs for it. A success starts the removal of the local data and returns to the tabs,
 * while a cancellation only returns.
 */
import type { WebViewMessage } from '@corvane/platform';
import { Loader, Paragraph, useWhileFocused } from '@corvane/ui-kit';
import { StyleSheet } from 'react-native';
import { logDeleteAccountEvents } from '../../../analytics/events/account';
import { Screen } from '../../../components/screen/Screen';
import { WebPage } from '../../../components/webPage/WebPage';
import { BuildConfig } from '../../../config/BuildConfig';
import { t } from '../../../locales/t';
import { queryApi } from '../../../store/appStore';
import { centred } from '../../../theme/textStyle';
import { closeAllOverTabs } from '../../../utils/navigation/openTab';
import { EDeleteAccountMessageCode, readDeletionMessage } from './readDeletionMessage';

/** The web page deletes the account. After that, the app removes the customer's data from the device. */
export function DeleteAccountWebView() {
  const [forgetCustomer, { isLoading, isError }] = queryApi.hooks.useDeleteAccountMutation();
  // A repeated message from the web page must not close another screen.
  const returnToTabs = useWhileFocused(closeAllOverTabs);

  function onMessage(message: WebViewMessage) {
    const { messageCode, analytics } = readDeletionMessage(message);
    // Independent of the code: a message may carry analytics, a code or both.
    if (analytics) logDeleteAccountEvents(analytics);

    if (messageCode === EDeleteAccountMessageCode.SUCCESS) {
      // Not awaited, so the customer returns to the tabs at once while the removal continues.
      // `PROCESSED` matches neither branch and leaves the page open.
      void forgetCustomer();
      returnToTabs();
    } else if (messageCode === EDeleteAccountMessageCode.CANCELED) {
      returnToTabs();
    }
  }

  return (
    <Screen>
      {isError ? (
        <Paragraph style={styles.error}>{t('common.error')}</Paragraph>
      ) : (
        <WebPage
          source={{ uri: BuildConfig.DELETE_ACCOUNT_URL }}
          title={t('deleteAccount.deleteAccount')}
          onMessage={onMessage}
          style={styles.page}
        />
      )}
      <Loader isActive={isLoading} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  error: { ...centred, marginVertical: 'auto' },
});
