import { isBrowser } from '@corvane/platform';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputChangeEvent,
  type TextInputProps,
  type TextStyle,
} from 'react-native';
import { maskInPlace } from './maskInPlace';
import { selectText } from './selectText';

export interface FormattedTextInputProps extends TextInputProps {
  ref?: Ref<TextInput>;
  /**
   * Returns the formatted text. Must not have side effects, because `maskInPlace` may call it several times per change.
   */
  format?: (typed: string) => string;
}

/**
 * The smallest font size in browsers. Safari on iPhones zooms in on a field with smaller text, and doesn't zoom out.
 */
const LEAST_SIZE_IN_BROWSERS = 16;

function enlarged(style: StyleProp<TextStyle>): TextStyle | undefined {
  const { fontSize = 0 } = StyleSheet.flatten(style) ?? {};
  return isBrowser && fontSize < LEAST_SIZE_IN_BROWSERS ? { fontSize: LEAST_SIZE_IN_BROWSERS } : undefined;
}

/** A `TextInput` that can format the text while the customer types. */
export function FormattedTextInput(allProps: FormattedTextInputProps) {
  const { ref, format = asTyped, value, onChangeText, onFocus, onBlur, selectTextOnFocus, ...props } = allProps;
  const input = useRef<TextInput>(null);
  useImperativeHandle<TextInput | null, TextInput | null>(ref, () => input.current, []);
  const [composed, setComposed] = useState<string>();
  const textLeftWithWindow = useRef<string>(undefined);

  function changeInPlace({ target, nativeEvent }: TextInputChangeEvent) {
    const field: unknown = target;
    if (!(field instanceof HTMLInputElement)) return;
    if (!(nativeEvent instanceof InputEvent && nativeEvent.isComposing)) return maskInPlace(field, nativeEvent, format);

    // Show the text as typed while a Japanese or Chinese keyboard composes a character. Otherwise, the keyboard would
    // insert the composed text a second time.
    setComposed(field.value);
    const finish = () => {
      maskInPlace(field, nativeEvent, format);
      setComposed(undefined);
    };
    field.addEventListener('compositionend', finish, { once: true });
  }

  return (
    <TextInput
      {...props}
      ref={input}
      style={[props.style, enlarged(props.style)]}
      value={composed ?? value}
      // Select the text here, because `TextInput`'s `selectTextOnFocus` has bugs. On iPhones, it selects nothing after
      // a tap. Android selects the text again after the first letter, so the second letter would replace it.
      onFocus={(event) => {
        onFocus?.(event);
        // Don't select the text if the customer only returns to the browser window, so that they can continue to type.
        if (selectTextOnFocus && value && value !== textLeftWithWindow.current) selectText(input.current, value);
      }}
      onBlur={(event) => {
        // Check whether the customer has left the whole browser window. In this case, the field stays the
        // `activeElement`.
        const hasLeftWindow = isBrowser && Object.is(document.activeElement, event.target);
        textLeftWithWindow.current = hasLeftWindow ? value : undefined;
        onBlur?.(event);
      }}
      onChange={isBrowser && format !== asTyped ? changeInPlace : undefined}
      onChangeText={(typed) => onChangeText?.(format(typed))}
    />
  );
}

const asTyped = (typed: string) => typed;
