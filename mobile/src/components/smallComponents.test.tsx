import { UIComponentsProvider } from '@corvane/ui-kit';
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { uiTheme } from '../theme/uiTheme';
import { AddFavorite } from './favorites/AddFavorite';
import { PromotionBanner } from './marketing/PromotionBanner';
import { GroupSelectorList } from './productPage/GroupSelectorList';

const draw = (element: ReactElement) => render(<UIComponentsProvider config={uiTheme}>{element}</UIComponentsProvider>);

const SIZES = [
  { id: 'fries-small', size: 'S', sizeGroupName: 'Small' },
  { id: 'fries-large', size: 'L', sizeGroupName: 'Large' },
];
const OPTIONS = [{ id: 'grilled', displayName: 'Grilled' }, { id: 'nameless' }];
const WING_TYPES = [{ modifierProductId: 'flats', displayName: 'Flats' }];

test.each([
  ['sizes', { productGroup: SIZES, optionProducts: OPTIONS }, 'L', /^Large/, 'Small', 'fries-small'],
  ['options', { productGroup: [], optionProducts: OPTIONS }, 'grilled', /^Grilled/, '👾', 'nameless'],
  ['wing types', {}, 'flats', /^Flats/, 'Flats', WING_TYPES[0]],
])('a selector that shows %s marks and reports by that list', (_, lists, selected, chosen, pressed, report) => {
  const onPress = jest.fn();
  draw(
    <GroupSelectorList
      {...lists}
      wingTypeGroup={WING_TYPES}
      selectedGroup={selected}
      buttonLabel="BOGO"
      onPress={onPress}
      onWingTypePress={onPress}
    />,
  );

  expect(screen.getByRole('button', { selected: true })).toHaveTextContent(chosen);
  expect(screen.getAllByText('BOGO')).toHaveLength(1);
  fireEvent.press(screen.getByText(pressed));
  expect(onPress.mock.calls).toEqual([[report]]);
});

test('a selector without choices draws not even its label', () => {
  draw(<GroupSelectorList label="Size" productGroup={[]} />);
  expect(screen.queryByText('Size')).toBeNull();
});

test('the favourite link says what a press will do, and both links can be pressed', () => {
  const onPress = jest.fn();
  draw(
    <>
      <AddFavorite isActive onPress={onPress} />
      <PromotionBanner primaryText="Members eat free." onClick={onPress} />
    </>,
  );

  fireEvent.press(screen.getByText(/^remove/i));
  fireEvent.press(screen.getByTestId('promotionalBannerLink'));
  expect(onPress).toHaveBeenCalledTimes(2);
});
