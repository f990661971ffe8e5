import { type FilledModifierGroup, getBagDiscount, roundPriceToString, sumOf } from '@corvane/core';
import { type App, startApp } from '../../testing/startApp';

const BRANDS = ['Mervos', 'ZAQ', 'Nobix'] as const;

async function startWithoutLimits(brand: App['brand']) {
  const app = await startApp({ brand, signedIn: true, restaurant: true });
  app.sandbox.catalog.changeStore(app.read(app.select.user.storeId), { orderLimits: {}, additionalFeatures: {} });
  return app;
}

/** In a group without defaults, selects as many modifiers as required, but at least one. */
const selectionOf = (groups: FilledModifierGroup[], { read, select }: App) =>
  groups.map(({ productGroupId, minQuantity = 0, modifierItems }) => {
    const defaults = modifierItems.filter(({ defaultQuantity }) => defaultQuantity);
    const needsNoChoice = (id: string) => !read(select.product.byId(id)).modifiers?.length;
    const added = modifierItems
      .map((item) => item.modifierItems?.[0] ?? item)
      .filter(({ modifierProductId }) => needsNoChoice(modifierProductId));
    const chosen = defaults.length > 0 ? defaults : added.slice(0, minQuantity || 1);
    const modifiers = chosen.map((item, at) => ({
      productId: item.modifierProductId,
      // If the group requires more modifiers than it contains, select the first one several times.
      quantity: at === 0 ? Math.max(1, minQuantity - chosen.length + 1) : 1,
      price: item.price,
    }));
    return { productId: productGroupId, modifiers };
  });

/** In required groups without defaults, selects the first modifiers. */
function childItem(child: Parameters<App['core']['createSelectedChildProduct']>[0], app: App) {
  const item = app.core.createSelectedChildProduct(child);
  const lacking = app
    .read(app.select.product.filledModifiers(item.productId))
    .filter(
      ({ minQuantity, modifierItems }) => minQuantity && !modifierItems.some(({ defaultQuantity }) => defaultQuantity),
    );
  const chosen = item.modifierGroups?.filter(
    ({ productId }) => !lacking.some(({ productGroupId }) => productGroupId === productId),
  );
  return { ...item, modifierGroups: [...(chosen ?? []), ...selectionOf(lacking, app)] };
}

function add(app: App, productId: string) {
  const groups = app.read(app.select.product.filledModifiers(productId));
  const slots = app.read(app.select.product.filledChildProductsWithGroups(productId)) ?? [];
  // Choose the last product of each slot. It is rarely the default one, so the test includes upcharges.
  const children = slots.flatMap((slot) => app.core.getFlatProducts([slot]).slice(-1));
  const childItems = children.map((child) => childItem(child, app));
  app.add(productId, childItems.length > 0 ? { childItems } : { modifierGroups: selectionOf(groups, app) });
}

async function price({ dispatch, endpoints }: App) {
  const { data, error } = await dispatch(endpoints.postTally.initiate({}));
  if (!data) throw new Error(`Not priced: ${JSON.stringify(error)}`);
  return data;
}

test.each(BRANDS)(
  'everything that %s serves all day costs the same in the bag as the server charges',
  async (brand) => {
    const app = await startWithoutLimits(brand);
    const products = Object.values(app.read(app.select.menu.products));
    for (const { id, isSaleable, validityIntervals } of products) {
      if (isSaleable && validityIntervals?.length === 0) add(app, id);
    }
    await app.settled();

    const { items, subTotal } = await price(app);

    expect(items.length).toBeGreaterThan(80);
    // Nobix's bag shows a subtotal at regular prices. The server's subtotal is lower, because it includes promotions.
    const promotions =
      brand === 'Nobix'
        ? sumOf(products, ({ defaultPrice = 0, promoPrice }) => (promoPrice ? defaultPrice - promoPrice : 0))
        : 0;
    expect(app.read(app.select.bag.subtotals())).toBe(roundPriceToString(subTotal + promotions));
  },
);

test.each(BRANDS)(
  'every deal of %s saves something, and the bag shows the same discount as the server',
  async (brand) => {
    const app = await startWithoutLimits(brand);
    const { dispatch, read, select, slices } = app;
    const deals = read(select.user.yourRewardsOffers).filter(
      ({ autoDiscount, id, isRedeemableOnline }) =>
        isRedeemableOnline && !autoDiscount && !['expired', 'inactive', 'evening'].includes(id),
    );
    expect(deals.length).toBeGreaterThan(9);

    for (const { id, applicability: { eligibleIds, buyIds = [], getIds = [] } = {} } of deals) {
      dispatch(slices.bag.actions.clearBag());
      const steps = [eligibleIds, eligibleIds, ...[...buyIds, ...getIds].map(({ menuIds }) => menuIds)];
      for (const ids of steps) if (ids?.[0]) add(app, ids[0].menuId);
      app.add({ Mervos: 'coop-deluxe', ZAQ: 'box-seat-flatbread', Nobix: 'coastal-burger' }[brand], { quantity: 3 });
      app.redeem(id);
      dispatch(getBagDiscount());
      await app.settled();

      const { subTotal, discounts } = await price(app);
      const saving = sumOf(discounts, ({ amount }) => amount);
      const shown = Number(read(select.bag.discount).discountedPrice);
      expect([id, saving > 0, roundPriceToString(shown)]).toEqual([id, true, roundPriceToString(subTotal - saving)]);
    }
  },
);
