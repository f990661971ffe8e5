/*
 * Builds the sample menus and restaurants of each brand on demand, and answers queries about them.
 * Changes made at run time are mostly kept apart from the samples, and are laid over them whenever
 * a menu or restaurant is read. Removing a picture is the exception, because it edits the cached
 * samples. Restaurant queries go through `sitesOf`, which applies the changes and hides unlisted
 * restaurants, and `menuOf` uses it to find the trait that selects a menu. All state belongs to
 * one call of `createCatalog`, so two catalogs don't affect each other.
 */
import {
  type Coordinates,
  EFacilityStatus,
  type MenuImages,
  type MenuProduct,
  type StoreInfo,
} from '@corvane/core/domain';
import { BRANDS, type Brand } from '../brand';
import type { Clock } from '../clock';
import { HOUR } from '../durations';
import { Refusal } from '../http/Refusal';
import { createGetPictureUrl } from '../pictures/pictureUrl';
import { buildMenu } from './menu/buildMenu';
import { withDifferences } from './samples/differences';
import { mervosMenu } from './samples/mervosMenu';
import { nobixMenu } from './samples/nobixMenu';
import { SHORTAGES } from './samples/shortages';
import { zaqMenu } from './samples/zaqMenu';
import { buildStores } from './stores/buildStores';
import { milesBetween } from './stores/distance';

export type Catalog = ReturnType<typeof createCatalog>;

type SampleMenu = ReturnType<typeof buildMenu>;

const TABLES = { MERVOS: mervosMenu, ZAQ: zaqMenu, NOBIX: nobixMenu };

export const DELIVERY_RADIUS_MILES = 4;

