/*
 * Lets the member type a claim number from a receipt and starts the claim with it. The shared form
 * modal validates the input and calls back with the parsed values, so the number has passed the
 * schema by the time it is sent. A link below the button leads to the form for receipt details
 * instead.
 */
import { EConfirmationModalVariant } from '@corvane/core';
import { PrimaryLink, Text } from '@corvane/ui-kit';
import { StyleSheet } from 'react-native';
import { logEarnMorePoints } from '../../../analytics/events/receipts';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { t } from '../../../locales/t';
import { palette } from '../../../theme/colors/palette';
import { CLAIM_ROUTES, useStartClaim } from './claim';
import { enterClaimNumberFormInput, enterClaimNumberFormSchema } from './claimForms';
import { claimTextStyles } from './claimTextStyles';
import { ModalWithForm } from './ModalWithForm';

export function EnterClaimNumberModal({ navigation }: ScreenProps<'REWARDS_ENTER_CLAIM_NUMBER'>) {
  // The variant tells the ways of claiming apart; the confirmation modal uses the same enum to
  // choose its texts and the form to return to after a failure.
  const startClaim = useStartClaim(EConfirmationModalVariant.CLAIM_NUMBER);
  // Replaces this modal instead of stacking another on top, so closing the details form doesn't
  // lead back here.
  const enterDetails = () => navigation.replace(CLAIM_ROUTES.RECEIPT_DETAILS);

  // The analytics call is handed over as a callback, which leaves it to `startClaim` when to log.
  return (
    <ModalWithForm
      subtitle={t('enterClaimNumberModal.subtitle')}
      title={t('enterClaimNumberModal.title')}
      description={t('enterClaimNumberModal.description')}
      inputs={enterClaimNumberFormInput}
      schema={enterClaimNumberFormSchema}
      submitButtonText={t('enterClaimNumberModal.buttonText')}
      onSubmit={({ claimNumber }) => startClaim(claimNumber, () => logEarnMorePoints({ event_label: claimNumber }))}
    >
      <Text style={[claimTextStyles.description, styles.question]}>{t('enterClaimNumberModal.bottomDescription')}</Text>
      <PrimaryLink text={t('enterClaimNumberModal.bottomLink')} onPress={() => enterDetails()} style={styles.link} />
    </ModalWithForm>
  );
}

const styles = StyleSheet.create({
  question: { marginTop: 28, color: palette.grey[6] },
  link: { alignSelf: 'center', paddingVertical: 10 },
});
