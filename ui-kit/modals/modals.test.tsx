import {
  createNavigationContainerRef,
  createNavigatorFactory,
  NavigationContainer,
  StackActions,
  StackRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import { act, fireEvent, screen, userEvent, within } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import {
  Animated,
  DeviceEventEmitter,
  Dimensions,
  Keyboard,
  KeyboardAvoidingView,
  ScrollView,
  StyleSheet,
  Text,
} from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Overlay } from '../elements/Overlay';
import { Touchable } from '../elements/Touchable';
import { pressBackButton, swipe } from '../testing/gestures';
import { hidden, renderThemed } from '../testing/renderThemed';
import { BlurModal } from './BlurModal';
import { ConfirmationModal } from './ConfirmationModal';
import { ErrorModal } from './ErrorModal';
import { Modal } from './Modal';
import { NativeModal } from './NativeModal';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pressClose = () => userEvent.press(screen.getByRole('button', { name: 'Close' }));
const sheetAt = (translateY: number) => ({ transform: [{ translateY }] });
const body = <Text>Body</Text>;

const container = createNavigationContainerRef();
const openAbove = () => container.dispatch(StackActions.push('above'));

function Stack({ children }: { children: ReactNode }) {
  const { state, descriptors, NavigationContent } = useNavigationBuilder(StackRouter, { children });
  return <NavigationContent>{state.routes.map(({ key }) => descriptors[key]?.render())}</NavigationContent>;
}
const { Navigator, Screen } = createNavigatorFactory(Stack)();

/** Renders a page in a stack. `openAbove` opens another one over it. */
const Pages = ({ children }: { children: ReactNode }) => (
  <NavigationContainer ref={container}>
    <Navigator>
      <Screen name="below">{() => children}</Screen>
      <Screen name="above">{() => body}</Screen>
    </Navigator>
  </NavigationContainer>
);

describe('a bottom sheet', () => {
  test.each([
    ['its close control', pressClose],
    ['the backdrop', () => fireEvent.press(screen.UNSAFE_getByType(Overlay))],
    ['a swipe down', () => swipe(screen.getByText('Body'), 200)],
    ['the back button', () => expect(pressBackButton()).toBe(true)],
    ["the screen reader's escape", () => fireEvent(screen.getByTestId('sheet'), 'accessibilityEscape')],
  ])('asks once to be closed by %s', async (_way, close) => {
    const onRequestClose = jest.fn();
    renderThemed(
      <Modal modalTestId="sheet" onRequestClose={onRequestClose}>
        {body}
      </Modal>,
    );
    await close();
    expect(onRequestClose.mock.calls).toEqual([[]]);
  });

  test.each([
    ['a touch that strays', 10, 1000, 0, 0],
    ['a short drag', 80, 1000, 64, 0],
    ['a long drag', 200, 1000, 180, 1],
    ['a flick', 60, 60, 48, 1],
    ['a drag upwards', -200, 1000, 0, 0],
  ])('%s by %d points in %d ms moves it by %d, and asks %d times', (_case, distance, ms, offset, requests) => {
    const onRequestClose = jest.fn();
    renderThemed(
      <Modal modalTestId="sheet" onRequestClose={onRequestClose}>
        {body}
      </Modal>,
    );
    const beforeRelease = () => expect(screen.getByTestId('sheet')).toHaveStyle(sheetAt(offset));
    swipe(screen.getByText('Body'), distance, { ms, beforeRelease });
    expect(onRequestClose).toHaveBeenCalledTimes(requests);
  });

  test('leaves a drag that begins on a button or in a list to them', () => {
    const onRequestClose = jest.fn();
    renderThemed(
      <Modal onRequestClose={onRequestClose}>
        <Touchable>
          <Text>Save</Text>
        </Touchable>
        <ScrollView style={{ height: 100 }}>{body}</ScrollView>
      </Modal>,
    );
    swipe(screen.getByText('Save'), 200);
    swipe(screen.getByText('Body'), 200);
    expect(onRequestClose).not.toHaveBeenCalled();
  });

  test.each([
    ['refuses to close', () => {}],
    ['has no close handler', undefined],
  ])('comes back after a swipe when it %s', (_case, onRequestClose) => {
    const spring = jest.spyOn(Animated, 'spring');
    renderThemed(<Modal onRequestClose={onRequestClose}>{body}</Modal>);
    swipe(screen.getByText('Body'), 200);
    act(() => jest.advanceTimersByTime(5000));

    // Tests can't see how the native driver moves the sheet.
    expect(spring.mock.calls.map(([, { toValue }]) => toValue)).toEqual([Dimensions.get('window').height, 0]);
    spring.mockRestore();
  });

  test('with a handle is dragged by nothing else, and a lifted one stays put meanwhile', () => {
    const onRequestClose = jest.fn();
    renderThemed(
      <Modal
        showDrawer
        drawerTestId="handle"
        modalTestId="sheet"
        modalHeightMultiplier={0.25}
        onRequestClose={onRequestClose}
      >
        {body}
      </Modal>,
    );
    swipe(screen.getByText('Body'), 200);
    expect(onRequestClose).not.toHaveBeenCalled();

    const lifted = sheetAt(-Dimensions.get('window').height / 4);
    const beforeRelease = () => expect(screen.getByTestId('sheet')).toHaveStyle(lifted);
    swipe(screen.getByTestId('handle'), 200, { beforeRelease });
    expect(onRequestClose).toHaveBeenCalledTimes(1);
  });

  test("stands on the keyboard, which covers the home bar's room, and measures the window and not itself", async () => {
    renderThemed(
      <SafeAreaInsetsContext value={{ top: 44, right: 0, bottom: 34, left: 0 }}>
        <Modal modalTestId="sheet">{body}</Modal>
      </SafeAreaInsetsContext>,
    );
    const frame = within(screen.getByTestId('sheet')).UNSAFE_getByType(KeyboardAvoidingView).children[0];
    if (typeof frame !== 'object') throw new Error('The sheet has no frame');
    const layout = { x: 0, y: 0, width: 375, height: 812 };
    await act(async () => fireEvent(frame, 'layout', { persist() {}, nativeEvent: { layout } }));
    await act(async () => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY: 476 } }));
    expect(StyleSheet.flatten(frame.props.style)).toMatchObject({ flex: 1, paddingBottom: 302 });
  });

  test('leaves the back button to a screen that lies over it', () => {
    const onRequestClose = jest.fn();
    renderThemed(
      <Pages>
        <Modal onRequestClose={onRequestClose} />
      </Pages>,
    );
    act(openAbove);
    pressBackButton();
    expect(screen.queryByText('Body', hidden)).toBeNull();
    expect(onRequestClose).not.toHaveBeenCalled();

    pressBackButton();
    expect(onRequestClose).toHaveBeenCalledTimes(1);
  });
});

