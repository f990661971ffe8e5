import { EAccountScreens, EModalScreens } from '../../config/navigation/routes';
import { t } from '../../locales/t';
import { favoritesScreens } from '../locations/favorites/FavoritesScreens';
import { PlaceholderModalStack } from '../placeholder/PlaceholderStack';
import { walletScreens } from '../wallet/WalletScreens';
import { AccountScreen } from './AccountScreen';

const BUILT_ROUTES = [
  EAccountScreens.USER_FAVORITES,
  EAccountScreens.FAVORITE_LOCATIONS,
  EAccountScreens.PRODUCTS,
  EAccountScreens.PAYMENT_METHODS,
  EAccountScreens.ADD_CARD,
  EAccountScreens.ADD_GIFT_CARD,
];
const ROUTES = [
  EModalScreens.ACCOUNT,
  ...Object.values(EAccountScreens).filter((name) => !BUILT_ROUTES.includes(name)),
];

export function AccountStackScreen() {
  return (
    <PlaceholderModalStack title={t('account.myAccount')} routes={ROUTES} firstScreen={AccountScreen}>
      {walletScreens}
      {favoritesScreens}
    </PlaceholderModalStack>
  );
}
