import { screen, userEvent } from '@testing-library/react-native';
import { HintLink } from '../buttons/namedButtons';
import { Text } from '../elements/Text';
import { palette, renderThemed } from '../testing/renderThemed';
import { ProductCard } from './ProductCard';
import { ProductItem } from './ProductItem';

test.each([
  [false, 1],
  [true, 0],
])('a tile with disabled %s opens %i times, and its footer works by itself', async (disabled, opened) => {
  const [onPress, add] = [jest.fn(), jest.fn()];
  const footer = <HintLink text="Add" onPress={add} />;
  await renderThemed(<ProductItem displayName="Fries" disabled={disabled} onPress={onPress} footerContent={footer} />);

  await userEvent.press(screen.getByText('Add'));
  await userEvent.press(screen.getByTestId('productName - Fries'));
  expect(onPress).toHaveBeenCalledTimes(opened);
  expect(add).toHaveBeenCalledTimes(1);
});

test.each([
  ['by itself', undefined, 1],
  ['beside a control inside it', <HintLink key="heart" text="Favorite" />, 2],
])('screen readers find a button that opens the tile %s', async (_, upperContent, buttons) => {
  const onPress = jest.fn();
  await renderThemed(<ProductItem displayName="Fries" upperContent={upperContent} onPress={onPress} />);
  expect(screen.getAllByRole('button')).toHaveLength(buttons);
  await userEvent.press(screen.getByRole('button', { name: 'Fries' }));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test.each([
  ['a text', { description: '$2' }, ['productPriceCalories - $2'], 'Fries$2'],
  ['other content', { description: <Text>$2</Text> }, [], 'Fries$2'],
  ['a locked text', { description: '450', showLockedTitle: true }, ['lockIcon'], /^Fries.450$/],
  ['a lock alone', { description: '', showLockedTitle: true }, ['lockIcon'], /^Fries.$/],
])('a tile describes itself with %s', async (_, props, ids, text) => {
  await renderThemed(<ProductItem displayName="Fries" {...props} />);
  expect(screen.queryAllByTestId(/^productPrice|^lockIcon/).map((part) => part.props.testID)).toEqual(ids);
  expect(screen.getByTestId('productContainer - Fries')).toHaveTextContent(text);
});

test("`productStyles` replace the theme's style, `styles` only add to it", async () => {
  const style = { height: 44, opacity: 1 };
  await renderThemed(
    <ProductItem
      displayName="Fries"
      productStyles={{ container: { opacity: 0.5 } }}
      styles={{ footer: { opacity: 0.5 } }}
    />,
    { ProductItem: { baseStyles: { container: style, footer: style } } },
  );
  expect(screen.getByTestId('productContainer - Fries')).not.toHaveStyle({ height: 44 });
  expect(screen.getByTestId('productButtonContainer - Fries')).toHaveStyle({ height: 44, opacity: 0.5 });
});

test("a card's title keeps its spelling and takes its colour over the theme's variant", async () => {
  await renderThemed(<ProductCard displayName="free  BBQ taco" titleColor="primary.main" />, {
    ProductCard: { baseStyles: { title: { typography: 'Subheader2' } } },
  });
  const title = screen.getByTestId('offerName - Free BBQ Taco');
  expect(title).toHaveTextContent('free BBQ taco');
  expect(title).toHaveStyle({ color: palette.primary.main, fontSize: 18, textTransform: 'none' });
});
