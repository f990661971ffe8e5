import { EOrderOption, type PlacePrediction } from '@corvane/core';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { DeviceEventEmitter, TextInput } from 'react-native';
import { renderOnScreen } from '../../../../testing/renderOnScreen';
import { type App, startApp } from '../../../../testing/startApp';
import type { LocationSearchFieldProps } from './LocationSearchField';

const { DELIVERY, PICKUP } = EOrderOption;

const aPlace = (main_text: string, secondary_text?: string): PlacePrediction => ({
  place_id: `id of ${main_text}`,
  structured_formatting: { main_text, secondary_text },
});

const input = () => screen.getByTestId('searchBar');
const type = (text: string) => fireEvent.changeText(input(), text);
const pressReturn = () => act(async () => void fireEvent(input(), 'submitEditing'));
const hideKeyboard = () => act(() => DeviceEventEmitter.emit('keyboardDidHide', {}));

async function visitField(app: App, activeTab: EOrderOption, props: Partial<LocationSearchFieldProps> = {}) {
  const { LocationSearchField } = jest.requireActual<typeof import('./LocationSearchField')>('./LocationSearchField');
  const onSubmit = jest.fn();
  function Search() {
    const [text, setText] = useState('');
    const hints = { placeholder: 'Find a restaurant', focusedPlaceholder: 'City or ZIP code' };
    return <LocationSearchField {...{ ...hints, ...props, text, setText, activeTab, onSubmit }} />;
  }
  await renderOnScreen(app, <Search />);
  return () => onSubmit.mock.calls;
}

test('a pickup search starts with the return key, or when the keyboard is put away over a new text', async () => {
  const submitted = await visitField(await startApp(), PICKUP);
  for (const text of ['', '  ', 'Denver']) {
    type(text);
    await pressReturn();
  }
  hideKeyboard();
  expect(submitted()).toEqual([['Denver', '']]);

  type('Galena');
  hideKeyboard();
  hideKeyboard();
  expect(submitted().slice(1)).toEqual([['Galena', '']]);
});

describe('a delivery search', () => {
  test('takes the first suggestion, but never from an emptied field or a hidden keyboard', async () => {
    const onClearText = jest.fn();
    const searchList = [aPlace('77 W Madison St', 'Chicago'), aPlace('77 W Monroe St')];
    const submitted = await visitField(await startApp(), DELIVERY, { searchList, onClearText });
    type('77 W');
    hideKeyboard();
    await pressReturn();

    fireEvent.press(screen.getByTestId('searchClearButton'));
    await pressReturn();
    expect([input().props.value, onClearText.mock.calls.length]).toEqual(['', 1]);
    expect(submitted()).toEqual([['77 W Madison St Chicago', 'id of 77 W Madison St']]);
  });

  test('asks first when the suggestions are for an older text, and drops an answer that has been typed over', async () => {
    const answers: ((places: PlacePrediction[]) => void)[] = [];
    const submitted = await visitField(await startApp(), DELIVERY, {
      searchList: [aPlace('Old St')],
      searchListText: 'Old',
      askForSuggestions: () => new Promise((resolve) => answers.push(resolve)),
    });
    for (const text of ['Elm', 'Oak']) {
      type(text);
      await pressReturn();
    }

    await act(async () => answers[0]?.([aPlace('Elm St')]));
    await act(async () => answers[1]?.([aPlace('Oak St')]));
    expect(submitted()).toEqual([['Oak St ', 'id of Oak St']]);
  });

  test('without suggestions takes the saved address only', async () => {
    const app = await startApp();
    const { dispatch, endpoints } = app;
    const { placeId, streetNumber, street, city, state, zipCode } = await dispatch(
      endpoints.getPlaceLocationDetails.initiate({ latitude: 41.8837, longitude: -87.6324 }),
    ).unwrap();
    const address = { addressLine1: `${streetNumber} ${street}`, city, state, zipCode };
    await dispatch(endpoints.validateDeliveryLocationDetails.initiate({ placeId, address })).unwrap();
    await app.settled();
    const saved = app.read(app.select.user.deliverySearchText);
    const submitted = await visitField(app, DELIVERY);

    for (const text of [`${saved}!`, saved]) {
      type(text);
      await pressReturn();
    }
    expect(submitted()).toEqual([[saved, placeId]]);
  });
});

test('a tap selects a text that was searched for, and none that is still being typed', async () => {
  await visitField(await startApp(), PICKUP);
  const select = jest.mocked(TextInput.prototype.setSelection);
  const isSelectedByTap = () => {
    select.mockClear();
    fireEvent(input(), 'blur');
    fireEvent(input(), 'focus');
    return select.mock.calls.length > 0;
  };

  type('77 W Madi');
  expect(isSelectedByTap()).toBe(false);
  await pressReturn();
  expect(isSelectedByTap()).toBe(true);
  type('Galena');
  hideKeyboard();
  expect(isSelectedByTap()).toBe(true);
});

test('the cross also opens a keyboard that Android has closed without taking the focus from the field', async () => {
  await visitField(await startApp(), PICKUP);
  type('Denver');
  const calls: string[] = [];
  for (const name of ['blur', 'focus'] as const) {
    jest.mocked(TextInput.prototype[name]).mockImplementation(() => void calls.push(name));
  }

  fireEvent.press(screen.getByTestId('searchClearButton'));
  expect(calls).toEqual(['blur', 'focus']);

  type('Denver');
  act(() => DeviceEventEmitter.emit('keyboardDidShow', {}));
  fireEvent.press(screen.getByTestId('searchClearButton'));
  expect(calls.slice(2)).toEqual(['focus']);
});

test.each([
  ['Mervos', true],
  ['Nobix', false],
] as const)('the hint follows the focus; %s keeps the clear button without it: %s', async (brand, isKept) => {
  await visitField(await startApp({ brand }), PICKUP);
  const look = () => [input().props.placeholder, !!screen.queryByTestId('searchClearButton')];

  fireEvent(input(), 'focus');
  expect(look()).toEqual(['City or ZIP code', false]);
  type('Denver');
  expect(look()).toEqual(['City or ZIP code', true]);
  fireEvent(input(), 'blur');
  expect(look()).toEqual(['Find a restaurant', isKept]);
});
