import { phone } from '@corvane/platform/testing';
import { act, fireEvent, renderHook, screen, userEvent } from '@testing-library/react-native';
import { type ReactNode, useState } from 'react';
import { Dimensions, StyleSheet, Text } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Modal } from '../modals/Modal';
import { glyph, palette, renderThemed } from '../testing/renderThemed';
import { ConfiguredToast } from './ConfiguredToast';
import { NotificationTooltip, type NotificationTooltipProps } from './NotificationTooltip';
import { StyledToast } from './StyledToast';
import { showCustomToast, showToast } from './showToast';
import { EToastPosition, EToastTypes } from './toastEnums';
import { useToastOptions } from './useToastOptions';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

function Insets({ children }: { children: ReactNode }) {
  return <SafeAreaInsetsContext value={{ top: 47, bottom: 24, left: 0, right: 0 }}>{children}</SafeAreaInsetsContext>;
}

describe('the toast host', () => {
  test.each([
    [undefined, glyph('check')],
    [EToastTypes.ERROR, glyph('close')],
    [EToastTypes.INFO, ''],
  ])("shows a toast of type %s with its icon, for the theme's time", (type, icon) => {
    renderThemed(<ConfiguredToast />, {
      ConfiguredToast: { baseProps: { toastVisibilityTime: 5000, toastTheme: { textColor: 'primary.main' } } },
    });
    act(() => showToast('Saved', type));
    wait(4900);
    expect(screen.root).toHaveTextContent(`${icon}Saved`);
    expect(screen.getByText('Saved')).toHaveStyle({ color: palette.primary.main });

    wait(200);
    expect(screen.queryByText('Saved')).toBeNull();
  });

  test('shows a long text until it can have been read', () => {
    renderThemed(<ConfiguredToast />);
    const text =
      'This sentence has a hundred characters, which nobody can read within the four seconds of a short one.';
    act(() => showToast(text));
    wait(5900);
    expect(screen.getByText(text)).toBeOnTheScreen();
    wait(500);
    expect(screen.queryByText(text)).toBeNull();
  });

  test('goes away when pressed, since it may cover what the customer wants to press', async () => {
    renderThemed(<ConfiguredToast />);
    act(() => showToast('Saved'));
    await userEvent.press(screen.getByText('Saved'));
    wait(500);
    expect(screen.queryByText('Saved')).toBeNull();
  });

  test('keeps a toast clear of the tab bar, unless the toast names its own place', () => {
    const expectPlace = (side: object, translateY: number) => {
      wait(500);
      expect(screen.getByTestId('toastAnimatedContainer')).toHaveStyle({ ...side, transform: [{ translateY }] });
    };
    renderThemed(
      <Insets>
        <ConfiguredToast />
      </Insets>,
    );

    act(() => showToast('Saved'));
    expectPlace({ bottom: 0 }, -57);
    // The root view positions the toasts, so it must stay inside the safe area.
    expect(screen.root).toHaveStyle({ top: 47, bottom: 24 });
    act(() => showToast('Saved', null, { position: EToastPosition.TOP, topOffset: 100 }));
    expectPlace({ top: 0 }, 100);
  });

  const places = [undefined, { position: EToastPosition.BOTTOM, bottomOffset: 120 }];

  test.each(places)('moves a toast at %j to the top while a sheet is open, and shows the next ones there', (place) => {
    function Page() {
      const [isOpen, setIsOpen] = useState(false);
      return isOpen ? (
        <Modal onRequestClose={() => setIsOpen(false)} />
      ) : (
        <Text onPress={() => setIsOpen(true)}>Open</Text>
      );
    }
    const container = () => screen.getByTestId('toastAnimatedContainer');
    renderThemed(
      <>
        <Page />
        <ConfiguredToast />
      </>,
    );

    act(() => showToast('Welcome', null, place));
    fireEvent.press(screen.getByText('Open'));
    expect(container()).toHaveStyle({ top: 0 });
    act(() => showToast('Saved'));
    expect(container()).toHaveStyle({ top: 0 });

    fireEvent.press(screen.getByRole('button', { name: 'Close' }));
    act(() => showToast('Saved'));
    expect(container()).toHaveStyle({ bottom: 0 });
  });

  test('holds the added-to-bag notice until its close button is pressed', async () => {
    renderThemed(<ConfiguredToast />);
    const customRenderComponent = () => <NotificationTooltip name="Fries" />;
    act(() => showCustomToast({ autoHide: false, props: { customRenderComponent } }));
    wait(10_000);

    await userEvent.press(screen.getByRole('button', { name: 'Close' }));
    expect(screen.queryByText('Fries')).toBeNull();
  });
});

