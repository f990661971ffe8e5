import { isBrowser } from '@corvane/platform';
import { useState } from 'react';
import { View } from 'react-native';
import type { AccessibilityPropsWithTestID } from '../accessibility/accessibilityProps';
import { Text } from '../elements/Text';
import { Icon } from '../icon/Icon';
import { definedOnly } from '../styles/definedOnly';
import type { StylesOf } from '../styles/Style';
import { defineStyles, useThemed } from '../theme/useThemed';
import { EInputComponents } from './inputEnums';
import { OptionPicker } from './pickers/OptionPicker';
import { PickerTouchable } from './pickers/PickerTouchable';
import { type InputColors, useInputColors } from './useInputColors';

const DEFAULT_DROPDOWN_ICON_SIZE = 11;

const defaultStyles = defineStyles({
  wrapper: {},
  input: { borderWidth: 1, padding: 8, paddingRight: 44, marginBottom: 23, minHeight: 42, justifyContent: 'center' },
  arrowDown: { position: 'absolute', right: 20, top: '70%' },
  value: { fontSize: 16, font: 'primary.main', lineHeight: 24 },
  errorInput: { marginBottom: 6 },
  disabledInput: {},
  disabledValue: {},
});

// In browsers, the percentage in `arrowDown.top` would place the arrow too low.
const centredInBrowser = isBrowser && ({ top: 'auto' } as const);

export interface DropdownProps extends AccessibilityPropsWithTestID {
  value?: string;
  dataset?: readonly string[];
  onChange?: (choice: string) => void;
  /** The title of the sheet with the options. */
  title?: string;
  error?: unknown;
  errorId?: string;
  isDisabled?: boolean;
  colors?: InputColors;
  iconSize?: number;
  styles?: StylesOf<typeof defaultStyles>;
}

export function Dropdown(ownProps: DropdownProps) {
  const [props, styles] = useThemed(EInputComponents.Dropdown, ownProps, defaultStyles);
  const { value, dataset = [], onChange, title, error, isDisabled, iconSize = DEFAULT_DROPDOWN_ICON_SIZE } = props;
  const colors = useInputColors(props.colors);
  const [isOpen, setIsOpen] = useState(false);
  const disabledBox = { borderColor: colors.disabledBorderColor, backgroundColor: colors.disabledBackgroundColor };

  function pick(choice: string) {
    setIsOpen(false);
    onChange?.(choice);
  }

  return (
    <>
      <PickerTouchable
        label={props.accessibilityLabel ?? title}
        value={value}
        isOpen={isOpen}
        errorId={props.errorId}
        testID={props.testID}
        disabled={isDisabled}
        onPress={() => setIsOpen(true)}
        style={styles.wrapper}
      >
        <View
          testID="dropdownBox"
          style={[
            styles.input,
            Boolean(error) && [styles.errorInput, definedOnly({ borderColor: colors.error })],
            isDisabled && [styles.disabledInput, definedOnly(disabledBox)],
          ]}
        >
          <Icon
            name="expand_more"
            size={iconSize}
            color={isDisabled ? colors.disabledColor : undefined}
            style={[styles.arrowDown, centredInBrowser]}
          />
          <Text
            numberOfLines={1}
            style={[styles.value, isDisabled && [styles.disabledValue, definedOnly({ color: colors.disabledColor })]]}
          >
            {value}
          </Text>
        </View>
      </PickerTouchable>
      {isOpen && (
        <OptionPicker title={title} options={dataset} value={value} onPick={pick} onCancel={() => setIsOpen(false)} />
      )}
    </>
  );
}
