/*
 * Asks for the first and last name and hands both to `onSubmit`. It saves nothing itself, so the
 * caller decides whether the names are posted at once or wait for the next form. The fields and
 * the button share one `control`, and a press reaches `onSubmit` only after the schema has
 * accepted the values.
 */
import type { UserDetails } from '@corvane/core';
import { FormBase, PrimaryButton } from '@corvane/ui-kit';
import { zodResolver } from '@hookform/resolvers/zod';
import { useState } from 'react';
import { useForm, useFormState } from 'react-hook-form';
import { t } from '../../../locales/t';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { QUANTUM_COMPONENT_ENCRYPT_PROPS } from '../../../theme/shared/privacy';
import { createNameFields, themedColors } from '../forms/profileFields';
import { blocksSaving, createNamesSchema } from '../forms/profileRules';
import { PromptHeading } from './PromptHeading';

export type CustomerNames = { firstName: string; lastName: string };

type Props = { profileData: UserDetails; onSubmit: (names: CustomerNames) => void };

export function AccountNamesForm({ profileData, onSubmit }: Props) {
  const dispatch = useAppDispatch();
  const autoFills = useAppSelector(select.remoteConfig.showAutoFillProfilePage);
  // The initializer runs only at the first render, so a later `profileData` changes neither the
  // schema nor the default values below.
  const [schema] = useState(() => createNamesSchema(dispatch, profileData));
  const { control, handleSubmit } = useForm({
    mode: 'onChange',
    resolver: zodResolver(schema),
    defaultValues: { firstName: profileData.firstName ?? '', lastName: profileData.lastName ?? '' },
  });
  // `isDirty` compares the fields with the default values. With a stored first name "Ann" and no
  // last name, the button stays disabled until the customer types something that differs from
  // "Ann" and "".
  const { isDirty, isSubmitting, errors } = useFormState({ control });

  return (
    <>
      <PromptHeading
        title={t('updateProfilePrompts.namesForm.header')}
        text={t('updateProfilePrompts.namesForm.description')}
      />
      <FormBase
        control={control}
        inputs={createNameFields(autoFills)}
        colors={themedColors}
        wrapperProps={QUANTUM_COMPONENT_ENCRYPT_PROPS}
      />
      <PrimaryButton
        text={t('updateProfilePrompts.namesForm.button')}
        testID="names-form_submit-cta"
        isDisabled={!isDirty || isSubmitting || blocksSaving(errors.firstName) || blocksSaving(errors.lastName)}
        onPress={() => void handleSubmit((names) => onSubmit(names))()}
      />
    </>
  );
}
