/*
 * Renders one sentence of legal text with two links in it, whose addresses come from the build's
 * configuration.
 */
import { getInlineLinkProps, Text } from '@corvane/ui-kit';
import { StyleSheet } from 'react-native';
import { BuildConfig } from '../../../../config/BuildConfig';
import { t } from '../../../../locales/t';
import { descriptions } from '../../../../theme/sheets/descriptions';
import { links } from '../../../../theme/sheets/links';
import { openLink } from '../../../../utils/navigation/openLink';

/**
 * It is a `Text` inside a `Text`, so the link wraps with the sentence. `void` drops the promise of
 * `openLink`.
 */
const Link = ({ url, testID, children }: { url: string; testID: string; children: string }) => (
  <Text {...getInlineLinkProps(() => void openLink(url))} testID={testID} style={links.regularLink}>
    {children}
  </Text>
);

/**
 * JSX removes whitespace at line breaks, so each `{' '}` is needed to keep the words and links
 * apart.
 */
export const PolicyAgreement = () => (
  <Text style={[descriptions.secondaryDescription, styles.paragraph]}>
    {t('checkout.policyAgreement')}{' '}
    <Link url={BuildConfig.TERMS_OF_USE} testID="termsOfUse">
      {t('checkout.termsOfUse')}
    </Link>{' '}
    {t('checkout.and')}{' '}
    <Link url={BuildConfig.PRIVACY_POLICY} testID="privacyPolicy">
      {t('checkout.privacyPolicy')}
    </Link>
  </Text>
);

const styles = StyleSheet.create({
  paragraph: { marginTop: 16 },
});
