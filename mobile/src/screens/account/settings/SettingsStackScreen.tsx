/*
 * Registers the settings page as the single screen of its own stack, with a translated title.
 */
import { t } from '../../../locales/t';
import { OneScreenStack } from '../../../navigation/OneScreenStack';
import { SettingsScreen } from './SettingsScreen';

export const SettingsStackScreen = () => (
  <OneScreenStack route="SETTINGS" screen={SettingsScreen} title={t('navigation.header.settings')} />
);
