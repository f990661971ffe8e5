import { ignoreErrors } from '@corvane/core';
import { ErrorPage, type ErrorPageProps, PrimaryLink } from '@corvane/ui-kit';
import { StyleSheet } from 'react-native';
import { t } from '../../locales/t';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { signOutAndWait } from '../../store/signOutAndWait';

type Props = Omit<ErrorPageProps, 'children' | 'footer' | 'onPressLink'> & { onRetry: () => unknown };

/**
 * Shown after an error, with a retry button. If a member's sign-in can't be confirmed, no request works, so the
 * customer can also continue as a guest.
 */
export function TryAgainPage({ onRetry, ...look }: Props) {
  const dispatch = useAppDispatch();
  const canContinueAsGuest = useAppSelector(select.user.canContinueAsGuest);

  async function signOut() {
    await dispatch(signOutAndWait());
    // Ignore an error of the retry. The sign-out has already closed the pages for members, and requests for these pages
    // may fail again.
    await ignoreErrors(onRetry);
  }

  return (
    <ErrorPage
      {...look}
      // Hide the picture, so that both buttons fit below the map of the restaurants.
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
