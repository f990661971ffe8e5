import { ECommunicationModalType, ETierCodes, normalizeModalId, type ShownModal } from '@corvane/core';
import { getFirstNonShownSoonestToExpireUnredeemedCertificate } from './expiringCertificates';
import { type CustomerFacts, getCommunicationModalWithHighestPriority } from './modalRules';

const { AdHoc, Enrollment, FavoriteTeams, PostLaunchMember, UnredeemedCertificate } = ECommunicationModalType;
const { LEGACY, BASE, ELITE } = ETierCodes;

const NOW = Date.parse('2026-06-10T12:00:00Z');
const inDays = (days: number, code = `in-${days}`) => ({
  code,
  expirationDateTime: new Date(NOW + days * 86_400_000).toISOString(),
});
const seen = (type: string, ...variables: string[]): ShownModal => ({ type, variables });

const member: CustomerFacts = {
  isLoggedIn: true,
  isEnrolled: true,
  hasFavoriteTeam: true,
  tiers: { previousStatus: BASE, currentStatus: BASE },
  certificates: [],
};

type Modals = Parameters<typeof getCommunicationModalWithHighestPriority>[0];
const choose = (modals: Modals, facts: Partial<CustomerFacts> = {}, shown: ShownModal[] = []) =>
  getCommunicationModalWithHighestPriority(modals, { ...member, ...facts }, shown, NOW)?.id;

it.each<[string, Partial<CustomerFacts>, string[]]>([
  ['a guest', { isLoggedIn: false, certificates: [inDays(3)] }, ['pre-launch', 'post-launch-guest']],
  [
    'a customer of the old programme',
    { isEnrolled: false, tiers: { currentStatus: LEGACY }, certificates: [inDays(3)] },
    ['pre-launch'],
  ],
  ['a member', {}, ['enrollment', 'adhoc']],
  ['a member without a team', { hasFavoriteTeam: false }, ['enrollment', 'favorite-teams', 'adhoc']],
  ['a member first seen as elite', { tiers: { currentStatus: ELITE } }, ['post-launch-member', 'enrollment', 'adhoc']],
  [
    'a member who rose',
    { tiers: { previousStatus: BASE, currentStatus: ELITE } },
    ['enrollment', 'earning-elite-tier-status-app', 'adhoc'],
  ],
  ['a member with a certificate', { certificates: [inDays(10.9)] }, ['enrollment', 'unredeemed-certificate', 'adhoc']],
  [
    'a member whose certificates expire later or have expired',
    { certificates: [inDays(11), inDays(-0.5)] },
    ['enrollment', 'adhoc'],
  ],
])('%s can see the modals for this group', (_, facts, kinds) => {
  expect(Object.values(ECommunicationModalType).filter((id) => choose([{ id, priority: 1 }], facts))).toEqual(kinds);
});

it('the modal with the highest priority is shown, the first one if several are equal, and none without a priority', () => {
  const facts = { hasFavoriteTeam: false };
  expect(
    choose(
      [
        { id: AdHoc, priority: 1 },
        { id: FavoriteTeams, priority: 2 },
        { id: Enrollment, priority: 2 },
      ],
      facts,
    ),
  ).toBe(FavoriteTeams);
  expect(choose([{ id: AdHoc }])).toBeUndefined();
});

it('the enrollment modal replaces the launch announcement, now and later', () => {
  const moved = { tiers: { previousStatus: LEGACY, currentStatus: BASE } };
  const launch = { id: PostLaunchMember, priority: 9 };
  expect(choose([launch, { id: Enrollment, priority: 1 }], moved)).toBe(Enrollment);
  expect(choose([launch], moved, [seen(Enrollment)])).toBeUndefined();
});

const campaign = (startDate?: string, endDate?: string) => ({
  id: AdHoc,
  priority: 1,
  dateRange: { startDate, endDate },
});

it.each([
  ['2026-06-10T12:00', '2026-06-11T00:00', true],
  ['2026-06-10T12:01', '2026-06-11T00:00', false],
  ['2026-06-10T00:00:00.000Z', '2026-06-10T12:00:00.000Z', true],
  ['2026-06-10T08:00-05:00', '2026-06-11T00:00-05:00', false],
  ['2026-06-10', '2026-06-10', true],
  ['2026-06-09', '2026-06-09', false],
  ['2026-06-10T12:00', '', true],
  [undefined, '2026-06-10T11:59', false],
  ['soon', '2026-06-11T00:00', false],
])('at noon in UTC, a campaign from %s to %s is shown: %s', (startDate, endDate, isShown) => {
  expect(choose([campaign(startDate, endDate)])).toBe(isShown ? AdHoc : undefined);
});

it('a campaign is shown once for each date range', () => {
  const shown = [seen(normalizeModalId(campaign('2026-06-01T00:00')))];
  const starts = ['2026-06-01T00:00', '2026-06-02T00:00'];
  expect(starts.map((start) => choose([campaign(start)], {}, shown))).toEqual([undefined, AdHoc]);
});

it('the reminder is shown once for each expiring certificate, the soonest first', () => {
  const certificates = [inDays(8), inDays(3)];
  const reminder = (...codes: string[]) => {
    const shown = [seen(UnredeemedCertificate, ...codes)];
    return [
      choose([{ id: UnredeemedCertificate, priority: 1 }], { certificates }, shown),
      getFirstNonShownSoonestToExpireUnredeemedCertificate(certificates, shown, NOW),
    ];
  };
  expect(reminder()).toEqual([UnredeemedCertificate, 'in-3']);
  expect(reminder('in-3')).toEqual([UnredeemedCertificate, 'in-8']);
  expect(reminder('in-3', 'in-8')).toEqual([undefined, undefined]);
});
