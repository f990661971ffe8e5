import type { RewardCertificate } from '../../domain/records/loyalty';
import { isSameCertificateKind } from './isSameCertificateKind';

/**
 * A snapshot of the customer's certificates and points, and of the catalog. To detect a purchase, compare two
 * snapshots.
 */
export type CertificateHoldings = {
  /** The certificates (rewards) that customers can buy with points. */
  catalog: readonly RewardCertificate[];
  own: readonly RewardCertificate[];
  points: number;
};

const numberOf = ({ number, certificateNumber }: RewardCertificate) => number || certificateNumber;

/** True if the purchase has probably succeeded, because there is a new certificate or points were spent. */
export function wasCertificateBought(
  catalogIds: readonly string[],
  before: CertificateHoldings,
  now: CertificateHoldings,
  isLongAfterAttempt = false,
): boolean {
  const numbersBefore = [...before.own, ...before.catalog].map(numberOf);
  const added = [...now.own, ...now.catalog].filter((certificate) => {
    const number = numberOf(certificate);
    return !!number && !numbersBefore.includes(number);
  });
  const hasRequestedId = ({ id }: RewardCertificate) => catalogIds.includes(id);

  if (added.length > 0) {
    return added.some((certificate) => {
      const matchingEntries = now.catalog.filter((entry) => isSameCertificateKind(entry, certificate));
      // If the new certificate matches no catalog entry, assume that it comes from this purchase. Otherwise, a false
      // error message could make the customer buy twice.
      return matchingEntries.length === 0 || matchingEntries.some(hasRequestedId);
    });
  }
  // The server may list the new certificate later. So check whether the points have gone down by its price.
  const price = before.catalog.find(hasRequestedId)?.points;
  const spent = before.points - now.points;
  // Long after the attempt, some points may also have expired. Then only a drop by exactly the certificate's price
  // counts as a purchase.
  return !!price && (isLongAfterAttempt ? spent === price : spent >= price);
}
