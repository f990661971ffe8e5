import { ECertificateStatuses } from '../domain/enums/loyalty';
import { EOfferStatuses, RedemptionType } from '../domain/enums/offers';
import { ETipType } from '../domain/enums/pricing';
import { EServiceType } from '../domain/enums/stores';
import type { Offer } from '../domain/records/offer';
import type { StoreInfo } from '../domain/records/store';
import type { UserDataState } from '../store/state/userData';
import { aState } from '../testing/aState';
import { anOffer, aStore } from '../testing/builders';
import { coreSelect } from './coreSelect';

const { user, tally, rewardsCatalog } = coreSelect;
const deliveryAddress = { addressLine1: '1 Elm', city: 'Chicago', state: 'IL', lat: 41, lng: -87 };
const withOffers = (...offers: Offer[]) => ({ store: aStore(), userRewards: { yourRewards: { offers } } });
const idsOf = (offers: { id: string }[]) => offers.map(({ id }) => id);

afterEach(() => jest.useRealTimers());

test('only a complete address makes the order a delivery; without a store, the map is centered there', () => {
  const state = aState({ userData: { deliveryAddress } });
  expect([user.orderOption(state), user.deliveryAddressString(state)]).toEqual(['DELIVERY', '1 Elm, Chicago, IL']);
  expect(user.mapCenterPoint(state)).toEqual({ latitude: 41, longitude: -87 });
  expect(user.orderOption(aState({ userData: { deliveryAddress: { ...deliveryAddress, state: '' } } }))).toBe('PICKUP');
});

test('a store is available when it is open and online', () => {
  const stores = [aStore(), aStore({ additionalFeatures: { isOffline: true } }), { storeId: '1' }, undefined];
  expect(stores.map((store) => user.isStoreAvailable(aState({ userData: { store } })))).toEqual([
    true,
    false,
    false,
    false,
  ]);
});

describe('a tip of 0.20 on 10.10', () => {
  const pickup = (isTippingEnabled?: boolean, isFulFillment?: boolean) => ({
    services: [{ serviceType: EServiceType.PICKUP, isTippingEnabled, isFulFillment }],
  });

  test.each<[string, Partial<StoreInfo>, Partial<UserDataState>, number, boolean?]>([
    ['counts at a store that takes tips', {}, {}, 10.3],
    ['counts for a service that takes tips', pickup(true, true), {}, 10.3],
    ['counts for a delivery whatever pickup says', pickup(false), { deliveryAddress, optPayInStore: true }, 10.3],
    ['is dropped at a store that takes none', { isTippingAccepted: false, ...pickup(true, true) }, {}, 10.1],
    ['is dropped for a service that takes none', pickup(false, true), {}, 10.1],
    ['is dropped for a service that does not fulfil', pickup(true, false), {}, 10.1],
    ['is dropped when paying at the restaurant', {}, { optPayInStore: true }, 10.1],
    ['is dropped where only the restaurant takes payment', { isPayInStoreOnlyAvailable: true }, {}, 10.1],
    ['is dropped when the back end switches tips off', {}, {}, 10.1, true],
  ])('%s', (_, store, userData, total, disableTips = false) => {
    const tip = { id: '1', type: ETipType.fixed, amount: 0.2 };
    const state = aState({
      userData: { store: aStore({ isTippingAccepted: true, payInStore: true, ...store }), ...userData },
      applicationConfig: { config: { disableTips } },
      checkout: { tips: { selected: tip } },
      tally: { original: { total: 10.1, tips: [tip] } },
    });
    expect(tally.totalAmount(state)).toBe(total);
  });
});

test('cards are shown with their nickname or type, and the first one is preferred if no other is', () => {
  const visa = { token: 'a', nickname: '', cardType: 'VISA', maskedCardNumber: 'XXXX4242' };
  const work = { token: 'b', nickname: 'Work', cardType: 'AMEX', maskedCardNumber: 'XXXX0005', preferred: true };
  const states = [[visa, work], [visa], []].map((creditCards) =>
    aState({ userData: { userDetails: { creditCards } } }),
  );

  expect(states.map(user.fullPreferredCardName)).toEqual(['Work', 'VISA', '']);
  expect(states.map(user.preferredMaskedCardNumber)).toEqual(['**** 0005', '**** 4242', '']);
  expect(states.map(user.cardInfoByName)[0]).toMatchObject({
    'VISA **** 4242': { cardToken: 'a', postalCode: '' },
    'Work **** 0005': { cardToken: 'b', cardIssuer: 'AMEX' },
  });
});

