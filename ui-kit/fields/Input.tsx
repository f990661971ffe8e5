import { withPlainDigits } from '@corvane/format';
import { useState } from 'react';
import type { TextInputProps } from 'react-native';
import type { AccessibilityPropsWithTestID } from '../accessibility/accessibilityProps';
import { definedOnly } from '../styles/definedOnly';
import type { AnyStyle, StylesOf } from '../styles/Style';
import type { ComponentThemeEntry } from '../theme/ThemeObject';
import { useColor, useComponent, useTransformConfigStyle } from '../theme/themeHooks';
import { defineStyles, useThemed } from '../theme/useThemed';
import { FormattedTextInput } from './FormattedTextInput';
import type { FormInputDescriptor, TextEntryOptions } from './FormInputDescriptor';
import { EInputComponents } from './inputEnums';
import { applyMask, isMaskFull, type MaskKind, obfuscateCardNumber } from './masks';
import { type InputColors, useInputColors } from './useInputColors';
import { defaultWrapperRenderer, type WrappedValueProps } from './wrapperRenderer';

const defaultStyles = defineStyles({
  input: {
    minHeight: 42,
    padding: 8,
    marginBottom: 23,
    borderWidth: 1,
    font: 'primary.main',
    fontSize: 16,
    color: 'common.black',
  },
  errorInput: { marginBottom: 6, borderColor: 'error.main' },
  disabledInput: { backgroundColor: 'grey.1', borderColor: 'grey.4', color: 'grey.5' },
});

const defaultFormats = new Map<TextInputProps['keyboardType'], typeof withPlainDigits>([
  ['number-pad', withPlainDigits],
  ['numeric', withPlainDigits],
  ['decimal-pad', withPlainDigits],
  ['phone-pad', withPlainDigits],
  ['numbers-and-punctuation', withPlainDigits],
]);

export interface InputProps
  extends TextEntryOptions,
    Pick<TextInputProps, 'selectTextOnFocus'>,
    WrappedValueProps,
    AccessibilityPropsWithTestID {
  input?: FormInputDescriptor;
  /** Passed to `onSubmitEnd`. */
  index?: number;
  value?: string;
  defaultValue?: string;
  onChange?: (text: string) => void;
  /** By default, fields with a number keyboard use `withPlainDigits`, which converts "٣" to "3". */
  format?: (typed: string) => string;
  onBlur?: () => void;
  onSubmitEnd?: (index?: number) => void;
  error?: string;
  errorId?: string;
  isDisabled?: boolean;
  isRequired?: boolean;
  colors?: InputColors;
  inputStyle?: AnyStyle;
  styles?: StylesOf<typeof defaultStyles>;
}

