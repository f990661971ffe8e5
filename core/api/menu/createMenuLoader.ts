import type { CoreConfig } from '../../CoreConfig';
import type { LoadedAt, MenuImages, MenuPayload, MenuProducts, MenuResponse } from '../../domain/records/menu';
import { isEmptyRecord } from '../../rules/values/isRecord';
import * as selectUser from '../../select/user';
import { setNewMenuUnavailableProducts } from '../../store/actions/menu';
import type { RootState } from '../../store/RootState';
import { type Call, CallFailure } from '../client/call';
import { mapAutoDiscountsOnMenu } from './mapAutoDiscountsOnMenu';
import { etagOf, menuImagesRequest, menuRequest } from './menuRequests';
import { withoutUnknownToppings } from './withoutUnknownToppings';

/**
 * Which restaurant's menu to load. If `includeAutoDiscounts` is true, its products get the current happy-hour prices.
 */
export type MenuArgs = { locationId?: string; includeAutoDiscounts?: boolean };

const NOT_MODIFIED = 304;

/** Needed because `loadedAt` is a `Date` at first, but a string after the app has restored its state. */
export const toIsoString = (loadedAt: LoadedAt): string => new Date(loadedAt).toISOString();

/** Sets the happy-hour prices that are valid now at the selected restaurant. */
export const withAutoDiscounts = (products: MenuProducts, state: RootState): MenuProducts =>
  mapAutoDiscountsOnMenu(
    products,
    selectUser.activeAutoDiscounts(state),
    state.userData.store?.metadata?.locationDiscountDown,
  );

/**
 * True if customers can order ahead at this restaurant. Looks in the store list first, because the customer may not
 * have selected the restaurant yet.
 */
function takesOrdersAhead(state: RootState, locationId?: string): boolean {
  const store = state.storeData.storeList.find(({ storeId }) => storeId === locationId) ?? state.userData.store;
  return store?.orderAheadAvailable ?? false;
}

/**
 * Creates the function that loads a restaurant's menu. If the ETag shows that the stored menu is up to date, the
 * function returns the stored menu.
 */
export function createMenuLoader(config: CoreConfig) {
  /**
   * Facts about the last load that the next one needs. If the images failed to load, `imagesSince` keeps the time of
   * the last load with images, so that the next load requests all newer ones.
   */
  let lastLoad: { locationId?: string; etag?: string; imagesSince?: string } = {};
  /** The running calls, each with the id of its restaurant. */
  const runningCalls = new Map<Call, string | undefined>();

  async function load({ locationId, includeAutoDiscounts }: MenuArgs, call: Call): Promise<MenuPayload> {
    const stored = call.state().menu;
    const hasMenu = !isEmptyRecord(stored.products) && !isEmptyRecord(stored.categories);
    const storedEtag = hasMenu && lastLoad.locationId === locationId ? lastLoad.etag : undefined;

    const { loadedAt, images: storedImages } = stored;
    const imagesSince =
      loadedAt && !isEmptyRecord(storedImages) ? (lastLoad.imagesSince ?? toIsoString(loadedAt)) : undefined;
    const requestNewImages = () => call.send<MenuImages>(menuImagesRequest(imagesSince));

    const params = { locationId: takesOrdersAhead(call.state(), locationId) ? locationId : '' };
    const menuRequested = call.send<MenuResponse>({
      ...menuRequest(params, storedEtag, config),
      acceptsNotModified: true,
    });
    // Without an ETag, the back end always sends a whole menu, which needs new images. So request them now, instead of
    // waiting for the menu.
    const imagesRequested = storedEtag ? undefined : requestNewImages();
    const { data, error, meta } = await menuRequested;
    if (error) throw new CallFailure(error);
    const etag = etagOf(meta);
    const isUnchanged = meta?.response?.status === NOT_MODIFIED || (storedEtag && etag === storedEtag);
    if (isUnchanged) return call.state().menu;

    const newImages = await (imagesRequested ?? requestNewImages());

    const { productToItems, validity, mappedCategories, ...sent } = data;
    const menu = { ...sent, ...mappedCategories };
    const sellableProducts = withoutUnknownToppings(menu);
    const products = includeAutoDiscounts ? withAutoDiscounts(sellableProducts, call.state()) : sellableProducts;
    call.dispatch(setNewMenuUnavailableProducts({ products: sellableProducts }));
    // If the images failed to load, show the menu without them. Don't keep the menu's ETag, so that the next load
    // requests the menu and the images again.
    lastLoad = newImages.error ? { locationId, imagesSince } : { locationId, etag };
    const images = { ...(imagesSince ? storedImages : undefined), ...newImages.data };
    return { ...menu, products, images, loadedAt: new Date() };
  }

  return (args: MenuArgs, call: Call): Promise<MenuPayload> => {
    // Abort the loads for other restaurants, because a slow response must not replace the menu of the selected one.
    for (const [runningCall, locationId] of runningCalls) if (locationId !== args.locationId) runningCall.abort();
    runningCalls.set(call, args.locationId);
    return load(args, call).finally(() => runningCalls.delete(call));
  };
}