describe('automatic discounts', () => {
  const discount = (id: string, fields?: Partial<Offer>) =>
    anOffer({
      id,
      redemptionType: RedemptionType.NOT_REQUIRED,
      locationRestrictions: { isAllLocations: true },
      applicability: { eligibleIds: [{ menuId: 'tea' }] },
      ...fields,
    });

  test('the later one applies to a product during its hours', () => {
    const redemptionTimeRanges = [{ weekday: 'MONDAY', startTime: '11:00', endTime: '14:00' }];
    const state = aState({ userData: withOffers(discount('always'), discount('lunch', { redemptionTimeRanges })) });

    jest.useFakeTimers({ now: new Date('2024-06-03T14:00:00-05:00') });
    expect(user.autoDiscountByProductId('tea')(state)?.id).toBe('lunch');
    jest.advanceTimersByTime(60_000);
    expect(user.autoDiscountByProductId('tea')(state)?.id).toBe('always');
  });

  test('one applies until its last day has ended at the store', () => {
    const lastDay = { endDateTime: '2024-06-03T04:59:59Z', displayExpirationDate: '06/02/2024' };
    const offers = [
      discount('endless'),
      discount('until Sunday', lastDay),
      discount('past', { endDateTime: '2024-06-01' }),
    ];
    const state = aState({ userData: withOffers(...offers) });

    jest.useFakeTimers({ now: new Date('2024-06-02T23:59:00-05:00') });
    expect(idsOf(user.activeAutoDiscounts(state))).toEqual(['endless', 'until Sunday']);
    jest.advanceTimersByTime(60_000);
    expect(idsOf(user.activeAutoDiscounts(state))).toEqual(['endless']);
  });

  test.each([
    ['true', []],
    ['false', ['excluding']],
  ])('one that excludes the store, with the newer order system %s', (_value, kept) => {
    const locationRestrictions = { exclusion: true, locations: [{ id: '1' }] };
    const state = aState({
      userData: withOffers(discount('excluding', { locationRestrictions })),
      remoteConfig: { newOMSMigrationFlagEnabled: { _value } },
    });
    expect(idsOf(user.activeAutoDiscounts(state))).toEqual(kept);
  });
});

test('offers are redeemable in the app until they end, and only at stores that the app knows', () => {
  const offer = (id: string, endDateTime: string, redemptionType = RedemptionType.IN_APP_ONLY) =>
    anOffer({ id, endDateTime, redemptionType, locationRestrictions: { isAllLocations: true } });
  const offers = [
    offer('open', '2999-01-01'),
    offer('ended', '2020-01-01'),
    offer('auto', '2999-01-01', RedemptionType.NOT_REQUIRED),
  ];
  const state = aState({ userData: withOffers(...offers), storeData: { storeList: [aStore({ storeId: '2' })] } });

  expect(idsOf(user.redeemableRewardsForSelectedStore(state))).toEqual(['open']);
  expect(['1', '2', '3'].map((id) => user.getOffersByStoreId(id)(state).length)).toEqual([3, 3, 0]);
});

test.each([
  ['offer', { rewardType: 'OFFER', status: 'ACTIVE', points: 0 }],
  ['N1', { rewardType: 'CERTIFICATE', status: 'CERT_ACTIVE', points: 500 }],
  ['unknown', { status: '', points: 0 }],
])('the reward %s', (id, reward) => {
  const certificates = [{ id: 'c', number: 'N1', status: EOfferStatuses.ACTIVE, priceInPoints: 500 }];
  const state = aState({ userData: { userRewards: { yourRewards: { offers: [anOffer()], certificates } } } });
  expect(user.rewardById(id)(state)).toMatchObject({ id, ...reward });
});

test('the catalog shows its five most expensive certificates, and marks which ones the customer has bought', () => {
  const status = ECertificateStatuses.PENDING_CANCELLATION;
  const others = [1500, 900, 3000, 100].map((points) => ({ id: `${points}`, points }));
  const certificates = [
    { id: 'bought', points: 500, certificateNumber: 'N1' },
    { id: 'returned', points: 1500, certificateNumber: 'N2', status },
    { id: 'unbought', points: 250, status },
  ];
  const rewardsCategories = [certificates, others].map((certificates) => ({ description: '', certificates }));
  const state = aState({ rewardsCatalog: { rewardsCategories } });

  expect(idsOf(rewardsCatalog.carouselCertificates(state))).toEqual(['3000', 'returned', '1500', '900', 'bought']);
  expect([state, aState()].map(rewardsCatalog.minimalCertificatesPrice)).toEqual([100, null]);
  expect(
    ['bought', 'returned', 'unbought', 'unknown'].map((id) => rewardsCatalog.certificateById(id)(state).status),
  ).toEqual(['CERT_ACTIVE', 'PENDING_CANCELLATION', 'CERT_INACTIVE', '']);
});
