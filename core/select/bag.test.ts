import { EModifierGroupType } from '../domain/enums/modifiers';
import { aState } from '../testing/aState';
import { aBagLine, aProduct, aStore, productsOf } from '../testing/builders';
import { coreSelect } from './coreSelect';

const { bag } = coreSelect;
const sauced = (productId: string) => [{ productId: 'sauce', modifiers: [{ productId, quantity: 1 }] }];

test('condiments are counted separately from the dishes', () => {
  const salt = (quantity: number) => aBagLine({ productId: 'salt', quantity });
  const state = aState({
    bag: { items: [salt(2), aBagLine(), salt(3)] },
    menu: { products: productsOf(aProduct(), aProduct({ id: 'salt', productKind: 'Condiments' })) },
  });
  expect(bag.condimentsCount(state)).toEqual({ salt: 5 });
  expect(bag.itemsWithoutCondiments(state)).toEqual([aBagLine()]);
});

test.each([
  ['1', 101],
  ['2', undefined],
])('a deal that excludes store 2 discounts, at store %s, line %p', (storeId, lineItemId) => {
  const deal = { id: 'deal', locationRestrictions: { exclusion: true, locations: [{ id: '2' }] } };
  const state = aState({
    userData: { store: aStore({ storeId }) },
    bag: {
      appliedDiscounts: [deal],
      discount: { items: [{ ...aBagLine(), offers: [deal], discountableQuantity: 1 }] },
    },
  });
  expect(bag.promoLineItemId()(state)).toBe(lineItemId);
});

test('the contact details are those of the signed-in customer or what a guest has entered; only a delivery has a note', () => {
  const checkout = { ...aState().bag.checkout, firstName: 'Guest', phoneNumber: '1', instructions: 'Ring twice ' };
  const userDetails = { firstName: 'Alex', phones: [{ number: '2' }, { number: '3', isPreferred: true }] };
  const deliveryAddress = { addressLine1: '1 Elm', city: 'Chicago', state: 'IL' };
  const guest = aState({ bag: { checkout }, userData: { userDetails } });
  const member = aState({ bag: { checkout }, userData: { userDetails, isLoggedIn: true, deliveryAddress } });

  expect(bag.requiredCheckout(guest)).toMatchObject({ firstName: 'Guest', phoneNumber: '1' });
  expect(bag.requiredCheckout(member)).toMatchObject({ firstName: 'Alex', phoneNumber: '3' });
  expect(bag.instructions(guest)).not.toContain('Ring twice');
  expect(bag.instructions(member)).toEqual(['Ring twice']);
});

test('each item of a combo has its own modifiers, also on an unavailable line', () => {
  const childItems = ['wings', 'strips'].map((productId) =>
    aBagLine({ productId, modifierGroups: sauced(`${productId}-dip`) }),
  );
  const state = aState({ bag: { unavailableItems: [aBagLine({ childItems })] } });
  expect(bag.modifiersByLineItem(101, 'wings')(state)).toEqual(sauced('wings-dip'));
  expect(bag.modifiersByLineItem(101, 'strips')(state)).toEqual(sauced('strips-dip'));
});

test.each([
  ['by default', undefined, undefined, { sos: false, extraSauce: true }],
  ['as in the bag line', 101, 'liked', { sos: true, extraSauce: false }],
  ['as in the favourite', undefined, 'liked', { sos: false, extraSauce: false }],
])('the sauce switches are first set %s', (_, lineItemId, favHashCode, switches) => {
  const modifierItems = ['RG', 'OS', 'EX'].map((id) => ({
    modifierProductId: id,
    defaultQuantity: Number(id === 'EX'),
  }));
  const products = productsOf(
    aProduct({ modifiers: [{ productGroupId: 'sauce', modifierGroupType: EModifierGroupType.SAUCES, modifierItems }] }),
    aProduct({ id: 'RG', relatedItems: { onSide: 'OS', extra: 'EX' } }),
    aProduct({ id: 'OS', relatedItems: { reg: 'RG' } }),
    aProduct({ id: 'EX', relatedItems: { reg: 'RG', onSide: 'OS' } }),
  );
  const state = aState({
    menu: { products },
    bag: { items: [aBagLine({ modifierGroups: sauced('OS') })] },
    favoriteItems: { favoriteItems: [{ ...aBagLine({ modifierGroups: sauced('RG') }), favHashCode: 'liked' }] },
  });
  expect(bag.saucesSoSState('burger', lineItemId, favHashCode)(state)).toMatchObject({ sauce: switches });
});
