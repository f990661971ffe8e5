/*
 * Checks how the answer to a discount request is combined with the current bag. Each table row
 * holds the bag, the answer and the resulting lines as short texts made by `written`, or
 * `undefined` for a stale answer. The side-effect import stays first, so that it has run before
 * the tested modules load.
 */
import '../../../../testing/asNobix';
import type { BagLine, DiscountLine } from '@corvane/core';
import { aBagLine, anOffer } from '@corvane/core/testing';
import { aComboItem, aMenu, aSelection } from '../../../testing/menuBuilders';
import { extractProductIdsFromModifierGroups } from './lineContents';
import { prepareItemsInTheBag } from './prepareItemsInTheBag';

/**
 * The happy hour prices differ from the default ones, so a line without a discount shows that the
 * bag is repriced at 5 or 2, not at 1.
 */
const products = aMenu({
  burger: { defaultPrice: 5, happyHourPrice: 1 },
  carrier: { defaultPrice: 2, happyHourPrice: 1 },
  cheese: 0.5,
});
/**
 * The answer may name an offer by `userOfferId` or by `code`, so 'auto' and 'HAPPY' both lead to
 * the first offer. Only that one results in `HAPPY_HOUR`.
 */
const offers = [
  anOffer({ userOfferId: 'auto', code: 'HAPPY', autoDiscount: true }),
  anOffer({ userOfferId: 'deal', code: 'deal' }),
];

const plain = (lineItemId: number, quantity: number) => aBagLine({ lineItemId, quantity });
const cheese = (lineItemId: number, quantity: number) =>
  aBagLine({ lineItemId, quantity, modifierGroups: aSelection('top', 'cheese') });
const carrier = (lineItemId: number) => aBagLine({ lineItemId, productId: 'carrier' });
const at = (discountedPrice: string, code: string, line: BagLine) => ({
  ...line,
  discountedPrice,
  offers: [anOffer({ code })],
});

/**
 * A missing `priceType` is joined as an empty text, and `trim` removes the space that it leaves at
 * the end.
 */
const written = (line: BagLine) =>
  [
    line.lineItemId,
    line.productId,
    ...extractProductIdsFromModifierGroups(line),
    `x${line.quantity}`,
    line.price,
    line.priceType,
  ]
    .join(' ')
    .trim();

test.each<[string, BagLine[], DiscountLine[], string[] | undefined]>([
  [
    'each line keeps its food, and the discounted one comes first',
    [cheese(101, 2), plain(201, 1)],
    [plain(101, 2), at('2.5', 'deal', plain(201, 1))],
    ['201 burger x1 2.5', '101 burger cheese x2 5'],
  ],
  [
    'a line that the answer splits under new ids',
    [plain(101, 1), cheese(201, 2)],
    [at('4', 'auto', cheese(301, 1)), cheese(401, 1), plain(101, 1)],
    ['301 burger cheese x1 4 HAPPY_HOUR', '401 burger cheese x1 5', '101 burger x1 5'],
  ],
  [
    'an automatic discount that goes by its code',
    [carrier(101)],
    [at('1', 'HAPPY', carrier(101))],
    ['101 carrier x1 1 HAPPY_HOUR'],
  ],
  [
    'two parts at one price become one line again',
    [plain(101, 2)],
    [plain(301, 1), plain(401, 1)],
    ['301 burger x2 5'],
  ],
  [
    'equal lines that the answer merged',
    [plain(101, 1), cheese(201, 1), plain(301, 2)],
    [at('0', 'deal', plain(101, 3))],
    ['101 burger x3 0', '201 burger cheese x1 5'],
  ],
  [
    'what was added since the answer stays, at its menu price and under an id of its own',
    [plain(101, 2), carrier(201)],
    [at('3', 'deal', plain(101, 1))],
    ['101 burger x1 3', '301 burger x1 5', '201 carrier x1 2'],
  ],
  ['more lines than the bag has units', [plain(101, 2)], [plain(101, 1), plain(201, 1), plain(301, 1)], undefined],
  ['a product that the bag no longer holds', [plain(101, 1)], [carrier(101)], undefined],
])('%s', (_, lines, answer, expected) => {
  expect(prepareItemsInTheBag(lines, answer, products, offers)?.map(written)).toEqual(expected);
});

test("the parts of a split combo derive their children's ids from their own, and avoid the reserved ids", () => {
  const combo = aBagLine({ quantity: 2, childItems: [aComboItem('cheese', { lineItemId: 102 })] });
  const lines = prepareItemsInTheBag([combo], [at('3', 'deal', plain(101, 1))], products, offers, [201]);
  // The answer covers one of the two units. The other can't keep 101, and 201 is reserved, so it
  // becomes 301 and its child 302.
  expect(lines).toMatchObject([
    { lineItemId: 101, childItems: [{ lineItemId: 102 }] },
    { lineItemId: 301, childItems: [{ lineItemId: 302 }] },
  ]);
});
