import {
  ECertificateStatuses,
  EOfferStatuses,
  EOfferType,
  ERewardsActivityType,
  type Offer,
  type RewardCertificate,
  type RewardsCategory,
} from '@corvane/core/domain';
import type { Brand } from '../brand';
import type { Catalog } from '../catalog/catalog';
import { idOf } from '../catalog/menu/Draft';
import type { Clock } from '../clock';
import { perAccount } from '../customers/perAccount';
import { MINUTE } from '../durations';
import { Refusal } from '../http/Refusal';
import type { Account, Accounts } from '../identity/accounts';
import { hasExpired, offerFrom } from '../offers/offerFrom';
import type { PointsManager } from './points';
import { REWARDS } from './sampleRewards';

const REFUND_DELAY = MINUTE;

/** `price` is in points. After the purchase, `offer.userOfferId` is the certificate's number. */
type Certificate = { offer: Offer; price: number; returnedAt?: number };

function statusInCatalog(held?: Certificate): ECertificateStatuses {
  if (!held) return ECertificateStatuses.INACTIVE;
  return held.returnedAt ? ECertificateStatuses.PENDING_CANCELLATION : ECertificateStatuses.ACTIVE;
}

/** Customers can hand back unused certificates, and get their points back. */
export function createCertificates(clock: Clock, catalog: Catalog, points: PointsManager, accounts: Accounts) {
  let lastNumber = 70_000_000;

  const rewardsOf = (brand: Brand, days?: number) =>
    REWARDS[brand].map(([category, price, product]) => {
      const row = { id: idOf('free', product), name: `Free ${product}`, type: EOfferType.SET_PRICE, value: 0 };
      return { category, price, offer: offerFrom({ ...row, on: [product], days }, brand, catalog, clock.now()) };
    });

  const issue = ({ offer, price }: Certificate): Certificate => ({
    price,
    offer: { ...offer, userOfferId: String(++lastNumber), priceInPoints: price },
  });

  const boughtBy = perAccount(({ brand }, isSample) => (isSample ? rewardsOf(brand).slice(0, 1).map(issue) : []));

  /** Refunds certificates that were returned at least `REFUND_DELAY` ago. Call this before you read the points. */
  function settle(account: Account): void {
    const bought = boughtBy(account);
    for (const returned of bought.filter(({ returnedAt }) => returnedAt && clock.now() >= returnedAt + REFUND_DELAY)) {
      bought.splice(bought.indexOf(returned), 1);
      const { price, offer } = returned;
      points.record(account, {
        type: ERewardsActivityType.CANCELLED_CERTIFICATE,
        points: price,
        description: offer.name,
      });
    }
  }

  function heldBy(account: Account): Certificate[] {
    settle(account);
    return boughtBy(account).filter(({ offer }) => !offer.redemptionDate && !hasExpired(offer, clock.now()));
  }

  const described = ({ id, code, name, imageUrl, terms }: Offer) => ({ id, code, name, title: name, imageUrl, terms });

  return {
    settle,
    offersOf: (account: Account) => heldBy(account).flatMap(({ offer, returnedAt }) => (returnedAt ? [] : [offer])),

    listOf: (account: Account): RewardCertificate[] =>
      heldBy(account).map(({ offer, price, returnedAt }) => ({
        ...described(offer),
        number: offer.userOfferId,
        userOfferId: offer.userOfferId,
        status: returnedAt ? ECertificateStatuses.PENDING_CANCELLATION : EOfferStatuses.ACTIVE,
        priceInPoints: price,
        startDateTime: offer.startDateTime,
        expirationDateTime: offer.endDateTime,
        displayExpirationDate: offer.displayExpirationDate,
      })),

    catalogOf(account: Account): Record<string, RewardsCategory> {
      const held = heldBy(account);
      const categories: Record<string, RewardsCategory> = {};
      for (const { category, price, offer } of rewardsOf(account.brand)) {
        const group = categories[idOf(category)] ?? { description: category, certificates: [] };
        categories[idOf(category)] = group;
        const own = held.find((certificate) => certificate.offer.code === offer.code);
        group.totalCount = group.certificates.push({
          ...described(offer),
          points: price,
          status: statusInCatalog(own),
          certificateNumber: own?.offer.userOfferId,
        });
      }
      return categories;
    },

    buy(account: Account, code: string | undefined): Offer {
      const reward = rewardsOf(account.brand).find(({ offer }) => offer.code === code);
      if (!reward) throw new Refusal(404, 'NOT_FOUND', 'This reward is not available.');
      settle(account);
      if (points.balanceOf(account) < reward.price) {
        throw new Refusal(400, 'NOT_ENOUGH_POINTS', 'You do not have enough points for this reward.');
      }
      const certificate = issue(reward);
      boughtBy(account).push(certificate);
      const type = ERewardsActivityType.CERTIFICATE_REDEMPTION;
      points.record(account, { type, points: -reward.price, description: reward.offer.name });
      return certificate.offer;
    },

    /** Charges no points. The certificate is valid for `days` days, by default 30. */
    give(brand: Brand, email: string, code: string, days?: number): void {
      const reward = rewardsOf(brand, days).find(({ offer }) => offer.code === code);
      if (!reward) throw new Refusal(404, 'NOT_FOUND', `No reward ${code}`);
      boughtBy(accounts.named(brand, email)).push(issue(reward));
    },

    handBack(account: Account, number: string | undefined): void {
      const certificate = heldBy(account).find(({ offer }) => offer.userOfferId === number);
      if (!certificate) throw new Refusal(404, 'NOT_FOUND', 'You do not hold this reward.');
      certificate.returnedAt ??= clock.now();
    },
  };
}
