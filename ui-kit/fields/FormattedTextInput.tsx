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
  /** No side effects, because `maskInPlace` may call it several times per change. */
  format?: (typed: string) => string;
}

/** In larger letters, a phone number wouldn't fit into a field on a small phone. */
const LARGEST_SCALE = 2;

/** Safari on iPhones zooms in on a field with smaller text, and doesn't zoom out. */
const LEAST_SIZE_IN_BROWSERS = 16;

function enlarged(style: StyleProp<TextStyle>): TextStyle | undefined {
  const { fontSize = 0 } = StyleSheet.flatten(style) ?? {};
  return isBrowser && fontSize < LEAST_SIZE_IN_BROWSERS ? { fontSize: LEAST_SIZE_IN_BROWSERS } : undefined;
}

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

    // While a Japanese or Chinese keyboard composes a character, show the text as typed. Otherwise, it would be
    // inserted twice.
    setComposed(field.value);
    const finish = () => {
      maskInPlace(field, nativeEvent, format);
      setComposed(undefined);
    };
    field.addEventListener('compositionend', finish, { once: true });
  }

  return (
    <TextInput
      maxFontSizeMultiplier={LARGEST_SCALE}
      {...props}
      ref={input}
      style={[props.style, enlarged(props.style)]}
      value={composed ?? value}
      // `TextInput`'s `selectTextOnFocus` selects nothing after a tap on iPhones, and selects again after the first
      // letter on Android.
      onFocus={(event) => {
        onFocus?.(event);
        // A customer who only returns to the browser window wants to continue typing.
        if (selectTextOnFocus && value && value !== textLeftWithWindow.current) selectText(input.current, value);
      }}
      onBlur={(event) => {
        // If the customer leaves the whole browser window, the field stays the `activeElement`.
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
