import { useId } from 'react';
import { type Control, type FieldError, type FieldErrors, get, useController } from 'react-hook-form';
import { View } from 'react-native';
import { Text } from '../elements/Text';
import type { FormInputDescriptor } from '../fields/FormInputDescriptor';
import { EInputComponents, EInputTypes } from '../fields/inputEnums';
import { LabeledInput, type LabeledInputProps } from '../fields/LabeledInput';
import { DEFAULT_PICKUP_DATE_FORMAT, PickupDate, type PickupDateProps } from '../fields/PickupDate';
import { useInputColors } from '../fields/useInputColors';
import { definedOnly } from '../styles/definedOnly';
import type { AnyStyle, StylesOf } from '../styles/Style';
import type { ThemeStyles } from '../theme/ThemeObject';
import { defineStyles, useThemed, useThemedStyles } from '../theme/useThemed';
import { ParagraphHint } from '../typography/variants';

const defaultStyles = defineStyles({
  wrapper: {},
  input: {},
  errorMessage: { font: 'primary.main', fontSize: 12, color: 'error.main', marginBottom: 20, marginTop: 3 },
  infoMessage: { marginBottom: 20, color: 'common.black' },
  helpMessage: { font: 'primary.main', color: 'grey.6', fontSize: 14, marginBottom: 18, marginTop: -12 },
});

export { defaultStyles as controlledInputDefaultStyles };

export function useControlledInputBaseStyles(baseStyles?: ThemeStyles) {
  return useThemedStyles(defaultStyles, baseStyles);
}

type PassedOn =
  | 'index'
  | 'onSubmitEnd'
  | 'keepLabel'
  | 'isOptionalLabelNeeded'
  | 'isDefaultLabel'
  | 'tooltip'
  | 'colors'
  | 'wrapperProps'
  | 'renderWrapperComponent';

export interface ControlledInputProps extends Pick<LabeledInputProps, PassedOn> {
  input: FormInputDescriptor;
  /** By default, that of the `FormProvider` around the field. */
  control?: Control;
  errors?: FieldErrors;
  /** Returns the blur handler, which must call `onFieldBlur` for react-hook-form's validation. */
  handleOnBlur: (name: string, value: string, onFieldBlur?: (name: string, value: string) => void) => () => void;
  showInfoMessagePredicate?: (input: FormInputDescriptor) => boolean;
  defaultPickupDateFormat?: string;
  pickupDateStyles?: PickupDateProps['styles'];
  style?: AnyStyle;
  inputStyle?: AnyStyle;
  errorStyle?: AnyStyle;
  styles?: StylesOf<typeof defaultStyles>;
}

/** Includes the field's label, help text and error. */
export function ControlledInput(props: ControlledInputProps) {
  return <BoundField key={props.input.name} {...props} />;
}

function BoundField(ownProps: ControlledInputProps) {
  // react-hook-form mutates its `errors` object, so memoised code wouldn't notice a change.
  'use no memo';
  const [props, styles] = useThemed(EInputComponents.ControlledInput, ownProps, defaultStyles);
  const { input, control, errors, handleOnBlur, showInfoMessagePredicate, style, inputStyle, errorStyle, ...others } =
    props;
  const { defaultPickupDateFormat = DEFAULT_PICKUP_DATE_FORMAT, pickupDateStyles, ...passedOn } = others;
  const { name, label, placeholder, isRequired, isDisabled, defaultValue = '' } = input;

  const colors = useInputColors(props.colors);
  const { field, fieldState } = useController({
    name,
    control,
    defaultValue,
    rules: { required: isRequired && 'Required' },
  });
  const errorEntry: FieldError | undefined = fieldState.error ?? get(errors, name);
  const error = errorEntry?.message ?? '';
  const value = String(field.value ?? '');
  const errorId = useId();
  const shared = { label, placeholder, isRequired, isDisabled, defaultValue, value, error };
  const described = { errorId: errorEntry ? errorId : undefined };

  return (
    <View style={[styles.wrapper, style]}>
      {input.type === EInputTypes.DATEPICKER ? (
        <PickupDate
          {...shared}
          {...described}
          dateFormat={input.dateFormat ?? defaultPickupDateFormat}
          isLabelNeeded={input.isLabelNeeded}
          onChange={field.onChange}
          saveValue={(text) => handleOnBlur(name, text)()}
          colors={props.colors}
          wrapperProps={props.wrapperProps}
          renderWrapperComponent={props.renderWrapperComponent}
          styles={pickupDateStyles}
        />
      ) : (
        <LabeledInput
          {...passedOn}
          {...shared}
          {...described}
          {...entryOptions(input)}
          input={input}
          onChange={(text) => input.shouldUpdateValue?.(text) !== false && field.onChange(text)}
          onBlur={handleOnBlur(name, value, field.onBlur)}
          inputStyle={[styles.input, inputStyle]}
        />
      )}
      {input.helpText ? (
        <ParagraphHint style={[styles.helpMessage, { marginTop: errorEntry ? 3 : -12 }]}>
          {input.helpText}
        </ParagraphHint>
      ) : null}
      {input.emailInfoMessage && showInfoMessagePredicate?.(input) ? (
        <ParagraphHint style={styles.infoMessage}>{input.emailInfoMessage}</ParagraphHint>
      ) : null}
      {errorEntry && (
        <Text
          id={errorId}
          role="alert"
          testID={`${error} - errorMessage`}
          style={[styles.errorMessage, errorStyle, definedOnly({ color: colors.error })]}
        >
          {error}
        </Text>
      )}
    </View>
  );
}

function entryOptions(input: FormInputDescriptor): LabeledInputProps {
  return {
    type: input.type,
    dataset: input.dataset,
    isTooltipRequired: input.isTooltipRequired,
    keyboardType: input.keyboardType,
    returnKeyType: input.returnKeyType,
    selectionColor: input.selectionColor,
    autoCorrect: input.autoCorrect ?? true,
    autoFocus: input.autoFocus,
    autoCapitalize: input.autoCapitalize,
    autoComplete: input.autoComplete,
    textContentType: input.textContentType,
    secureTextEntry: input.secureTextEntry,
    maxLength: input.maxLength,
    maskInputType: input.maskInputType,
    maskOptions: input.maskOptions,
  };
}
