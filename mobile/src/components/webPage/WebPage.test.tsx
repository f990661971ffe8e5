import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreen } from '../../../testing/openScreen';

const page = () => screen.queryByLabelText('Delivery');

test('a page that does not load makes way for another try, and a server that refuses is heard', async () => {
  const app = await openScreen('DELIVERY_STACK', undefined);
  const report = (event: string, nativeEvent: object) =>
    act(async () => fireEvent(page() ?? screen.root, event, { nativeEvent }));

  await report('httpError', { statusCode: 503 });
  expect(page()).toBeOnTheScreen();

  await report('error', { code: -2 });
  expect(page()).toBeNull();
  await app.press(/try again/i);
  expect(page()).toBeOnTheScreen();
});
