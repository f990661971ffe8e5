import { getInlineLinkProps, Icon, Text, TooltipComponent, Touchable } from '@corvane/ui-kit';
import { useState } from 'react';
import { StyleSheet, type TextStyle } from 'react-native';
import { BuildConfig } from '../../../config/BuildConfig';
import { byBrand } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { t } from '../../../locales/t';
import { palette } from '../../../theme/colors/palette';
import { capitalized, centred, font, size, underlined } from '../../../theme/textStyle';
import { openLink } from '../../../utils/navigation/openLink';

/** Explains how the customer's phone number is used. */
export function PrivacyTooltip() {
  const [isOpen, setIsOpen] = useState(false);

  return (
    <>
      <Touchable
        accessibilityLabel={t('checkout.aboutPhoneNumber')}
        aria-expanded={isOpen}
        hitSlop={14}
        onPress={() => setIsOpen(!isOpen)}
      >
        <Icon name="question-circle" size={14} color="common.black" />
      </Touchable>
      {isOpen ? (
        <TooltipComponent role="note" style={styles.bubble} styles={{ rowStyle: { display: 'none' } }}>
          <Text onPress={() => setIsOpen(false)} style={styles.text}>
            {t('checkout.privacyPolicyNotify')}
            <Text {...getInlineLinkProps(() => void openLink(BuildConfig.PRIVACY_POLICY))} style={styles.link}>
              {t('checkout.privacyPolicyInfo')}
            </Text>
            {t('checkout.privacyPolicyAdditionalDetail')}
          </Text>
        </TooltipComponent>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  bubble: { width: '100%', height: 'auto' },
  text: {
    ...font('paragraph'),
    ...size(14, 18),
    ...byBrand<TextStyle>({ [BRAND_IDS.Nobix]: {} }, centred),
    color: palette.common.white,
  },
  link: { ...underlined, ...capitalized },
});
