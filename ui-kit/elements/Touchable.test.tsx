import { PressGuard } from '@corvane/platform';
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderThemed } from '../testing/renderThemed';
import { Touchable } from './Touchable';

/** A finger that comes down at the same place each time, at the phone's own time. */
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
      {['Open', 'Confirm'].map((name) => (
        <Touchable key={name} onPress={() => pressed.push(name)}>
          <Text>{name}</Text>
        </Touchable>
      ))}
    </PressGuard>,
  );

  tap('Open', 5000);
  tap('Open', 5200);
  tap('Confirm', 5500);
  expect(pressed).toEqual(['Open', 'Open']);
  tap('Confirm', 5650);
  expect(pressed).toEqual(['Open', 'Open', 'Confirm']);
});
