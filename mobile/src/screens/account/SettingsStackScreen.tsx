import { ESettingsScreens } from '../../config/navigation/routes';
import { t } from '../../locales/t';
import { PlaceholderModalStack } from '../placeholder/PlaceholderStack';

const ROUTES = [ESettingsScreens.SETTINGS];

export function SettingsStackScreen() {
  return <PlaceholderModalStack title={t('navigation.header.settings')} routes={ROUTES} />;
}
