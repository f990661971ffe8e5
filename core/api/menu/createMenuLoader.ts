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

export const withAutoDiscounts = (products: MenuProducts, state: RootState): MenuProducts =>
  mapAutoDiscountsOnMenu(
    products,
    selectUser.activeAutoDiscounts(state),
    state.userData.store?.metadata?.locationDiscountDown,
  );

/** A new store's menu can be loaded before that store is picked, so the listed record comes first. */
function takesOrdersAhead(state: RootState, locationId?: string): boolean {
  const store = state.storeData.storeList.find(({ storeId }) => storeId === locationId) ?? state.userData.store;
  return store?.orderAheadAvailable ?? false;
}

/** Loads a store's menu, unless its tag says that the stored one is still good. */
export function createMenuLoader(config: CoreConfig) {
  /** `picturesSince` is set while pictures from that time on are missing. */
  let held: { locationId?: string; tag?: string; picturesSince?: string } = {};
  const running = new Map<Call, string | undefined>();

  async function load({ locationId, includeAutoDiscounts }: MenuArgs, call: Call): Promise<MenuPayload> {
    const stored = call.state().menu;
    const hasMenu = !isEmptyRecord(stored.products) && !isEmptyRecord(stored.categories);
    const heldTag = hasMenu && held.locationId === locationId ? held.tag : undefined;

    const { loadedAt, images: oldPictures } = stored;
    const since = loadedAt && !isEmptyRecord(oldPictures) ? (held.picturesSince ?? toIsoString(loadedAt)) : undefined;
    const askForPictures = () => call.send<MenuImages>(menuImagesRequest(since));

    const params = { locationId: takesOrdersAhead(call.state(), locationId) ? locationId : '' };
    const menuOnItsWay = call.send<MenuResponse>({ ...menuRequest(params, heldTag, config), acceptsNotModified: true });
    // Without a tag the menu is sure to be a new one.
    const earlyPictures = heldTag ? undefined : askForPictures();
    const answer = await menuOnItsWay;
    if (answer.error) throw new CallFailure(answer.error);
    const tag = etagOf(answer.meta);
    if (answer.meta?.response?.status === NOT_MODIFIED || (heldTag && tag === heldTag)) return call.state().menu;

    const pictures = await (earlyPictures ?? askForPictures());

    const { productToItems, validity, mappedCategories, ...sent } = answer.data;
    const menu = { ...sent, ...mappedCategories };
    const sold = withoutUnknownToppings(menu);
    const products = includeAutoDiscounts ? withAutoDiscounts(sold, call.state()) : sold;
    call.dispatch(setNewMenuUnavailableProducts({ products: sold }));
    // A menu without its new pictures is better than none. The next load asks for both again.
    held = pictures.error ? { locationId, picturesSince: since } : { locationId, tag };
    const images = { ...(since ? oldPictures : undefined), ...pictures.data };
    return { ...menu, products, images, loadedAt: new Date() };
  }

  return (args: MenuArgs, call: Call): Promise<MenuPayload> => {
    // A slow answer for the store that the customer has left must not replace this one's menu.
    for (const [earlier, locationId] of running) if (locationId !== args.locationId) earlier.abort();
    running.set(call, args.locationId);
    return load(args, call).finally(() => running.delete(call));
  };
}