export function createCatalog(url: string, clock: Clock) {
  const picture = createGetPictureUrl(url);
  const samples: Partial<Record<Brand, { usual: SampleMenu; differing: SampleMenu }>> = {};
  const sampleStores: Partial<Record<Brand, { hour: number; stores: ReturnType<typeof buildStores> }>> = {};
  // In order of the calls, because `menuOf` applies the entries one after the other and the last
  // one wins. Without `storeId`, an entry applies to every restaurant and the general menu.
  const productChanges: { productId: string; storeId?: string; change: Partial<MenuProduct> }[] = [];
  // Kept outside `sampleStores`, so that the changes survive the hourly rebuild.
  const storeChanges = new Map<string, Partial<StoreInfo>>();
  const unlistedStores = new Set<string>();
  let menuChangedAt = Number.NEGATIVE_INFINITY;

  // Builds both menus at a brand's first use, and then returns the same objects. `removePicture`
  // relies on this, because a rebuilt sample would have its pictures back.
  const samplesOf = (brand: Brand) =>
    (samples[brand] ??= {
      usual: buildMenu(TABLES[brand], picture),
      differing: buildMenu(withDifferences(brand, TABLES[brand]), picture),
    });

  function sampleStoresOf(brand: Brand) {
    // Rebuild every hour, because holidays depend on the date, which changes at another hour in each time zone.
    const hour = Math.floor(clock.now() / HOUR);
    if (sampleStores[brand]?.hour !== hour)
      sampleStores[brand] = { hour, stores: buildStores(brand, clock.now(), url) };
    return sampleStores[brand].stores;
  }

  // The changes replace whole top-level fields. A change of `contactDetails`, for example, must
  // contain all the details, not only the new ones.
  const sitesOf = (brand: Brand) =>
    sampleStoresOf(brand)
      .filter(({ store }) => !unlistedStores.has(store.storeId))
      .map(({ store, ...site }) => ({ ...site, store: { ...store, ...storeChanges.get(store.storeId) } }));

  const storesOf = (brand: Brand): StoreInfo[] => sitesOf(brand).map(({ store }) => store);

  // Compares ids as strings, so 1005 finds '1005'. An unlisted restaurant is refused like an
  // unknown one.
  function storeOf(brand: Brand, storeId: string | number | undefined): StoreInfo {
    const store = storesOf(brand).find((candidate) => candidate.storeId === String(storeId));
    if (!store) throw new Refusal(404, 'LOCATION_NOT_FOUND', `No restaurant ${storeId}`);
    return store;
  }

  /** The nearest first, with their `distance`. */
  const storesAround = (brand: Brand, centre: Coordinates, miles: number): StoreInfo[] =>
    sitesOf(brand)
      .map(({ store, position }) => ({
        store,
        distance: milesBetween(centre, { ...position, ...store.contactDetails }),
      }))
      .filter(({ distance }) => distance <= miles)
      .sort((one, other) => one.distance - other.distance)
      .map(({ store, distance }) => ({ ...store, contactDetails: { ...store.contactDetails, distance } }));

  /** Without `storeId`, returns the brand's general menu. */
  function menuOf(brand: Brand, storeId?: string) {
    // An unknown or unlisted restaurant has no trait here, and gets the usual menu instead of a
    // refusal. Callers that need a 404 can get it from `storeOf`.
    const trait = sitesOf(brand).find(({ store }) => store.storeId === storeId)?.trait;
    const { menu } = samplesOf(brand)[trait === 'ownMenu' ? 'differing' : 'usual'];
    // This copy keeps the changes below out of the cached sample. The other parts of the menu are
    // still shared with it.
    const products = { ...menu.products };
    // Shortages come first, so that later calls can override them. After `setPrice(id, 5)` and
    // then `setPrice(id, 6, '1005')`, the price is 6 at 1005 and 5 elsewhere. In the reverse
    // order, it is 5 everywhere.
    for (const { productId, change } of [
      ...(trait === 'soldOut' ? SHORTAGES[brand] : []),
      ...productChanges.filter((entry) => entry.storeId === undefined || entry.storeId === storeId),
    ]) {
      // A product may exist in only one of the brand's two menus. Without this check, the other
      // menu would gain an entry that has nothing but the changed fields.
      const product = products[productId];
      if (product) products[productId] = { ...product, ...change };
    }
    return { ...menu, products, externalId: `${brand}-${storeId || 'general'}` };
  }

  function changeProduct(productId: string, change: Partial<MenuProduct>, storeId?: string): void {
    // Searches both menus of the brands, since the caller names no brand. The `storeId` isn't
    // checked.
    const isKnown = BRANDS.some((brand) =>
      Object.values(samplesOf(brand)).some(({ menu }) => Object.hasOwn(menu.products, productId)),
    );
    if (!isKnown) throw new Refusal(404, 'NOT_FOUND', `No product ${productId}`);
    productChanges.push({ productId, storeId, change });
    menuChangedAt = clock.now();
  }

  function changeStore(storeId: string, change: Partial<StoreInfo>): void {
    // `storesOf` omits unlisted restaurants, so list a restaurant again before you change it.
    const isKnown = BRANDS.some((brand) => storesOf(brand).some((store) => store.storeId === storeId));
    if (!isKnown) throw new Refusal(404, 'NOT_FOUND', `No restaurant ${storeId}`);
    storeChanges.set(storeId, { ...storeChanges.get(storeId), ...change });
  }

  return {
    picture,
    menuOf,
    // Covers both menus, so callers need no `storeId`. If both have a picture for an id, the usual
    // menu's picture wins.
    imagesOf: (brand: Brand): MenuImages => ({
      ...samplesOf(brand).differing.images,
      ...samplesOf(brand).usual.images,
    }),
    suggestionsOf: (brand: Brand) => samplesOf(brand).usual.suggestions,
    // True also for a change at exactly `instant`. Any product change counts, whatever its brand
    // or restaurant, but changes of restaurants don't.
    hasMenuChangedSince: (instant: number): boolean => menuChangedAt >= instant,
    storesOf,
    storeOf,
    storesAround,
    // Returns the nearest restaurant that can deliver, which may be farther away than one that is
    // closed or offline. If none within the radius qualifies, the result is `undefined`.
    storeDeliveringTo: (brand: Brand, place: Coordinates): StoreInfo | undefined =>
      storesAround(brand, place, DELIVERY_RADIUS_MILES).find(
        (store) =>
          store.isDeliveryEnabled &&
          store.facilityStatus === EFacilityStatus.OPEN &&
          !store.additionalFeatures?.isOffline,
      ),

    changeProduct,
    changeStore,
    /** Searches don't find an unlisted restaurant, and requests for its details or menu return 404. */
    setListed(storeId: string, isListed: boolean): void {
      if (isListed) unlistedStores.delete(storeId);
      else unlistedStores.add(storeId);
    },
    /** The app shows a placeholder instead. */
    removePicture(productId: string): void {
      // The empty change alters no field, but it refuses an unknown id before anything is deleted,
      // and makes `hasMenuChangedSince` report a change.
      changeProduct(productId, {});
      for (const { images, menu } of BRANDS.flatMap((brand) => Object.values(samplesOf(brand)))) {
        delete images[productId];
        const lists = [
          ...menu.topPicks,
          ...menu.categories,
          ...menu.categories.flatMap(({ subcategories = [] }) => subcategories),
        ];
        // Entries in these lists have an `image` of their own, so deleting the one in `images`
        // isn't enough.
        for (const entry of lists.flatMap(({ products = [] }) => products)) {
          if (entry.id === productId) entry.image = undefined;
        }
      }
    },
    // To undo this, call `changeProduct` with `isAvailable: true` for the same restaurant, because
    // the later entry wins.
    setUnavailable: (productId: string, storeId?: string) => changeProduct(productId, { isAvailable: false }, storeId),
    setPrice: (productId: string, defaultPrice: number, storeId?: string) =>
      changeProduct(productId, { defaultPrice }, storeId),
    closeStore: (storeId: string) => changeStore(storeId, { facilityStatus: EFacilityStatus.TEMP_CLOSED }),
  };
}
