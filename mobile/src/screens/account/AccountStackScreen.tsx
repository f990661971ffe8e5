import { EAccountScreens, EModalScreens } from '../../config/navigation/routes';
import { t } from '../../locales/t';
import { PlaceholderModalStack } from '../placeholder/PlaceholderStack';
import { walletScreens } from '../wallet/WalletScreens';
import { AccountScreen } from './AccountScreen';

const WALLET_ROUTES = [EAccountScreens.PAYMENT_METHODS, EAccountScreens.ADD_CARD, EAccountScreens.ADD_GIFT_CARD];
const ROUTES = [
  EModalScreens.ACCOUNT,
  ...Object.values(EAccountScreens).filter((name) => !WALLET_ROUTES.includes(name)),
];

export function AccountStackScreen() {
  return (
    <PlaceholderModalStack title={t('account.myAccount')} routes={ROUTES} firstScreen={AccountScreen}>
      {walletScreens}
    </PlaceholderModalStack>
  );
}
