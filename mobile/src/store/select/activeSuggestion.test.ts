import { type App, startApp } from '../../../testing/startApp';

/** Returns the suggestion for a bag with these products, such as "oneProductDeal set-price on hearth-classic". */
async function suggestionFor(app: App, ...productIds: string[]) {
  app.dispatch(app.core.setBagItems([]));
  for (const id of productIds) app.add(id);
  await app.settled();
  return Object.entries(app.read(app.select.bag.activeSuggestion))
    .map(([kind, { offer, suggestedMenuId }]) => `${kind} ${offer.id} on ${suggestedMenuId || 'the bag'}`)
    .join();
}

test('Mervos suggests one deal of each kind, the one that ends first, and none that the back end would reject', async () => {
  const app = await startApp({ signedIn: true, restaurant: true });

  expect(await suggestionFor(app, 'tall-order')).toBe('begunDeal get-free on tall-order');
  expect(await suggestionFor(app, 'hearth-classic')).toBe('oneProductDeal set-price on hearth-classic');
  expect(await suggestionFor(app, 'tall-order', 'corkscrew-fries-medium')).toBe('metDeal get-free on the bag');
  expect(await suggestionFor(app, 'tall-order', 'apple-hand-pie')).toBe('oneProductDeal percent-off on apple-hand-pie');
  // The offer for the first product has ended, and the one for the second can only be used at the counter.
  expect(await suggestionFor(app, 'mini-roast', 'caramel-custard')).toBe('');

  app.redeem('amount-off');
  expect(await suggestionFor(app, 'hearth-classic')).toBe('');
});

test('Nobix suggests a deal for the cheapest line that counts, and nothing at an offline restaurant', async () => {
  const app = await startApp({ brand: 'Nobix', signedIn: true, restaurant: true });
  const price = (id: string) => app.read(app.select.menu.products)[id]?.defaultPrice ?? 0;
  const [cheap = '', dear = ''] = ['fudge-sundae', 'cookie-pileup'].sort((a, b) => price(a) - price(b));

  expect(await suggestionFor(app, dear, cheap)).toBe(`oneProductDeal percent-off on ${cheap}`);
  expect(price('corn-dog')).toBeLessThan(price(cheap));
  expect(await suggestionFor(app, 'corn-dog', dear)).toBe(`oneProductDeal percent-off on ${dear}`);

  await app.pickRestaurant('3013');
  expect(await suggestionFor(app, cheap)).toBe('');
});
