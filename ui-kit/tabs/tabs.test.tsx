import { screen, userEvent } from '@testing-library/react-native';
import { FlatList, Text } from 'react-native';
import { palette, renderThemed } from '../testing/renderThemed';
import { Banner } from './Banner';
import { Carousel } from './Carousel';
import { Tabs } from './Tabs';

describe('tabs', () => {
  const tabs = [{ name: 'pickup', text: 'Pickup' }, { name: 'Delivery' }];

  test('mark the active one and report every press by name', async () => {
    const onTabPress = jest.fn();
    const play = { name: 'Play', overrideComponent: <Text>Logo</Text> };
    renderThemed(<Tabs tabs={[...tabs, play]} activeTab="pickup" onTabPress={onTabPress} />);
    expect(screen.getByRole('tab', { selected: true })).toHaveAccessibleName('Pickup');
    expect(screen.getByText('Pickup')).toHaveStyle({ color: palette.common.white });
    expect(screen.getByText('Delivery')).toHaveStyle({ color: palette.grey[4] });
    expect(screen.getByRole('tab', { name: 'Play' })).toHaveTextContent('Logo');

    await userEvent.press(screen.getByTestId('tabButton - Pickup'));
    await userEvent.press(screen.getByTestId('tabButton - Delivery'));
    expect(onTabPress.mock.calls).toEqual([['pickup'], ['Delivery']]);
  });

  test("share the row as the caller says when there are two, and by their labels' widths from three on", () => {
    const props = { onTabPress: () => {}, tabItemContainerStyle: { flex: 2 } };
    renderThemed(<Tabs {...props} tabs={tabs} />);
    expect(screen.getByTestId('tabButton - Pickup')).toHaveStyle({ flex: 2 });
    expect(screen.getByText('Pickup')).toHaveStyle({ marginLeft: 12 });

    screen.rerender(<Tabs {...props} tabs={[...tabs, { name: 'Dine in' }]} />);
    expect(screen.getByTestId('tabButton - Pickup')).toHaveStyle({ flex: undefined, flexBasis: 'auto', flexGrow: 1 });
    expect(screen.getByText('Pickup')).toHaveStyle({ marginLeft: 6 });
  });
});

test('a carousel draws only the first of many items, stands still while loading, and vanishes when empty', () => {
  const carousel = (length: number, isLoading = false) => (
    <Carousel
      data={Array.from({ length }, (_, index) => `Item ${index}`)}
      isLoading={isLoading}
      keyExtractor={(item) => item}
      renderItem={({ item }) => <Text>{item}</Text>}
      renderCaption={({ withAccessibleLabel }) => <Text {...withAccessibleLabel('', 'Picks')}>Top picks</Text>}
    />
  );
  renderThemed(carousel(200));
  expect(screen.getByTestId('Picks - categoryNameHeader')).toBeOnTheScreen();
  expect(screen.getByText('Item 0')).toBeOnTheScreen();
  expect(screen.queryByText('Item 199')).toBeNull();

  screen.rerender(carousel(3, true));
  expect(screen.UNSAFE_getByType(FlatList).props.scrollEnabled).toBe(false);

  screen.rerender(carousel(0));
  expect(screen.toJSON()).toBeNull();
});

test("a banner's colours and height come from its properties or the theme, never from its style", () => {
  renderThemed(<Banner text="Closed" textColor="common.white" style={{ backgroundColor: 'red', height: 9 }} />, {
    Banner: { baseProps: { defaultBackgroundColor: 'grey.8', defaultTextColor: 'grey.8' } },
  });
  expect(screen.root).toHaveStyle({ backgroundColor: palette.grey[8], height: 40 });
  expect(screen.getByTestId('Closed - banner')).toHaveStyle({ color: palette.common.white });
});
