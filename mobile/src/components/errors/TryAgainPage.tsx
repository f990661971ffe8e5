import { ignoreErrors } from '@corvane/core';
import { ErrorPage, type ErrorPageProps, PrimaryLink } from '@corvane/ui-kit';
import { StyleSheet } from 'react-native';
import { t } from '../../locales/t';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { signOutAndWait } from '../../store/signOutAndWait';

type Props = Omit<ErrorPageProps, 'children' | 'onPressLink'> & { onRetry: () => unknown };

/** Also offers to sign out if the customer could then continue as a guest. */
export function TryAgainPage({ onRetry, ...look }: Props) {
  const dispatch = useAppDispatch();
  const canContinueAsGuest = useAppSelector(select.user.canContinueAsGuest);

  async function signOut() {
    await dispatch(signOutAndWait());
    // The customer is now a guest, and some pages can only load for members. So ignore the retry's errors.
    await ignoreErrors(onRetry);
  }

  return (
    <ErrorPage
      {...look}
      // Hide the picture to make room for the sign-out link.
      {...(canContinueAsGuest && { subtitle: t('auth.unconfirmed.message'), showImage: false })}
      onPressLink={() => void onRetry()}
      // If the identity provider is down, members can still order as guests, who don't need this provider.
      footer={
        canContinueAsGuest ? (
          <PrimaryLink text={t('account.logoutTitle')} onPress={() => void signOut()} style={styles.signOut} />
        ) : (
          look.footer
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  signOut: { marginTop: 28 },
});
