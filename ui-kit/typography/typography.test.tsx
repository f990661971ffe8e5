import { screen } from '@testing-library/react-native';
import { Text } from '../elements/Text';
import { palette, renderThemed } from '../testing/renderThemed';
import { HeaderOne, ProductTitle } from './variants';

test("a variant draws its entry, then the caller's overrides, then the inner text's style", () => {
  renderThemed(
    <HeaderOne color="grey.6" size={undefined} lineHeight={40} xp={{ style: [{ lineHeight: 44 }], testID: 'title' }}>
      Menu
    </HeaderOne>,
    { HeaderOne: { baseStyles: { font: 'primary.bold' } } },
  );

  expect(screen.getByTestId('title')).toHaveStyle({
    fontFamily: 'Primary-Bold',
    fontSize: 32,
    textTransform: 'uppercase',
    color: palette.grey[6],
    lineHeight: 44,
  });
});

test.each([
  [undefined, 3],
  [1, 1],
])('a product title asked for %s lines keeps to %s', (numberOfLines, expected) => {
  renderThemed(<ProductTitle numberOfLines={numberOfLines}>Fries</ProductTitle>);
  expect(screen.getByText('Fries')).toHaveProp('numberOfLines', expected);
});

test("plain text takes the theme's colour, but not inside another text, whose colour it inherits", () => {
  renderThemed(
    <Text testID="outer">
      <Text testID="inner">Terms</Text>
    </Text>,
    { Text: { baseProps: { defaultTextColor: 'grey.6' } } },
  );

  expect(screen.getByTestId('outer')).toHaveStyle({ color: palette.grey[6] });
  expect(screen.getByTestId('inner')).not.toHaveStyle({ color: palette.grey[6] });
});
