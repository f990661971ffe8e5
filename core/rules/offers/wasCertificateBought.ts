import type { RewardCertificate } from '../../domain/records/loyalty';
import { isSameCertificateKind } from './isSameCertificateKind';

/** What a purchase with points changes: the catalog, the customer's own certificates, and the points balance. */
export type CertificateHoldings = {
  catalog: readonly RewardCertificate[];
  own: readonly RewardCertificate[];
  points: number;
};

const numberOf = ({ number, certificateNumber }: RewardCertificate) => number || certificateNumber;

/**
 * True if the customer has bought a certificate with one of these catalog ids. The app checks this if it got no clear
 * response to the purchase: it compares the certificates and points from `before` the purchase with those of `now`. Set
 * `isAfterWhile` if much time may have passed since the purchase. Points may then also have expired or been spent
 * elsewhere, so the balance must have fallen by exactly the price.
 */
export function wasCertificateBought(
  ids: readonly string[],
  before: CertificateHoldings,
  now: CertificateHoldings,
  isAfterWhile = false,
): boolean {
  const numbersBefore = [...before.own, ...before.catalog].map(numberOf);
  const added = [...now.own, ...now.catalog].filter((certificate) => {
    const number = numberOf(certificate);
    return !!number && !numbersBefore.includes(number);
  });
  const hasRequestedId = ({ id }: RewardCertificate) => ids.includes(id);

  if (added.length > 0) {
    return added.some((certificate) => {
      const matchingEntries = now.catalog.filter((entry) => isSameCertificateKind(entry, certificate));
      // If a new certificate matches no catalog entry, assume that this purchase has created it. Otherwise, a retry
      // could spend the points twice.
      return matchingEntries.length === 0 || matchingEntries.some(hasRequestedId);
    });
  }
  // A new certificate may not be in the lists yet. So check whether its points were spent.
  const price = before.catalog.find(hasRequestedId)?.points;
  const spent = before.points - now.points;
  return !!price && (isAfterWhile ? spent === price : spent >= price);
}