test('a native modal asks to be closed when its page is covered, but not before an iPhone can close it', () => {
  const onRequestClose = jest.fn();
  const show = () => fireEvent(screen.getByTestId('list', hidden), 'show');
  renderThemed(
    <Pages>
      <NativeModal testID="list" onRequestClose={onRequestClose} />
    </Pages>,
  );
  act(openAbove);
  expect(onRequestClose).not.toHaveBeenCalled();
  show();
  expect(onRequestClose).toHaveBeenCalledTimes(1);

  pressBackButton();
  expect(onRequestClose).toHaveBeenCalledTimes(1);
  act(openAbove);
  expect(onRequestClose).toHaveBeenCalledTimes(2);
});

test('a native modal puts the keyboard of the page beneath away', () => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss').mockClear();
  renderThemed(<NativeModal onRequestClose={jest.fn()}>{body}</NativeModal>);
  expect(dismiss).toHaveBeenCalledTimes(1);
});

describe('a confirmation', () => {
  const buttonNames = () => screen.getAllByRole('button').map(({ props }) => props.testID);

  test("goes back by the theme's handler wherever the caller gives none", async () => {
    const goBack = jest.fn();
    const onPressConfirm = jest.fn();
    renderThemed(
      <ConfirmationModal
        title="Remove?"
        cancelButtonText="Keep"
        confirmButtonText="Remove"
        onPressConfirm={onPressConfirm}
      />,
      { ConfirmationModal: { baseProps: { goBackDefaultHandler: goBack } } },
    );
    expect(buttonNames()).toEqual(['Remove Card - modalCloseButton', 'cancelRemovalButton', 'confirmRemovalButton']);

    await userEvent.press(screen.getByText('Remove'));
    expect(onPressConfirm).toHaveBeenCalledTimes(1);
    expect(goBack).not.toHaveBeenCalled();

    await userEvent.press(screen.getByText('Keep'));
    await pressClose();
    expect(goBack.mock.calls).toEqual([[], []]);
  });

  test('draws only the buttons that have a text, and no empty subheading', () => {
    renderThemed(<ConfirmationModal subtitle="" confirmButtonText="Go on" isPrimaryDisabled showCloseIcon={false} />);
    expect(buttonNames()).toEqual(['confirmRemovalButton']);
    expect(screen.getByRole('button')).toBeDisabled();
    expect(screen.queryByTestId('Confirmation - Subheader')).toBeNull();
  });
});

test("an error sheet closes by its button, and without one keeps the button's space free", async () => {
  const onRequestClose = jest.fn();
  const props = { highlightedLabel: 'Not charged', onRequestClose };
  renderThemed(<ErrorModal {...props} buttonText="Got it" />, {
    ErrorModal: { baseProps: { marginBottomWithButton: 40, marginBottomWithoutButton: 120 } },
  });
  expect(screen.getByText('Not charged')).toHaveStyle({ marginBottom: 40 });
  await userEvent.press(screen.getByText('Got it'));
  expect(onRequestClose.mock.calls).toEqual([[]]);

  screen.rerender(<ErrorModal {...props} buttonText="" />);
  expect(screen.queryByTestId('errorModal-gitItButton')).toBeNull();
  expect(screen.getByText('Not charged')).toHaveStyle({ marginBottom: 120 });
});

test('a card over the blur closes by its control and the back button, but not by a swipe', async () => {
  const onRequestClose = jest.fn();
  renderThemed(<BlurModal onRequestClose={onRequestClose} renderContent={() => body} />);
  swipe(screen.getByText('Body'), 200);
  expect(onRequestClose).not.toHaveBeenCalled();

  await pressClose();
  pressBackButton();
  expect(onRequestClose).toHaveBeenCalledTimes(2);

  screen.unmount();
  expect(pressBackButton()).toBe(false);
});
