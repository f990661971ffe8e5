import type { SelectedModifierGroup } from '../../domain/records/bagLine';
import type { PricedLine } from '../../domain/records/tally';
import { completeOrderLines } from './completeOrderLines';

/** "+cream" was chosen, "-cream" was removed. Toppings with the same first letter are in one group. */
function groupsOf(toppings: string[]): SelectedModifierGroup[] {
  const groupIds = [...new Set(toppings.map((topping) => topping.charAt(1)))];
  return groupIds.map((productId) => ({
    productId,
    modifiers: toppings
      .filter((topping) => topping.charAt(1) === productId)
      .map((topping) => ({ productId: topping.slice(1), quantity: Number(topping.startsWith('+')) })),
  }));
}

/** Reads "#101 2x -cream | 1x" as two lines of shakes. The second one has neither a number nor toppings. */
const linesOf = (text: string) =>
  text.split(' | ').map((line): Partial<PricedLine> => {
    const [, id, quantity, toppings = ''] = /^(?:#(\d+) )?(\d)x(?: (.+))?$/.exec(line) ?? [];
    return {
      ...(id && { lineItemId: Number(id) }),
      productId: 'shake',
      quantity: Number(quantity),
      modifierGroups: groupsOf(toppings.split(' ').filter(Boolean)),
    };
  }) as PricedLine[];

const textOf = ({ quantity, modifierGroups = [] }: PricedLine) =>
  [
    `${quantity}x`,
    ...modifierGroups
      .flatMap(({ modifiers = [] }) => modifiers)
      .map((topping) => (topping.quantity > 0 ? '+' : '-') + topping.productId),
  ].join(' ');

const PLAIN_AND_BARE = '#101 1x +cream | #201 1x -cream';

test.each([
  [
    'only what was chosen',
    '#101 1x +sprinkles +cream | #201 1x +sprinkles -cream',
    '#101 1x +sprinkles +cream | #201 1x +sprinkles',
    '1x +sprinkles +cream | 1x +sprinkles -cream',
  ],
  ['no toppings of a bare shake', PLAIN_AND_BARE, '#101 1x +cream | #201 1x', '1x +cream | 1x -cream'],
  ['no numbers, and another order', PLAIN_AND_BARE, '1x | 1x +cream', '1x -cream | 1x +cream'],
  ['the numbers of other lines', PLAIN_AND_BARE, '#101 1x | #201 1x +cream', '1x -cream | 1x +cream'],
  ['both shakes as one line', PLAIN_AND_BARE, '#101 2x', '1x +cream | 1x -cream'],
  ['one line as two', '#101 2x -cream', '#1 1x | #2 1x', '1x -cream | 1x -cream'],
  ['two equal lines as one', '#101 1x -cream | #201 1x -cream', '#101 2x', '2x -cream'],
  ['two of one that was changed', '#101 1x +cream | #201 1x +cookies', '#101 2x +cream', '2x +cream'],
  ['others of the two', '#101 1x -cream | #201 2x +cream', '#101 2x | #201 1x', '1x -cream | 1x +cream | 1x +cream'],
  ['more of the bare one', PLAIN_AND_BARE, '#101 1x | #201 3x', '1x +cream | 3x -cream'],
  ['one of them, by its number', PLAIN_AND_BARE, '#101 1x', '1x +cream'],
  ['one of them, and not which', PLAIN_AND_BARE, '1x', '1x -cream'],
  ['cream again', '#101 1x -cream', '#101 1x +cream', '1x +cream'],
  [
    'some of the toppings',
    '#101 1x +cookies | #201 1x +cream',
    '#101 1x +cookies | #201 1x',
    '1x +cookies | 1x +cream',
  ],
  ['toppings, and a line that nobody knows', '#101 1x +cream', '#101 1x +cream | #201 1x', '1x +cream | 1x'],
])('a response with %s', (_, known, told, read) => {
  const lines = completeOrderLines(linesOf(told), linesOf(known));
  expect(lines?.map(textOf).join(' | ')).toBe(read);
  const numbers = (lines ?? []).flatMap(({ lineItemId }) => lineItemId ?? []);
  expect(numbers).toEqual([...new Set(numbers)]);
  // The same response may come again, and must then change nothing.
  expect(completeOrderLines(linesOf(told), lines)).toEqual(lines);
});

test('two combos whose numbers have changed are recognized by the toppings of their items', () => {
  const comboWith = (lineItemId: number, onBurger: string[], onFries: string[]) => ({
    lineItemId,
    productId: 'combo',
    quantity: 1,
    price: 9,
    childItems: Object.entries({ burger: onBurger, fries: onFries }).map(([productId, toppings]) => ({
      lineItemId: 0,
      productId,
      price: 0,
      quantity: 1,
      modifierGroups: groupsOf(toppings),
    })),
  });
  const known = [comboWith(101, ['+cheese'], ['+salt', '-cheese']), comboWith(201, ['+salt', '-cheese'], ['+cheese'])];
  const told = [comboWith(1, ['+salt'], ['+cheese']), comboWith(2, ['+cheese'], ['+salt'])];
  const lines = completeOrderLines(told, known) ?? [];
  expect(lines.map(({ childItems = [] }) => childItems.map(textOf))).toEqual([
    ['1x +salt -cheese', '1x +cheese'],
    ['1x +cheese', '1x +salt -cheese'],
  ]);
});
