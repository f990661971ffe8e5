/*
 * Exercises the customer endpoints through a signed-in sample customer of one brand: points and
 * certificates, phone checks, one-time codes, the wallet and the name check. Expiry is tested by
 * moving the sandbox's clock instead of waiting, so the order of calls and clock steps within a
 * test matters. Some tests also use the sandbox's own controls to set up state or to read what a
 * real customer would receive by phone.
 */
import { DAY, MINUTE } from '../durations';
import type { Sandbox } from '../startSandbox';
import { customerOf, NOON, withOffer } from '../testing/customerOf';

let sandbox: Sandbox;
let alex: ReturnType<typeof customerOf>;

// Another sandbox starts for each test, always at the same time, so clock steps and spent points
// don't carry over, and the literal dates below stay right.
beforeEach(async () => {
  sandbox = await startSandbox({ now: NOON });
  alex = customerOf(sandbox, 'ZAQ');
});

const loyalty = () => alex.call('GET /customer/account/loyalty');

describe('points', () => {
  // The sample balance is 1200. The brownie takes 500 and leaves 700. Returning the certificate
  // makes it unusable at once, but the 500 points are back only after the clock has moved a
  // minute. The refused wings must cost nothing, or these sums would not hold.
  test('buy a certificate that pays for its product, and come back a minute after it is returned', async () => {
    expect(await alex.call('POST /customer/account/rewards/free-bone-in-wings')).toMatchObject({
      code: 'NOT_ENOUGH_POINTS',
    });
    const { certificateNumber } = await alex.call('POST /customer/account/rewards/free-fudge-brownie');
    // A function, because the same bag is priced twice: while the certificate is valid and after
    // it was returned.
    const price = () => alex.price(['fudge-brownie'], withOffer(certificateNumber));
    expect(await price()).toMatchObject({ discounts: [{ amount: 4.99 }], tax: 0 });

    await alex.call(`DELETE /customer/account/rewards/${certificateNumber}`);
    expect(await price()).toMatchObject({ code: 'VALIDATION' });
    expect(await loyalty()).toMatchObject({ pointsBalance: 700 });
    sandbox.clock.advance(MINUTE);
    expect(await loyalty()).toMatchObject({ pointsBalance: 1200 });
  });

  // The balance ends at 1200 + 900 + 120 = 2220. The second receipt earns at a higher rate than
  // the first: 120 for 1000, against 900 for 9000.
  test('are claimed once for a recent receipt, lift the tier and expire', async () => {
    const claim = (receiptCode: string) => alex.call('POST /customer/activities/claimpoints', { receiptCode });
    expect(await claim('2001-310304-56-9000')).toEqual({ pointsInfo: { balanceAmount: 900 } });
    expect(await claim('2001-310304-57-1000')).toEqual({ pointsInfo: { balanceAmount: 120 } });
    // Each code breaks one rule. The first repeats receipt 56 with another last part, the second
    // has a date two months back, the third has tomorrow's date, and the fourth starts with 9
    // instead of 2001.
    for (const refused of ['2001-310304-56-9001', '2001-310101-58-1000', '2001-310306-58-1000', '9-310304-58-1000']) {
      expect(await claim(refused)).toMatchObject({ code: 'INVALID_RECEIPT' });
    }
    expect(await loyalty()).toMatchObject({ pointsBalance: 2220, tierInformation: { tierStatus: { code: 'ELITE' } } });

    sandbox.clock.advance(180 * DAY);
    expect(await loyalty()).toMatchObject({ pointsBalance: 0 });
  });
});

test('controls set the balance, the tier and the expiry, and a given certificate shows in the catalogue', async () => {
  const pointsEndAt = '2031-03-20T00:00:00.000Z';
  sandbox.points.change('ZAQ', 'alex@example.com', { balance: 40, tier: 'ELITE', pointsEndAt });
  sandbox.certificates.give('ZAQ', 'alex@example.com', 'free-split-decision-platter', 3);

  expect(await loyalty()).toMatchObject({
    pointsBalance: 40,
    pointsExpiringDate: pointsEndAt,
    tierInformation: { tierStatus: { code: 'ELITE' } },
  });
  const partyFood = async () =>
    (await alex.call('GET /customer/account/rewards/catalog')).certificatesByCategory['party-food'];
  // `toMatchObject` compares array lengths, so the category must hold exactly one certificate. It
  // stays listed after it has run out, and only its status changes.
  expect(await partyFood()).toMatchObject({ totalCount: 1, certificates: [{ status: 'CERT_ACTIVE' }] });
  sandbox.clock.advance(5 * DAY);
  expect(await partyFood()).toMatchObject({ certificates: [{ status: 'CERT_INACTIVE' }] });
});