export function Input(ownProps: InputProps) {
  const base = useComponent<ComponentThemeEntry<InputProps>>(EInputComponents.BaseInput);
  const kind = useComponent<ComponentThemeEntry<InputProps>>(themeKeyOf(ownProps.maskInputType));
  // Leave out `undefined` props, which would override the theme's.
  const [themedProps, styles] = useThemed(EInputComponents.Input, definedOnly(ownProps), defaultStyles);
  const props: Omit<InputProps, 'styles'> = { ...base.baseProps, ...kind.baseProps, ...themedProps };
  const {
    input,
    index,
    value,
    defaultValue = '',
    onChange,
    format,
    onBlur,
    onSubmitEnd,
    error,
    errorId,
    isDisabled,
    isRequired,
    colors: ownColors,
    inputStyle,
    maskInputType,
    maskOptions,
    maxLength,
    renderWrapperComponent = defaultWrapperRenderer,
    wrapperProps,
    ...rest
  } = props;

  const kindStyles = useTransformConfigStyle(kind.baseStyles);
  const colors = useInputColors(ownColors);
  const placeholderColor = useColor(ownColors?.placeholder ?? 'grey.6');
  const [isFocused, setIsFocused] = useState(false);
  const [typedText, setTypedText] = useState<string>();

  const masked = (text: string) =>
    maskInputType ? applyMask(text, maskInputType, maskOptions).slice(0, maxLength) : text;
  const text = masked(value ?? defaultValue);
  const toPlain = format ?? defaultFormats.get(props.keyboardType);
  const isWhole = (number: string) =>
    maskInputType !== undefined && isMaskFull(number, maskInputType, maskOptions, maxLength);
  const isFull = isWhole(text);
  // The customer typed this text and can see it, and may want to correct one digit.
  const isCorrectable = !rest.secureTextEntry && text === typedText;
  const formatTyped = (typed: string) => {
    const newText = masked(toPlain ? toPlain(typed) : typed);
    const insertion = isFull ? findInsertion(text, typed) : undefined;
    if (!insertion) return newText;
    const inserted = masked(insertion.text);
    const isNewNumber = isWhole(inserted) && !insertion.isAmbiguous;
    if (isNewNumber) return inserted;
    // A phone field keeps extra digits, so that the form can show an error. Other full fields ignore them.
    return maskInputType === 'cel-phone' ? newText : text;
  };
  const disabledColors = {
    borderColor: colors.disabledBorderColor,
    backgroundColor: colors.disabledBackgroundColor,
    color: colors.disabledColor,
  };

  const field = (
    <FormattedTextInput
      ref={input?.ref}
      {...{ 'aria-invalid': Boolean(error), 'aria-required': isRequired, 'aria-describedby': errorId }}
      accessibilityHint={error || undefined}
      // Select a complete number, so that typing replaces it, unless the customer may want to correct a digit.
      selectTextOnFocus={isFull && !isCorrectable}
      {...rest}
      value={maskOptions?.obfuscated && !isFocused ? obfuscateCardNumber(text) : text}
      // Set no `maxLength` with a mask, or a pasted string would be cut before the mask extracts its digits.
      maxLength={maskInputType ? undefined : maxLength}
      editable={!isDisabled}
      blurOnSubmit={input?.blurOnSubmit}
      numberOfLines={input?.numberOfLines}
      placeholderTextColor={placeholderColor}
      format={maskInputType || toPlain ? formatTyped : undefined}
      onChangeText={(typed) => {
        const mayComeFromAutofill = !text;
        // A number that was filled in automatically should be selected at the next focus.
        setTypedText(mayComeFromAutofill ? '' : typed);
        onChange?.(typed);
      }}
      onFocus={() => setIsFocused(true)}
      onBlur={() => {
        setIsFocused(false);
        onBlur?.();
      }}
      onSubmitEditing={() => input?.isSubmitHandle && onSubmitEnd?.(index)}
      style={[
        styles.input,
        kindStyles.input,
        inputStyle,
        error ? [styles.errorInput, definedOnly({ borderColor: colors.error })] : undefined,
        isDisabled && [styles.disabledInput, definedOnly(disabledColors)],
      ]}
    />
  );
  return renderWrapperComponent({ children: field, wrapperProps });
}

/** Finds the text that was inserted, such as "89" if "123" became "12893". */
function findInsertion(oldText: string, newText: string) {
  if (newText.length <= oldText.length) return undefined;
  const canBeginAt = (place: number) =>
    newText.startsWith(oldText.slice(0, place)) && newText.endsWith(oldText.slice(place));
  const start = [oldText.length, 0, ...[...oldText].keys()].find(canBeginAt);
  if (start === undefined) return undefined;
  // If "123" became "128923", the new part may be 1[289]23 or 12[892]3.
  const isAmbiguous = start !== 0 && start !== oldText.length && canBeginAt(start + 1);
  return { text: newText.slice(start, start + newText.length - oldText.length), isAmbiguous };
}

function themeKeyOf(mask?: MaskKind): EInputComponents {
  if (!mask) return EInputComponents.BaseInput;
  return mask === 'credit-card' ? EInputComponents.MaskedNumber : EInputComponents.MaskedBase;
}
