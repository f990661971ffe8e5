import type { RewardCertificate } from '../../domain/records/loyalty';
import { isSameCertificateKind } from './isSameCertificateKind';

/** What a purchase with points changes. */
export type CertificateHoldings = {
  catalog: readonly RewardCertificate[];
  own: readonly RewardCertificate[];
  points: number;
};

const numberOf = ({ number, certificateNumber }: RewardCertificate) => number || certificateNumber;

/**
 * Whether the certificate with one of these ids in the catalog was bought between the two readings. After a while, other
 * points may have expired or been spent elsewhere.
 */
export function wasCertificateBought(
  ids: readonly string[],
  before: CertificateHoldings,
  now: CertificateHoldings,
  isAfterWhile = false,
): boolean {
  const numbersBefore = [...before.own, ...before.catalog].map(numberOf);
  const added = [...now.own, ...now.catalog].filter((held) => {
    const number = numberOf(held);
    return !!number && !numbersBefore.includes(number);
  });
  const isMeant = ({ id }: RewardCertificate) => ids.includes(id);

  if (added.length > 0) {
    return added.some((held) => {
      const kinds = now.catalog.filter((entry) => isSameCertificateKind(entry, held));
      // One that resembles no entry may be this purchase, and another try would spend the points twice.
      return kinds.length === 0 || kinds.some(isMeant);
    });
  }
  // Not every list shows a new certificate at once.
  const price = before.catalog.find(isMeant)?.points;
  const spent = before.points - now.points;
  return !!price && (isAfterWhile ? spent === price : spent >= price);
}
