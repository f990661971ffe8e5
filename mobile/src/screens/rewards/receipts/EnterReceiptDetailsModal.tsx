/*
 * Collects the details printed on a receipt, turns them into a claim number and starts the same
 * kind of claim as the form for a typed number. The shared form modal does the validation and
 * hands over the parsed values.
 */
import { createClaimNumber, EConfirmationModalVariant } from '@corvane/core';
import type { z } from 'zod';
import { logEnterReceipt } from '../../../analytics/events/receipts';
import { t } from '../../../locales/t';
import { useStartClaim } from './claim';
import { enterReceiptDetailsFormInput, enterReceiptDetailsFormSchema } from './claimForms';
import { ModalWithForm } from './ModalWithForm';

/** For a receipt without its claim number, which the app derives from other details. */
export function EnterReceiptDetailsModal() {
  const startClaim = useStartClaim(EConfirmationModalVariant.RECEIPT_DETAILS);

  // The type is inferred from the schema, so renaming a field there shows up here as a type error.
  function submit(receipt: z.infer<typeof enterReceiptDetailsFormSchema>) {
    const { storeNumber, date, checkNumber, total } = receipt;
    // The whole receipt goes into the claim number, while the fields taken out above serve only
    // the analytics event. `createClaimNumber` may give no result, and the fallback keeps the
    // argument a string.
    startClaim(createClaimNumber(receipt) ?? '', () =>
      logEnterReceipt({
        store_number: storeNumber,
        receipt_date: date,
        check_number: checkNumber,
        receipt_total: total,
      }),
    );
  }

  return (
    <ModalWithForm
      subtitle={t('enterReceiptDetailsModal.subtitle')}
      title={t('enterReceiptDetailsModal.title')}
      inputs={enterReceiptDetailsFormInput}
      schema={enterReceiptDetailsFormSchema}
      submitButtonText={t('enterReceiptDetailsModal.buttonText')}
      onSubmit={submit}
    />
  );
}
