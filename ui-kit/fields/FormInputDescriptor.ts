import type { RefObject } from 'react';
import type { TextInput, TextInputProps, TextProps } from 'react-native';
import type { EInputTypes } from './inputEnums';
import type { MaskKind, MaskOptions } from './masks';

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

export interface FormInputDescriptor extends TextEntryOptions {
  /** The field's path in the form state; unique within a form. */
  name: string;
  /** A text field if missing or `false`. */
  type?: EInputTypes | false;
  label?: string;
  isRequired?: boolean;
  isDisabled?: boolean;
  defaultValue?: string;
  /** The choices of a drop-down. */
  dataset?: readonly string[];
  /** Called with the new text of a text field or drop-down. Return `false` to reject it. */
  shouldUpdateValue?: (text: string) => unknown;
  helpText?: string;
  /** A message below the field. The theme's `showInfoMessagePredicate` decides which fields show theirs. */
  emailInfoMessage?: string;
  /** Shows the form's `tooltip` beside the label, except for date fields and fields in a row. */
  isTooltipRequired?: boolean;
  /** Such as "MM/DD/YYYY". Begin with month and day, because the date picker reads them in this order. */
  dateFormat?: string;
  /** Has no effect. */
  shouldIgnoreUtc?: boolean;
  /** Shows "optional" in the label of a date field that isn't required. */
  isLabelNeeded?: boolean;
  /** Without a `ref`, the return key of the previous field can't move the focus here. */
  ref?: RefObject<TextInput | null>;
  /** The field's share of the width in a row. */
  view?: { flex?: number };
  /** The return key calls `onSubmitEnd`, which moves the focus to the next text field. */
  isSubmitHandle?: boolean;
  blurOnSubmit?: boolean;
  /** Has no effect. */
  ellipsizeMode?: TextProps['ellipsizeMode'];
  numberOfLines?: number;
}
