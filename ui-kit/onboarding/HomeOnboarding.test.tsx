/*
 * Runs the onboarding on fake timers to check when it reports its end and when it must stay
 * silent. Each test first plays three seconds, then either lets the animation finish or cuts it
 * short.
 */
import { act, screen, userEvent } from '@testing-library/react-native';
import { pressBackButton } from '../testing/gestures';
import { renderThemed } from '../testing/renderThemed';
import { HomeOnboarding } from './HomeOnboarding';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * `act` lets React apply the updates that the timers cause before the test goes on.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

function showOnboarding() {
  const handlers = { onClose: jest.fn(), onAnimationEnd: jest.fn() };
  renderThemed(<HomeOnboarding profileText="Profile" rewardsText="Rewards" bagText="Bag" {...handlers} />);
  wait(3000);
  return handlers;
}

test('the onboarding leaves time to read its hints, then reports its end once', () => {
  const { onClose, onAnimationEnd } = showOnboarding();
  expect(screen.getByTestId('HomeOnboarding - Bag Text')).toHaveTextContent('Bag');
  expect(onAnimationEnd).not.toHaveBeenCalled();

  wait(20_000);
  // `[[]]` means one call without arguments.
  expect(onAnimationEnd.mock.calls).toEqual([[]]);
  expect(onClose).not.toHaveBeenCalled();
});

// The ways are functions because `screen` can be used only after rendering. Leaving the screen
// isn't a choice to close, so `onClose` must not be called there.
test.each([
  ['its close button', () => userEvent.press(screen.getByRole('button', { name: 'Close' })), [[]]],
  ['the back button', pressBackButton, [[]]],
  ['leaving the screen', () => screen.unmount(), []],
])('cut short by %s, it never reports an end', async (_way, cutShort, closeCalls) => {
  const { onClose, onAnimationEnd } = showOnboarding();
  await cutShort();
  wait(20_000);

  expect(onClose.mock.calls).toEqual(closeCalls);
  expect(onAnimationEnd).not.toHaveBeenCalled();
});
