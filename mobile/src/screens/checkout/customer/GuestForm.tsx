import { FormWithContext, useEventCallback } from '@corvane/ui-kit';
import { useEffect } from 'react';
import { useFormContext } from 'react-hook-form';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { QUANTUM_COMPONENT_ENCRYPT_PROPS } from '../../../theme/shared/privacy';
import { customerInfoInputs } from '../../../utils/validation/customerInfoInputs';
import type { CheckoutFormValues } from '../checkoutTypes';
import { PhoneNumberLegalText } from './PhoneNumberLegalText';
import { PrivacyTooltip } from './PrivacyTooltip';
import { useSaveInput } from './useSaveInput';

export function GuestForm() {
  const { subscribe } = useFormContext<CheckoutFormValues>();
  const handlesSubmit = useAppSelector(select.remoteConfig.showAutoFillProfilePage);
  const saveInput = useEventCallback(useSaveInput());

  // The phone's autofill can fill a name without its field ever having the cursor.
  useEffect(
    () =>
      subscribe({
        name: ['firstName', 'lastName'],
        formState: { values: true },
        callback({ values: { firstName, lastName } }) {
          if (firstName) saveInput('firstName', firstName);
          if (lastName) saveInput('lastName', lastName);
        },
      }),
    [subscribe, saveInput],
  );

  return (
    <>
      <FormWithContext
        inputs={customerInfoInputs(handlesSubmit)}
        tooltip={<PrivacyTooltip />}
        wrapperProps={QUANTUM_COMPONENT_ENCRYPT_PROPS}
        onBlur={saveInput}
      />
      <PhoneNumberLegalText />
    </>
  );
}
