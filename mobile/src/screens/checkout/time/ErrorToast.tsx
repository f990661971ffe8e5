/*
 * Shows one underlined, translated sentence in white on a red strip of full width, with the role
 * of an alert so that assistive technology can announce it; it takes no props.
 */
import { ParagraphSmallStrong } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { t } from '../../../locales/t';
import { colors } from '../../../theme/colors/colors';

/** The body of the toast about a time that is gone. */
export const ErrorToast = () => (
  <View role="alert" style={styles.strip}>
    <ParagraphSmallStrong color={colors.white} textAlign="center" textDecorationLine="underline">
      {t('checkout.timeValidation.toastErrorMessage')}
    </ParagraphSmallStrong>
  </View>
);

const styles = StyleSheet.create({
  strip: { width: '100%', paddingHorizontal: 20, paddingVertical: 12, backgroundColor: colors.errorRed },
});
