/*
 * Tests the price line and the calorie statements by their visible text. The statements are
 * rendered once and then rerendered, to follow them from loading to shown to empty.
 */
import { screen } from '@testing-library/react-native';
import { renderThemed } from '../testing/renderThemed';
import { CaloriesLegal } from './CaloriesLegal';
import { StrikethroughPrice } from './StrikethroughPrice';

// The second case shows that 0 calories leave no extra bullet, and the third that the old price
// can stand alone.
test.each([
  [{ newPrice: '$2.50', calories: '540 Cal', caloriesWarnText: 'High' }, '$2.50 $4.99 • 540 Cal • High'],
  [{ newPrice: '$2.50', calories: 0, caloriesWarnText: 'High' }, '$2.50 $4.99 • High'],
  [{ calories: '' }, '$4.99'],
])('a reduced price with %j reads %s', async (props, line) => {
  // The caller's style sets only a font size, so the check below shows that it is merged with the
  // default line and doesn't replace it.
  await renderThemed(<StrikethroughPrice oldPrice="4.99" styles={{ oldPrice: { fontSize: 20 } }} {...props} />);
  expect(screen.getByTestId('AutoDiscounts - priceInfo')).toHaveTextContent(line);
  expect(screen.getByTestId('AutoDiscounts - oldPrice')).toHaveStyle({ textDecorationLine: 'line-through' });
});

/**
 * The smallest rich text document with a visible text: one paragraph with one text node.
 */
const statement = (value: string) => ({
  nodeType: 'document',
  content: [{ nodeType: 'paragraph', content: [{ nodeType: 'text', value }] }],
});

test('calorie statements wait for the end of loading, and without the first nothing is drawn', async () => {
  const statements = { data: statement('2,000 a day'), caloriesDisclaimerData: statement('Ask us') };
  await renderThemed(<CaloriesLegal {...statements} loading />);
  expect(screen.toJSON()).not.toBeNull();
  // The pattern matches the test IDs of both statements, so neither may appear during loading.
  expect(screen.queryAllByTestId(/StatementLabel$/)).toEqual([]);

  await screen.rerender(<CaloriesLegal {...statements} />);
  expect(screen.getByTestId('caloriesStatementLabel')).toHaveTextContent('2,000 a day');
  expect(screen.getByTestId('nutritionStatementLabel')).toHaveTextContent('Ask us');

  // The second statement is still given here, but an empty first one must hide it too.
  await screen.rerender(<CaloriesLegal {...statements} data={{}} />);
  expect(screen.toJSON()).toBeNull();
});
