import { TALLY_EXCEPTION_CODE as CODE, ECustomErrorMessage } from '../../domain/enums/errors';
import { formatError, mapToErrorMessage } from './formatError';
import { orderUncertaintyOf } from './orderErrors';
import { handleTallyError } from './tallyErrors';

test.each([
  [{ status: 500, data: { errorMessage: 'Down' }, error: 'x' }, ['ResponseError', 'Down', 500, 'CLIENT_ERROR']],
  [{ status: 'FETCH_ERROR', error: 'Offline' }, ['ResponseError', 'Offline', undefined, 'NETWORK_ERROR']],
  [{ status: 'TIMEOUT_ERROR' }, ['ResponseError', 'unknown error', undefined, 'TIMEOUT_ERROR']],
  [{ status: 'PARSING_ERROR', data: '<html>' }, ['ResponseError', 'unknown error', undefined, 'SERVER_ERROR']],
  [{ status: 'CUSTOM_ERROR', error: 'No slots' }, ['Error', 'No slots', 'CUSTOM_ERROR', undefined]],
  [new TypeError('Bug'), ['TypeError', 'Bug', undefined, undefined]],
  [undefined, ['Error', 'unknown error', undefined, undefined]],
])('the failure %j is formatted as %j', (failure, expected) => {
  const { name, message, status, problem } = formatError(failure);
  expect([name, message, status, problem]).toEqual(expected);
});

test("the customer sees the back end's message, or a general one", () => {
  const general = ECustomErrorMessage.GENERIC_CUSTOMER_ERROR_MESSAGE;
  const failures = [{ data: { message: 'Sold out' } }, { data: { message: '' } }, { data: null }, undefined];
  expect(failures.map(mapToErrorMessage)).toEqual(['Sold out', general, general, general]);
});

test.each([
  { status: 500, data: { type: 'AVS_MISMATCH' }, uncertainty: 'rejected' },
  { status: 500, data: {}, uncertainty: 'unclear' },
  { status: 401, data: {}, uncertainty: 'rejected' },
  { status: 408, data: { code: 'TIMED_OUT' }, uncertainty: 'unclear' },
  { status: 503, data: { code: 'UPSTREAM_TIMED_OUT' }, uncertainty: 'unclear' },
  { status: 503, data: { code: 'POS_FAILED', type: 'POS_FAILED' }, uncertainty: undefined },
  { status: 504, data: { code: 'POS_FAILED', type: 'POS_FAILED' }, uncertainty: 'unclear' },
] as const)('after $status $data for an order, its uncertainty is $uncertainty', ({ uncertainty, ...error }) => {
  expect(orderUncertaintyOf(error)).toBe(uncertainty);
});

describe('a rejected tally call', () => {
  const offer = { reasonCode: CODE.OFFER_VALIDATION_ERROR };
  const closed = { reasonCode: CODE.LOCATION_FACILITY_VALIDATION_ERROR_CODE };
  const tooHigh = { reasonCode: CODE.ORDER_MAX_VALUE_VALIDATION_ERROR_CODE };
  const newPrice = { productId: '7', actualPrice: 2 };
  const changes = [
    { reasonCode: CODE.PRODUCT_AVAILABILITY_EXCEPTION_CODE, productId: '55', message: 'Out [1]' },
    { reasonCode: CODE.ITEMS_OR_MODIFIERS_ARE_FAILED, message: '[pos] Failed: [987].' },
    { reasonCode: CODE.PRICE_CHANGE_ERROR_CODE, products: [newPrice] },
  ];

  test.each([
    ['the offer first', 'INVALID_PICKUP_TIME', [closed, offer], { offerValidationError: true }],
    ['then the time', 'INVALID_PICKUP_TIME', [closed], { timeValidationError: true }],
    ['then the store', '', [...changes, closed], { locationFacilityValidationError: true }],
    ['then the bag', '', [tooHigh, ...changes], { unavailableItemsIds: ['55', '987'], priceChangesItems: [newPrice] }],
    ['then the total', '', [tooHigh], { tallyMaxValueValidationErrors: [tooHigh] }],
    ['an unknown reason as an empty list', '', [{ reasonCode: '?' }], { tallyMaxValueValidationErrors: [] }],
    ['no reason without entries', '', null, {}],
  ])('reports %s', (_, code, errors, meta) => {
    const error = { status: 400, data: { code, data: { errors } } };
    expect(handleTallyError(error, true)).toEqual({ ...error, meta: { ...meta, isLocationChange: true } });
  });
});
