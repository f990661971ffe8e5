import { EOrderOption } from '@corvane/core';
import { isBrowser } from '@corvane/platform';
import {
  getAccessibilityLabel,
  Icon,
  openKeyboard,
  SearchBar,
  SKIPPED_BY_KEYBOARD,
  StepperButton,
  Touchable,
  useColor,
} from '@corvane/ui-kit';
import { useRef, useState } from 'react';
import { type TextInput, View } from 'react-native';
import { t } from '../../../locales/t';
import { PickupSearchInput } from './PickupSearchInput';
import { getSearchFieldLook, searchFieldStyles } from './searchFieldLook';
import { type SearchSubmissionProps, useSearchSubmission } from './useSearchSubmission';

export type LocationSearchFieldProps = SearchSubmissionProps & {
  setText: (text: string) => void;
  placeholder: string;
  focusedPlaceholder: string;
  onChangeText?: (text: string) => void;
  onClearText?: () => void;
  showAutoFillDeliveryAddress?: boolean;
};

/** The caller keeps the text and runs the search. */
export function LocationSearchField(props: LocationSearchFieldProps) {
  const { text, setText, activeTab, placeholder, focusedPlaceholder, onChangeText, onClearText } = props;
  const input = useRef<TextInput>(null);
  const [unsentText, setUnsentText] = useState<string>();
  const submit = useSearchSubmission({
    ...props,
    onSubmit: (address, placeId) => {
      setUnsentText(undefined);
      props.onSubmit(address, placeId);
    },
  });
  const borderColor = useColor('grey.6');

  // Forget the focus when the tab changes, because the old tab's input is unmounted and reports no blur.
  const [focusedTab, setFocusedTab] = useState<EOrderOption>();
  if (focusedTab && focusedTab !== activeTab) setFocusedTab(undefined);
  const focused = focusedTab === activeTab;
  const { iconColor, clearColor, showsClear } = getSearchFieldLook({ focused, hasText: text !== '' });

  function change(newText: string) {
    setText(newText);
    setUnsentText(newText);
    onChangeText?.(newText);
  }

  function clear() {
    setText('');
    onClearText?.();
    openKeyboard(input.current);
  }

  const inputProps = {
    inputValue: text,
    focused,
    placeholder,
    focusedPlaceholder,
    onChangeText: change,
    // The next typed letter must not replace text that hasn't been searched for yet.
    selectTextOnFocus: text !== unsentText,
    onSubmitEnding: submit,
    handleOnFocus: () => setFocusedTab(activeTab),
    handleOnBlur: () => setFocusedTab(undefined),
  };

  return (
    <View testID="searchBarContainer" style={[searchFieldStyles.row, { borderColor }]}>
      <Touchable {...SKIPPED_BY_KEYBOARD} activeOpacity={1} onPress={() => openKeyboard(input.current)}>
        <Icon name="search" size={18} color={iconColor} testID="searchSearchButton" style={searchFieldStyles.icon} />
      </Touchable>
      {activeTab === EOrderOption.PICKUP ? (
        <PickupSearchInput ref={input} {...inputProps} />
      ) : (
        <SearchBar
          ref={input}
          {...inputProps}
          testID="searchBar"
          showAutoFillDeliveryAddress={props.showAutoFillDeliveryAddress}
          styles={{ textInput: searchFieldStyles.input }}
        />
      )}
      {showsClear ? (
        <StepperButton
          {...getAccessibilityLabel(t('locations.clearSearchInput'), 'searchClearButton')}
          {...KEEPS_FOCUS}
          iconName="close"
          color={clearColor}
          onPress={clear}
        />
      ) : null}
    </View>
  );
}

const isGoneWithFocus = !getSearchFieldLook({ focused: false, hasText: true }).showsClear;

/** In browsers, the clear button could disappear before `onPress` runs if a press took the focus. */
const KEEPS_FOCUS = isBrowser
  ? {
      onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault(),
      // The Tab key must skip a button that disappears when the input loses the focus.
      ...(isGoneWithFocus && { tabIndex: -1 as const }),
    }
  : {};
