/*
 * Shows a themed text field for an address search inside a flexible container. The caller owns the
 * state: it passes inputValue and focused, and learns about typing, focus, blur and submitting
 * from the callbacks. Props without special handling, such as ref and onChangeText, pass through
 * rest to FormattedTextInput.
 */
import type { Ref } from 'react';
import { type TextInput, View } from 'react-native';
import type { AccessibilityPropsWithTestID } from '../accessibility/accessibilityProps';
import { FormattedTextInput } from '../fields/FormattedTextInput';
import type { AnyStyle, StylesOf } from '../styles/Style';
import { useColor } from '../theme/themeHooks';
import { defineStyles, useThemed } from '../theme/useThemed';

export const DEFAULT_DELIVERY_SEARCH_BAR_PLACEHOLDER_COLOR = 'grey.6';

const defaultStyles = defineStyles({
  container: { flexGrow: 1, flexShrink: 1, justifyContent: 'center' },
  textInput: { minHeight: 44, padding: 0, font: 'primary.main', fontSize: 16, color: 'common.black' },
});

export interface SearchBarProps extends AccessibilityPropsWithTestID {
  ref?: Ref<TextInput>;
  inputValue?: string;
  placeholder?: string;
  focusedPlaceholder?: string;
  /**
   * The field doesn't track this itself. Unless the caller sets it, for example from handleOnFocus
   * and handleOnBlur, focusedPlaceholder doesn't appear.
   */
  focused?: boolean;
  onChangeText?: (text: string) => void;
  /** True by default. */
  selectTextOnFocus?: boolean;
  onSubmitEnding?: () => void;
  handleOnFocus?: () => void;
  handleOnBlur?: () => void;
  /** Lets the device or the browser suggest saved addresses. */
  showAutoFillDeliveryAddress?: boolean;
  style?: AnyStyle;
  styles?: StylesOf<typeof defaultStyles>;
}

/** The field in which a delivery address is searched. */
export function SearchBar(ownProps: SearchBarProps) {
  const [props, styles] = useThemed('SearchBar', ownProps, defaultStyles);
  const {
    inputValue,
    placeholder,
    focusedPlaceholder,
    focused,
    showAutoFillDeliveryAddress,
    style,
    onSubmitEnding,
    handleOnFocus,
    handleOnBlur,
    ...rest
  } = props;
  const placeholderColor = useColor(DEFAULT_DELIVERY_SEARCH_BAR_PLACEHOLDER_COLOR);

  // Props before the spread of rest are defaults that the caller can replace; those after it are
  // fixed. The label stays at placeholder when the visible text changes to focusedPlaceholder, so
  // the field keeps its name. textContentType is set along with autoComplete because it is the iOS
  // property for suggestions. The callbacks get no native event.
  return (
    <View style={[styles.container, style]}>
      <FormattedTextInput
        accessibilityLabel={placeholder}
        selectTextOnFocus
        {...rest}
        value={inputValue}
        placeholder={(focused && focusedPlaceholder) || placeholder}
        placeholderTextColor={placeholderColor}
        autoCorrect={false}
        autoComplete={showAutoFillDeliveryAddress ? 'street-address' : 'off'}
        textContentType={showAutoFillDeliveryAddress ? 'fullStreetAddress' : 'none'}
        enterKeyHint="search"
        onSubmitEditing={() => onSubmitEnding?.()}
        onFocus={() => handleOnFocus?.()}
        onBlur={() => handleOnBlur?.()}
        style={styles.textInput}
      />
    </View>
  );
}
