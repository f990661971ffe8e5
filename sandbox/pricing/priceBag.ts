/*
 * Prices a bag as it would be charged, or throws a `Refusal` that says why it can't be ordered.
 * `priceBag` first checks the store and settles the hand-over time, because menu prices and
 * serving hours depend on that time. It then prices the lines, checks quantities, chooses offers
 * and makes the bill. Offers are chosen by trial: `billWith` prices the same lines with different
 * offers, and the helpers compare the results. Pricing can change state, since an offer that beats
 * the promo code is stored in `world.promoCodes` and read by later requests.
 */
import {
  CheckoutErrorCode,
  EFacilityStatus,
  EOrderOption,
  ETallyDiscountProvidedType,
  ETallyDiscountType,
  type Offer,
  type StoreInfo,
  TALLY_EXCEPTION_CODE,
  type TallyErrorEntry,
} from '@corvane/core/domain';
import { DELIVERY_RADIUS_MILES } from '../catalog/catalog';
import { milesBetween } from '../catalog/stores/distance';
import { Refusal } from '../http/Refusal';
import { placesMatching } from '../maps/places';
import { type Cents, sum } from '../money';
import type { Shopper } from '../offers/promoCodes';
import { runningAutoDiscounts, usableOffer } from '../offers/redemption';
import type { World } from '../world';
import type { SentBag, SentLine } from './bagSchemas';
import { type Bill, billFor, savingOf } from './bill';
import { priceFromMenu } from './menuPrices';

const { LOCATION_FACILITY_VALIDATION_ERROR_CODE, OFFER_VALIDATION_ERROR, ORDER_MAX_VALUE_VALIDATION_ERROR_CODE } =
  TALLY_EXCEPTION_CODE;

/**
 * The first error's message doubles as the refusal's own, and `data.errors` carries the full list.
 */
const bagRefusal = (errors: TallyErrorEntry[], code = 'VALIDATION') =>
  new Refusal(400, code, errors[0]?.message ?? '', { data: { errors } });

const storeRefusal = (message: string) =>
  bagRefusal([{ reasonCode: LOCATION_FACILITY_VALIDATION_ERROR_CODE, message }]);

const limitRefusal = (message: string, code?: string) =>
  bagRefusal([{ reasonCode: ORDER_MAX_VALUE_VALIDATION_ERROR_CODE, message }], code);

/** True if the restaurant delivers to the address. Compares only the city if the address has no known position. */
function isInZone(
  { contactDetails }: StoreInfo,
  { coordinates, line1, city }: NonNullable<SentBag['deliveryAddress']>,
): boolean {
  const position = coordinates
    ? { latitude: coordinates.lat, longitude: coordinates.lon }
    : placesMatching(`${line1} ${city}`)[0];
  return position ? milesBetween(position, contactDetails) <= DELIVERY_RADIUS_MILES : city === contactDetails?.city;
}

function checkStore(store: StoreInfo, bag: SentBag): void {
  // `orderAheadAvailable` matters only for orders that aren't deliveries, so a restaurant can have
  // it off and still deliver.
  if (
    store.facilityStatus !== EFacilityStatus.OPEN ||
    (!store.orderAheadAvailable && bag.fulfillmentType !== EOrderOption.DELIVERY) ||
    store.additionalFeatures?.isOffline
  ) {
    throw storeRefusal('This restaurant is not taking orders right now.');
  }
  if (bag.fulfillmentType !== EOrderOption.DELIVERY) return;
  if (!store.isDeliveryEnabled) throw storeRefusal('This restaurant does not deliver.');
  // The bag may lack an address, so this check must come before `isInZone`, which reads its
  // fields.
  if (!bag.deliveryAddress) throw new Refusal(400, 'INVALID_REQUEST', 'A delivery needs a deliveryAddress');
  if (!isInZone(store, bag.deliveryAddress)) throw storeRefusal('This restaurant does not deliver to this address.');
}

function handOverTime({ timeSlots }: World, { brand }: Shopper, store: StoreInfo, bag: SentBag): number {
  const option = bag.fulfillmentType;
  // A requested time goes through `accept`, while an ASAP order takes the soonest slot. Without
  // such a slot, the restaurant counts as closed.
  if (!bag.isAsap) return timeSlots.accept(store, option, bag.requestedDateTime);
  const time = timeSlots.soonest(brand, store, option);
  if (!time) throw storeRefusal('This restaurant is closed right now.');
  return time;
}

function checkQuantities({ orderLimits = {} }: StoreInfo, lines: SentLine[]): void {
  const { maxAllowedItems = Number.POSITIVE_INFINITY, maxAllowedPerProduct = Number.POSITIVE_INFINITY } = orderLimits;
  // Adds up all lines with the same product, so 20 on one line and 1 on another count as 21. A
  // missing limit is infinite and refuses nothing.
  const unitsOf = (id: string) => sum(lines, ({ productId, quantity }) => (productId === id ? quantity : 0));
  if (lines.some(({ productId }) => unitsOf(productId) > maxAllowedPerProduct)) {
    throw limitRefusal(`An order can hold ${maxAllowedPerProduct} of each item.`);
  }
  if (sum(lines, ({ quantity }) => quantity) > maxAllowedItems) {
    throw limitRefusal(`An order can hold ${maxAllowedItems} items.`);
  }
}

/** Doesn't check whether the bag contains the required dishes. */
type FindUsable = (code: string) => Offer | undefined;

