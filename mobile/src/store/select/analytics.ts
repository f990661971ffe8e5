import {
  coreSelect,
  derive,
  deriveEachMinute,
  ECurrencyCodes,
  getFlatProducts,
  inZone,
  isEmptyRecord,
  type PricedLine,
} from '@corvane/core';
import { getItemsProductsIds } from '../../utils/bag/lineContents';
import { isInFavorites } from '../../utils/favorites/favoriteHash';
import { collectFilledChildProducts } from '../../utils/product/childSlots';
import { comboPriceAndCalories } from '../../utils/product/comboSummary';
import { getCategoryAndProductProperties } from '../../utils/productData/itemProperties';
import { getPromotionName } from '../../utils/productData/promotionName';

// The fields are named as the analytics service names its parameters.

const { bag, favoriteItems, menu, payment, tally, user } = coreSelect;

const DATE = 'MM/dd/yyyy';

const pricedItems = derive(
  [
    tally.tallyOriginal,
    bag.itemsWithValidity,
    menu.categories,
    menu.products,
    menu.productGroups,
    menu.sizeGroups,
    user.yourRewardsOffers,
    favoriteItems.list,
  ],
  ({ items = [], brandId }, bagLines, categories, products, productGroups, sizeGroups, offers, favorites) => {
    function priceOf({ productId, childItems, price }: PricedLine): number {
      if (!childItems?.length) return price;
      const offered = getFlatProducts(collectFilledChildProducts(products[productId], products, productGroups));
      return comboPriceAndCalories({ children: childItems, offered, sizeGroups, products }).totalPrice;
    }

    return items.map((line) => {
      const { productId, quantity, childItems, modifierGroups } = line;
      const { listName, index } = bagLines.find(({ lineItemId }) => lineItemId === line.lineItemId) ?? {};
      const childIds = getItemsProductsIds(childItems);
      const named = getCategoryAndProductProperties(
        { productId, childIds, modifierGroups, listName },
        { categories, products },
      );
      return {
        item_id: productId,
        quantity,
        item_brand: brandId,
        price: priceOf(line),
        currency: ECurrencyCodes.USD,
        item_category: named.item_category,
        item_category2: named.item_category2,
        item_category3: named.item_category3,
        item_category4: named.item_category4,
        item_name: named.item_name,
        item_list_name: named.item_list_name,
        item_variant: sizeGroups[named.item_variant]?.name ?? '',
        promotion: [{ promotion_id: '', promotion_name: getPromotionName(offers, products[productId]) }],
        is_favorite: String(!!isInFavorites(line, favorites)),
        index: String(index ?? ''),
      };
    });
  },
);

export const checkoutProgressData = deriveEachMinute(
  [tally.tallyOriginal, pricedItems, user.storeId, user.isLoggedIn],
  (priced, items, storeId, isLoggedIn) => {
    if (isEmptyRecord(priced)) return undefined;
    return {
      value: priced.total,
      tax: priced.tax,
      affiliation: storeId,
      pickup_time: 'ASAP',
      pickup_date: inZone(Date.now()).toFormat(DATE),
      items,
      is_logged_in: isLoggedIn,
    };
  },
);

export const userPropertiesData = derive(
  [user.customerId, user.storeId, user.orderOption, payment.cardPaymentData],
  (customerId, storeId, orderOption, card) => ({
    status: 'true',
    user_id: customerId,
    store_number: storeId,
    payment_method: card.cardIssuer ?? '',
    fulfillment_type: orderOption,
    payment_type: card.paymentType ?? '',
  }),
);
