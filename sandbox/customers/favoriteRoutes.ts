/*
 * Serves the favorite stores and favorite items of signed-in customers. Each account has two lists
 * in memory, created on first use and filled only for the sample customer. The routes get a list
 * and pass it to the shared add and remove helpers, which change it in place, so nothing has to be
 * written back.
 */
import { randomUUID } from 'node:crypto';
import { z } from 'zod';
import { isoOf } from '../durations';
import type { AddEndpoint } from '../http/backEnd';
import { Refusal } from '../http/Refusal';
import { modifierGroupsSchema } from '../pricing/bagSchemas';
import type { World } from '../world';
import { perAccount } from './perAccount';
import { sampleFavoriteItems, sampleFavoriteStores } from './sampleFavorites';

const MAX_FAVORITES = 50;

const choice = { productId: z.string(), quantity: z.int().positive(), modifierGroups: modifierGroupsSchema };

/**
 * Child items can have modifiers but no children of their own. Unknown keys are refused at both
 * levels.
 */
const itemBody = z.strictObject({
  ...choice,
  favHashCode: z.string().min(1),
  customerFavLabel: z.string().optional(),
  childItems: z.array(z.strictObject(choice)).optional(),
});

/**
 * The code is sent both as the refusal's own code and inside `data`, as `code` and `reasonCode`.
 */
const refusal = (status: number, code: string, message: string) =>
  new Refusal(status, code, message, { data: [{ code, reasonCode: code }] });

/**
 * The duplicate check comes first, so a repeated favorite is reported as such even when the list
 * is full. The 50th favorite is accepted and the 51st refused. New ones go to the front, which
 * keeps the newest first.
 */
function add<Favorite>(list: Favorite[], favorite: Favorite, isSame: (other: Favorite) => boolean): void {
  if (list.some(isSame)) throw refusal(400, 'ALREADY_A_FAVORITE', 'This is already one of your favorites.');
  if (list.length >= MAX_FAVORITES)
    throw refusal(400, 'TOO_MANY_FAVORITES', `You can keep ${MAX_FAVORITES} favorites.`);
  list.unshift(favorite);
}

function remove<Favorite>(list: Favorite[], isMeant: (favorite: Favorite) => boolean): void {
  // This check must come before the splice: without a match, `findIndex` gives -1, and `splice(-1,
  // 1)` would remove the last favorite.
  if (!list.some(isMeant)) throw refusal(404, 'NOT_A_FAVORITE', 'This is not one of your favorites.');
  list.splice(list.findIndex(isMeant), 1);
}

export function addFavoriteRoutes(endpoint: AddEndpoint, { catalog, clock }: World): void {
  const locationsOf = perAccount(({ brand }, isSample) =>
    isSample ? sampleFavoriteStores(brand, catalog, clock.now()) : [],
  );
  const itemsOf = perAccount(({ brand }, isSample) =>
    isSample ? sampleFavoriteItems(brand, catalog, clock.now()) : [],
  );

  endpoint('GET /customer/account/preferences/favorite/locations', { signedIn: true }, ({ account }) => ({
    locations: locationsOf(account),
  }));

  endpoint(
    'POST /customer/add/preferences/favorite/locations',
    { body: z.strictObject({ location: z.strictObject({ id: z.string() }) }), signedIn: true },
    ({ brand, account, body }) => {
      // The id that is compared and saved comes from the catalog's store, not straight from the
      // request.
      const { storeId } = catalog.storeOf(brand, body.location.id);
      add(locationsOf(account), { id: storeId, createdDate: isoOf(clock.now()) }, ({ id }) => id === storeId);
      return { success: true };
    },
  );

  endpoint(
    'DELETE /customer/remove/preferences/favorite/locations',
    { query: { locationId: z.string() }, signedIn: true },
    ({ account, query }) => {
      remove(locationsOf(account), ({ id }) => id === query.locationId);
      return { success: true };
    },
  );

  endpoint('GET /customer/account/preferences/favorite/items', { signedIn: true }, ({ account }) => itemsOf(account));

  endpoint('POST /customer/account/preferences/favorite/item', { body: itemBody, signedIn: true }, (call) => {
    const { brand, account, body } = call;
    // `hasOwn` keeps inherited names such as 'constructor' from passing as products.
    if (!Object.hasOwn(catalog.menuOf(brand).products, body.productId)) {
      throw refusal(400, 'UNKNOWN_PRODUCT', `No product ${body.productId}`);
    }
    const now = isoOf(clock.now());
    const saved = { favItemUuid: randomUUID(), createdDate: now, lastModifiedDate: now };
    // Two items are the same when the hashes sent by the app are equal, so one product can be
    // saved several times with different choices. The returned `favItemUuid` is what the delete
    // route expects.
    add(itemsOf(account), { ...body, ...saved }, ({ favHashCode }) => favHashCode === body.favHashCode);
    return { success: true, ...saved };
  });

  endpoint(
    'DELETE /customer/account/preferences/favorite/item',
    { query: { favoriteItemUuid: z.string() }, signedIn: true },
    ({ account, query }) => {
      remove(itemsOf(account), ({ favItemUuid }) => favItemUuid === query.favoriteItemUuid);
      return { success: true, favItemUuid: query.favoriteItemUuid };
    },
  );
}
