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

export type MenuArgs = { locationId?: string; includeAutoDiscounts?: boolean };

const NOT_MODIFIED = 304;

export const toIsoString = (loadedAt: LoadedAt): string => new Date(loadedAt).toISOString();

/** Sets the happy-hour prices that are valid now at the selected restaurant. */
export const withAutoDiscounts = (products: MenuProducts, state: RootState): MenuProducts =>
  mapAutoDiscountsOnMenu(
    products,
    selectUser.activeAutoDiscounts(state),
    state.userData.store?.metadata?.locationDiscountDown,
  );

/**
 * True if customers can order ahead at this restaurant. Looks for the restaurant in the store list first, because its
 * menu can be loaded before the customer selects it.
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
   * What the next load must know about the last one. If the images failed to load, `imagesSince` is the time since
   * which images may be missing, and the next load requests them again.
   */
  let lastLoad: { locationId?: string; etag?: string; imagesSince?: string } = {};
  /** The running calls, with the restaurant of each. */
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
    // Without a stored ETag, the menu will be new. So request its images at the same time.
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
    // If the images failed to load, show the menu without them. Don't keep its ETag, so that the next load requests
    // both again.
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
