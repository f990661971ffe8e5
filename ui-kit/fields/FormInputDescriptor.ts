import type { RefObject } from 'react';
import type { TextInput, TextInputProps, TextProps } from 'react-native';
import type { EInputTypes } from './inputEnums';
import type { MaskKind, MaskOptions } from './masks';

/** The options of a field in which the customer types. */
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

/** The settings from which a form renders one field. */
export interface FormInputDescriptor extends TextEntryOptions {
  /** The field's path in the form state; unique within a form. */
  name: string;
  /**
   * The kind of the field. `undefined` means a text field. `false` means a text field that the return key of the
   * previous field skips.
   */
  type?: EInputTypes | false;
  label?: string;
  isRequired?: boolean;
  isDisabled?: boolean;
  defaultValue?: string;
  /** The choices of a drop-down. */
  dataset?: readonly string[];
  /** Called with the new text when the customer changes a text field. Return `false` to reject the change. */
  shouldUpdateValue?: (text: string) => unknown;
  helpText?: string;
  /** A message below the field, shown if the theme's `showInfoMessagePredicate` returns true for this field. */
  emailInfoMessage?: string;
  /** Shows the form's `tooltip` prop beside the label. */
  isTooltipRequired?: boolean;
  /** Date fields: the pattern of the value, such as "MM/DD/YYYY". */
  dateFormat?: string;
  /** Has no effect. A date field always returns the day that the customer has picked. */
  shouldIgnoreUtc?: boolean;
  /** Date fields: shows "optional" in the label if the field isn't required. */
  isLabelNeeded?: boolean;
  /** The text field's ref. Without it, the return key of the previous field can't move the focus to this field. */
  ref?: RefObject<TextInput | null>;
  /** The field's share of the width in a row. */
  view?: { flex?: number };
  /** In a form, the return key moves the focus to the next text field, or closes the keyboard if there is none. */
  isSubmitHandle?: boolean;
  blurOnSubmit?: boolean;
  ellipsizeMode?: TextProps['ellipsizeMode'];
  numberOfLines?: number;
}
