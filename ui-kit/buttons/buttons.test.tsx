/*
 * Tests the buttons through what a user meets: roles, names, texts, presses and final styles. Each
 * test passes `renderThemed` just the theme entries it needs. Several then rerender with other
 * props, to check that styles and texts of the first state don't linger.
 */
import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import { CardNameContext } from '../accessibility/CardNameContext';
import { glyph, hidden, palette, renderThemed } from '../testing/renderThemed';
import type { ButtonThemeEntry } from '../theme/ThemeObject';
import { ButtonGroup } from './ButtonGroup';
import { FlatButton } from './FlatButton';
import { PrimaryButton } from './namedButtons';
import { PressableText } from './PressableText';
import { PriceButton } from './PriceButton';
import { ToTopButton } from './ToTopButton';

/**
 * A pattern helps where the accessible name may hold more than the button's text, as with the sub
 * text of a flat button.
 */
const button = (name: string | RegExp) => screen.getByRole('button', { name });

// The throttle test switches to fake timers. Restoring them here works even if that test fails
// halfway, so the others keep real time.
afterEach(() => jest.useRealTimers());

describe('a named button', () => {
  // Sets the background in both forms a theme entry allows. The enabled button is expected in the
  // primary colour, so `containerStyle` must win over `baseStyles`.
  const Primary: ButtonThemeEntry = {
    baseStyles: { container: { height: 44, backgroundColor: 'grey.1' } },
    containerStyle: { backgroundColor: 'primary.main' },
    containerDisabledStyle: { backgroundColor: 'grey.4' },
    textDisabledStyle: { color: 'grey.6' },
  };

  test('says what it acts on, where a card names its subject', () => {
    // The second button's own label already names the subject, so it must stay as it is.
    renderThemed(
      <CardNameContext value="Free Fries">
        <PrimaryButton text="View Deal" />
        <PrimaryButton text="Share" accessibilityLabel="Share Free Fries" />
      </CardNameContext>,
    );
    expect(screen.getAllByRole('button').map(({ props }) => props.accessibilityLabel)).toEqual([
      'View Deal, Free Fries',
      'Share Free Fries',
    ]);
  });

  test('looks disabled and ignores presses only while it is disabled', async () => {
    const onPress = jest.fn();
    renderThemed(<PrimaryButton text="Pay" onPress={onPress} isDisabled />, { Primary });
    await userEvent.press(button('Pay'));
    expect(onPress).not.toHaveBeenCalled();
    expect(button('Pay')).toBeDisabled();
    // The theme's height of 44 arrives as a minimum, and the disabled grey covers the primary
    // colour.
    expect(button('Pay')).toHaveStyle({ minHeight: 44, backgroundColor: palette.grey[4] });
    expect(screen.getByText('Pay')).toHaveStyle({ color: palette.grey[6] });

    // Leaving out `isDisabled` must bring back the normal colour and the presses. The caller's
    // height of 60 replaces the theme's 44, and it too becomes a minimum.
    screen.rerender(<PrimaryButton text="Pay" onPress={onPress} style={{ height: 60 }} />);
    await userEvent.press(button('Pay'));
    expect(onPress).toHaveBeenCalledTimes(1);
    expect(button('Pay')).toHaveStyle({ minHeight: 60, backgroundColor: palette.primary.main });
  });

  // The presses fall at 0, 300 and 600 ms. With a throttle of 500 ms, the one at 300 comes too
  // soon after the first, while the one at 600 is far enough away, which leaves two. Without a
  // value the throttle is 0 and all three count.
  test.each([
    [undefined, 3],
    [500, 2],
  ])('with a throttle of %s ms takes %s of three presses 300 ms apart', (throttleMS, taken) => {
    jest.useFakeTimers();
    const onPress = jest.fn();
    renderThemed(<PrimaryButton text="Pay" onPress={onPress} throttleMS={throttleMS} />);
    for (let press = 0; press < 3; press++) {
      fireEvent.press(button('Pay'));
      jest.advanceTimersByTime(300);
    }
    // Runs well past the throttle, so that a delayed call would be counted too.
    jest.advanceTimersByTime(1000);
    expect(onPress).toHaveBeenCalledTimes(taken);
  });
});

// All three layers set `right`, to 20, 10 and 30, and the last one wins. `bottom` is set by the
// first two, so it ends at 10, and `width` comes from the theme alone.
test("the back-to-top button lays the caller's style map last", () => {
  renderThemed(<ToTopButton containerStyle={{ right: 10, bottom: 10 }} styles={{ container: { right: 30 } }} />, {
    ToTop: { containerStyle: { right: 20, bottom: 78, width: 50 } },
  });
  expect(screen.getByTestId('toTopButton')).toHaveStyle({ right: 30, bottom: 10, width: 50 });
});

