/*
 * Draws the text field of the pickup search as a controlled input: the text, the focus flag and
 * the handlers come from the caller, while the keyboard settings and the brand's style are fixed
 * here. The optional handlers are wrapped, so they may be absent and are called without the native
 * event.
 */
import { FormattedTextInput, getAccessibilityLabel, type SearchBarProps } from '@corvane/ui-kit';
import { colors } from '../../../theme/colors/colors';
import { searchFieldStyles } from './searchFieldLook';

/** The delivery tab has `SearchBar` instead. */
export function PickupSearchInput(props: SearchBarProps) {
  const {
    ref,
    inputValue,
    focused,
    placeholder,
    focusedPlaceholder,
    onChangeText,
    selectTextOnFocus,
    onSubmitEnding,
    handleOnFocus,
    handleOnBlur,
  } = props;

  return (
    <FormattedTextInput
      ref={ref}
      {...getAccessibilityLabel(placeholder, 'searchBar')}
      value={inputValue}
      selectTextOnFocus={selectTextOnFocus}
      placeholder={focused ? focusedPlaceholder : placeholder}
      placeholderTextColor={colors.gray6}
      enterKeyHint="search"
      autoComplete="off"
      autoCorrect={false}
      textContentType="none"
      onChangeText={onChangeText}
      onSubmitEditing={() => onSubmitEnding?.()}
      onFocus={() => handleOnFocus?.()}
      onBlur={() => handleOnBlur?.()}
      style={searchFieldStyles.input}
    />
  );
}
