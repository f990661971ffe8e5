import { ELoginOptions } from '@corvane/core';
import { HeaderTwo, Paragraph, PrimaryButton, SecondaryButton } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { useAuthorization } from '../../hooks/account/useAuthorization';
import { t } from '../../locales/t';
import { queryApi } from '../../store/appStore';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

const { useLogoutMutation } = queryApi.hooks;

export function AccountScreen() {
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  return <View style={styles.page}>{isLoggedIn ? <Customer /> : <Guest />}</View>;
}

function Customer() {
  const { firstName, lastName, email } = useAppSelector(select.user.customerInfo);
  const [signOut, { isLoading }] = useLogoutMutation();

  return (
    <>
      <HeaderTwo role="heading">{`${firstName} ${lastName}`}</HeaderTwo>
      <Paragraph>{email}</Paragraph>
      <SecondaryButton text={t('account.logoutTitle')} isDisabled={isLoading} onPress={() => signOut()} />
    </>
  );
}

function Guest() {
  const { getAuth, isLoading } = useAuthorization();

  return (
    <>
      <Paragraph>{t('account.accountInfo')}</Paragraph>
      <PrimaryButton
        text={t('common.signin')}
        isDisabled={isLoading}
        onPress={() => getAuth({ loginOption: ELoginOptions.SIGNIN })}
      />
      <SecondaryButton
        text={t('common.createAccount')}
        isDisabled={isLoading}
        onPress={() => getAuth({ loginOption: ELoginOptions.SIGNUP })}
      />
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, padding: 24, gap: 16 },
});
