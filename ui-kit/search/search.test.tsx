/*
 * Tests the search field and its suggestion list through user events, by what the callbacks
 * receive and what is found on screen.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { renderThemed } from '../testing/renderThemed';
import { SearchBar } from './SearchBar';
import { SearchBarList } from './SearchBarList';

test('the search field changes its placeholder with the focus, and reports typing and submitting', async () => {
  const events: string[] = [];
  const props = {
    placeholder: 'Address',
    focusedPlaceholder: 'Street and number',
    handleOnFocus: () => events.push('focus'),
    onChangeText: (text: string) => events.push(text),
    onSubmitEnding: () => events.push('submit'),
    handleOnBlur: () => events.push('blur'),
  };
  renderThemed(<SearchBar {...props} />);
  // A single character gives a single onChangeText call, which keeps the expected list short.
  // submitEditing adds the submit before the blur.
  await userEvent.type(screen.getByPlaceholderText('Address'), '1', { submitEditing: true });
  expect(events).toEqual(['focus', '1', 'submit', 'blur']);

  // Focusing the field doesn't set this prop, so the second placeholder needs a new render with
  // it.
  screen.rerender(<SearchBar {...props} focused />);
  expect(screen.getByPlaceholderText('Street and number')).toHaveAccessibleName('Address');
});

test('of two suggestions with one main text, the pressed one is reported', async () => {
  const onItemPress = jest.fn();
  renderThemed(
    <SearchBarList
      list={['Chicago', 'Denver']}
      getId={(town) => town}
      getMainText={() => 'Main St'}
      getSecondaryText={(town) => town}
      onItemPress={onItemPress}
    />,
  );
  expect(screen.getAllByTestId('store-Main St')).toHaveLength(2);
  // The equal main texts can't tell the rows apart, so the row is found by its secondary text.
  await userEvent.press(screen.getByText('Denver'));
  expect(onItemPress.mock.calls).toEqual([['Denver']]);
});
