export {
  calculateDistance,
  generateUniqueHash,
  getConsent,
  getDefaultSurveyRespond,
  getFilteredReplies,
  getProductHashBase,
  isAutoDiscount,
  isInFavorites,
  isSelectedStoreNearest,
  SODIUM_STRING,
} from '@corvane/core';
export { getMaskedLongNameForCard, stringRemoveWhiteSpace } from '@corvane/format';
export { formatAssetURL } from '@corvane/ui-kit';
export * from '../../libs/corvane-native-payments/applePayConstants';
export * from '../../libs/corvane-native-payments/walletConstants';
export * from '../analytics/productData/getProductDataFiller';
export * from '../analytics/productData/itemProperties';
export * from '../analytics/productData/promotionName';
export { EQuantumPrivacy } from '../config/constants/logging';
export * from '../config/Flag';
export * from '../config/featureToggler';
export { isScreenHasInStack } from '../config/navigation/navigationRef';
export * from '../screens/bag/changes/bagChanges';
export * from '../screens/checkout/customer/customerInfo';
export * from '../screens/checkout/customer/replaceItemsInArray';
export * from '../screens/checkout/time/schedule/dayLists';
export * from '../screens/home/compareVersion';
export * from '../screens/locations/details/getLocalTapsListTabs';
export * from '../screens/menu/products/getNextAvailableProductId';
export { getPaymentSystemIcon } from '../screens/orders/shared/paymentSystemIcons';
export * from '../screens/product/nobix/combo/Observer';
export * from '../screens/rewards/play/playPage';
export * from '../theme/colors/hexToRGB';
export * from './account/profileCompleteness';
export * from './bag/changeModifiers';
export * from './bag/generateTallyProducts';
export * from './bag/lineAvailability';
export * from './bag/lineContents';
export { findUnavailableProductIds } from './bag/lineProblems';
export { mergeEqualBagItems } from './bag/mergeEqualBagItems';
export * from './bag/prepareItemsInTheBag';
export * from './bag/refreshPrices';
export * from './bag/reorder';
export * from './bag/splitBag';
export * from './bag/sumProductPriceWithUpcharges';
export * from './favorites/favoriteList';
export * from './favorites/favoritePayload';
export * from './favorites/favoriteToBag';
export { checkValidStoreTime, getSelectedDateFormattedString } from './hours/chosenTime';
export type { StoreTimeFrame } from './hours/daySchedule';
export * from './hours/orderAheadStatusLine';
export * from './hours/simpleStatusLine';
export type { StoreStatusLine } from './hours/statusLine';
export * from './hours/storeTimeHandler';
export * from './menu/experimentOrder';
export * from './menu/productCategories';
export * from './navigation/openLink';
export * from './offers/appliedDiscounts';
export * from './offers/bagUnits';
export * from './offers/calculateDiscount';
export * from './offers/dealFulfillment';
export { EDealStepType, getDiscountedIds, type MissingStep } from './offers/dealSteps';
export * from './offers/dealUnitPrice';
export * from './offers/discountLines';
export * from './offers/offerKinds';
export * from './offers/offerLists';
export * from './offers/offerRestrictions';
export * from './offers/splitItemsByFulfillment';
export * from './orders/currentOrders';
export * from './orders/dropOffInstructions';
export * from './orders/orderSummary';
export * from './payment/cardNetworks';
export * from './payment/savedCards';
export * from './permissions/permissions';
export * from './permissions/pushAuthorization';
export * from './product/availability';
export { collectFilledChildGroups, collectFilledChildProducts, getDefaultPrice } from './product/childSlots';
export * from './product/comboSummary';
export { getItemSingleAndComboPrice } from './product/getItemSingleAndComboPrice';
export * from './product/getSodiumMessageProps';
export * from './product/itemSummary';
export * from './product/modifierGroups';
export * from './product/modifierItems';
export { BAG_MODIFIER_LABEL_BY_INTENSITY } from './product/modifierTexts';
export * from './product/priceAndCalories';
export { calculateSodiumContent } from './product/sodium';
export * from './stores/address';
export * from './stores/getIsInRangeOfPickupStore';
export * from './texts/formatPoints';
export * from './texts/replacePlaceholders';
export * from './texts/textCleaners';
export * from './time/formatInZone';
export * from './time/promises';
export * from './time/timedMemoize';
export * from './unused';
export * from './validation/createFulfillmentValidationSchema';
export * from './validation/isAlphaCharsOnly';
