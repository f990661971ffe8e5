/*
 * Renders one checkbox for marketing emails. It keeps no state of its own:
 * `useMarketingPreferences` derives the tick, the payload and the toast from the stored user
 * details, and a press hands them to `postUserInfo`. The tick therefore moves when the store's
 * preferences change, not at the moment of the press.
 */
import { EPromotionsOptions } from '@corvane/core';
import { Checkbox, Divider, Text } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { useUpdateUserInfo } from '../../../hooks/account/useUpdateUserInfo';
import { t } from '../../../locales/t';
import { brandedCommonStyle } from '../../../theme/brandedCommonStyle';
import { theme } from '../../../theme/navigationTheme';
import { descriptions } from '../../../theme/sheets/descriptions';
import { headers } from '../../../theme/sheets/headers';
import { useMarketingPreferences } from './useMarketingPreferences';

const { black, primary } = theme.light.colors;
/**
 * The empty object leaves the checkbox its default colors. These props are spread after
 * `activeBorderColor`, so a key added here with that name would win over it.
 */
const TICK_COLORS = isBrandIn(BRAND_IDS.ZAQ) ? { activeBackgroundColor: black, iconActiveColor: primary } : {};

export function EmailSettings() {
  const { isChecked, change, toastMessage } = useMarketingPreferences(EPromotionsOptions.EMAIL);
  // `isLoading` disables the checkbox during a save. `change` is computed from the stored value,
  // so a second press before the store updates would send the same value again instead of undoing
  // the first.
  const { postUserInfo, isLoading } = useUpdateUserInfo();

  return (
    <>
      <Text role="heading" style={brandedCommonStyle.settingsTitle}>
        {t('settings.messages')}
      </Text>
      <Divider color="grey.4" />
      <View style={styles.texts}>
        <Text style={[headers.cardHeader, styles.subtitle]}>{t('settings.promotions')}</Text>
        <Text style={descriptions.secondaryDescription}>{t('settings.promotionsDescription')}</Text>
      </View>
      <Checkbox
        variant="CheckboxLarge"
        label={t('settings.email')}
        testID="email checkbox"
        isActive={isChecked}
        disabled={isLoading}
        activeBorderColor="grey.6"
        {...TICK_COLORS}
        onPress={() => void postUserInfo({ payload: change, meta: { toastMessage } })}
        styles={{ label: styles.label }}
      />
      <Divider color="grey.4" />
    </>
  );
}

const styles = StyleSheet.create({
  texts: { gap: 6 },
  subtitle: { textAlign: 'left' },
  label: { ...descriptions.regularDescription, marginLeft: 12, marginTop: 0 },
});
