/*
 * Collects a gift card's nickname, number and PIN and passes them to the caller after validation.
 * The input descriptors tell `FormBase` what to draw, and the schema checks the values, so an
 * input's `name` must match a key of the schema. The caller draws the buttons through `children`
 * and starts the submission with the `handleSubmit` it receives there.
 */
import { useHideInAppSwitcher } from '@corvane/platform';
import { FormBase, type FormInputDescriptor } from '@corvane/ui-kit';
import { zodResolver } from '@hookform/resolvers/zod';
import type { ReactNode } from 'react';
import { useForm, useFormState } from 'react-hook-form';
import { z } from 'zod';
import { t } from '../../locales/t';
import { QUANTUM_COMPONENT_ENCRYPT_PROPS } from '../../theme/shared/privacy';
import { nicknameRule } from './cardFields';

/** Sixteen digits and three spaces. */
const NUMBER_LENGTH = 19;
const PIN_LENGTH = 4;

/**
 * The number is checked with its spaces: 16 digits and 3 spaces pass, but the same 16 digits alone
 * fail. These two rules check the length and not the kind of characters.
 */
const schema = z.object({
  nickname: nicknameRule(t('account.giftCardNicknameErr')),
  cardNumber: z.string().length(NUMBER_LENGTH, t('account.giftCardNumErr')),
  pin: z.string().length(PIN_LENGTH, t('account.giftCardPinErr')),
});

export type GiftCardFormValues = z.infer<typeof schema>;

const digits = { keyboardType: 'number-pad', maskInputType: 'credit-card', isRequired: true } as const;

const nicknameInput = {
  name: 'nickname',
  label: t('account.giftCardNickname'),
  placeholder: t('account.giftCardNicknamePlaceholder'),
};

const cardInputs: FormInputDescriptor[] = [
  {
    ...digits,
    name: 'cardNumber',
    label: t('account.giftCardNumber'),
    placeholder: t('account.giftCardNumberPlaceholder'),
    maxLength: NUMBER_LENGTH,
  },
  {
    ...digits,
    name: 'pin',
    label: t('account.personalIdentificationNumber'),
    placeholder: t('account.personalIdentificationNumberPlaceholder'),
    maxLength: PIN_LENGTH,
    secureTextEntry: true,
    // Tests the whole new text, so "12a" is refused. The empty text matches, so the PIN can be
    // cleared.
    shouldUpdateValue: (text) => /^\d*$/.test(text),
  },
];

type Props = {
  /**
   * Hides the field, but the schema still checks `nickname`, and `onSubmit` still receives it with
   * its default, an empty string.
   */
  skipGiftCardNameInput?: boolean;
  /** `cardNumber` contains no spaces. */
  onSubmit: (values: GiftCardFormValues) => unknown;
  /**
   * Runs on each attempt before the validation, so also if `onSubmit` isn't called afterwards.
   */
  formWillSubmit?: () => void;
  /** Renders the form's buttons. */
  children: (form: { handleSubmit: () => void; isValid: boolean }) => ReactNode;
};

export function AddGiftCardForm({ skipGiftCardNameInput, onSubmit, formWillSubmit, children }: Props) {
  // The mode "all" validates on blur and on each change, so errors can appear before a submission.
  // Empty strings as defaults let the schema report its own messages instead of a missing value.
  const { control, handleSubmit } = useForm<GiftCardFormValues>({
    resolver: zodResolver(schema),
    mode: 'all',
    defaultValues: { nickname: '', cardNumber: '', pin: '' },
  });
  useHideInAppSwitcher();
  const { isValid } = useFormState({ control });

  function submit() {
    formWillSubmit?.();
    // `handleSubmit` returns a function, hence the second call. It calls `onSubmit` only with
    // values that pass the schema, and the spaces are removed after that check: 19 characters
    // become 16.
    void handleSubmit((values) => onSubmit({ ...values, cardNumber: values.cardNumber.replaceAll(' ', '') }))();
  }

  return (
    <>
      <FormBase
        control={control}
        inputs={skipGiftCardNameInput ? cardInputs : [nicknameInput, ...cardInputs]}
        isOptionalLabelNeeded
        wrapperProps={QUANTUM_COMPONENT_ENCRYPT_PROPS}
      />
      {children({ handleSubmit: submit, isValid })}
    </>
  );
}
