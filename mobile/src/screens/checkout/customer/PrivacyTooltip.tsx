import { Icon, inlineLinkProps, TooltipComponent, Touchable } from '@corvane/ui-kit';
import { useState } from 'react';
import { StyleSheet, Text, type TextStyle } from 'react-native';
import { OutsidePressHandler } from '../../../components/screen/OutsidePress';
import { BuildConfig } from '../../../config/BuildConfig';
import { byBrand } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { t } from '../../../locales/t';
import { palette } from '../../../theme/colors/palette';
import { capitalized, centred, font, size, underlined } from '../../../theme/textStyle';
import { openLink } from '../../../utils/navigation/openLink';

/** The question mark in the phone field's label. Its bubble opens above that label, across the field's width. */
export function PrivacyTooltip() {
  const [isOpen, setIsOpen] = useState(false);

  return (
    <OutsidePressHandler disabled={!isOpen} onOutsidePress={() => setIsOpen(false)} style={styles.handler}>
      <Touchable
        accessibilityLabel={t('checkout.aboutPhoneNumber')}
        aria-expanded={isOpen}
        hitSlop={14}
        onPress={() => setIsOpen(!isOpen)}
      >
        <Icon name="question-circle" size={14} color="common.black" />
      </Touchable>
      {isOpen ? (
        <TooltipComponent style={styles.bubble} styles={{ rowStyle: { display: 'none' } }}>
          <Text onPress={() => setIsOpen(false)} style={styles.text}>
            {t('checkout.privacyPolicyNotify')}
            <Text {...inlineLinkProps(() => void openLink(BuildConfig.PRIVACY_POLICY))} style={styles.link}>
              {t('checkout.privacyPolicyInfo')}
            </Text>
            {t('checkout.privacyPolicyAdditionalDetail')}
          </Text>
        </TooltipComponent>
      ) : null}
    </OutsidePressHandler>
  );
}

const styles = StyleSheet.create({
  // The label around it then places the bubble.
  handler: { position: 'static' },
  bubble: { position: 'absolute', left: 0, bottom: '100%', width: '100%', height: 'auto', marginBottom: 4 },
  text: {
    ...font('paragraph'),
    ...size(14, 18),
    ...byBrand<TextStyle>({ [BRAND_IDS.Nobix]: {} }, centred),
    color: palette.common.white,
  },
  link: { ...underlined, ...capitalized },
});
