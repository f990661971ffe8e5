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

/** Empty if the profile already has a number. */
export function phoneTypedAsGuest(state: RootState): string {
  if (user.activePhone(state)) return '';
  const numbers = [bag.checkout(state), ...order.list(state).map(({ guest }) => guest)].map((who) => who?.phoneNumber);
  return getPhoneNumberFormatted(numbers.find(Boolean)) ?? '';
}

const phoneZone = () => inZone(Date.now()).zone.name;

export const activeCreditCards = deriveEachMinute([user.creditCards], (cards) =>
  cards.filter(({ expiryMonth, expiryYear }) => !checkIsCardExpired(expiryMonth, expiryYear)),
);

/** Unused. */
export function preferredCreditCardName(state: RootState): string {
  const name = user.fullPreferredCardName(state);
  return isBrandIn(BRAND_IDS.Nobix) ? name : name.slice(0, SHORT_CARD_NAME_LENGTH);
}

/** Unused. @public */
export const preferredCreditCardDisplayName = (state: RootState) =>
  `${preferredCreditCardName(state)} ${user.preferredMaskedCardNumber(state)}`;

/** Unused. @public */
export const isPickupAvailable = deriveEachMinute(
  [user.store],
  (store) => !!store && storeTimeHandler.isPickupAvailable(store),
);

/** Only Nobix's selector leaves out expired offers, and depends on the flag for the new order management system. */
export const offersSelectorWithOMSFeatureToggler = memoizeByArguments((storeId?: string) => {
  const ofStore = user.getRedeemableOffersByStoreId(storeId);
  if (!isBrandIn(BRAND_IDS.Nobix)) return ofStore;
  const displayed = deriveEachMinute([ofStore, user.storeTimezone], getDisplayedOffers);
  // Without the new order management system ("OMS"), this ignores `storeId`, and uses the selected restaurant.
  return (state) =>
    remoteConfig.newOMSMigrationFlagEnabled(state) ? displayed(state) : user.redeemableRewardsForSelectedStore(state);
});

/** Used while no restaurant is chosen. Only Nobix's list leaves out expired offers. */
export const nationalRewards = deriveEachMinute([user.yourRewardsOffers], (offers) =>
  // The first read of the phone's time zone is slow, so skip it without offers.
  isBrandIn(BRAND_IDS.Nobix) && offers.length > 0
    ? getNationalRewards(offers, phoneZone())
    : offers.filter(isValidAtAllStores),
);

const USED_OR_OVER = /^(CERT_)?(REDEEMED|USED|EXPIRED|CANCELED|CANCELLED)$/i;

/** Includes rewards that start later, because their tiles show the dates. */
export const currentRewards = deriveEachMinute([user.yourRewardsList, user.storeTimezone], (rewards, zone) =>
  rewards.filter((reward) => {
    const { status = '', endDateTime = reward.expirationDateTime } = reward;
    return !USED_OR_OVER.test(status) && !hasOfferEnded({ ...reward, endDateTime }, zone || phoneZone());
  }),
);

export const isDelivery = (state: RootState) => user.orderOption(state) === EOrderOption.DELIVERY;

/** Doesn't check the restaurant's hours. */
export const acceptsAppOrders = (state: RootState) => user.isStoreAvailable(state) && user.orderAheadAvailable(state);

/** Always false for brands without an alert about this. */
export const isOrderingUnavailableDueWorkingHours = deriveEachMinute([user.store, user.orderOption], (store, option) =>
  storeTimeHandler.isOrderingUnavailableDueWorkingHours(store, undefined, option),
);

export const wantsEmails = (state: RootState) =>
  acceptsOffersBy(EPromotionsOptions.EMAIL, user.userDetails(state).preferences);
