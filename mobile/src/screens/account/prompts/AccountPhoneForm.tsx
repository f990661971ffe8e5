/*
 * Asks for a phone number and either hands it to the caller or starts its confirmation by a code.
 * `needsCode` decides between the two paths after the schema has accepted the number. On the code
 * path `onSubmit` isn't called, and `requestCode` takes the number together with the changes from
 * the earlier form. A number that is already in use comes back as an error on the field.
 */
import type { ProfileChanges } from '@corvane/core';
import { FormBase, ParagraphHint, PrimaryButton } from '@corvane/ui-kit';
import { zodResolver } from '@hookform/resolvers/zod';
import { useState } from 'react';
import { useForm, useFormState } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { usePhoneNumberChange } from '../../../hooks/account/usePhoneNumberChange';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { QUANTUM_COMPONENT_ENCRYPT_PROPS } from '../../../theme/shared/privacy';
import { createPhoneField, themedColors } from '../forms/profileFields';
import { createPhoneSchema } from '../forms/profileRules';
import { PromptHeading } from './PromptHeading';

type Values = { phone: string };

type Props = {
  /** What the customer has entered in an earlier form. */
  changes?: ProfileChanges;
  /** Not called if the customer must confirm the number by a code. The code screen then saves the changes. */
  onSubmit: (values: Values) => void;
};

export function AccountPhoneForm({ changes, onSubmit }: Props) {
  const autoFills = useAppSelector(select.remoteConfig.showAutoFillProfilePage);
  const activePhone = useAppSelector(select.user.activePhone);
  const typedPhone = useAppSelector(select.user.phoneTypedAsGuest);
  const { needsCode, requestCode } = usePhoneNumberChange();
  const [schema] = useState(() => createPhoneSchema(activePhone));
  // `values` fills the field, while `keepDefaultValues` leaves `activePhone` as the base for
  // `isDirty`. With an empty `activePhone` and a number typed as a guest, the form opens as dirty,
  // so the customer can submit that number without editing it.
  const { control, handleSubmit, setError } = useForm({
    mode: 'onChange',
    resolver: zodResolver(schema),
    defaultValues: { phone: activePhone },
    // In `defaultValues`, the number typed as a guest would count as unchanged and couldn't be submitted.
    values: typedPhone ? { phone: typedPhone } : undefined,
    resetOptions: { keepDefaultValues: true },
  });
  // `isSubmitting` stays true until the promise of `submit` settles, so the button can't start a
  // second code request while the first is pending.
  const { isDirty, isSubmitting, errors } = useFormState({ control });

  // The 'inUse' error disables the button through `errors.phone`. The next edit validates the
  // field again, because the mode is `onChange`, and a valid number then clears the error. After
  // another outcome the form sets no error and keeps the number.
  async function submit({ phone }: Values) {
    if (!needsCode(phone)) return onSubmit({ phone });
    // Without `changes`, the names typed in the form before would be missing from what is saved
    // after the code.
    const outcome = await requestCode(phone, changes);
    if (outcome === 'inUse')
      setError('phone', { type: 'validate', message: t('profile.phoneNumberValidationMessage') });
  }

  return (
    <>
      <PromptHeading
        title={t('updateProfilePrompts.phoneForm.header')}
        text={t('updateProfilePrompts.phoneForm.description')}
      />
      <FormBase
        control={control}
        inputs={[createPhoneField(autoFills, true)]}
        colors={themedColors}
        wrapperProps={QUANTUM_COMPONENT_ENCRYPT_PROPS}
      />
      <ParagraphHint color="grey.6" style={styles.hint}>
        {t('updateProfilePrompts.phoneForm.hint')}
      </ParagraphHint>
      <PrimaryButton
        text={t('updateProfilePrompts.phoneForm.button')}
        testID="names-form_submit-verify"
        isDisabled={!isDirty || isSubmitting || !!errors.phone}
        onPress={() => void handleSubmit(submit)()}
      />
    </>
  );
}

/**
 * The negative margin pulls the hint 12 closer to the field above it.
 */
const styles = StyleSheet.create({
  hint: { fontSize: 12, marginTop: -12, marginBottom: 20 },
});
