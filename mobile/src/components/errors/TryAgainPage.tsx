import { ignoreErrors } from '@corvane/core';
import { ErrorPage, type ErrorPageProps, PrimaryLink } from '@corvane/ui-kit';
import { StyleSheet } from 'react-native';
import { t } from '../../locales/t';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { signOutAndWait } from '../../store/signOutAndWait';

type Props = Omit<ErrorPageProps, 'children' | 'footer' | 'onPressLink'> & { onRetry: () => unknown };

/**
 * Says that something has failed, and offers another try. Nothing loads for a member whose sign-in can't be confirmed, so
 * this then leads them on as a guest.
 */
export function TryAgainPage({ onRetry, ...look }: Props) {
  const dispatch = useAppDispatch();
  const canContinueAsGuest = useAppSelector(select.user.canContinueAsGuest);

  async function signOut() {
    await dispatch(signOutAndWait());
    // The sign-out has closed the pages that only members have. Theirs may refuse to load again.
    await ignoreErrors(onRetry);
  }

  return (
    <ErrorPage
      {...look}
      // Without the picture, both ways on fit under the map of the restaurants.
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
