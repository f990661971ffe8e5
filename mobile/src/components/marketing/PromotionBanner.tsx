/*
 * Shows a gray strip with a message that ends in a link. The link is nested in the message's
 * `Text`, so it follows the last word instead of standing on a line of its own.
 */
import { isBrowser, os } from '@corvane/platform';
import { Banner, Text, Touchable } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { t } from '../../locales/t';
import { brandedCommonStyle } from '../../theme/brandedCommonStyle';
import { colors } from '../../theme/colors/colors';
import { DEFAULT_OPACITY } from '../../theme/constants';

/**
 * Without `primaryText`, the link still appears, because React renders nothing for `undefined`.
 */
export type PromotionBannerProps = { primaryText?: string; onClick?: () => void };

/** Unused. */
export function PromotionBanner({ primaryText, onClick }: PromotionBannerProps) {
  // The explicit `{' '}` separates the message from the link, because JSX drops the line break
  // between them.
  return (
    <Banner height="auto" backgroundColor={colors.gray2}>
      <View style={styles.content}>
        <Text testID="promotionalBannerMessage" style={styles.message}>
          {primaryText}{' '}
          <Touchable role="link" activeOpacity={DEFAULT_OPACITY} onPress={onClick}>
            <Text testID="promotionalBannerLink" style={[styles.message, styles.link]}>
              {t('promotionBanner.signUpNow')}
            </Text>
          </Touchable>
        </Text>
      </View>
    </Banner>
  );
}

// Moves the link down on phones, because React Native places a touchable inside a text too high.
const LINK_DROP = os === 'ios' ? 2 : 4;

/**
 * `top` shifts the link without moving its neighbors. Browsers need no shift, so they get 0.
 */
const styles = StyleSheet.create({
  content: { flexShrink: 1, marginHorizontal: 25, marginVertical: 12 },
  message: { ...brandedCommonStyle.paragraphSmallStrong, textAlign: 'center' },
  link: { top: isBrowser ? 0 : LINK_DROP, color: colors.errorRed, textDecorationLine: 'underline' },
});
