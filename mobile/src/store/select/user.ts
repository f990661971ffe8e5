import {
  acceptsOffersBy,
  coreSelect,
  deriveEachMinute,
  EOrderOption,
  EPromotionsOptions,
  inZone,
  memoizeByArguments,
  type RootState,
} from '@corvane/core';
import { getPhoneNumberFormatted } from '@corvane/format';
import { checkIsCardExpired } from '@corvane/ui-kit';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { storeTimeHandler } from '../../utils/hours/storeTimeHandler';
import { getDisplayedOffers, getNationalRewards, isValidAtAllStores } from '../../utils/offers/offerLists';
import { hasOfferEnded } from '../../utils/offers/usableOffers';

const { bag, order, remoteConfig, user } = coreSelect;

const SHORT_CARD_NAME_LENGTH = 10;

/**
 * Returns the phone number that the customer typed before signing in. If the profile already has a number, returns an
 * empty string.
 */
export function phoneTypedAsGuest(state: RootState): string {
  if (user.activePhone(state)) return '';
  const numbers = [bag.checkout(state), ...order.list(state).map(({ guest }) => guest)].map((who) => who?.phoneNumber);
  return getPhoneNumberFormatted(numbers.find(Boolean)) ?? '';
}

const phoneZone = () => inZone(Date.now()).zone.name;

/** The saved cards that haven't expired. */
export const activeCreditCards = deriveEachMinute([user.creditCards], (cards) =>
  cards.filter(({ expiryMonth, expiryYear }) => !checkIsCardExpired(expiryMonth, expiryYear)),
);

/**
 * The nickname of the customer's default card, or else its type, such as "VISA". Long names are cut off, except at
 * Nobix. Unused in the app, but kept as a public part of `select.user`.
 */
export function preferredCreditCardName(state: RootState): string {
  const name = user.fullPreferredCardName(state);
  return isBrandIn(BRAND_IDS.Nobix) ? name : name.slice(0, SHORT_CARD_NAME_LENGTH);
}

/**
 * The default card's name with its last digits. Unused in the app, but kept as a public part of `select.user`. @public
 */
export const preferredCreditCardDisplayName = (state: RootState) =>
  `${preferredCreditCardName(state)} ${user.preferredMaskedCardNumber(state)}`;

/**
 * True if the chosen restaurant's hours allow an ASAP pickup order now. Unused in the app, but kept as a public part of
 * `select.user`. @public
 */
export const isPickupAvailable = deriveEachMinute(
  [user.store],
  (store) => !!store && storeTimeHandler.isPickupAvailable(store),
);

/**
 * Returns a selector of the customer's offers for the restaurant with this id. Only Nobix's selector leaves out expired
 * offers, and depends on the flag for the new order management system ("OMS").
 */
export const offersSelectorWithOMSFeatureToggler = memoizeByArguments((storeId?: string) => {
  const ofStore = user.getRedeemableOffersByStoreId(storeId);
  if (!isBrandIn(BRAND_IDS.Nobix)) return ofStore;
  const displayed = deriveEachMinute([ofStore, user.storeTimezone], getDisplayedOffers);
  // Without the new order management system ("OMS"), this selector ignores `storeId`. It then returns the selected
  // restaurant's offers.
  return (state) =>
    remoteConfig.newOMSMigrationFlagEnabled(state) ? displayed(state) : user.redeemableRewardsForSelectedStore(state);
});

/**
 * The offers that are valid at all restaurants, used while no restaurant is chosen. Only Nobix's list leaves out
 * expired offers.
 */
export const nationalRewards = deriveEachMinute([user.yourRewardsOffers], (offers) =>
  // Read the phone's time zone only if there are offers, because the first read is slow.
  isBrandIn(BRAND_IDS.Nobix) && offers.length > 0
    ? getNationalRewards(offers, phoneZone())
    : offers.filter(isValidAtAllStores),
);

const USED_OR_OVER = /^(CERT_)?(REDEEMED|USED|EXPIRED|CANCELED|CANCELLED)$/i;

/** The customer's rewards that weren't used and haven't ended. Some start later, because their tiles show the dates. */
export const currentRewards = deriveEachMinute([user.yourRewardsList, user.storeTimezone], (rewards, zone) =>
  rewards.filter((reward) => {
    const { status = '', endDateTime = reward.expirationDateTime } = reward;
    return !USED_OR_OVER.test(status) && !hasOfferEnded({ ...reward, endDateTime }, zone || phoneZone());
  }),
);

export const isDelivery = (state: RootState) => user.orderOption(state) === EOrderOption.DELIVERY;

/** True if the chosen restaurant is in service and takes orders in the app. Doesn't check its hours. */
export const acceptsAppOrders = (state: RootState) => user.isStoreAvailable(state) && user.orderAheadAvailable(state);

/**
 * True if the app should say that the restaurant takes no orders now. Always false for brands without such an alert.
 */
export const isOrderingUnavailableDueWorkingHours = deriveEachMinute([user.store, user.orderOption], (store, option) =>
  storeTimeHandler.isOrderingUnavailableDueWorkingHours(store, undefined, option),
);

/** True if the customer's profile says that they want offers by e-mail. */
export const wantsEmails = (state: RootState) =>
  acceptsOffersBy(EPromotionsOptions.EMAIL, user.userDetails(state).preferences);