test('hiding a custom toast leaves the one that has replaced it', () => {
  renderThemed(<ConfiguredToast />);
  const props = { customRenderComponent: () => <NotificationTooltip name="Fries" /> };
  let hide = () => {};
  act(() => {
    hide = showCustomToast({ autoHide: false, props });
  });
  act(() => showToast('Saved'));
  act(hide);
  expect(screen.getByText('Saved')).toBeOnTheScreen();
});

test('a suppressed toast is never shown', () => {
  showToast('Saved', null, { isHidden: true });
  showCustomToast({ isHidden: true });
  expect(phone.toasts).toEqual([]);
});

test('toast options add up what stands at the bottom of the screen', () => {
  const clearance = { useBottomCTAOffset: true, useTabBarOffset: true, extraOffset: 5 };
  const { result } = renderHook(() => useToastOptions(clearance));
  expect(result.current).toEqual({ position: 'bottom', bottomOffset: 70 + 49 + 8 + 5 });
});

test("a toast is as wide as the window less its margins, unless the caller's style says otherwise", () => {
  renderThemed(<StyledToast testID="bar" horizontalMargin={16} />);
  expect(screen.getByTestId('bar')).toHaveStyle({ width: Dimensions.get('window').width - 32 });
  screen.rerender(<StyledToast testID="bar" style={{ width: 100 }} />);
  expect(screen.getByTestId('bar')).toHaveStyle({ width: 100 });
});

describe('the added-to-bag notice', () => {
  const format = (value: number | string) => (typeof value === 'number' ? `$${value.toFixed(2)}` : value);

  test.each<[NotificationTooltipProps, string[]]>([
    [{ price: 5.5 }, ['$5.50']],
    [{ price: 8.5, discount: 4.5 }, ['struck $8.50', '$4.50']],
    [{ price: 5.49, discount: 0, freePriceLabel: 'Free' }, ['struck $5.49', 'Free']],
    [{ price: 5.49, discount: 0 }, ['$5.49']],
    [{ price: 5.49, discount: Number.NaN }, ['$5.49']],
    [{ discount: 4.5 }, []],
  ])('with %j shows the prices %j', (props, prices) => {
    renderThemed(<NotificationTooltip {...props} createPriceCaloriesString={format} />);
    const shown = screen.queryAllByText(/\$|Free/).map((text) => {
      const isStruck = StyleSheet.flatten(text.props.style).textDecorationLine === 'line-through';
      return `${isStruck ? 'struck ' : ''}${text.children.join('')}`;
    });
    expect(shown).toEqual(prices);
  });

  test('points at the bag tab, and at nothing for a brand without one', () => {
    const pointerComponent = () => <Text>▼</Text>;
    renderThemed(<NotificationTooltip tabs={5} pointerPosition={4} pointerComponent={pointerComponent} />);
    expect(screen.getAllByText('▼')).toHaveLength(1);
    screen.rerender(<NotificationTooltip tabs={5} pointerPosition={-1} pointerComponent={pointerComponent} />);
    expect(screen.queryByText('▼')).toBeNull();
  });
});
