import {
  EInputTypes,
  type FormInputDescriptor,
  FormWithContext,
  Icon,
  type InputColors,
  Paragraph,
  PrimaryButton,
} from '@corvane/ui-kit';
import { createRef, useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { Page, Sample } from '../Sample';

const COLORS: InputColors = {
  placeholder: 'grey.6',
  error: 'error.main',
  disabledBorderColor: 'grey.4',
  disabledBackgroundColor: 'grey.1',
  disabledColor: 'grey.5',
};

const chained = (): Partial<FormInputDescriptor> => ({
  ref: createRef(),
  isSubmitHandle: true,
  blurOnSubmit: false,
  returnKeyType: 'next',
});

const INPUTS: (FormInputDescriptor | FormInputDescriptor[])[] = [
  { name: 'name', label: 'First name', placeholder: 'Enter first name', isRequired: true, ...chained() },
  { name: 'email', label: 'Email', defaultValue: 'alex@example.com', isDisabled: true, ...chained() },
  {
    name: 'phone',
    label: 'Mobile number',
    placeholder: 'Enter mobile number',
    keyboardType: 'phone-pad',
    maskInputType: 'cel-phone',
    isRequired: true,
    isTooltipRequired: true,
    helpText: 'We only text you about your order.',
    ...chained(),
  },
  { name: 'card', label: 'Gift card number', maskInputType: 'credit-card', maxLength: 19, ...chained() },
  { name: 'pin', label: 'PIN', maskInputType: 'credit-card', maxLength: 4, secureTextEntry: true, ...chained() },
  {
    name: 'birthday',
    label: 'Birthday',
    placeholder: 'MM/DD/YYYY',
    type: EInputTypes.DATEPICKER,
    dateFormat: 'MM/DD/YYYY',
    isRequired: true,
  },
  [
    {
      name: 'state',
      label: 'State',
      type: EInputTypes.DROPDOWN,
      dataset: ['Illinois', 'Indiana', 'Iowa'],
      isRequired: true,
      view: { flex: 3 },
    },
    { name: 'zip', label: 'Zip code', keyboardType: 'number-pad', maxLength: 5, view: { flex: 2 } },
  ],
];

export function FormPage() {
  const form = useForm({ mode: 'onTouched' });
  const [submitted, setSubmitted] = useState('');

  return (
    <Page>
      <FormProvider {...form}>
        <Sample title="FormWithContext and its FormBase, InputsRow and ControlledInput" style={{ gap: 0 }}>
          <FormWithContext
            inputs={INPUTS}
            colors={COLORS}
            isOptionalLabelNeeded
            tooltip={<Icon name="info" size={14} />}
          />
          <PrimaryButton
            text="Save"
            onPress={() => form.handleSubmit((values) => setSubmitted(JSON.stringify(values, null, 1)))()}
          />
          <Paragraph testID="submitted">{submitted}</Paragraph>
        </Sample>
      </FormProvider>
    </Page>
  );
}
