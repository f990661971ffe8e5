/*
 * Returns the press handler of a tile's add button. A press reads the store once, checks the
 * quantity limit and then, in `add`, reports the event, changes the bag, shows the notice and logs
 * the addition. With a favorite, the bag gets the favorite's adapted line; without one, it gets
 * the product and its price. The hooks run at render, but the state is read at the press.
 */
import { addToBag, addToBagQuick, collectProductChildItems, type StoreState } from '@corvane/core';
import { useStore } from 'react-redux';
import { logAddToBag } from '../../analytics/events/bag';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { LINE_EQUALITY_RULES } from '../../config/constants/bag';
import { announceQuantityLimit, isAtQuantityLimit } from '../../hooks/bag/quantityLimits';
import { useAddToBag } from '../../hooks/bag/useAddToBag';
import { useHideProductPrice } from '../../hooks/experiments/useHideProductPrice';
import { useGetProductData } from '../../hooks/product/useGetProductData';
import { useProductSizeForNotice } from '../../hooks/product/useProductSizeForNotice';
import { useStoreInfoForLogEvents } from '../../hooks/stores/useStoreInfoForLogEvents';
import { select } from '../../store/select/select';
import { sourceOf } from '../../utils/bag/recipeNotes';
import { storeIdOf } from '../../utils/orders/orderFacts';
import { showBagNotificationTooltip } from '../notices/notices';
import { shouldHideToolTip } from '../productPage/productOrigin';
import type { ProductTileProps } from './ProductTileProps';
import type { TileFavorite } from './useTileFavorite';
import type { TileProduct } from './useTileProduct';

/** Adds one unit, with the favorite's choices or the default choices. */
export function useQuickAdd(tile: ProductTileProps, facts: TileProduct, favorite?: TileFavorite) {
  const { id: productId, listName, categoryValidity, itemPosition: index } = tile;
  const { displayName = '', hasChildItems, defaultPrice = 0, upgradeProducts } = facts.product;
  const appStore = useStore<StoreState>();
  const { handleAddToBag } = useAddToBag();
  const { logProductAddToBag } = useStoreInfoForLogEvents();
  const productData = useGetProductData();
  const hidesPrice = useHideProductPrice();
  const itemSize = useProductSizeForNotice(
    productId,
    isBrandIn(BRAND_IDS.Nobix) ? !!upgradeProducts?.length : hasChildItems,
  );

  // `state` is the snapshot from before the addition. All selectors here use it, so they agree
  // with each other and with the limit check.
  function add(state: StoreState) {
    // This is the price that the customer sees, used for analytics and the notice. It can differ
    // from the bag's `price`: for a combo with a `facts.price` of 9.50 and a `defaultPrice` of
    // 6.00, the notice says 9.50 and the bag gets 6.00.
    const shownPrice = favorite?.price ?? facts.price;
    // For a combo, `facts.price` can include the prices of its items, and the bag would add these prices again.
    const price = hasChildItems ? defaultPrice : facts.price;
    // Describes the addition for `logAddToBag` at the end. A favorite's own child items come
    // first; the default ones are collected only if there are none.
    const item = productData({
      productId,
      listName,
      quantity: 1,
      price: shownPrice,
      selectedChildProducts:
        favorite?.line.childItems ??
        collectProductChildItems(select.product.filledChildProductsWithGroups(productId)(state), undefined, 'none'),
      isFavorite: !!favorite?.stored?.isFavorite,
      index,
    });
    logProductAddToBag({ displayName, productId, price: shownPrice, quantity: 1 });

    // A favorite doesn't name its restaurant.
    const [latestOrder] = select.order.recentList(1)(state);
    // The latest order's store is used in its place. Without a favorite or an earlier order, there
    // is no source to record.
    const copyOf = favorite && latestOrder && sourceOf(favorite.saved, storeIdOf(latestOrder));
    // A favorite is a complete line, so it goes in with `LINE_EQUALITY_RULES`. The quick action
    // gets only the product's id, price and origin, and no choices.
    handleAddToBag(
      favorite
        ? addToBag({ ...favorite.line, copyOf }, LINE_EQUALITY_RULES)
        : addToBagQuick({
            productId,
            displayName,
            price,
            priceType: facts.priceType,
            quantity: 1,
            categoryValidity,
            listName,
            index,
            udpRecommendationId: tile.recommendationId,
          }),
    );
    // The experiment must hide the price here too, although the analytics calls still report it.
    showBagNotificationTooltip({
      name: facts.name,
      image: facts.image,
      price: hidesPrice ? undefined : shownPrice,
      itemSize,
      skipShowToast: shouldHideToolTip(tile.from),
    });

    const link = { deeplinkParams: select.deepLink.getDeeplinkParams(state) };
    logAddToBag(item, link, select.user.orderOption(state), select.user.storeId(state));
    tile.fireAddToBagAnalyticsEvent?.();
  }

  // Read the bag only at the press. With `useAppSelector`, each addition would render all tiles again.
  return () => {
    // Taken before `add`, because the announcement below needs the old state too. It runs whether
    // or not a unit was added, and a fresh state would already contain the new unit.
    const before = appStore.getState();
    if (!isAtQuantityLimit(before, productId)) add(before);
    announceQuantityLimit(before, productId, displayName);
  };
}
