/*
 * Shows a strip that asks the customer to update the app, with a link to do so and a button to
 * dismiss it. `useAppUpdatePrompt` decides whether to prompt and supplies the text and handlers;
 * the banner itself decides when to check, namely while its screen has focus and the store holds
 * no dismissal.
 */
import { Banner, Icon, ParagraphSmallStrong, SecondaryLink, Touchable } from '@corvane/ui-kit';
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, type TextStyle } from 'react-native';
import { byBrand } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { t } from '../../locales/t';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { palette } from '../../theme/colors/palette';
import { asWritten, size, upper } from '../../theme/textStyle';
import { useAppUpdatePrompt } from './useAppUpdatePrompt';

const { Mervos, ZAQ, Nobix } = BRAND_IDS;
/**
 * Both colors are computed once, when the module loads, so the brand must be settled by then. ZAQ
 * has its own pair, and the other brands get white on black.
 */
const background = byBrand({ [ZAQ]: palette.primary.main }, palette.common.black);
const color = byBrand({ [ZAQ]: palette.grey[8] }, palette.common.white);

export function AppUpdateBanner() {
  const { shouldPromptUpdate, appUpdateBannerText, checkVersion, handleUpdatePress, handleDismissUpdatePrompt } =
    useAppUpdatePrompt();
  const isDismissed = useAppSelector(select.appUpdateBanner.isUpdateBannerDismissed);
  const isFocused = useIsFocused();

  // When the minimum version has loaded, `checkVersion` changes (React Compiler), and this effect checks again.
  useEffect(() => {
    if (isFocused && !isDismissed) checkVersion();
  }, [isFocused, isDismissed, checkVersion]);

  // Must stay below the hooks, which React needs to run in the same order at each render.
  if (!shouldPromptUpdate) return null;

  return (
    <Banner height="auto" backgroundColor={background} style={styles.banner}>
      <ParagraphSmallStrong style={styles.text}>{appUpdateBannerText}</ParagraphSmallStrong>
      <SecondaryLink
        text={t('appUpdateBanner.update')}
        hitSlop={10}
        onPress={handleUpdatePress}
        textStyle={styles.link}
      />
      <Touchable
        testID="updateBannerClose"
        accessibilityLabel={t('common.close')}
        onPress={handleDismissUpdatePrompt}
        style={styles.close}
      >
        <Icon name="close" size={14} color={color} />
      </Touchable>
    </Banner>
  );
}

/**
 * The brand's styles are spread last so that they win: Mervos replaces the size 14/16 with 11/14,
 * and Nobix undoes the capitals. The padding of `close` enlarges the 14-point icon to a touch area
 * of 42 points (14 + 14 + 14).
 */
const styles = StyleSheet.create({
  banner: { gap: 4, paddingLeft: 20, paddingRight: 6, paddingVertical: 4 },
  text: { flexShrink: 1, maxWidth: '70%', marginRight: 'auto', color },
  link: {
    ...size(14, 16),
    ...upper,
    color,
    ...byBrand<TextStyle>(
      {
        [Mervos]: { fontFamily: 'MervosSmoked-Bold', fontWeight: '700', ...size(11, 14) },
        [ZAQ]: { fontFamily: 'Barlow', fontWeight: '700', letterSpacing: 0.14 },
        [Nobix]: { fontFamily: 'TraylaSans2024', fontWeight: '700', ...asWritten },
      },
      {},
    ),
  },
  close: { padding: 14 },
});
