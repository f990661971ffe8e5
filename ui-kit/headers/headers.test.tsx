import { screen, userEvent } from '@testing-library/react-native';
import { getAccessibilityLabel } from '../accessibility/accessibilityProps';
import { glyph, palette, renderThemed } from '../testing/renderThemed';
import { AuthCTA } from './AuthCTA';
import { DetailsHeader } from './DetailsHeader';
import { HeaderButtonLeft } from './HeaderButtonLeft';
import { HeaderButtonRight } from './HeaderButtonRight';
import { HeaderStyledTitle } from './HeaderStyledTitle';
import { HeaderTitle } from './HeaderTitle';
import { LayoutHeader } from './LayoutHeader';

test.each([
  ['Back', 'headerButtonLeft', 'arrow-left', HeaderButtonLeft, {}],
  ['Close', 'headerButtonLeft', 'close', HeaderButtonLeft, { closeButton: true }],
  [
    'Leave',
    'leaveButton',
    'close',
    HeaderButtonLeft,
    { closeButton: true, ...getAccessibilityLabel('Leave', 'leaveButton') },
  ],
  ['More', 'moreMenuButton', 'kebab', HeaderButtonRight, { iconName: 'kebab' as const }],
])('the header button "%s" is %s and shows %s', async (name, testID, icon, Button, props) => {
  const onPress = jest.fn();
  renderThemed(<Button {...props} onPress={onPress} />, {
    HeaderButton: { baseProps: { arrowIconA11yLabel: 'Arrow', kebabIconA11yLabel: 'More' } },
    HeaderButtonLeft: { baseProps: { iconName: 'arrow-left' } },
  });
  const button = screen.getByRole('button', { name });
  expect(button).toHaveProp('testID', testID);
  expect(button).toHaveTextContent(glyph(icon));
  expect(button).toHaveStyle({ alignItems: Button === HeaderButtonLeft ? 'flex-start' : 'flex-end' });

  await userEvent.press(button);
  expect(onPress).toHaveBeenCalledTimes(1);
});

test("a header's title is a button named by its text, and keeps the theme's look where no value is given", async () => {
  const onPress = jest.fn();
  renderThemed(
    <HeaderTitle testID="other" borderRadius={0} borderColor="grey.4" onPress={onPress}>
      12 Main St
    </HeaderTitle>,
    { HeaderTitle: { baseStyles: { container: { borderRadius: 8 }, text: { color: 'primary.main' } } } },
  );
  const button = screen.getByRole('button', { name: '12 Main St' });
  expect(button).toHaveStyle({ borderRadius: 8, borderColor: palette.grey[4] });
  expect(screen.getByTestId('Search Location')).toHaveStyle({ color: palette.primary.main });

  await userEvent.press(button);
  expect(onPress).toHaveBeenCalledTimes(1);
});

test.each([
  ['sign-out', 'AccountSign OutButton'],
  ['LOG outNow2day', 'AccountLOG Out Now 2 DayButton'],
  ["déjà l'été", 'AccountDeja LeteButton'],
  [undefined, 'AccountButton'],
])('the header action %j is found as %j', (title, testID) => {
  renderThemed(<HeaderStyledTitle title={title} />);
  expect(screen.getByTestId(testID)).toBeOnTheScreen();
});

test.each([
  ['About', true],
  [['About', ' us'], true],
  ['', false],
  [[], false],
  [5, false],
])('a section headed %j has a heading: %s', (children, hasHeading) => {
  renderThemed(
    <DetailsHeader hasBookmark testID="about">
      {children}
    </DetailsHeader>,
  );
  expect(screen.queryByRole('header')?.props.testID).toBe(hasHeading ? 'about' : undefined);
});

test("a screen's title takes the caller's test id, and its single text style wins", () => {
  renderThemed(
    <LayoutHeader testID="bag" customTextStyle={{ color: 'red' }} styles={{ header: { color: 'blue' } }}>
      Your bag
    </LayoutHeader>,
  );
  expect(screen.getByTestId('layoutHeaderContainer')).toContainElement(screen.getByTestId('bag'));
  expect(screen.getByRole('header', { name: 'Your bag' })).toHaveStyle({ color: 'red' });
});

test('only the link of the sign-in prompt can be pressed', async () => {
  const onPress = jest.fn();
  renderThemed(<AuthCTA title="Have an account?" buttonText="Sign in" onPress={onPress} />);
  await userEvent.press(screen.getByText('Have an account?'));
  await userEvent.press(screen.getByText('Sign in'));
  expect(onPress).toHaveBeenCalledTimes(1);
});
