import {
  coreSelect,
  derive,
  deriveEachMinute,
  ECurrencyCodes,
  inZone,
  isEmptyRecord,
  isInFavorites,
  NO_ITEMS,
} from '@corvane/core';
import { getProductPrice } from '../../analytics/customerData/getProductPrice';
import { getCategoryAndProductProperties } from '../../analytics/productData/itemProperties';
import { getPromotionName } from '../../analytics/productData/promotionName';
import { getItemsProductsIds } from '../../utils/bag/lineContents';
import { splitDiscountedUnits } from '../../utils/offers/splitDiscountedUnits';

// In this file, don't rename keys such as `item_id`, because the analytics service expects them.

const { applicationConfig, bag, favoriteItems, menu, payment, tally, user } = coreSelect;

const DATE = 'MM/dd/yyyy';

/** For the parameter `context` of `getProductDataFiller`. */
export const productContext = derive(
  [menu.categories, menu.products, menu.sizeGroups, user.isLoggedIn],
  (categories, products, sizeGroups, isLoggedIn) => ({ categories, products, sizeGroups, isLoggedIn }),
);

/** For mParticle, the customer-data service. If `disableMParticle` is true, nothing is sent. */
export const storeForCustomerData = derive(
  [user.storeId, user.storeName, applicationConfig.configSelector],
  (storeId, storeName, { disableMParticle }) => ({ storeId, storeName, disableMParticle }),
);

const pricedItems = derive(
  [tally.tallyOriginal, bag.itemsWithValidity, menu.categories, menu.products, menu.sizeGroups, favoriteItems.list],
  ({ items, discounts, brandId }, bagLines, categories, products, sizeGroups, favorites) =>
    splitDiscountedUnits(items, discounts).map((line) => {
      const { productId, quantity, childItems, modifierGroups, discount } = line;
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
        price: getProductPrice(line, products),
        currency: ECurrencyCodes.USD,
        item_category: named.item_category,
        item_category2: named.item_category2,
        item_category3: named.item_category3,
        item_category4: named.item_category4,
        item_name: named.item_name,
        item_list_name: named.item_list_name,
        item_variant: sizeGroups[named.item_variant]?.name ?? '',
        promotion: [
          { promotion_id: '', promotion_name: discount?.name ?? getPromotionName(NO_ITEMS, products[productId]) },
        ],
        is_favorite: String(!!isInFavorites(line, favorites)),
        index: String(index ?? ''),
        ...(discount && { promotion_id: discount.code, promotion_name: discount.name }),
      };
    }),
);

/** `undefined` if the order has no price yet. */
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
