import { HeaderButtonLeft } from '@corvane/ui-kit';
import { byBrand } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import type { RouteName } from '../../config/navigation/routeParams';
import { t } from '../../locales/t';
import { createStack } from '../../navigation/createStack';
import { useCorvaneModalHeader } from '../../navigation/headers/useCorvaneModalHeader';
import { favoritesScreens } from '../locations/favorites/FavoritesScreens';
import { walletScreens } from '../wallet/WalletScreens';
import { DeleteAccountWebView } from './deletion/DeleteAccountWebView';
import { AccountScreen } from './menu/AccountScreen';
import { PHONE_CODE_SCREEN_OPTIONS } from './phoneCode/codeScreenOptions';
import { VerifyYourIdentityScreen } from './phoneCode/VerifyYourIdentityScreen';
import { ProfileScreen } from './profile/ProfileScreen';
import { SignOutButton } from './SignOutButton';
import { SettingsScreen } from './settings/SettingsScreen';
import { MyTeamsScreen } from './teams/MyTeamsScreen';
import { useProfileQuery } from './useProfileQuery';

const { Navigator, Screen } = createStack();

const WITH_SIGN_OUT: RouteName[] = [
  'ACCOUNT',
  'PROFILE',
  'MY_TEAMS',
  'FAVORITE_LOCATIONS',
  'PRODUCTS',
  'USER_FAVORITES',
  'NOTIFICATIONS',
];

const accountTitle = { fontSize: byBrand({ [BRAND_IDS.Mervos]: 14 }, 16) };

/** Keeps a long title away from "Sign Out". */
const BESIDE_SIGN_OUT = { left: 90, right: 90 };

const hasCloseButton = ({ name, params }: { name: RouteName; params?: object }) =>
  name === 'MFA_VERIFY_OTP' || (!!params && 'isModalView' in params && !!params.isModalView);

export function AccountStackScreen() {
  const header = useCorvaneModalHeader();
  useProfileQuery();

  return (
    <Navigator
      screenOptions={({ route, navigation }) => ({
        ...header,
        headerMode: 'screen',
        title: t('account.myAccount'),
        headerTitleStyle: [header.headerTitleStyle, accountTitle],
        headerTitleContainerStyle: [
          header.headerTitleContainerStyle,
          WITH_SIGN_OUT.includes(route.name) && BESIDE_SIGN_OUT,
        ],
        headerLeft: ({ tintColor }) => (
          <HeaderButtonLeft closeButton={hasCloseButton(route)} iconColor={tintColor} onPress={navigation.goBack} />
        ),
        // On sign-out, `ACCOUNT` closes itself, and the other pages need `closesAccount`.
        headerRight: WITH_SIGN_OUT.includes(route.name)
          ? ({ tintColor }) => <SignOutButton color={tintColor} closesAccount={route.name !== 'ACCOUNT'} />
          : undefined,
      })}
    >
      <Screen name="ACCOUNT" getComponent={() => AccountScreen} />
      <Screen name="PROFILE" getComponent={() => ProfileScreen} options={{ title: t('profile.title') }} />
      <Screen name="MFA_VERIFY_OTP" getComponent={() => VerifyYourIdentityScreen} options={PHONE_CODE_SCREEN_OPTIONS} />
      <Screen name="MY_TEAMS" getComponent={() => MyTeamsScreen} options={() => ({ title: t('myTeams.title') })} />
      <Screen name="NOTIFICATIONS" getComponent={() => SettingsScreen} options={{ title: t('account.notification') }} />
      <Screen
        name="DELETE_ACCOUNT_WEBVIEW"
        getComponent={() => DeleteAccountWebView}
        options={{ title: t('deleteAccount.deleteAccount') }}
      />
      {walletScreens}
      {favoritesScreens}
    </Navigator>
  );
}
