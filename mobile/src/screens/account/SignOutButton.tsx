import { HeaderStyledTitle } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import type { TextStyle } from 'react-native';
import { byBrand } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { t } from '../../locales/t';
import { queryApi } from '../../store/appStore';
import { capitalized, upper } from '../../theme/textStyle';
import { useProfileQuery } from './useProfileQuery';

const label = byBrand<TextStyle>(
  {
    [BRAND_IDS.Mervos]: { ...upper, fontSize: 11, fontWeight: '800' },
    [BRAND_IDS.Nobix]: { ...capitalized, fontSize: 14, fontWeight: '700' },
  },
  { ...upper, fontSize: 14, fontWeight: '700' },
);

/** `closesAccount` closes the account pages, not the customer's account. */
export function SignOutButton({ color, closesAccount }: { color?: string; closesAccount: boolean }) {
  const navigation = useNavigation();
  const [logout, { isLoading: isSigningOut }] = queryApi.hooks.useLogoutMutation();
  const { isLoading: isProfileLoading } = useProfileQuery();
  if (isProfileLoading) return null;

  function signOut() {
    if (isSigningOut) return;
    void logout();
    if (closesAccount) navigation.getParent()?.goBack();
  }

  return <HeaderStyledTitle title={t('account.logoutTitle')} titleStyle={[label, { color }]} onPress={signOut} />;
}
