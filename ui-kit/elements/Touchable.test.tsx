import { ignoreTouchesOnNewContent, PressGuard } from '@corvane/platform';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { renderThemed } from '../testing/renderThemed';
import { Text } from './Text';
import { Touchable } from './Touchable';

/** Always taps at the same position. */
function tap(name: string, timestamp: number) {
  const touch = { pageX: 100, pageY: 100, timestamp };
  const control = screen.getByText(name);
  fireEvent(control, 'touchStart', { nativeEvent: { ...touch, touches: [touch], changedTouches: [touch] } });
  fireEvent.press(control, { nativeEvent: { ...touch, touches: [], changedTouches: [touch] } });
}

test('a finger that presses again at once presses nothing else', () => {
  const pressed: string[] = [];
  renderThemed(
    <PressGuard>
      <Text onPress={() => pressed.push('Change time')}>Change time</Text>
      <Touchable onPress={() => pressed.push('Friday')}>
        <Text>Friday</Text>
      </Touchable>
    </PressGuard>,
  );

  tap('Change time', 5000);
  tap('Change time', 5200);
  tap('Friday', 5500);
  expect(pressed).toEqual(['Change time', 'Change time']);
  tap('Friday', 5650);
  expect(pressed).toEqual(['Change time', 'Change time', 'Friday']);
});

describe('before anybody can have seen it, no touch counts for', () => {
  const pressed: string[] = [];
  let at = 10_000;
  beforeEach(() => {
    jest.useFakeTimers();
    pressed.length = 0;
    at += 1000;
  });
  afterEach(() => jest.useRealTimers());

  /** The first tap must not count, because nobody can have seen the change yet. */
  function tapTwice(name: string) {
    jest.advanceTimersByTime(240);
    tap(name, at);
    expect(pressed).toEqual([]);
    jest.advanceTimersByTime(20);
    at += 1000;
    tap(name, at);
    expect(pressed).toEqual([name]);
  }

  test('what a late answer has made of a button', () => {
    const button = (meaning: string) => (
      <PressGuard>
        <Touchable meaning={meaning} onPress={() => pressed.push(meaning)}>
          <Text>{meaning}</Text>
        </Touchable>
      </PressGuard>
    );
    renderThemed(button('Apply'));
    jest.advanceTimersByTime(2000);
    screen.rerender(button('Remove'));
    tapTwice('Remove');
  });

  test('a page that has opened by itself, however long a cheap phone draws it', () => {
    function SlowAlert() {
      useState(() => jest.advanceTimersByTime(900));
      return <Text onPress={() => pressed.push('Not now')}>Not now</Text>;
    }
    let open = () => {};
    function Pages() {
      const [isOpen, setIsOpen] = useState(false);
      open = () => setIsOpen(true);
      return isOpen ? <SlowAlert /> : null;
    }
    renderThemed(
      <PressGuard>
        <Pages />
      </PressGuard>,
    );
    jest.advanceTimersByTime(2000);
    act(() => {
      ignoreTouchesOnNewContent();
      open();
    });
    tapTwice('Not now');
  });
});
