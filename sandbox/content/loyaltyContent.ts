import {
  type AssembledContent,
  type BenefitItem,
  type CommunicationModalContent,
  ECommunicationModalType,
  ECTAType,
  ExperienceBlockType,
  type GuestRewardsPageContent,
  Tier,
  type TierModalContent,
} from '@corvane/core/domain';
import type { GetPictureUrl } from '../pictures/pictureUrl';
import { linkToTab, SIGN_IN, SIGN_UP } from './links';

type Point = [emoji: string, title: string, message: string];

const BENEFITS: Point[] = [
  ['🪙', 'Earn', 'Ten points for every dollar, in the app or at the bar.'],
  ['🍗', 'Redeem', 'Trade your points for wings, sides and desserts.'],
  ['🎂', 'Celebrate', 'A treat on us in the month of your birthday.'],
];

const ELITE_BENEFITS: Point[] = [
  ['🚀', 'Faster Points', 'All-Stars earn more on every order.'],
  ['🎟️', 'Front Row', 'First pick of watch parties and team gear.'],
];

const POINT_RULES: Point[] = [
  ['🧾', 'Earning', 'Points arrive when your order is complete. Tax, tips and fees earn none.'],
  ['⏳', 'Keeping', 'Points stay yours as long as you order twice a year.'],
];

const Kind = ECommunicationModalType;

/** The app shows these messages only in certain situations, such as after a sign-up. */
const ANNOUNCEMENTS: [ECommunicationModalType, Point][] = [
  [Kind.UnredeemedCertificate, ['⏰', 'The Clock Is Running', 'One of your rewards expires soon.']],
  [Kind.EarningEliteTierStatusApp, ['🏆', 'You Are an All-Star', 'Your new benefits start today.']],
  [Kind.Enrollment, ['🎉', 'Welcome to the Team', 'Your next order earns your first points.']],
];

/** The sandbox sends these messages only if `content.showModal` was called with their id. */
const CAMPAIGNS: [ECommunicationModalType, Point][] = [
  [Kind.PreLaunch, ['📣', 'A New Season Is Coming', 'Bigger rewards kick off next month.']],
  [Kind.PostLaunchGuest, ['🎟️', 'The New Rewards Are Here', 'Join for free and score on every order.']],
  [Kind.PostLaunchMember, ['🏅', 'Your Rewards Got an Upgrade', 'Your points came along, and they buy more.']],
  [Kind.FavoriteTeams, ['🏈', 'Who Do You Cheer For?', 'Pick your teams and get offers on their game days.']],
  [Kind.AdHoc, ['🍗', 'Double Points Weekend', 'Every order counts twice, from Friday to Sunday.']],
];

const LOOKS_OF_ELITE = { backgroundColor: '#1F1D1B', subHeading: 'Congratulations' };

const EXPERIENCES: [ExperienceBlockType, string, Point][] = [
  [ExperienceBlockType.Events, 'Events', ['🏟️', 'Watch Party', 'A reserved booth for four on the night of the final.']],
  [ExperienceBlockType.Merch, 'Merch', ['🧢', 'Team Gear', 'Caps, jerseys and foam fingers in our colors.']],
];

/** `campaigns` contains ids of messages in `CAMPAIGNS`, such as 'post-launch-guest'. */
export function loyaltyContent(picture: GetPictureUrl, promotionsUrl: string, campaigns: string[]): AssembledContent {
  const itemsOf = (points: Point[]): BenefitItem[] =>
    points.map(([emoji, title, message]) => ({ icon: picture('icon', emoji), title, message }));

  const terms = { bottomLinkText: 'Program terms', bottomLink: 'loyalty-disclosure', ctaText: 'Got It' };

  const tierModal = (tier: TierModalContent['tier'], [emoji, heading, topMessage]: Point, points: Point[]) => ({
    tier,
    logo: picture('icon', emoji),
    headingIcon: picture('icon', '🔥'),
    heading,
    subheading: 'ZAQ Rewards',
    topMessage,
    bottomMessage: 'Your tier goes by what you spend in a calendar year.',
    bodyItems: itemsOf(points),
    ...terms,
  });

  const { Primary, Secondary } = ECTAType;
  const announcements = [...ANNOUNCEMENTS, ...CAMPAIGNS.filter(([id]) => campaigns.includes(id))].map(
    ([id, [emoji, heading, bodyText]], priority): CommunicationModalContent => ({
      id,
      priority,
      heading,
      bodyText,
      logo: picture('icon', emoji),
      ...(id === Kind.EarningEliteTierStatusApp && LOOKS_OF_ELITE),
      ...(id === Kind.AdHoc && {
        subHeading: 'Members only',
        subText: 'At participating sports bars.',
        backgroundImage: picture('banner', '🏈', 'FFF3C9'),
      }),
      ...(campaigns.includes(id) && {
        dateRange: { startDate: '2000-01-01T00:00:00', endDate: '2100-01-01T00:00:00' },
      }),
      linkWithExtraModal: {
        linkText: 'See your benefits',
        modal: { heading: picture('icon', '🏅'), subHeading: 'Member benefits', items: itemsOf(BENEFITS), ...terms },
      },
      buttons: [
        ...(id === Kind.PostLaunchGuest
          ? [
              { type: Primary, text: 'Join Now', ctaLink: SIGN_UP },
              { type: Secondary, text: 'Sign In', ctaLink: SIGN_IN },
            ]
          : [{ type: Primary, text: 'View Rewards', ctaLink: linkToTab('REWARDS_STACK') }]),
        { type: Secondary, text: 'Not Now', ctaLink: null },
      ],
    }),
  );

  return {
    tierMemberStatus: {
      items: [
        tierModal(Tier.BASE, ['🏅', 'Starter', 'Every order moves you closer to All-Star.'], BENEFITS),
        tierModal(Tier.ELITE, ['🏆', 'All-Star', 'All that Starters get, and more.'], ELITE_BENEFITS),
        tierModal('POINTS_SUMMARY', ['🪙', 'Your Points', 'How they come and how long they stay.'], POINT_RULES),
      ],
    },
    communicationModals: { items: announcements },
    redeemPointsModal: {
      items: [
        {
          title: 'Nice Play',
          subtitle: 'Your reward is ready to use.',
          pointsMessage: 'You redeemed {points} points.',
          ctaText: 'Done',
          image: picture('icon', '🎉'),
        },
      ],
    },
    experienceBlocks: EXPERIENCES.map(([id, title, [emoji, heading, bodyText]]) => ({
      id,
      title,
      experiences: [
        {
          logo: picture('icon', emoji),
          heading,
          bodyText,
          link: promotionsUrl,
          linkText: 'Learn More',
          experienceCardModal: {
            title: heading,
            message: bodyText,
            bottomText: 'Opens a web page.',
            buttonText: 'Continue',
          },
        },
      ],
    })),
  };
}

export const guestRewardsContent = (picture: GetPictureUrl, termsUrl: string): GuestRewardsPageContent => ({
  backgroundImage: { url: picture('backdrop', '🏈🍗', '1F1D1B') },
  mainIcon: { url: picture('icon', '🏆') },
  title: 'Every Order Scores',
  subtitle: 'Free to join',
  infoCards: BENEFITS.map(([emoji, title, description]) => ({
    title,
    description,
    icon: { url: picture('icon', emoji) },
  })),
  learnMore: { title: 'Learn more', url: termsUrl },
});
