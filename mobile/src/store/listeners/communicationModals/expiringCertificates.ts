import { ECommunicationModalType, inZone, type RewardCertificate, type ShownModal } from '@corvane/core';

const MAX_DAY_TO_SHOW_UNREDEEMED_CERTIFICATE = 10;
const DAY_MS = 24 * 60 * 60_000;

export type Certificate = Pick<RewardCertificate, 'code' | 'expirationDateTime'>;

const expiryOf = ({ expirationDateTime = '' }: Certificate) => inZone(expirationDateTime).toMillis();

function unredeemedCertificatePredicate(certificate: Certificate, now: number): boolean {
  const daysLeft = (expiryOf(certificate) - now) / DAY_MS;
  return daysLeft >= 0 && Math.trunc(daysLeft) <= MAX_DAY_TO_SHOW_UNREDEEMED_CERTIFICATE;
}

export const isCertificateExpiringSoon = (certificates: readonly Certificate[], now: number) =>
  certificates.some((certificate) => unredeemedCertificatePredicate(certificate, now));

/** The soonest to expire comes first. */
export const getExpiringCertificateCodes = (certificates: readonly Certificate[], now: number): string[] =>
  certificates
    .filter((certificate) => unredeemedCertificatePredicate(certificate, now))
    .sort((a, b) => expiryOf(a) - expiryOf(b))
    .flatMap(({ code }) => code ?? []);

/** The next certificate that expires soon and had no reminder yet. */
export function getFirstNonShownSoonestToExpireUnredeemedCertificate(
  certificates: readonly Certificate[],
  shown: readonly ShownModal[],
  now: number,
): string | undefined {
  const reminded = shown.find(({ type }) => type === ECommunicationModalType.UnredeemedCertificate)?.variables ?? [];
  return getExpiringCertificateCodes(certificates, now).find((code) => !reminded.includes(code));
}
