import type { Control, FieldErrors, FieldValues } from 'react-hook-form';
import { Keyboard } from 'react-native';
import type { FormInputDescriptor } from '../fields/FormInputDescriptor';
import type { WrappedValueProps } from '../fields/wrapperRenderer';
import type { StylesOf } from '../styles/Style';
import { defineStyles, useThemed } from '../theme/useThemed';
import { ControlledInput, type ControlledInputProps } from './ControlledInput';
import { InputsRow } from './InputsRow';

/** The theme calls this component `BaseForm`. */
export enum EFormComponents {
  BaseForm = 'BaseForm',
}

const defaultStyles = defineStyles({
  pickerContainer: {
    borderWidth: 1,
    borderRadius: 2,
    height: 50,
    justifyContent: 'center',
    padding: 10,
    paddingLeft: 20,
    marginBottom: 23,
  },
  pickerContainerDisabled: { borderColor: 'grey.4', backgroundColor: 'grey.1' },
  pickerText: { fontSize: 16, font: 'primary.main', lineHeight: 24 },
  pickerTextDisabled: { color: 'grey.5' },
  pickerPlaceholder: { fontSize: 16, font: 'primary.main', lineHeight: 24 },
  pickerPlaceholderDisabled: { color: 'grey.5' },
  pickerErrorText: {},
  pickerErrorPlaceholder: {},
  pickerErrorContainer: { marginBottom: 6 },
});

type FormEntry = FormInputDescriptor | readonly FormInputDescriptor[];

type ForSingleFields = 'isOptionalLabelNeeded' | 'inputStyle' | 'errorStyle' | 'keepLabel' | 'tooltip';

/** What `FormWithContext` and `FormBase` share. */
export interface IFormWithContextProps extends Pick<ControlledInputProps, ForSingleFields | 'colors' | 'wrapperProps'> {
  /** A nested list is shown as one row. */
  inputs: readonly FormEntry[];
  /** Called when the customer leaves a text field or picks a date. */
  onBlur?(name: string, value: string): void;
}

export interface FormBaseProps<Values extends FieldValues = FieldValues, Output = Values>
  extends IFormWithContextProps,
    WrappedValueProps {
  control: Control<Values, unknown, Output>;
  errors?: FieldErrors<Values>;
  styles?: StylesOf<typeof defaultStyles>;
}

const isRow = (entry: FormEntry): entry is readonly FormInputDescriptor[] => Array.isArray(entry);

const takesCursor = (entry: FormEntry): entry is FormInputDescriptor =>
  !isRow(entry) && !entry.isDisabled && entry.type === undefined;

function focusFieldAfter(position: number, inputs: readonly FormEntry[]): void {
  const next = inputs.slice(position + 1).find(takesCursor);
  if (next) next.ref?.current?.focus();
  else Keyboard.dismiss();
}

/** Renders only the fields. The screen has the submit button. */
export function FormBase<Values extends FieldValues, Output>(ownProps: FormBaseProps<Values, Output>) {
  const [props, styles] = useThemed(EFormComponents.BaseForm, ownProps, defaultStyles);
  const { inputs, onBlur, control, errors, colors, wrapperProps, renderWrapperComponent, ...forSingleFields } = props;

  const handleOnBlur: ControlledInputProps['handleOnBlur'] = (name, value, onFieldBlur) => () => {
    onFieldBlur?.(name, value);
    onBlur?.(name, value);
  };

  const pickupDateStyles = {
    container: styles.pickerContainer,
    disabledContainer: styles.pickerContainerDisabled,
    errorContainer: styles.pickerErrorContainer,
    text: styles.pickerText,
    disabledText: styles.pickerTextDisabled,
    errorText: styles.pickerErrorText,
    placeholder: styles.pickerPlaceholder,
    disabledPlaceholder: styles.pickerPlaceholderDisabled,
    errorPlaceholder: styles.pickerErrorPlaceholder,
  };

  // A `name` in `inputs` can be any string.
  const form = { control, errors } as unknown as Pick<ControlledInputProps, 'control' | 'errors'>;
  const forEveryField = { ...form, handleOnBlur, colors, wrapperProps, renderWrapperComponent, pickupDateStyles };

  return inputs.map((entry, index) =>
    isRow(entry) ? (
      <InputsRow key={index} {...forEveryField} inputs={entry} />
    ) : (
      <ControlledInput
        key={entry.name}
        {...forEveryField}
        {...forSingleFields}
        input={entry}
        index={index}
        onSubmitEnd={() => focusFieldAfter(index, inputs)}
      />
    ),
  );
}
