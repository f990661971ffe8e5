export {
  getPhoneNumberExtracted,
  getPhoneNumberFormatted,
  getStorePhoneNumberFormatted,
  roundPriceToString,
  roundToCents,
} from '@corvane/format';
export * from '../log/instrumentation';
export * from '../log/LogLevel';
export * from '../log/logger';
export { sanitizeError, stringifyError } from '../log/stringifyError';
export * from './account/teamReplies';
export * from './bag/condiments';
export * from './bag/discountLines';
export * from './bag/displayRows';
export * from './bag/lineEquality';
export * from './bag/lineIds';
export * from './bag/lineQuantities';
export * from './bag/modifyBagData';
export { decisionsIn, rememberPrice } from './bag/newTotal';
export * from './bag/priceChanges';
export * from './bag/pricedPart';
export * from './device';
export { isGivenUp, isOutOfDeliveryZone, isUnknownPlace } from './errors/failureReasons';
export * from './errors/formatError';
export { isUnanswered } from './errors/isUnanswered';
export { doubtAfter, isPlainRefusal } from './errors/orderErrors';
export * from './errors/tallyErrors';
export * from './menu/badges';
export * from './menu/categories';
export * from './menu/combos';
export * from './menu/nutrition';
export * from './menu/products';
export * from './modifiers/collections';
export * from './modifiers/convertExtraModifiers';
export * from './modifiers/fillModifiers';
export * from './modifiers/markPaidAdditions';
export * from './modifiers/modifierPrice';
export * from './modifiers/sauces';
export * from './modifiers/selection';
export * from './normalizeModalId';
export * from './offers/claimNumber';
export * from './offers/dealPriceCalculator';
export * from './offers/getPromoCodeText';
export * from './offers/isAutoDiscount';
export * from './offers/isPromoCodeHeld';
export * from './offers/offersAtStore';
export * from './offers/offerTimes';
export * from './offers/toAppliedOffer';
export * from './orders/handOver';
export * from './orders/orderStatus';
export * from './payments/currency';
export * from './payments/splitOverGiftCards';
export * from './payments/walletPayloads';
export * from './remoteFlags';
export * from './stores/openMapForDirections';
export * from './stores/storeFlags';
export * from './time/compareTimes';
export * from './time/inZone';
export * from './time/isLongAgo';
export * from './time/isPostponed';
export * from './time/isValidAtTime';
export * from './time/orderTime';
export * from './values/dropNullMembers';
export * from './values/htmlToText';
export * from './values/isDeepEqual';
export * from './values/isRecord';
export * from './values/lists';
export { readLike } from './values/readLike';
