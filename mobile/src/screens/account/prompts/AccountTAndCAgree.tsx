/*
 * Shows the terms with links to four documents and reports that the customer agrees. `RichText`
 * gets the link elements under the keys `Link1` to `Link4`, so these keys must match the ones in
 * the translated text. A press on the button passes a new acceptance record to `onSubmit`, and the
 * caller saves it.
 */
import type { ProfileChanges } from '@corvane/core';
import { PrimaryButton, Text } from '@corvane/ui-kit';
import { StyleSheet } from 'react-native';
import { BuildConfig } from '../../../config/BuildConfig';
import { RichText } from '../../../locales/RichText';
import { t } from '../../../locales/t';
import { colors } from '../../../theme/colors/colors';
import { capitalized, centred, font, size, underlined } from '../../../theme/textStyle';
import { openLink } from '../../../utils/navigation/openLink';
import { PromptHeading } from './PromptHeading';

/**
 * The element has no text of its own. If `BuildConfig` has an empty value for the page, a press
 * does nothing. The key also ends the test ID, as in `terms-agree-link_TERMS_OF_USE`.
 */
const linkTo = (page: keyof typeof BuildConfig) => (
  <Text
    role="link"
    suppressHighlighting
    testID={`terms-agree-link_${page}`}
    onPress={() => void (BuildConfig[page] && openLink(BuildConfig[page]))}
    style={styles.link}
  />
);

/**
 * A function, because a constant would hold the time when the module loaded and not the time of
 * the press. `toISOString` gives UTC, so a press at 14:00 in a UTC+2 zone is recorded as 12:00Z.
 */
const acceptedNow = () => ({
  isAccepted: true,
  acceptedTime: new Date().toISOString(),
  link: BuildConfig.TERMS_OF_USE,
  version: '1.0',
  type: BuildConfig.SELLING_CHANNEL,
});

export function AccountTAndCAgree({ onSubmit }: { onSubmit: (changes: ProfileChanges) => void }) {
  return (
    <>
      <PromptHeading title={t('updateProfilePrompts.termsAndConditionsAgree.header')} testID="terms-agree-title" />
      <Text testID="terms-agree-text" style={styles.agreement}>
        <RichText
          textKey="updateProfilePrompts.termsAndConditionsAgree.description"
          components={{
            Link1: linkTo('TERMS_OF_USE'),
            Link2: linkTo('PRIVACY_POLICY_TERMS'),
            Link3: linkTo('FINANCIAL_INCENTIVES'),
            Link4: linkTo('LOYALTY_DISCLOSURE'),
          }}
        />
      </Text>
      <PrimaryButton
        text={t('updateProfilePrompts.termsAndConditionsAgree.button')}
        testID="terms-agree-cta"
        onPress={() => onSubmit({ termsAndConditions: acceptedNow() })}
      />
    </>
  );
}

const styles = StyleSheet.create({
  agreement: { ...font('paragraph', '400'), ...size(16, 24), ...centred, color: colors.black, marginBottom: 24 },
  link: { ...font('link', '700'), ...size(16, 24), ...underlined, ...capitalized, color: colors.black },
});