// The customer's own number passes because the check for taken numbers skips the account that
// asks. The second number belongs to another sample account.
test.each([
  ['their own', '3125550142', true],
  ['another customer’s', '3125550177', false],
])('a phone number that is %s', async (_title, phoneNumber, isValid) => {
  expect(await alex.call('POST /customer/account/customer-verification', { phoneNumber, countryCode: '1' })).toEqual({
    isValid,
  });
});

test('the teacher page gives the account its segment', async () => {
  await sandboxFetch(`${sandbox.url}/pages/teachers/zaq-alex`, { method: 'POST' });
  expect(await alex.call('GET /retrieveCustomerinfo')).toMatchObject({ segments: [{ name: 'TEACHER' }] });
});

// The sandbox starts at 18:00 UTC. Until the code runs out, asking again returns the same one. At
// 18:15 the answer is valid until 18:30, and at 18:30 the request is refused.
test('the in-store code of an offer runs out, and can be renewed once', async () => {
  const code = () => alex.call('POST /customer/account/rewards/qrcode', { offerCode: 'zaq-alex-set-price' });
  const first = await code();
  expect(await code()).toEqual(first);

  sandbox.clock.advance(15 * MINUTE);
  expect(await code()).toMatchObject({ expirationDateTime: '2031-03-05T18:30:00.000Z' });
  sandbox.clock.advance(15 * MINUTE);
  expect(await code()).toMatchObject({ data: { errors: [{ code: 'LTY08151' }] } });
});

test('a one-time code works once, for five minutes', async () => {
  const phoneNumber = { countryCode: '1', number: '3125550199' };
  const customer = { firstName: 'Alex', lastName: 'Rivera', email: 'alex@example.com' };
  const send = () => alex.call('POST /notification/mfa-send-otp', { customer, phoneNumber, type: 'SMS' });
  const verify = async (otp?: string) =>
    (await alex.call('POST /notification/mfa-verify-otp', { phoneNumber, otp })).code;

  // Exactly five minutes is already too late, because the code must be used before its expiry
  // time.
  await send();
  sandbox.clock.advance(5 * MINUTE);
  expect(await verify(sandbox.oneTimeCodes.sentTo(phoneNumber.number))).toBe('VERIFICATION_CODE_EXPIRED');

  await send();
  const otp = sandbox.oneTimeCodes.sentTo(phoneNumber.number);
  // The array runs the three checks in order. A wrong guess doesn't use up the code, the right one
  // succeeds without an error code, and the same code is then unknown. Real codes start at 100000,
  // so '000000' can't match by chance.
  expect([await verify('000000'), await verify(otp), await verify(otp)]).toEqual([
    'INVALID_OTP',
    undefined,
    'INVALID_OTP',
  ]);
});

test('the wallet keeps a new default card and a reloaded gift card', async () => {
  const { sessionKey, paymentKeys } = sandbox.gateway.enterCard('378282246310005');
  const details = { nickname: 'Travel', preferred: true, cardType: 'AMEX', nameOnCard: 'A R', postalCode: '60614' };
  const { token } = await alex.call('POST /wallet/cards', { ...details, sessionKey, paymentKey: paymentKeys[0] });
  await alex.call('DELETE /wallet/cards/card-work?accountType=CARD');
  await alex.call('POST /gift-card/reload', {
    customerId: 'zaq-alex',
    'corv-channel': 'MOBAND',
    deviceInfo: { deviceIdentifier: '', ipAddress: '0.0.0.0' },
    payments: [{ paymentType: 'WALLET', cardToken: token, amount: 10.1 }],
    giftCard: { number: '6006490000000025' },
    purchaseInfo: {},
  });

  // The new card comes last and takes the default from "Everyday". The gift card held 25, and 25 +
  // 10.1 gives 35.1.
  expect(await alex.call('GET /wallet/cards')).toMatchObject({
    cards: [{ nickname: 'Everyday', preferred: false }, {}, { nickname: 'Travel', preferred: true }],
    giftCards: [{ balance: { value: 35.1 } }],
  });
});

test.each([
  ['Mary', 'U2FsdGVkX1+7uAG4RX0Roi7OWvAAU+FT0To1Ohkh0vI=', {}],
  ['a barred word', 'U2FsdGVkX18ala97j9WQQTCKMMRVuqNEdLymRmXhzC4=', { code: 'INVALID_NAME' }],
])('the name check reads %s as OpenSSL encrypts it', async (_title, stringForValidation, answer) => {
  const { code } = await alex.call('POST /customer/account/customerNameValidation', { stringForValidation });
  // `toEqual` ignores undefined properties, so `{}` stands for an answer without an error code.
  expect({ code }).toEqual(answer);
});
