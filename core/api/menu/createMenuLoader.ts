import type { CoreConfig } from '../../CoreConfig';
import type { LoadedAt, MenuImages, MenuProducts, MenuResponse, StoredMenu } from '../../domain/records/menu';
import { withEndlessRefusals } from '../../rules/menu/withEndlessRefusals';
import { isEmptyRecord } from '../../rules/values/isRecord';
import * as selectUser from '../../select/user';
import { addMenuImages, setNewMenuUnavailableProducts } from '../../store/actions/menu';
import type { RootState } from '../../store/RootState';
import { type Call, CallFailure } from '../client/call';
import type { Outcome } from '../client/request';
import { waitBriefly } from '../client/waitBriefly';
import { mapAutoDiscountsOnMenu } from './mapAutoDiscountsOnMenu';
import { etagOf, menuImagesRequest, menuRequest } from './menuRequests';
import { withoutUnknownToppings } from './withoutUnknownToppings';

/** With `includeAutoDiscounts`, the products get the current happy-hour prices. */
export type MenuArgs = { locationId?: string; includeAutoDiscounts?: boolean };

const NOT_MODIFIED = 304;

/** Also accepts a string, because a restored state contains no `Date`. */
export const toIsoString = (loadedAt: LoadedAt): string => new Date(loadedAt).toISOString();

/** Sets the current happy-hour prices. To remove earlier prices, call `resetHappyHourPrices` first. */
export const withAutoDiscounts = (products: MenuProducts, state: RootState): MenuProducts =>
  mapAutoDiscountsOnMenu(
    products,
    selectUser.activeAutoDiscounts(state),
    state.userData.store?.metadata?.locationDiscountDown,
  );

function takesOrdersAhead(state: RootState, locationId?: string): boolean {
  // The customer may not have selected this restaurant yet, so search the store list first.
  const store = state.storeData.storeList.find(({ storeId }) => storeId === locationId) ?? state.userData.store;
  return store?.orderAheadAvailable ?? false;
}

/** If the back end reports no changes, the created function resolves with the stored menu. */
export function createMenuLoader(config: CoreConfig) {
  /** `missingImages` is set if images are missing: those that are newer than `since`, or all. */
  let lastLoad: { locationId?: string; etag?: string; missingImages?: { since?: string } } = {};
  /** Each running call with its restaurant's id. A new call aborts those for other restaurants. */
  const runningCalls = new Map<Call, string | undefined>();

  async function load({ locationId, includeAutoDiscounts }: MenuArgs, call: Call): Promise<StoredMenu> {
    const stored = call.state().menu;
    const hasMenu = !isEmptyRecord(stored.products) && !isEmptyRecord(stored.categories);
    const storedEtag = hasMenu && lastLoad.locationId === locationId ? lastLoad.etag : undefined;

    const { loadedAt, images: storedImages } = stored;
    const imagesSince =
      loadedAt && !isEmptyRecord(storedImages)
        ? (lastLoad.missingImages ?? { since: toIsoString(loadedAt) }).since
        : undefined;
    const requestNewImages = () => call.send<MenuImages>(menuImagesRequest(imagesSince));

    const params = { locationId: takesOrdersAhead(call.state(), locationId) ? locationId : '' };
    const menuRequested = call.send<MenuResponse>({
      ...menuRequest(params, storedEtag, config),
      acceptsNotModified: true,
    });
    // Without an ETag, the back end sends a whole menu, whose images are then needed, too.
    const imagesRequested = storedEtag ? undefined : requestNewImages();
    const { data, error, meta } = await menuRequested;
    if (error) throw new CallFailure(error);
    const etag = etagOf(meta);
    const isUnchanged = meta?.response?.status === NOT_MODIFIED || (storedEtag && etag === storedEtag);
    if (isUnchanged) return call.state().menu;

    const imagesLoading = imagesRequested ?? requestNewImages();
    const newImages = await waitBriefly(imagesLoading);

    const { productToItems, validity, mappedCategories, ...sent } = data;
    const menu = { ...sent, ...mappedCategories };
    const sellableProducts = withEndlessRefusals(withoutUnknownToppings(menu));
    const products = includeAutoDiscounts ? withAutoDiscounts(sellableProducts, call.state()) : sellableProducts;
    call.dispatch(setNewMenuUnavailableProducts({ products: sellableProducts }));

    const missingImages = { since: imagesSince };
    const thisLoad = { locationId, etag, missingImages };
    // If the images have failed, forget the ETag. Otherwise, the next load would skip them if the menu is unchanged.
    const withImages = ({ error }: Outcome<MenuImages>) =>
      error ? { locationId, missingImages } : { locationId, etag };
    lastLoad = newImages ? withImages(newImages) : thisLoad;
    if (!newImages) {
      void imagesLoading.then((lateImages) => {
        // Ignore these images if a newer load has requested them again.
        if (lastLoad !== thisLoad) return;
        lastLoad = withImages(lateImages);
        if (lateImages.data) call.dispatch(addMenuImages(lateImages.data));
      });
    }
    // Without new images, keep the old ones. Read them only now, because late images may have been added to them.
    const keepsImages = imagesSince || !newImages?.data;
    const images = { ...(keepsImages ? call.state().menu.images : undefined), ...newImages?.data };
    return { ...menu, products, images, loadedAt: new Date() };
  }

  return (args: MenuArgs, call: Call): Promise<StoredMenu> => {
    // A slow response must not replace the menu of the selected restaurant.
    for (const [runningCall, locationId] of runningCalls) if (locationId !== args.locationId) runningCall.abort();
    runningCalls.set(call, args.locationId);
    return load(args, call).finally(() => runningCalls.delete(call));
  };
}
