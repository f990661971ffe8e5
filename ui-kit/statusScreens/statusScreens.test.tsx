/*
 * Renders each status screen with `renderThemed`, some with theme entries keyed by component name,
 * and checks what a user reads and can press. The cases cover the order of the texts, which style
 * wins, when buttons appear, and how the forced update deals with failures, insets and rerenders.
 */
import { phone } from '@corvane/platform/testing';
import { screen, userEvent } from '@testing-library/react-native';
import { Linking, Text } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { glyph, hidden, palette, renderThemed } from '../testing/renderThemed';
import { EmptyLayoutContent } from './EmptyLayoutContent';
import { ErrorPage } from './ErrorPage';
import { ForceAppUpdate } from './ForceAppUpdate';
import { NotFound } from './NotFound';
import { UnavailableLocation } from './UnavailableLocation';

// The exclamation mark is the child, so its place in the joined text shows which side the children
// are on.
test.each([
  [false, 'No ordersYet!'],
  [true, '!No ordersYet'],
])('an empty state with above=%s reads %s, and its styles win over its single ones', (above, text) => {
  renderThemed(
    <EmptyLayoutContent
      title="No orders"
      subtitle="Yet"
      above={above}
      customTitleStyle={{ color: 'red', margin: 3 }}
      styles={{ title: { color: 'blue' } }}
    >
      <Text>!</Text>
    </EmptyLayoutContent>,
  );
  expect(screen.root).toHaveTextContent(text);
  // The colour comes from `styles`, while the margin survives from `customTitleStyle`, which
  // proves that the two merge rather than replace each other.
  expect(screen.getByRole('heading')).toHaveStyle({ color: 'blue', margin: 3 });
});

test('a not-found notice crosses its icon out, and has a button only with both text and handler', async () => {
  const onButtonPress = jest.fn();
  renderThemed(<NotFound iconName="search" buttonTitle="Pick up" onButtonPress={onButtonPress} />, {
    NotFound: { baseProps: { crossOutColor: 'primary.light' } },
  });
  // The theme's colour must beat the component's own default, `primary.main`.
  expect(screen.getByText(glyph('cross-out'), hidden)).toHaveStyle({ color: palette.primary.light });
  await userEvent.press(screen.getByRole('button', { name: 'Pick up' }));
  expect(onButtonPress).toHaveBeenCalledTimes(1);

  // One half lacks the handler, the other has a handler but an empty title.
  for (const half of [{ buttonTitle: 'Pick up' }, { buttonTitle: '', onButtonPress }]) {
    screen.rerender(<NotFound {...half} />);
    expect(screen.queryByRole('button')).toBeNull();
  }
});

test('an error page offers another try only when there is one', async () => {
  const retry = jest.fn();
  renderThemed(<ErrorPage title="Oops" onPressLink={retry} />, {
    ErrorPage: { baseProps: { retryText: 'Try again' } },
  });
  await userEvent.press(screen.getByText('Try again'));
  // One call with no arguments: the press event must not reach the handler.
  expect(retry.mock.calls).toEqual([[]]);

  screen.rerender(<ErrorPage title="Oops" />);
  expect(screen.queryByText('Try again')).toBeNull();
});

test('a refused region gets its two texts and nothing to press', () => {
  renderThemed(<UnavailableLocation header="Sorry" text="Not here" />);
  expect(screen.root).toHaveTextContent('SorryNot here');
  expect(screen.queryByRole('button')).toBeNull();
});

describe('the forced update', () => {
  test('opens the store page, also after a failed attempt', async () => {
    renderThemed(<ForceAppUpdate button="Update" appLink="https://store.example/app" />);
    // Only the first call rejects. The second runs the implementation behind the spy, which
    // records the address in `phone.openedUrls`.
    jest.spyOn(Linking, 'openURL').mockRejectedValueOnce(new Error('No store'));
    await userEvent.press(screen.getByText('Update'));
    expect(phone.openedUrls).toEqual([]);

    await userEvent.press(screen.getByText('Update'));
    expect(phone.openedUrls).toEqual(['https://store.example/app']);
  });

  test("keeps inside the safe area, and calls the theme's mount handler once", () => {
    const onMount = jest.fn();
    // Both renders share this tree and differ only in the header, so the component updates instead
    // of mounting again.
    const update = (header: string) => (
      <SafeAreaInsetsContext value={{ top: 47, bottom: 34, left: 0, right: 0 }}>
        <ForceAppUpdate header={header} />
      </SafeAreaInsetsContext>
    );
    renderThemed(update('Old'), { ForceAppUpdate: { baseProps: { onMount, bottomSpace: 16 } } });
    screen.rerender(update('Older'));

    // The bottom is 34 from the inset plus 16 from the theme. It is checked after the rerender, so
    // the theme entry must still apply then.
    expect(screen.root).toHaveStyle({ paddingTop: 47, paddingBottom: 50 });
    expect(onMount).toHaveBeenCalledTimes(1);
  });
});
