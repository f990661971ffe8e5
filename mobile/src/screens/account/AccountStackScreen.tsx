import { EAccountScreens, EModalScreens } from '../../config/navigation/routes';
import { t } from '../../locales/t';
import { PlaceholderModalStack } from '../placeholder/PlaceholderStack';
import { AccountScreen } from './AccountScreen';

const ROUTES = [EModalScreens.ACCOUNT, ...Object.values(EAccountScreens)];

export function AccountStackScreen() {
  return <PlaceholderModalStack title={t('account.myAccount')} routes={ROUTES} firstScreen={AccountScreen} />;
}
