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
  /** Makes the text that the field takes out of the typed one. */
  format?: (typed: string) => string;
}

/** An iPhone's browser zooms into a field with smaller text, and stays there. */
const LEAST_SIZE_IN_BROWSERS = 16;

function enlarged(style: StyleProp<TextStyle>): TextStyle | undefined {
  const { fontSize = 0 } = StyleSheet.flatten(style) ?? {};
  return isBrowser && fontSize < LEAST_SIZE_IN_BROWSERS ? { fontSize: LEAST_SIZE_IN_BROWSERS } : undefined;
}

/**
 * A text field that rewrites what is typed. In a browser, its cursor stays behind the same character. Its `selectTextOnFocus`
 * works on every phone.
 */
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

    // Whatever replaces a text that a Japanese or Chinese keyboard is still composing is typed again by its next key.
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
      onFocus={(event) => {
        onFocus?.(event);
        // Whoever comes back to a browser's window goes on where they were.
        if (selectTextOnFocus && value && value !== textLeftWithWindow.current) selectText(input.current, value);
      }}
      onBlur={(event) => {
        // A field that loses the focus with its window is still the document's active element.
        textLeftWithWindow.current = isBrowser && Object.is(document.activeElement, event.target) ? value : undefined;
        onBlur?.(event);
      }}
      onChange={isBrowser && format !== asTyped ? changeInPlace : undefined}
      onChangeText={(typed) => onChangeText?.(format(typed))}
    />
  );
}

const asTyped = (typed: string) => typed;
