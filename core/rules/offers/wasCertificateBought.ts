import type { RewardCertificate } from '../../domain/records/loyalty';
import { isSameCertificateKind } from './isSameCertificateKind';

/** To detect a purchase, compare two of these snapshots. */
export type CertificateHoldings = {
  catalog: readonly RewardCertificate[];
  own: readonly RewardCertificate[];
  points: number;
};

const numberOf = ({ number, certificateNumber }: RewardCertificate) => number || certificateNumber;

/** True if a new certificate may match `catalogIds`. If there is no new certificate, compares the points instead. */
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
      // Assume that an unknown certificate comes from this purchase. A false error could make the customer buy twice.
      return matchingEntries.length === 0 || matchingEntries.some(hasRequestedId);
    });
  }
  // The server may list the new certificate later, so check whether the points have gone down by its price.
  const price = before.catalog.find(hasRequestedId)?.points;
  const spent = before.points - now.points;
  // Long after the attempt, points may also have expired. Then only a drop by exactly the price counts.
  return !!price && (isLongAfterAttempt ? spent === price : spent >= price);
}
