import { useEffect, useRef } from 'react';
import { type GestureResponderEvent, type TextInput, View, type ViewProps } from 'react-native';
import { SKIPPED_BY_KEYBOARD } from '../accessibility/skippedByKeyboard';
import { BaseButton } from '../buttons/namedButtons';
import { LARGEST_SCALE_IN_SMALL_SPACES, Text } from '../elements/Text';
import { Touchable } from '../elements/Touchable';
import { FormattedTextInput } from '../fields/FormattedTextInput';
import { openKeyboard } from '../fields/openKeyboard';
import { definedOnly } from '../styles/definedOnly';
import type { StylesOf } from '../styles/Style';
import { useColor } from '../theme/themeHooks';
import { useThemed } from '../theme/useThemed';
import type { TipOption } from './TipOption';
import { customTipStyles } from './tipStyles';
import { useCustomTipAmount } from './useCustomTipAmount';

export enum ETipCustomComponents {
  TipCustom = 'TipCustom',
}

export interface TipCustomProps<Option extends TipOption = TipOption> extends Omit<ViewProps, 'children'> {
  tip: Option;
  isSelected?: boolean;
  /**
   * Called when the customer selects this option, changes the amount, or leaves the field with this option selected.
   */
  onSetTip?: (tip: Option) => void;
  /** The empty field's placeholder. `onSetTip` then gets no amount, so the caller must use this one. */
  defaultCustomTipAmount?: number | string;
  styles?: StylesOf<typeof customTipStyles>;
}

// Lets the field shrink. `outlineWidth: 0` hides the browser's focus outline, which would cover the first digit.
const FIT_CELL = { flexShrink: 1, minWidth: 0, width: 64, outlineStyle: 'solid', outlineWidth: 0 } as const;

/** A radio button for a tip whose amount the customer types in a field. */
export function TipCustom<Option extends TipOption>(ownProps: TipCustomProps<Option>) {
  const [props, styles] = useThemed(ETipCustomComponents.TipCustom, ownProps, customTipStyles);
  const { tip, isSelected = false, onSetTip, defaultCustomTipAmount, style, ...rest } = props;
  const { text: label = '', currency = '' } = tip;
  const hint = String(defaultCustomTipAmount ?? '0.00');
  const emptyAmount = defaultCustomTipAmount === undefined ? 0 : undefined;
  const white = useColor('common.white');
  const grey = useColor('grey.6');
  const { text, format, type, commit } = useCustomTipAmount({
    tip,
    isSelected,
    onCommit: (amount) => onSetTip?.({ ...tip, amount: amount ?? emptyAmount }),
  });

  const field = useRef<TextInput>(null);
  const focusTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(focusTimer.current), []);
  // Leave the field with another tip. On iPhones, the keyboard would stay open, and typing would select this tip again.
  useEffect(() => {
    if (!isSelected) field.current?.blur();
  }, [isSelected]);

  function select({ target }: GestureResponderEvent) {
    // In browsers, a click in the field also reaches the `Touchable` around it.
    if (target === field.current) return;
    // Keep a selected tip, or the amount that the customer has typed could get lost.
    if (!isSelected) onSetTip?.(tip);
    // Wait for the next render, because the field is hidden until then.
    focusTimer.current = setTimeout(() => openKeyboard(field.current));
  }

  const selectedLook = [
    definedOnly({ backgroundColor: styles.activeTipBackground.backgroundColor }),
    styles.customTipSelected,
  ];

  return (
    <View {...rest} style={[styles.tipCustomContainer, isSelected && selectedLook, styles.customTip, style]}>
      <BaseButton
        role="radio"
        aria-checked={isSelected}
        text={label}
        numberOfLines={1}
        testID={`tipTextField:${isSelected} - ${label}`}
        onPress={select}
        style={isSelected ? styles.selectedButton : styles.button}
        textStyle={[styles.text, isSelected && [{ color: white }, styles.textSmall]]}
      />
      <Touchable
        {...SKIPPED_BY_KEYBOARD}
        activeOpacity={1}
        onPress={select}
        style={[styles.moneyInputContainer, isSelected ? { backgroundColor: white } : { display: 'none' }]}
      >
        <Text testID={currency} style={styles.currencyText}>
          {isSelected ? currency : ''}
        </Text>
        <FormattedTextInput
          ref={field}
          accessibilityLabel={label}
          keyboardType="decimal-pad"
          maxFontSizeMultiplier={LARGEST_SCALE_IN_SMALL_SPACES}
          returnKeyType="done"
          selectTextOnFocus
          testID={`customTipInput:${isSelected} - ${text || hint}`}
          value={text}
          placeholder={hint}
          placeholderTextColor={grey}
          format={format}
          onChangeText={type}
          onBlur={commit}
          style={[FIT_CELL, styles.inputText]}
        />
      </Touchable>
    </View>
  );
}
