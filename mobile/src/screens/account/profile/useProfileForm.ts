import { EUpdatingFlow } from '@corvane/core';
import { getPhoneNumberFormatted } from '@corvane/format';
import { useEventCallback } from '@corvane/ui-kit';
import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect, useState } from 'react';
import { useForm } from 'react-hook-form';
import { isBrandIn } from '../../../config/brand';
import { BRANDS_WITH_ZIP_CODE } from '../../../config/features/account';
import { usePhoneNumberChange } from '../../../hooks/account/usePhoneNumberChange';
import { useUpdateUserInfo } from '../../../hooks/account/useUpdateUserInfo';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { createProfileSchema, type ProfileValues } from '../forms/profileRules';
import { getProfileChanges, PROFILE_FIELDS } from './profileChanges';

const META = { toastMessage: { key: 'toast.customerInfoUpdated' }, updatingFlow: EUpdatingFlow.PROFILE };

/** Calls `onNumberInUse` if the new phone number belongs to another account. */
export function useProfileForm(onNumberInUse: () => void) {
  const dispatch = useAppDispatch();
  const profile = useAppSelector(select.user.userDetails);
  const activePhone = useAppSelector(select.user.activePhone);
  const { postUserInfo, isLoading } = useUpdateUserInfo();
  const { needsCode, requestCode } = usePhoneNumberChange();
  const [showPhoneWarning, setShowPhoneWarning] = useState(false);

  const stored: ProfileValues = {
    firstName: profile.firstName ?? '',
    lastName: profile.lastName ?? '',
    phone: getPhoneNumberFormatted(activePhone) ?? '',
    zipCode: (isBrandIn(BRANDS_WITH_ZIP_CODE) && profile.preferences?.postalCode) || '',
    email: profile.email ?? '',
    birthDate: typeof profile.birthDate === 'string' ? profile.birthDate : '',
  };
  const [schema] = useState(() => createProfileSchema(dispatch, stored));

  const { control, handleSubmit, getValues, resetField, setError, subscribe, trigger } = useForm({
    mode: 'onTouched',
    resolver: zodResolver(schema),
    values: stored,
    // When the profile is refetched, keep what the customer is typing.
    resetOptions: { keepDirtyValues: true, keepErrors: true, keepTouched: true },
  });

  // Validate at each change, or Save could stay enabled with an invalid phone number or birth date.
  useEffect(
    () =>
      subscribe({
        formState: { values: true },
        callback({ name, type }) {
          if (type === 'change' && (name === 'phone' || name === 'birthDate')) void trigger(name);
        },
      }),
    [subscribe, trigger],
  );

  // Mark saved fields as not dirty, or `keepDirtyValues` would protect them from later changes of the profile.
  const syncWithProfile = useEventCallback(() => {
    const unsaved = getProfileChanges(getValues(), stored);
    for (const name of PROFILE_FIELDS) {
      if (!(name in unsaved)) resetField(name, { defaultValue: stored[name] });
    }
  });
  useEffect(syncWithProfile, [syncWithProfile, profile]);

  async function save(values: ProfileValues) {
    const { phone, ...changes } = getProfileChanges(values, stored);
    if (!phone || !needsCode(phone)) {
      await postUserInfo({ payload: { ...changes, phone }, meta: META });
      return;
    }

    const outcome = await requestCode(phone, changes);
    if (outcome !== 'failed') setShowPhoneWarning(outcome === 'inUse');
    if (outcome !== 'inUse') return;
    // A blank message only turns the field red, because the warning above the form says what is wrong.
    setError('phone', { type: 'validate', message: ' ' });
    onNumberInUse();
  }

  return {
    control,
    stored,
    showPhoneWarning,
    isSaving: isLoading,
    handleSaveUpdateProfile: () => void handleSubmit(save)(),
  };
}
