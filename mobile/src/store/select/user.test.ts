import { RedemptionType, SodiumWarningAreaEnum } from '@corvane/core';
import { anOffer, aState, aStore } from '@corvane/core/testing';
import { selectInEachBrand, switchedOn } from '../../../testing/selectInEachBrand';
import { freezeClockAt, WED } from '../../../testing/storeHours';

const { Mervos, ZAQ, Nobix } = selectInEachBrand();

beforeEach(() => void freezeClockAt(`${WED} 12:00`));
afterEach(() => jest.useRealTimers());

test('a card is valid until the end of its month, and only Nobix shows a long nickname completely', () => {
  const card = { nickname: 'My everyday account', maskedCardNumber: '411111XXXXXX1111', expiryYear: 2026 };
  const creditCards = [
    { ...card, token: 'june', expiryMonth: 6 },
    { ...card, token: 'may', expiryMonth: 5 },
  ];
  const state = aState({ userData: { userDetails: { creditCards } } });

  expect(Mervos.user.activeCreditCards(state).map(({ token }) => token)).toEqual(['june']);
  expect(Mervos.user.preferredCreditCardDisplayName(state)).toBe('My everyda **** 1111');
  expect(Nobix.user.preferredCreditCardDisplayName(state)).toBe('My everyday account **** 1111');
});

test('Nobix lists neither expired offers nor automatic discounts; without a store, only offers for all stores', () => {
  const usual = {
    isRedeemableOnline: true,
    redemptionType: RedemptionType.IN_APP_ONLY,
    locationRestrictions: { isAllLocations: true },
    endDateTime: '2026-07-01T00:00:00',
  };
  const offers = [
    anOffer({ ...usual, id: 'national' }),
    anOffer({ ...usual, id: 'local', locationRestrictions: { locations: [{ id: '1' }] } }),
    anOffer({ ...usual, id: 'past', endDateTime: '2026-06-01T00:00:00' }),
    anOffer({ ...usual, id: 'automatic', redemptionType: RedemptionType.NOT_REQUIRED }),
  ];
  const userData = { store: aStore(), userRewards: { yourRewards: { offers } } };
  const state = aState({ userData, remoteConfig: switchedOn('newOMSMigrationFlagEnabled') });
  const idsOf = (list: readonly { id: string }[]) => list.map(({ id }) => id).join();

  expect(idsOf(Mervos.user.offersSelectorWithOMSFeatureToggler('1')(state))).toBe('national,local,past,automatic');
  expect(idsOf(Nobix.user.offersSelectorWithOMSFeatureToggler('1')(state))).toBe('national,local');
  expect(idsOf(Nobix.user.offersSelectorWithOMSFeatureToggler('1')(aState({ userData })))).toBe('national,local');
  expect(idsOf(Mervos.user.nationalRewards(state))).toBe('national,past,automatic');
  expect(idsOf(Nobix.user.nationalRewards(state))).toBe('national');
  expect([Nobix.menu.isHappyHour(state), Nobix.menu.isHappyHour(aState())]).toEqual([true, false]);
});

test('the sodium warning is the one of the area, without its first colon; ZAQ has one for all areas', () => {
  const area = SodiumWarningAreaEnum.NYC;
  const items = [
    { type: SodiumWarningAreaEnum.Philadelphia, messageText: 'Other' },
    { type: area, messageText: ':Warning: salt' },
  ];
  const state = aState({
    storeData: { allSodiumWarningItems: { items, area }, sodiumWarningData: { message: 'All' } },
  });

  expect(Mervos.store.sodiumWarningDataByArea(state)).toMatchObject({ message: 'Warning: salt', area });
  expect(ZAQ.store.sodiumWarningDataByArea(state)).toEqual({ message: 'All' });
  expect(Mervos.store.sodiumWarningDataByArea(aState()).message).toBeUndefined();

  const inPhiladelphia = aStore({ legalSodiumWarning: { area: SodiumWarningAreaEnum.Philadelphia } });
  const afterChangeOfStore = aState({ storeData: state.storeData, userData: { store: inPhiladelphia } });
  expect(Mervos.store.sodiumWarningDataByArea(afterChangeOfStore).message).toBe('Other');
});
