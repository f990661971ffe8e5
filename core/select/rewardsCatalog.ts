import { ECertificateStatuses, EYourRewardsTypes } from '../domain/enums/loyalty';
import type { RewardCertificate } from '../domain/records/loyalty';
import type { RootState } from '../store/RootState';
import { rewardsCatalogInitialState } from '../store/state/loyalty';
import { derive, memoizeByArguments, NO_ITEMS } from './derive';
import type { RewardDetails } from './user/offers';

const CAROUSEL_LENGTH = 5;

/** The catalog of certificates: rewards that customers buy with points. */
export const rewardsCatalog = (state: RootState) => state.rewardsCatalog ?? rewardsCatalogInitialState;
export const rewardsCategories = (state: RootState) => rewardsCatalog(state).rewardsCategories ?? NO_ITEMS;

/** All certificates (rewards that cost points) in the catalog, including those that the customer has already bought. */
export const availableCertificates = derive([rewardsCategories], (categories) =>
  categories.flatMap(({ certificates }) => certificates ?? []),
);

/** The most expensive certificates, for a carousel. Not used in the app, but a part of this package's public API. */
export const carouselCertificates = derive([availableCertificates], (certificates) =>
  [...certificates].sort((a, b) => (b.points ?? 0) - (a.points ?? 0)).slice(0, CAROUSEL_LENGTH),
);

/** The price of the cheapest certificate, in points. `null` if no certificate has a price. */
export const minimalCertificatesPrice = derive([availableCertificates], (certificates) => {
  const prices = certificates.flatMap(({ points }) => points ?? []);
  return prices.length > 0 ? Math.min(...prices) : null;
});

/** Selects the certificates in the catalog's category with this name. Certificates are rewards that cost points. */
export const certificatesByCategoryName = memoizeByArguments(
  (name?: string) => (state) =>
    rewardsCategories(state).find(({ description }) => description === name)?.certificates ?? NO_ITEMS,
);

/**
 * Returns the status of a certificate in the catalog. Without a number, the status is `INACTIVE`, because the customer
 * hasn't bought the certificate.
 */
function statusOf({ certificateNumber, status }: RewardCertificate): ECertificateStatuses {
  if (!certificateNumber) return ECertificateStatuses.INACTIVE;
  return status === ECertificateStatuses.PENDING_CANCELLATION ? status : ECertificateStatuses.ACTIVE;
}

/**
 * Selects a certificate from the catalog of rewards that cost points. The result has the same fields as the customer's
 * own rewards, because one page shows both.
 */
export const certificateById = memoizeByArguments((id?: string) =>
  derive([availableCertificates], (certificates): RewardDetails => {
    const certificate = certificates.find((candidate) => candidate.id === id);
    return {
      ...certificate,
      certificateNumber: certificate?.certificateNumber ?? '',
      userOfferId: '',
      terms: '',
      expirationDateTime: '',
      displayExpirationDate: '',
      name: '',
      status: certificate ? statusOf(certificate) : '',
      rewardType: EYourRewardsTypes.CERTIFICATE,
    };
  }),
);
