import { t } from '../../../locales/t';
import { OneScreenStack } from '../../../navigation/OneScreenStack';
import { SettingsScreen } from './SettingsScreen';

/** `SettingsScreen` with a header and a back button. Opens over the tabs. */
export const SettingsStackScreen = () => (
  <OneScreenStack route="SETTINGS" screen={SettingsScreen} title={t('navigation.header.settings')} />
);
