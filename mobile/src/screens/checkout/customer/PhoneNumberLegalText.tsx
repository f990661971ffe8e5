import { getInlineLinkProps, Paragraph, Text } from '@corvane/ui-kit';
import { StyleSheet } from 'react-native';
import { BuildConfig } from '../../../config/BuildConfig';
import { byBrand, isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { t } from '../../../locales/t';
import { size, underlined } from '../../../theme/textStyle';
import { openLink } from '../../../utils/navigation/openLink';

/** Says that customers who enter a phone number agree to receive text messages. */
export function PhoneNumberLegalText() {
  if (isBrandIn(BRAND_IDS.Nobix)) {
    return <Paragraph style={styles.legalText}>{t('checkout.phoneNumber.legalText')}</Paragraph>;
  }
  if (!isBrandIn(BRAND_IDS.ZAQ)) return null;

  const terms = BuildConfig.PRIVACY_POLICY_TERMS;
  return (
    <Paragraph style={styles.legalText}>
      {t('checkout.form.phoneNumber.legalTextStart')}
      <Text {...getInlineLinkProps(() => void openLink(terms))} style={underlined}>
        {terms}
      </Text>
      {t('checkout.form.phoneNumber.legalTextEnd')}
    </Paragraph>
  );
}

const styles = StyleSheet.create({
  legalText: size(byBrand({ [BRAND_IDS.Nobix]: 12 }, 14), 16),
});
