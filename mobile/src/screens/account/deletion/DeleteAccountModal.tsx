/*
 * Asks the customer to confirm the deletion of the account and logs either answer as step 2.
 * Nothing is deleted here: "Yes" only leads to the web page.
 */
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { t } from '../../../locales/t';
import { QuestionSheet } from '../QuestionSheet';
import { logDeletionStep } from './logDeletionStep';

/** Only `Nobix` has this dialog. The web page that opens next deletes the account. */
export function DeleteAccountModal({ navigation }: ScreenProps<'REMOVE_ACCOUNT'>) {
  function proceed() {
    logDeletionStep('2', 'Account Delete App Yes');
    // `pop` returns to an `ACCOUNT_STACK` that is already open, taking this dialog off the stack,
    // instead of adding a second one on top.
    navigation.navigate('ACCOUNT_STACK', { screen: 'DELETE_ACCOUNT_WEBVIEW' }, { pop: true });
  }

  function keepAccount() {
    logDeletionStep('2', 'Account Delete App No');
    navigation.goBack();
  }

  return (
    <QuestionSheet
      subheader={t('profile.avatar.areYouSure')}
      title={t('profile.deleteAccount.title')}
      text={t('profile.deleteAccount.disclaimer')}
      left={{ text: t('common.yes'), onPress: proceed }}
      right={{ text: t('common.no'), onPress: keepAccount }}
    />
  );
}
