/*
 * Checks getPromoFieldState as a pure function from facts to the state of the field, in a copy of
 * the module for each brand. stateOf and refusal fill in ordinary values, so a case names only
 * what it is about. The cases cover the error texts, the code shown and the messages about points.
 */
import type { PromoCodeError } from '@corvane/core';
import { inEachBrand } from '../../../../testing/inEachBrand';
import type { PromoFieldFacts } from './promoFieldState';

const rules = inEachBrand<typeof import('./promoFieldState')>(() => require('./promoFieldState'));

const stateOf = (brand: keyof typeof rules, facts: Partial<PromoFieldFacts>) =>
  rules[brand].getPromoFieldState({ appliesHere: true, isLoggedIn: true, isNewOms: true, ...facts });

/**
 * Both messages are 'Refused.', so this text in a result means that the error's own message was
 * used.
 */
const refusal = (fields: Partial<PromoCodeError>): PromoCodeError => ({
  errorCode: 'GENERIC',
  errorReasonCode: '',
  defaultErrorMessage: 'Refused.',
  customerErrorMessage: 'Refused.',
  status: 400,
  ...fields,
});

test.each<[keyof typeof rules, isNewOms: boolean, Partial<PromoCodeError>, message: string]>([
  ['Nobix', true, { errorReasonCode: 'LA_Promo_code_has_expired.' }, 'Promo Code has expired.'],
  ['Nobix', true, { errorReasonCode: 'LA_Promo_code_is_invalid_for_guest.' }, 'This promo code is for members only.'],
  ['Nobix', true, { errorReasonCode: 'SOMETHING_NEW' }, 'Refused.'],
  ['Nobix', true, { defaultErrorMessage: '', customerErrorMessage: 'Try again later.' }, 'Try again later.'],
  ['Nobix', false, { errorReasonCode: 'LA_Promo_code_has_expired.' }, 'This promo code is not valid.'],
  ['Nobix', false, { status: 404 }, 'Refused.'],
  ['ZAQ', false, { errorReasonCode: 'LA_Promo_code_has_expired.' }, 'Refused.'],
])('%s (new order system: %s) explains the error %j', (brand, isNewOms, error, errorMessage) => {
  // The exact message also shows that these errors count as refusals: an unchecked code would add
  // the hint that it can be deleted.
  expect(stateOf(brand, { isNewOms, error: refusal(error) })).toMatchObject({ isError: true, errorMessage });
});

test.each<Partial<PromoCodeError>>([
  { errorReasonCode: 'ERA_Promo_code_is_invalid_for_guests.' },
  { errorReasonCode: 'EPS_PROMO_CODE_IS_INVALID_FOR_GUESTS' },
  { customerErrorMessage: 'ERA_Promo_code_is_invalid_for_guests.' },
])('a ZAQ guest sees no message at the field for %j', (error) => {
  // toEqual treats an errorMessage of undefined like a missing one.
  expect(stateOf('ZAQ', { isLoggedIn: false, error: refusal(error) })).toEqual({ isError: false });
});

test.each<Partial<PromoFieldFacts['applied']>>([{ code: 'an-offer', promoCode: 'SAVE2' }, { code: 'SAVE2' }])(
  "ZAQ's field holds the typed code of %j",
  (applied) => {
    expect(stateOf('ZAQ', { applied: { id: 'promo-save2', ...applied } })).toMatchObject({ defaultPromoCode: 'SAVE2' });
  },
);

// Zero points promise a later credit only for a code with the point prefix: PTSLATER gets the
// message, SAVE10 with the same 0 doesn't.
test.each<[code: string, points: number | undefined, isLoggedIn: boolean, RegExp]>([
  ['PTS100', 100, true, /have been added/],
  ['PTSLATER', 0, true, /will be added/],
  ['SAVE10', 0, true, /^$/],
  ['PTS100', undefined, true, /^$/],
  ['PTS100', 100, false, /^$/],
])('ZAQ tells of the points of %s (%s, signed in: %s)', (promoCode, points, isLoggedIn, message) => {
  const { successMessage = '' } = stateOf('ZAQ', { isLoggedIn, applied: { id: promoCode, promoCode, points } });
  expect(successMessage).toMatch(message);
});
