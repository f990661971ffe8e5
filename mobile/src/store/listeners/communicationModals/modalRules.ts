import {
  type CommunicationModalContent,
  ECommunicationModalType,
  ETierCodes,
  inZone,
  normalizeModalId,
  type ShownModal,
  type TierHistory,
} from '@corvane/core';
import { type Certificate, getExpiringCertificateCodes, isCertificateExpiringSoon } from './expiringCertificates';

const { AdHoc, Enrollment, PostLaunchMember, UnredeemedCertificate } = ECommunicationModalType;
const { LEGACY, BASE, ELITE } = ETierCodes;

type Modal = Pick<CommunicationModalContent, 'id' | 'priority' | 'dateRange'>;

export type CustomerFacts = {
  isLoggedIn: boolean;
  isEnrolled: boolean;
  hasFavoriteTeam: boolean;
  tiers: TierHistory;
  certificates: readonly Certificate[];
};

const isLegacyMemberMigratedToEliteProgram = ({ previousStatus = LEGACY, currentStatus }: TierHistory) =>
  previousStatus === LEGACY && currentStatus === ELITE;

const isLegacyMemberMigratedToBaseProgram = ({ previousStatus = LEGACY, currentStatus }: TierHistory) =>
  previousStatus === LEGACY && currentStatus === BASE;

const isMemberMigratedToEliteProgram = ({ previousStatus, currentStatus }: TierHistory) =>
  (previousStatus === LEGACY || previousStatus === BASE) && currentStatus === ELITE;

const isUserInLegacyTier = ({ currentStatus }: TierHistory) => currentStatus === LEGACY;

const isMember = ({ isLoggedIn, isEnrolled }: CustomerFacts) => isLoggedIn && isEnrolled;

/** The customers who may see each kind of modal. Kinds that aren't listed here never open by themselves. */
const AUDIENCES: Partial<Record<ECommunicationModalType, (customer: CustomerFacts, now: number) => boolean>> = {
  [AdHoc]: isMember,
  [Enrollment]: isMember,
  [ECommunicationModalType.PreLaunch]: ({ isLoggedIn, tiers }) => !isLoggedIn || isUserInLegacyTier(tiers),
  [ECommunicationModalType.PostLaunchGuest]: ({ isLoggedIn }) => !isLoggedIn,
  [PostLaunchMember]: ({ isLoggedIn, tiers }) =>
    isLoggedIn && (isLegacyMemberMigratedToEliteProgram(tiers) || isLegacyMemberMigratedToBaseProgram(tiers)),
  [ECommunicationModalType.FavoriteTeams]: (customer) => isMember(customer) && !customer.hasFavoriteTeam,
  [UnredeemedCertificate]: ({ isLoggedIn, tiers, certificates }, now) =>
    isLoggedIn && !isUserInLegacyTier(tiers) && isCertificateExpiringSoon(certificates, now),
  [ECommunicationModalType.EarningEliteTierStatusApp]: (customer) =>
    isMember(customer) && isMemberMigratedToEliteProgram(customer.tiers),
};

const DAY = /^\d{4}-\d\d-\d\d$/;

/** The dates may be swapped. A missing date means no limit. */
function isWithinDateRange({ startDate, endDate }: Modal['dateRange'] = {}, now: number): boolean {
  const start = startDate ? inZone(startDate, 'UTC').toMillis() : Number.NEGATIVE_INFINITY;
  // An end date without a time includes the whole day.
  const end = endDate ? inZone(endDate.replace(DAY, '$&T24:00'), 'UTC').toMillis() : Number.POSITIVE_INFINITY;
  return Math.min(start, end) <= now && now <= Math.max(start, end);
}

const shouldShowModal = ({ id, dateRange }: Modal, customer: CustomerFacts, now: number) =>
  isWithinDateRange(dateRange, now) && !!AUDIENCES[id]?.(customer, now);

function modalWasAlreadyShown(key: string, shown: readonly ShownModal[], codes: readonly string[] = []): boolean {
  const showing = shown.find(({ type }) => type === key);
  // The reminder about expiring certificates is shown once for each certificate.
  return key === UnredeemedCertificate ? codes.every((code) => showing?.variables.includes(code)) : !!showing;
}

/** The most important modal that this customer may see and hasn't seen yet. */
export function getCommunicationModalWithHighestPriority(
  candidates: readonly Modal[],
  customer: CustomerFacts,
  shown: readonly ShownModal[],
  now: number,
): Modal | undefined {
  const codes = getExpiringCertificateCodes(customer.certificates, now);
  const eligible = candidates.filter(
    (modal) => !modalWasAlreadyShown(normalizeModalId(modal), shown, codes) && shouldShowModal(modal, customer, now),
  );
  const getsEnrollment = eligible.some(({ id }) => id === Enrollment) || modalWasAlreadyShown(Enrollment, shown);
  return eligible
    .filter(({ id, priority }) => priority != null && !(id === PostLaunchMember && getsEnrollment))
    .sort((a, b) => (b.priority ?? 0) - (a.priority ?? 0))[0];
}
