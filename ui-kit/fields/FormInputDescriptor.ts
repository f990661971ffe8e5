import type { RefObject } from 'react';
import type { TextInput, TextInputProps, TextProps } from 'react-native';
import type { EInputTypes } from './inputEnums';
import type { MaskKind, MaskOptions } from './masks';

/** How a text field takes its text. */
export interface TextEntryOptions
  extends Pick<
    TextInputProps,
    | 'placeholder'
    | 'keyboardType'
    | 'returnKeyType'
    | 'autoCorrect'
    | 'autoFocus'
    | 'autoCapitalize'
    | 'autoComplete'
    | 'textContentType'
    | 'selectionColor'
    | 'secureTextEntry'
    | 'maxLength'
  > {
  maskInputType?: MaskKind;
  maskOptions?: MaskOptions;
}

/** One field of a form. */
export interface FormInputDescriptor extends TextEntryOptions {
  /** The field's path in the form state; unique within a form. */
  name: string;
  /** Absent: a text field. `false` also draws one, but the return key passes it by. */
  type?: EInputTypes | false;
  label?: string;
  isRequired?: boolean;
  isDisabled?: boolean;
  defaultValue?: string;
  /** The choices of a drop-down. */
  dataset?: readonly string[];
  /** Asked before each typed change; exactly `false` refuses it. */
  shouldUpdateValue?: (text: string) => unknown;
  helpText?: string;
  /** Shown when the theme's `showInfoMessagePredicate` says so. */
  emailInfoMessage?: string;
  /** Shows the form's `tooltip` in this field's label. */
  isTooltipRequired?: boolean;
  /** Date fields: the pattern of the stored and shown text. */
  dateFormat?: string;
  /** Changes nothing: a date field without a time zone always writes the day that the customer saw. */
  shouldIgnoreUtc?: boolean;
  /** Date fields: marks the field as optional when it is not required. */
  isLabelNeeded?: boolean;
  /** Through it the return key of the field before moves the cursor here. */
  ref?: RefObject<TextInput | null>;
  /** Inside a row: the field's share of the width. */
  view?: { flex?: number };
  /** The return key moves on to the next field. */
  isSubmitHandle?: boolean;
  blurOnSubmit?: boolean;
  ellipsizeMode?: TextProps['ellipsizeMode'];
  numberOfLines?: number;
}
