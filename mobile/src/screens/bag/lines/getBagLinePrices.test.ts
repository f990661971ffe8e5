import { aBagLine } from '@corvane/core/testing';
import { aComboItem } from '../../../../testing/menuBuilders';
import { BRAND_IDS } from '../../../config/brandIds';
import { getBagLinePrices, type PromoPriceFacts } from './getBagLinePrices';

const { Mervos, ZAQ, Nobix } = BRAND_IDS;
const ON_BURGERS = { eligibleIds: [{ menuId: 'burger' }] };
const ON_SALE = { price: 4 };
const COMBO = { childItems: [aComboItem('fries')] };

const deal = (fields: Partial<PromoPriceFacts> = {}): PromoPriceFacts => ({
  isHappyHour: false,
  deal: { applicability: ON_BURGERS },
  discount: { subTotal: '20.00', discountedPrice: '15.50' },
  newOMSMigrationFlagEnabled: false,
  ...fields,
});
const ONE_FREE = deal({
  deal: { applicability: { ...ON_BURGERS, price: 0 } },
  discount: { subTotal: '12.00', discountedPrice: '7.00' },
});
const WHOLE_ORDER = { applicability: { isIncludesAll: true } };
const BY_SERVER = deal({ newOMSMigrationFlagEnabled: true });
const BY_PHONE = deal({ discount: { items: [aBagLine({ price: 2 })] } });

// Each line holds two burgers of $5.00. The choices add $1.00 to each of them.
test.each`
  name                                  | brand     | line                      | promotion                      | price | newPrice
  ${'no promotion'}                     | ${Mervos} | ${{}}                     | ${undefined}                   | ${12} | ${undefined}
  ${'a promotional price'}              | ${ZAQ}    | ${ON_SALE}                | ${undefined}                   | ${12} | ${10}
  ${'a promotional price'}              | ${Nobix}  | ${ON_SALE}                | ${undefined}                   | ${12} | ${10}
  ${'a deal on a promotional price'}    | ${Mervos} | ${ON_SALE}                | ${deal()}                      | ${12} | ${5.5}
  ${'a price that has risen'}           | ${Mervos} | ${{ price: 6 }}           | ${undefined}                   | ${14} | ${undefined}
  ${'a combo costs what its items do'}  | ${ZAQ}    | ${COMBO}                  | ${undefined}                   | ${2}  | ${undefined}
  ${'the whole saving on one line'}     | ${ZAQ}    | ${{}}                     | ${deal()}                      | ${12} | ${7.5}
  ${'the saving is not known yet'}      | ${Mervos} | ${{}}                     | ${deal({ discount: {} })}      | ${12} | ${undefined}
  ${'a free item keeps paid toppings'}  | ${Mervos} | ${{}}                     | ${ONE_FREE}                    | ${12} | ${7}
  ${'a discount on the whole order'}    | ${Mervos} | ${{}}                     | ${deal({ deal: WHOLE_ORDER })} | ${12} | ${undefined}
  ${'happy hour keeps paid toppings'}   | ${Mervos} | ${{}}                     | ${deal({ isHappyHour: true })} | ${12} | ${7}
  ${'the line holds the new price'}     | ${Nobix}  | ${{ price: 3 }}           | ${BY_SERVER}                   | ${12} | ${8}
  ${'a combo keeps what its items add'} | ${Nobix}  | ${{ price: 3, ...COMBO }} | ${BY_SERVER}                   | ${12} | ${8}
  ${'the item that earns the deal'}     | ${Nobix}  | ${{}}                     | ${BY_SERVER}                   | ${12} | ${undefined}
  ${'priced on the phone'}              | ${Nobix}  | ${{}}                     | ${BY_PHONE}                    | ${12} | ${6}
`('$brand, $name: $price, now $newPrice', ({ brand, line, promotion, price, newPrice }) => {
  const product = { defaultPrice: 5, happyHourPrice: 2.5, promoPrice: line === ON_SALE ? 4 : 0 };
  const shown = getBagLinePrices({ line: aBagLine({ quantity: 2, ...line }), product, upcharge: 1, promotion }, brand);
  expect([shown.price, shown.newPrice]).toEqual([price, newPrice]);
});