test('a button group answers each button, and rounds one that is alone', async () => {
  const handlers = { onPrimaryClick: jest.fn(), onSecondaryClick: jest.fn() };
  const texts = { primaryText: 'Save', secondaryText: 'Cancel' };
  // With the primary button disabled, pressing both must reach only the secondary handler, which
  // shows that the handlers and the flag aren't mixed up.
  renderThemed(<ButtonGroup {...texts} {...handlers} isPrimaryDisabled />, {
    ButtonGroup: { baseStyles: { singlePrimaryButton: { borderRadius: 24 } } },
  });
  await userEvent.press(button('Save'));
  await userEvent.press(button('Cancel'));
  expect(handlers.onPrimaryClick).not.toHaveBeenCalled();
  expect(handlers.onSecondaryClick).toHaveBeenCalledTimes(1);
  expect(button('Save')).not.toHaveStyle({ borderRadius: 24 });

  // No theme is passed this time, yet the radius of 24 is expected: the theme of the first render
  // stays in force.
  screen.rerender(<ButtonGroup {...texts} showSecondaryButton={false} />);
  expect(screen.queryByText('Cancel')).toBeNull();
  expect(button('Save')).toHaveStyle({ flex: 1, borderRadius: 24 });
});

// Square brackets mark what went through the theme's formatter. "Add$5.5[4.99]" is thus the
// button's text, the struck-out price as it is, and the formatted discount. The caller's formatter
// returns "ignored", which must not appear, because the theme's props win.
test.each([
  ['no discount', undefined, 'Free', 'Add[5.5]'],
  ['a discount', 4.99, 'Free', 'Add$5.5[4.99]'],
  ['a discount to nothing', 0, 'Free', 'Add$5.5[Free]'],
  ['a discount to nothing but no word for it', 0, '', 'Add[5.5]'],
])("a price button with %s, written by the theme's formatter", (_, discountPrice, freePriceLabel, shown) => {
  renderThemed(
    <PriceButton text="Add" price={5.5} discountPrice={discountPrice} createPriceCaloriesString={() => 'ignored'} />,
    {
      PriceButton: { baseProps: { freePriceLabel, createPriceCaloriesString: (price: unknown) => `[${price}]` } },
    },
  );
  expect(screen.getByRole('button')).toHaveTextContent(shown);
});

test('a pressable text shows an arrow or its subtitle, and takes the accent colour while pressed', () => {
  // `testOnly_pressed` holds the pressed look without a gesture, so the styles can be read at
  // leisure.
  renderThemed(<PressableText testOnly_pressed>Wallet</PressableText>);
  expect(screen.getByTestId('title - Wallet')).toHaveStyle({ color: palette.primary.main, lineHeight: 20 });
  expect(screen.getByText(glyph('right-arrow'), hidden)).toHaveStyle({ color: palette.primary.main, fontSize: 16 });

  // Without the pressed state, the title must go back to black.
  screen.rerender(<PressableText subtitle="2 cards">Wallet</PressableText>);
  expect(screen.getByTestId('container - Wallet')).toHaveTextContent('Wallet2 cards');
  expect(screen.getByTestId('title - Wallet')).toHaveStyle({ color: palette.common.black });
});

test('a flat button shows whether it is chosen, and a tag in place of its sub text', () => {
  // `selectedButtonStyle` is passed although the button isn't selected, to check that its margin
  // is left out. The transparent border must already have its full width of 4.
  renderThemed(<FlatButton text="Large" subText="+$0.60" selectedButtonStyle={{ margin: 2 }} />);
  expect(button(/Large/)).toHaveStyle({ borderColor: 'transparent', borderBottomWidth: 4 });
  expect(button(/Large/)).not.toHaveStyle({ margin: 2 });
  expect(screen.getByText('+$0.60')).toBeVisible();

  // Passes a label and a sub text together, and only the label may appear.
  screen.rerender(<FlatButton text="Large" subText="+$0.60" label="Popular" labelTextColor="grey.6" isSelected />);
  expect(button(/Large/)).toBeSelected();
  expect(button(/Large/)).toHaveStyle({ borderColor: palette.primary.main, backgroundColor: palette.grey[1] });
  expect(screen.getByText('Popular')).toHaveStyle({ color: palette.grey[6] });
  expect(screen.queryByText('+$0.60')).toBeNull();
});
