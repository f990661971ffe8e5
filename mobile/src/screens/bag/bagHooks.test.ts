import '../../../../testing/asNobix';
import { addToBag, EProductTagValues, setBagItems } from '@corvane/core';
import { aBagLine } from '@corvane/core/testing';
import { act } from '@testing-library/react-native';
import { aMenu } from '../../../testing/menuBuilders';
import { renderHookWithMenu } from '../../../testing/renderHookWithMenu';
import { useDrinkCarriers } from './lines/useDrinkCarriers';
import { useBagItemsAvailable } from './useBagItemsAvailable';

const food = aMenu({
  burger: {},
  cola: { tags: { PRODUCT: EProductTagValues.DRINK } },
  combo: { childProducts: [{ products: [] }] },
});
const withCarrier = {
  ...food,
  ...aMenu({ carrier: { defaultPrice: 0.25, tags: { PRODUCT: EProductTagValues.DRINK_CARRIER } } }),
};

/** Fills the bag with these products, as lines 101, 201 and so on. */
function bagOf(productIds: string[], marked: number[] = [], products = withCarrier) {
  const { result, app } = renderHookWithMenu({ products }, () => ({
    ...useDrinkCarriers(),
    hasLines: useBagItemsAvailable(),
  }));
  act(() => {
    app.dispatch(
      setBagItems(
        productIds.map((productId, at) => aBagLine({ productId, lineItemId: at * 100 + 101 })),
        {},
      ),
    );
    app.dispatch(app.slices.bag.actions.markItemsToRemove(marked));
  });
  return { result, app, additions: () => app.actions.filter(addToBag.match) };
}

test.each([
  [[], [], false, false],
  [['burger'], [], false, true],
  [['combo'], [], true, true],
  [['burger', 'cola'], [101], true, true],
  [['cola'], [101], false, false],
  [['carrier'], [101], true, false],
])(
  'a bag of %j with %j marked offers carriers: %s, and has lines left: %s',
  (ids: string[], marked: number[], isOffered, hasLines) => {
    expect(bagOf(ids, marked).result.current).toMatchObject({ shouldDisplayDrinkCarriersSection: isOffered, hasLines });
  },
);

test('the first carrier is added quietly, without the availability check', () => {
  const { result, additions } = bagOf(['cola']);
  act(() => result.current.incrementCarriersCount());
  expect(additions()).toMatchObject([
    {
      payload: { productId: 'carrier', price: 0.25, quantity: 1, listName: 'Drink Carrier' },
      meta: { shouldHideToast: true, skipAvailabilityCheck: true },
    },
  ]);
});

test('further carriers change their line, and the last one leaves the bag without an undo', () => {
  const { result, app } = bagOf(['cola', 'carrier']);
  const counts = (['incrementCarriersCount', 'decrementCarriersCount', 'decrementCarriersCount'] as const).map(
    (press) => {
      act(() => result.current[press]());
      return result.current.currentBagQuantity;
    },
  );
  expect(counts).toEqual([2, 1, 0]);
  expect(app.getState().bag).toMatchObject({ items: [{ productId: 'cola' }], itemsIdsToRemove: [] });
});

test('a menu without a carrier offers none', () => {
  const { result, additions } = bagOf(['cola'], [], food);
  act(() => result.current.incrementCarriersCount());
  expect(result.current).toMatchObject({ shouldDisplayDrinkCarriersSection: false, drinkCarrierProductId: '' });
  expect(additions()).toEqual([]);
});
