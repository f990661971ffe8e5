import { phone } from '@corvane/platform/testing';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { AccessibilityInfo, Animated } from 'react-native';
import { renderThemed } from '../testing/renderThemed';
import { Image, type ImageProps } from './Image';

const placeholder = { uri: 'placeholder' };
const own = { uri: 'own' };

const draw = (props: ImageProps) =>
  renderThemed(<Image testID="picture" {...props} />, { Image: { baseProps: { placeholder } } });
const shown = () => screen.getByTestId('picture').props.source;

test.each<[string, ImageProps, object | undefined]>([
  [
    'an address, asking for a width',
    { uri: '//cdn.test/a.png', sourceWidth: 200, source: own },
    { uri: 'https://cdn.test/a.png?w=200' },
  ],
  [
    'a signed address, left as it is',
    { uri: 'https://cdn.test/a?sig=1', sourceWidth: 200 },
    { uri: 'https://cdn.test/a?sig=1' },
  ],
  ['a missing address and a picture of its own', { uri: '', source: own }, own],
  ['a missing address', { uri: undefined }, placeholder],
  ['nothing: an empty box', {}, undefined],
])('a picture given %s', (_, props, expected) => {
  draw(props);
  expect(shown()).toEqual(expected);
});

test('a picture that fails shows the placeholder until it is given another address', () => {
  draw({ uri: 'https://cdn.test/gone.png' });
  fireEvent(screen.getByTestId('picture'), 'error');
  expect(shown()).toEqual(placeholder);

  screen.rerender(<Image testID="picture" uri="https://cdn.test/b.png" />);
  expect(shown()).toEqual({ uri: 'https://cdn.test/b.png' });
});

test.each([
  ['the connection returns', () => phone.setOnline(true)],
  ['the app comes back to the front', () => phone.setAppState('active')],
])('a picture that failed offline appears once %s', async (_, comeBack) => {
  const uri = 'https://cdn.test/logo.png';
  phone.setOnline(false);
  draw({ uri });
  await act(async () => fireEvent(screen.getByTestId('picture'), 'error'));

  // A try without a connection changes nothing.
  await act(async () => phone.setAppState('active'));
  expect(shown()).toEqual(placeholder);

  phone.isOnline = true;
  await act(async () => comeBack());
  expect(shown()).toEqual({ uri });
});

test.each([
  { load: 'slowly', afterMs: 3000, hasTint: true, fades: 1 },
  { load: 'slowly, with reduced motion', afterMs: 3000, hasTint: true, isReduced: true, fades: 0 },
  { load: 'from the cache', afterMs: 50, hasTint: false, fades: 0 },
])('a dish’s picture that loads $load', async ({ load, afterMs, hasTint, isReduced = false, fades }) => {
  jest.useFakeTimers();
  jest.mocked(AccessibilityInfo.isReduceMotionEnabled).mockResolvedValue(isReduced);
  const fade = jest.spyOn(Animated, 'timing');
  const dish = <Image fadesIn tint="#FFF4D1" testID="picture" uri={`https://cdn.test/${encodeURI(load)}.png`} />;
  const showsTintAfter = (ms: number) => {
    act(() => jest.advanceTimersByTime(ms));
    return JSON.stringify(screen.toJSON()).includes('#FFF4D1');
  };
  renderThemed(dish);
  expect(showsTintAfter(afterMs)).toBe(hasTint);

  await act(async () => fireEvent(screen.getByTestId('picture'), 'load'));
  expect(fade).toHaveBeenCalledTimes(fades);
  expect(showsTintAfter(3000)).toBe(false);

  // The picture has loaded once, so its tint must not appear again.
  screen.unmount();
  renderThemed(dish);
  expect(showsTintAfter(3000)).toBe(false);
  fade.mockRestore();
  jest.useRealTimers();
});

test('a picture that loads while the tint is being rendered does not stay under it', async () => {
  jest.useFakeTimers();
  renderThemed(<Image fadesIn tint="#FFF4D1" testID="picture" uri="https://cdn.test/just-now.png" />);
  await act(async () => {
    jest.advanceTimersByTime(100);
    fireEvent(screen.getByTestId('picture'), 'load');
  });
  act(() => jest.advanceTimersByTime(3000));
  expect(JSON.stringify(screen.toJSON())).not.toContain('#FFF4D1');
  jest.useRealTimers();
});
