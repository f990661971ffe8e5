/*
 * Lays out the settings page as a banner above one block that depends on the brand. Nobix gets the
 * push switch directly. The other brands get the email checkbox inside `NeedsProfile`, because its
 * tick is derived from the user details in the store.
 */
import { StyleSheet, View } from 'react-native';
import { AccountBanner } from '../../../components/account/AccountBanner';
import { NeedsProfile } from '../../../components/account/NeedsProfile';
import { Screen } from '../../../components/screen/Screen';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { t } from '../../../locales/t';
import { EmailSettings } from './EmailSettings';
import { NobixSettings } from './NobixSettings';

export function SettingsScreen() {
  return (
    <Screen scroll>
      <AccountBanner bannerText={t('account.notificationBanner')} />
      <View style={styles.settings}>
        {isBrandIn(BRAND_IDS.Nobix) ? (
          <NobixSettings />
        ) : (
          <NeedsProfile>
            <EmailSettings />
          </NeedsProfile>
        )}
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  settings: { paddingHorizontal: 20, paddingVertical: 24, gap: 20 },
});
