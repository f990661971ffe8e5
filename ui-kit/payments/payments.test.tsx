/*
 * Tests the payment components and the functions that format saved cards. The functions are called
 * directly with a fixed date, while the components are rendered with a theme, pressed like a user
 * would and checked by what they show and which callbacks ran. The shared `theme` supplies the
 * labels and switches, so a case names only what differs.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { glyph, hidden, palette, renderThemed } from '../testing/renderThemed';
import { AddNewPaymentItemButton } from './AddNewPaymentItemButton';
import { ApplePayButton } from './ApplePayButton';
import { CreditCard } from './CreditCard';
import { CreditCardDetails } from './CreditCardDetails';
import { GiftCard } from './GiftCard';
import { checkIsCardExpired, formatCardNumber, formatExpiry } from './savedCards';

// The year 9 becomes 2009 and is past, while 99 becomes 2099. Missing parts turn into NaN, for
// which the comparisons are false, so such a card isn't expired and has no text.
test.each([
  [5, 2027, '05/27', false],
  [4, 2027, '04/27', true],
  ['05', '27', '05/27', false],
  ['04', '27', '04/27', true],
  [11, 9, '11/09', true],
  [1, 99, '01/99', false],
  [undefined, undefined, '', false],
])('on the last day of May 2027, %j/%j reads %j, expired: %s', (month, year, text, isExpired) => {
  expect(formatExpiry(month, year)).toBe(text);
  // Months in `Date` start at 0, so 4 is May. At 23:59 on the 31st, a card for month 5 must still
  // be valid, since 5 is not below 4 + 1.
  expect(checkIsCardExpired(month, year, new Date(2027, 4, 31, 23, 59))).toBe(isExpired);
});

// An odd length is rounded down: of 15 characters 7 are cut, which leaves four x's and "0005".
// Four characters are taken as the bare last digits and get the asterisks in front.
test.each([
  ['XXXXXXXXXXXX4242', '****4242'],
  ['xxxxxxxxxxx0005', '****0005'],
  ['4242', '****4242'],
  ['', ''],
])('%j is shortened to %j', (masked, short) => {
  expect(formatCardNumber(masked)).toBe(short);
});

/**
 * `CreditCardDetails` has its own entry, because it reads the theme itself even when `CreditCard`
 * renders it.
 */
const theme = {
  CreditCard: {
    baseProps: {
      isCanBeExpired: true,
      isDefaultCardEnabled: true,
      isShowHintLink: true,
      makeDefaultText: 'Make default',
      hintText: 'Edit',
      removeText: 'Remove',
    },
  },
  CreditCardDetails: {
    baseProps: {
      cardIconsMap: { visa: { uri: 'visa.png' } },
      renderExpirationMessage: (isExpired: boolean) => (isExpired ? 'Expired' : 'Expires'),
    },
  },
};

// The columns are the name, the props that differ, the links in the order they are drawn, the
// expiry message and its color. The year 20 replaces the valid 99 and makes the card old.
test.each([
  ['a valid card', {}, ['default', 'edit', 'remove'], 'Expires', palette.grey[6]],
  ['the default card', { preferred: true }, ['edit', 'remove'], 'Expires', palette.grey[6]],
  ['an expired card', { expiryYear: 20 }, ['remove'], 'Expired', palette.primary.main],
  [
    'an old card that may not expire',
    { expiryYear: 20, isCanBeExpired: false },
    ['default', 'edit', 'remove'],
    'Expires',
    palette.grey[6],
  ],
])('what can be done with %s', async (_, props, expected, label, color) => {
  const done: string[] = [];
  await renderThemed(
    <CreditCard
      expiryMonth={5}
      expiryYear={99}
      onMakeDefault={() => done.push('default')}
      onEdit={() => done.push('edit')}
      onRemove={() => done.push('remove')}
      {...props}
    />,
    theme,
  );
  // Every link present is pressed, so `done` shows both which links exist and that each one calls
  // its own callback.
  for (const link of screen.getAllByRole('button')) await userEvent.press(link);
  expect(done).toEqual(expected);
  expect(screen.getByText(label)).toHaveStyle({ color });
});

// The theme's map has only `visa`, so "VISA" checks the lowercasing and "amex" the general icon.
test.each([
  ['VISA', 'cardIcon'],
  ['amex', 'cardIconUnknown'],
  [undefined, 'cardIconUnknown'],
])('a card of type %s shows %s', async (cardType, testID) => {
  await renderThemed(<CreditCard cardType={cardType} />, theme);
  expect(screen.getByTestId(testID, hidden)).toBeOnTheScreen();
});

// A balance of 0 must be shown and not be mistaken for an unknown one, which shows no amount.
test.each([
  [12.5, '$12.50', 'edit'],
  [0, '$0.00', 'remove'],
  [undefined, undefined, 'edit'],
])('a gift card with %s shows %s, offers to %s and keeps its number hidden', async (balance, text, action) => {
  const done = jest.fn();
  await renderThemed(
    <GiftCard
      cardNumber="6006490000000025"
      balance={balance}
      onEdit={() => done('edit')}
      onRemove={() => done('remove')}
    />,
  );
  await userEvent.press(screen.getByTestId(`************0025 - ${action}GiftCardButton`));

  expect(done.mock.calls).toEqual([[action]]);
  // Without a balance the query returns null, and the optional chain turns this into the expected
  // `undefined`.
  expect(screen.queryByTestId('giftCardBalance')?.children.join()).toBe(text);
  // The serialized tree contains props as well as texts, so the first digits would also be found
  // in a test ID.
  expect(JSON.stringify(screen.toJSON())).not.toContain('600649');
});

test('a card with a style for its divider takes it', async () => {
  const styles = { divider: { height: 13 } };
  // The gift card gets a balance so that its row has a second item to divide from the first. The
  // default styles of both components have no height of 13, so finding it shows that the divider
  // took the style.
  for (const card of [
    <CreditCardDetails key="credit" styles={styles} />,
    <GiftCard key="gift" cardNumber="1" balance={5} styles={styles} />,
  ]) {
    await renderThemed(card);
    expect(JSON.stringify(screen.toJSON())).toContain('"height":13');
  }
});

test("the add link's glyph takes the caller's colour over its style's", async () => {
  await renderThemed(<AddNewPaymentItemButton buttonTitle="Add" iconColor="primary.main" />);
  expect(screen.getByText(glyph('add'), hidden)).toHaveStyle({ color: palette.primary.main });
});

test('the pay button has a name although it shows only a drawing', async () => {
  const onPress = jest.fn();
  // No `text` is given, so the name must come from the component's own label.
  await renderThemed(<ApplePayButton onPress={onPress} />);
  await userEvent.press(screen.getByRole('button', { name: 'Apple Pay' }));
  expect(onPress).toHaveBeenCalledTimes(1);
});
