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
  /** The kind of field, such as a date field. If `type` is missing or `false`, the form shows a text field. */
  type?: EInputTypes | false;
  label?: string;
  isRequired?: boolean;
  isDisabled?: boolean;
  defaultValue?: string;
  /** The choices of a drop-down. */
  dataset?: readonly string[];
  /**
   * Called with the new text when the customer changes a text field or a drop-down. Return `false` to reject the
   * change.
   */
  shouldUpdateValue?: (text: string) => unknown;
  helpText?: string;
  /**
   * A message below a field, usually the email field. The theme's `showInfoMessagePredicate` decides which fields show
   * their message.
   */
  emailInfoMessage?: string;
  /** Shows the form's `tooltip` prop beside the label. Has no effect for date fields and for fields in a row. */
  isTooltipRequired?: boolean;
  /**
   * The format of a date field, such as "MM/DD/YYYY". Begin with month and day, because the date picker reads the value
   * in this order.
   */
  dateFormat?: string;
  /**
   * Has no effect, because forms never convert dates to UTC. Kept, because it is part of the public API of `ui-kit`.
   */
  shouldIgnoreUtc?: boolean;
  /** Shows "optional" in the label if the field isn't required. Only works for date fields. */
  isLabelNeeded?: boolean;
  /** The text field's ref. Without it, the return key of the previous field can't move the focus to this field. */
  ref?: RefObject<TextInput | null>;
  /** The field's share of the width in a row. */
  view?: { flex?: number };
  /**
   * If true, the return key calls the field's `onSubmitEnd`. Forms use this to move the focus to the next text field.
   */
  isSubmitHandle?: boolean;
  blurOnSubmit?: boolean;
  /** Has no effect, but is part of the public API of `ui-kit`. */
  ellipsizeMode?: TextProps['ellipsizeMode'];
  numberOfLines?: number;
}
