import { type CertificatePurchase, ERewardsActivityType, type ReceiptClaim } from '@corvane/core/domain';
import { DateTime } from 'luxon';
import { z } from 'zod';
import { perAccount } from '../customers/perAccount';
import { DAY } from '../durations';
import type { AddEndpoint } from '../http/backEnd';
import { Refusal } from '../http/Refusal';
import { toCents, toDollars } from '../money';
import type { World } from '../world';

const CHECK_IN_MILES = 0.3;
const CHECK_IN_POINTS = 10;
const CLAIM_PERIOD = 30 * DAY;
const HIGHEST_RECEIPT = toCents(1000);

const WAYS_TO_EARN = [
  { title: 'Order in the app', description: 'Every dollar spent on food earns points.' },
  { title: 'Check in', description: `Get ${CHECK_IN_POINTS} points once a day when you visit.` },
  { title: 'Claim a receipt', description: 'Paid at the table? Scan the receipt within 30 days.' },
];

/** Such as "2001-260610-5310-4200": restaurant, date (yyMMdd), receipt number, and total in cents. */
const RECEIPT_CODE = /^(\d{1,4})-(\d{6})-(\d{1,8})-(\d{1,8})$/;

export function addLoyaltyRoutes(endpoint: AddEndpoint, { catalog, certificates, clock, points }: World): void {
  const checkInDaysOf = perAccount(() => new Set<string>());
  const claimedReceipts = new Set<string>();

  for (const route of ['GET /customer/account/loyalty', 'GET /customer/account/rewards/loyaltyProfile'] as const) {
    endpoint(route, { signedIn: true }, ({ account }) => {
      certificates.settle(account);
      return points.profileOf(account);
    });
  }

  endpoint(
    'GET /customer/account/loyalty/pointsactivity',
    { query: { fromDate: z.iso.date() }, signedIn: true },
    ({ account, query }) => {
      certificates.settle(account);
      return points
        .activityOf(account)
        .filter(({ createdDate = '' }) => createdDate >= query.fromDate)
        .reverse();
    },
  );

  endpoint('GET /contentful/earn-points-info', {}, () => ({ earnPointsInfo: WAYS_TO_EARN }));

  endpoint('GET /customer/account/rewards/catalog', { signedIn: true }, ({ account }) => ({
    certificatesByCategory: certificates.catalogOf(account),
  }));

  endpoint('POST /customer/account/rewards/:id', { signedIn: true }, ({ account, params }): CertificatePurchase => {
    const { userOfferId = '', code = '' } = certificates.buy(account, params.id);
    const rewardPointBalance = { remainingPointBalance: points.balanceOf(account) };
    return { certificateNumber: userOfferId, rewardCode: code, rewardPointBalance };
  });

  endpoint('DELETE /customer/account/rewards/:id', { signedIn: true }, ({ account, params }) =>
    certificates.handBack(account, params.id),
  );

  endpoint(
    'POST /customer/account/checkin',
    { body: z.strictObject({ latitude: z.number(), longitude: z.number() }), signedIn: true },
    ({ brand, account, body }) => {
      const [store] = catalog.storesAround(brand, body, CHECK_IN_MILES);
      if (!store) throw new Refusal(400, 'NOT_AT_RESTAURANT', 'You need to be at a restaurant to check in.');
      const day = DateTime.fromMillis(clock.now(), { zone: store.storeTimezone }).toFormat('yyyy-MM-dd');
      if (checkInDaysOf(account).has(day)) throw new Refusal(400, 'CHECKED_IN', 'You have already checked in today.');
      checkInDaysOf(account).add(day);

      const { storeId, contactDetails: { addressLine1, state, zip } = {} } = store;
      const type = ERewardsActivityType.BONUS;
      points.record(account, {
        type,
        points: CHECK_IN_POINTS,
        description: 'Check-in',
        storeId,
        storeLocation: addressLine1,
      });
      return {
        store: {
          storeId,
          storeInfo: { contactDetails: [{ address: { stateProvinceCode: state, postalCode: zip } }] },
          checkin: { message: `<b>Good to see you!</b> You’re checked in, and ${CHECK_IN_POINTS} points richer.` },
        },
      };
    },
  );

  endpoint(
    'POST /customer/activities/claimpoints',
    { body: z.strictObject({ receiptCode: z.string() }), signedIn: true },
    ({ brand, account, body }): ReceiptClaim => {
      const [, storeId, date = '', check, cents] = RECEIPT_CODE.exec(body.receiptCode) ?? [];
      const store = catalog.storesOf(brand).find((candidate) => candidate.storeId === storeId);
      const age = clock.now() - DateTime.fromFormat(date, 'yyMMdd', { zone: store?.storeTimezone }).toMillis();
      const spent = Number(cents);
      const receipt = [storeId, date, Number(check)].join('-');

      const refusal = (message: string) => new Refusal(400, 'INVALID_RECEIPT', message);
      if (!store || !(age >= 0) || spent > HIGHEST_RECEIPT) throw refusal('We could not find this receipt.');
      if (age > CLAIM_PERIOD) throw refusal('Receipts can be claimed for 30 days.');
      if (claimedReceipts.has(receipt)) throw refusal('This receipt has already been claimed.');
      claimedReceipts.add(receipt);

      const total = toDollars(spent);
      const balanceAmount = points.earn(account, spent, {
        storeId,
        storeLocation: store.contactDetails?.addressLine1,
        transaction: { number: check, total, tax: 0, pointsEligibleTotal: total, details: [] },
      });
      return { pointsInfo: { balanceAmount } };
    },
  );
}
