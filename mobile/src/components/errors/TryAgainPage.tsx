import { ignoreErrors } from '@corvane/core';
import { ErrorPage, type ErrorPageProps, PrimaryLink } from '@corvane/ui-kit';
import { StyleSheet } from 'react-native';
import { t } from '../../locales/t';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { signOutAndWait } from '../../store/signOutAndWait';

type Props = Omit<ErrorPageProps, 'children' | 'footer' | 'onPressLink'> & { onRetry: () => unknown };

/**
 * Shown after an error, with a retry button. If the app can't confirm a member's sign-in, a retry may fail, too. So the
 * page then also offers to sign out and continue as a guest.
 */
export function TryAgainPage({ onRetry, ...look }: Props) {
  const dispatch = useAppDispatch();
  const canContinueAsGuest = useAppSelector(select.user.canContinueAsGuest);

  async function signOut() {
    await dispatch(signOutAndWait());
    // Ignore an error of this retry. It may load data for members, but the customer is a guest now.
    await ignoreErrors(onRetry);
  }

  return (
    <ErrorPage
      {...look}
      // Hide the picture to make room for the second button. The space is smallest below the map of the restaurants.
      {...(canContinueAsGuest && { subtitle: t('auth.unconfirmed.message'), showImage: false })}
      onPressLink={() => void onRetry()}
      footer={
        canContinueAsGuest && (
          <PrimaryLink text={t('account.logoutTitle')} onPress={() => void signOut()} style={styles.signOut} />
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  signOut: { marginTop: 28 },
});
