import { ECertificateStatuses, EYourRewardsTypes } from '../domain/enums/loyalty';
import type { RewardCertificate } from '../domain/records/loyalty';
import type { RootState } from '../store/RootState';
import { rewardsCatalogInitialState } from '../store/state/loyalty';
import { derive, memoizeByArguments, NO_ITEMS } from './derive';
import type { RewardDetails } from './user/offers';

const CAROUSEL_LENGTH = 5;

export const rewardsCatalog = (state: RootState) => state.rewardsCatalog ?? rewardsCatalogInitialState;
export const rewardsCategories = (state: RootState) => rewardsCatalog(state).rewardsCategories ?? NO_ITEMS;

/** Includes certificates that the customer has already bought. */
export const availableCertificates = derive([rewardsCategories], (categories) =>
  categories.flatMap(({ certificates }) => certificates ?? []),
);

/** Unused. */
export const carouselCertificates = derive([availableCertificates], (certificates) =>
  [...certificates].sort((a, b) => (b.points ?? 0) - (a.points ?? 0)).slice(0, CAROUSEL_LENGTH),
);

/** In points. `null` if no certificate has a price. */
export const minimalCertificatesPrice = derive([availableCertificates], (certificates) => {
  const prices = certificates.flatMap(({ points }) => points ?? []);
  return prices.length > 0 ? Math.min(...prices) : null;
});

export const certificatesByCategoryName = memoizeByArguments(
  (name?: string) => (state) =>
    rewardsCategories(state).find(({ description }) => description === name)?.certificates ?? NO_ITEMS,
);

/** Without a number, the customer hasn't bought the certificate. */
function statusOf({ certificateNumber, status }: RewardCertificate): ECertificateStatuses {
  if (!certificateNumber) return ECertificateStatuses.INACTIVE;
  return status === ECertificateStatuses.PENDING_CANCELLATION ? status : ECertificateStatuses.ACTIVE;
}

/** Has the same fields as the customer's own rewards, because one page shows both. */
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
