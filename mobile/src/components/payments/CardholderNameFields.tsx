/*
 * Keeps the form state for a card holder's first and last name and draws the inputs for it. The
 * hook owns the form and hands out `control`, which the component needs to show the same values.
 * The joined name is read from the current values on request, without being validated first.
 */
import { FormBase } from '@corvane/ui-kit';
import { zodResolver } from '@hookform/resolvers/zod';
import { useState } from 'react';
import { type Control, useForm, useWatch } from 'react-hook-form';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { QUANTUM_COMPONENT_ENCRYPT_PROPS } from '../../theme/shared/privacy';
import {
  type CardholderName,
  cardholderNameInputs,
  constructNameOnCardFromNames,
  schemaCardholderName,
} from './cardFields';

/** FreedomPay's card form has no fields for the card holder's name, so the app shows them itself. */
export function useCardholderName() {
  const profile = useAppSelector(select.user.customerInfo);
  // The initializer runs on the first render only, so the rules keep the profile names known at
  // that moment, and the resolver and `isValid` share one schema.
  const [schema] = useState(() => schemaCardholderName(profile));
  const { control, getValues, setValue, trigger } = useForm<CardholderName>({
    resolver: zodResolver(schema),
    mode: 'all',
    defaultValues: { cardholderFirstName: '', cardholderLastName: '' },
  });
  const isValid = useWatch({ control, compute: (names) => schema.safeParse(names).success });

  return {
    control,
    isValid,
    readNameOnCard: () =>
      constructNameOnCardFromNames(getValues('cardholderFirstName'), getValues('cardholderLastName')),
    showProblems: () => void trigger(),
    /** Does nothing if one of the fields already has a value. */
    prefill(firstName: string, lastName: string) {
      if (Object.values(getValues()).some(Boolean)) return;
      // An empty name is set without validation, so that a missing name doesn't cause an error
      // before the customer has typed anything.
      setValue('cardholderFirstName', firstName, { shouldValidate: firstName !== '' });
      setValue('cardholderLastName', lastName, { shouldValidate: lastName !== '' });
    },
  };
}

export function CardholderNameFields({ control }: { control: Control<CardholderName> }) {
  const hasAutoFill = useAppSelector(select.remoteConfig.showAutoFillPayWithCreditCard);
  return (
    <FormBase
      control={control}
      inputs={cardholderNameInputs(hasAutoFill)}
      wrapperProps={QUANTUM_COMPONENT_ENCRYPT_PROPS}
    />
  );
}
