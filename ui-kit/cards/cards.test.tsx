import { screen, userEvent } from '@testing-library/react-native';
import { palette, renderThemed } from '../testing/renderThemed';
import { BannerPrimary } from './BannerPrimary';
import { BannerSecondary } from './BannerSecondary';
import { InfoCard } from './InfoCard';

const offer = {
  description: 'Two for one',
  linkText: 'Details',
  cardDetailsTitle: 'Terms',
  cardDetailsDescription: 'Tuesdays only',
  buttonText: 'Order',
  badgeText: 'New',
};

describe.each([
  ['PrimaryContentCard', BannerPrimary, 'PrimaryContentCard - cta - Order'],
  ['SecondaryContentCard', BannerSecondary, 'SecondaryContentCard  - cta - Order'],
])('%s', (name, Card, buttonId) => {
  test('tells a press of its link from one of its button', async () => {
    const pressed: string[] = [];
    renderThemed(
      <Card
        {...offer}
        showButton
        buttonFontColor="#123456"
        onLinkClick={() => pressed.push('link')}
        onCtaClick={() => pressed.push('button')}
      />,
    );
    await userEvent.press(screen.getByTestId(`${name} - View Details`));
    await userEvent.press(screen.getByTestId(buttonId));

    expect(pressed).toEqual(['link', 'button']);
    expect(screen.getByText('Order')).toHaveStyle({ color: '#123456', fontSize: 16 });
    expect(screen.getByTestId(`${name} - Badge`)).toHaveTextContent('New');
  });

  test('has no link without the details it leads to, and no button unless asked', () => {
    renderThemed(<Card {...offer} cardDetailsTitle={undefined} />);
    expect(screen.queryByText('Details')).toBeNull();
    expect(screen.queryByText('Order')).toBeNull();
  });
});

test.each([
  ['30', 30],
  [0, 24],
  ['large', 24],
])('a title size of %j is drawn as %d', (titleFontSize, size) => {
  renderThemed(<BannerPrimary title="Deal" titleFontSize={titleFontSize} />);
  expect(screen.getByText('Deal')).toHaveStyle({ fontSize: size, lineHeight: size });
});

test("an info card shows a count of 0, keeps its border colour, and lets the theme's styles win", async () => {
  const onPress = jest.fn();
  renderThemed(
    <InfoCard
      title="Deals"
      titleCount="0"
      onPress={onPress}
      style={{ borderColor: 'red' }}
      styles={{ title: { color: 'red' } }}
    />,
    { InfoCard: { baseStyles: { title: { color: 'blue' } } } },
  );
  expect(screen.getByText('0')).toHaveStyle({ color: palette.common.white });
  expect(screen.getByText('Deals')).toHaveStyle({ color: 'blue' });
  expect(screen.getByRole('button')).toHaveStyle({ borderColor: palette.grey[4] });

  await userEvent.press(screen.getByRole('button'));
  expect(onPress).toHaveBeenCalledTimes(1);
});