/**
 * Without named discounts, falls back to the stored better offer. Automatic discounts are skipped
 * here because `billWith` adds them to each bill itself. One unusable code refuses the whole bag.
 */
function requestedOffers(world: World, shopper: Shopper, findUsable: FindUsable, { discounts }: SentBag): Offer[] {
  if (!discounts?.discountDetails?.length) return storedBetterOffer(world, shopper, findUsable);
  const codes = discounts.discountDetails.map(
    ({ type, code }) => type !== ETallyDiscountProvidedType.AUTO_DISCOUNT && code,
  );
  // The set keeps a code that is named twice from being applied twice.
  return [...new Set(codes)].flatMap((code) => {
    if (!code) return [];
    const offer = findUsable(code);
    if (offer) return [offer];
    throw bagRefusal([{ reasonCode: OFFER_VALIDATION_ERROR, message: `This offer cannot be used here [${code}]` }]);
  });
}

/** Stores the better offer, because later pricing requests may name no discount. */
function codeOrBetterOffer(
  world: World,
  shopper: Shopper,
  findUsable: FindUsable,
  savingWith: (offer: Offer) => Cents,
): Offer[] {
  const code = world.promoCodes.appliedBy(shopper);
  if (!code) return [];
  // The customer's own offers compete only if the code itself saves money. Otherwise, a code that
  // only gives points would lose to an offer that saves a cent.
  const held = shopper.account && savingWith(code) > 0 ? world.offers.heldBy(shopper.account) : [];
  // The sort is stable and the code comes first, so the code wins a tie.
  const [best] = [code, ...held]
    .flatMap(({ userOfferId = '' }) => findUsable(userOfferId) ?? [])
    .sort((one, other) => savingWith(other) - savingWith(one));
  if (best && !best.promoCode) world.promoCodes.keepBetterOffer(shopper, best);
  return best ? [best] : [];
}

/**
 * The stored offer is checked again, because it may have become unusable since. Unlike a requested
 * code, it is then dropped without an error.
 */
function storedBetterOffer(world: World, shopper: Shopper, findUsable: FindUsable): Offer[] {
  const id = world.promoCodes.betterOfferIdOf(shopper);
  const offer = id && findUsable(id);
  return offer ? [offer] : [];
}

const savesOn =
  ({ discounts }: Bill) =>
  ({ userOfferId }: Offer) =>
    discounts?.some(({ code, amount }) => code === userOfferId && amount);

/** The certificates that reduce the bag's price. ZAQ's app doesn't send them, so the sandbox must find them. */
function fittingCertificates(
  world: World,
  { brand, account }: Shopper,
  offers: Offer[],
  billWith: (offers: Offer[]) => Bill,
): Offer[] {
  const held = brand === 'ZAQ' && account ? world.certificates.offersOf(account) : [];
  // Prices the bag with all held certificates at once and keeps those that received an amount in
  // that bill.
  return held.filter(savesOn(billWith([...offers, ...held])));
}

/** `appliedOffers` contains the customer's own offers and promo codes, but no automatic discounts. */
export type PricedBag = ReturnType<typeof priceBag>;

/** `time` is the pickup or delivery time. Throws the back end's error if the bag can't be ordered. */
export function priceBag(world: World, shopper: Shopper, bag: SentBag) {
  const { brand } = shopper;
  const store = world.catalog.storeOf(brand, bag.locationId);
  checkStore(store, bag);
  const time = handOverTime(world, shopper, store, bag);

  const menu = world.catalog.menuOf(brand, store.storeId).products;
  const { lines, problems } = priceFromMenu(bag.products, menu, store, time, world.answers.isOther());
  if (problems.length > 0) throw bagRefusal(problems);
  checkQuantities(store, bag.products);

  // Apply only the requested automatic discounts. The app omits those for dishes that already have an offer.
  const isNamed = ({ userOfferId }: Offer) => bag.discounts?.discountDetails?.some(({ code }) => code === userOfferId);
  const automatic = runningAutoDiscounts(world, brand, store).filter(isNamed);
  const billWith = (offers: Offer[]) =>
    billFor(brand, store, bag.fulfillmentType, lines, [...offers, ...automatic], menu);
  // An ASAP order must meet an offer's conditions at the moment of ordering, a scheduled one at
  // its hand-over time.
  const findUsable: FindUsable = (code) =>
    usableOffer(world, shopper, store, code, bag.isAsap ? world.clock.now() : time);
  const hasPromoCode = bag.discounts?.discountType === ETallyDiscountType.BEST_OFFER;
  const offers = hasPromoCode
    ? codeOrBetterOffer(world, shopper, findUsable, (offer) => savingOf(billWith([offer]).discounts))
    : requestedOffers(world, shopper, findUsable, bag);
  if (hasPromoCode || !bag.discounts) offers.push(...fittingCertificates(world, shopper, offers, billWith));
  // This must follow the certificates, since `offers` is extended in place.
  const bill = billWith(offers);

  // A missing or zero maximum means no limit. The bill's total is compared, so discounts have
  // already lowered it.
  const maxTotal = store.additionalFeatures?.MaxOrderTotalAmount?.value;
  if (maxTotal && bill.total > maxTotal) {
    throw limitRefusal(`Online orders can come to $${maxTotal} at most.`, CheckoutErrorCode.MAX_AMOUNT_ERROR_CODE);
  }

  return { store, time, bill, appliedOffers: offers.filter(savesOn(bill)) };
}
