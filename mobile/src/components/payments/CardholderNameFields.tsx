import { FormBase } from '@corvane/ui-kit';
import { zodResolver } from '@hookform/resolvers/zod';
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

/** The state of the two name fields, which FreedomPay's form does not have. */
export function useCardholderName() {
  const { control, getValues, setValue } = useForm<CardholderName>({
    resolver: zodResolver(schemaCardholderName),
    mode: 'all',
    defaultValues: { cardholderFirstName: '', cardholderLastName: '' },
  });
  const isValid = useWatch({ control, compute: (names) => schemaCardholderName.safeParse(names).success });

  return {
    control,
    isValid,
    readNameOnCard: () =>
      constructNameOnCardFromNames(getValues('cardholderFirstName'), getValues('cardholderLastName')),
    /** Never overwrites what the customer has typed. */
    prefill(firstName: string, lastName: string) {
      if (Object.values(getValues()).some(Boolean)) return;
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
