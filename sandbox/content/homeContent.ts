import {
  type AppLinkCta,
  type AssembledContent,
  type ContentTile,
  type HomeMainBanner,
  HomeMainBannerCTA,
} from '@corvane/core/domain';
import type { Brand } from '../brand';
import type { Experiments } from '../flags/flags';
import { createGetPictureUrl, type PictureLayout } from '../pictures/pictureUrl';
import { appLink, linkToTab, MENU, pageUrl, SIGN_IN, SIGN_UP } from './links';

const NO_DETAILS = { descriptionDetails: undefined, legalText: undefined };

/** How a tile differs from the default tile. With `category`, the tile opens this category of the menu. */
type Changes = Partial<ContentTile> & { category?: string };

type Card = [title: string, emoji: string, colour: string, description: string, changes?: Changes];

const toRewards = (primaryCTAText: string, screen: string): Partial<ContentTile> => ({
  primaryCTAText,
  primaryCTAAction: linkToTab('REWARDS_STACK', { screen }),
  ...NO_DETAILS,
});

type Home = {
  banner: {
    title: string;
    description: string;
    textColour: string;
    picture: [PictureLayout, string, string];
    logo?: string;
    more?: HomeMainBanner;
  };
  savings: AppLinkCta;
  news: Card[];
  forMembers: Card[];
  forGuests: Card;
  more: Card[];
};

const HOMES: Record<Brand, Home> = {
  MERVOS: {
    banner: {
      title: 'Pull up a chair',
      description: 'Join for free and get a new deal on slow-roasted favorites every week.',
      textColour: '#FFFFFF',
      picture: ['hero', '🥪🍟🥤', '33201A'],
      more: { bannerCTAType: HomeMainBannerCTA.SECONDARY },
    },
    savings: linkToTab('DEAL_STACK'),
    news: [
      ['Hot Honey Chicken', '🍗🍯', 'B3412B', 'Crisp, sweet and just hot enough. Here for the season.'],
      ['Salted Caramel Shake', '🧋🍮', '3F6B6B', 'Burnt sugar, sea salt and real ice cream.', { category: 'shakes' }],
      [
        'Brisket Takes Its Time',
        '🍖🔥',
        '7A2E22',
        'A whole night over hickory.<br>A minute to order.',
        { category: 'from-the-smoker', legalText: undefined },
      ],
    ],
    forMembers: [['Your Deals Are In', '🎁🎟️', '981B32', 'A fresh batch of savings is waiting in your account.']],
    forGuests: ['A Seat at the Table', '🎁🥪', '981B32', 'Members get weekly deals and reorder in two taps.'],
    more: [
      ['Dinner at Your Door', '🛵🥪', '4F8A8B', 'We deliver within four miles of most restaurants.'],
      [
        'Make It a Meal',
        '🍔🍟🥤',
        'E07A3F',
        'Add a side and a drink and save a dollar.',
        { category: 'meals', ...NO_DETAILS },
      ],
    ],
  },
  ZAQ: {
    banner: {
      title: 'Get in the game',
      description: 'Earn points on every order and trade them for wings.',
      textColour: '#FFFFFF',
      picture: ['hero', '🍗🏈🍺', '1F1D1B'],
      logo: '🏆',
      more: { backgroundColor: 'gray1' },
    },
    savings: linkToTab('REWARDS_STACK'),
    news: [
      ['Doubleheader Tuesday', '🍗🍗🎉', '2B2927', 'Order bone-in wings on a Tuesday and we double them.'],
      [
        'Popcorn Shrimp',
        '🍤🍋',
        '2F6F8F',
        'New on the roster, and good with all eleven sauces.',
        { category: 'boneless-tenders' },
      ],
      [
        'Dare Sudden Death',
        '🌋🌶️',
        '8C1D18',
        'Our fiercest sauce.<br>Have the ranch within reach.',
        { category: 'wings', legalText: undefined },
      ],
    ],
    forMembers: [
      ['Cash In Your Points', '🏆🍗', '3B3835', 'See what your balance buys today.'],
      [
        'The Full Roster',
        '📋🍔',
        '2F6F8F',
        'Every reward, from a cola to a platter.',
        toRewards('See the Roster', 'REWARDS_ROSTER'),
      ],
      [
        'Ready to Use',
        '🎟️🥤',
        '8C1D18',
        'The rewards and offers that you hold.',
        toRewards('See Your Rewards', 'YOUR_REWARDS_LIST'),
      ],
    ],
    forGuests: ['Join the Roster', '🏆🎟️', '3B3835', 'Members earn ten points for every dollar.'],
    more: [
      ['Home Field Advantage', '🛵🍗', 'E8862A', 'Wings to your couch before the second quarter.'],
      ['Lunch Break', '🍔🍟🥗', '5C9A54', 'Under ten dollars, weekdays from eleven to two.', { subtitle: 'Weekdays' }],
    ],
  },
  NOBIX: {
    banner: {
      title: 'Roll on in',
      description: 'Order ahead, pick a stall, and we bring it to your window.',
      textColour: '#0B2A4A',
      picture: ['banner', '🍔🌭🍧', 'CDEBF7'],
      more: { secondaryTitle: 'We’ll hop to it' },
    },
    savings: linkToTab('REWARDS_STACK'),
    news: [
      ['Watermelon Wave', '🍧🍉', 'F2708F', 'Our newest slush tastes like the first day of summer.'],
      ['Luau Burger', '🍔🍍', 'FFC93C', 'Grilled pineapple meets bacon and melted cheese.', { category: 'burgers' }],
      [
        'Pit Stop Hours',
        '🥤🍧⏰',
        '3AA6DD',
        'Slushes and soft drinks cost less.<br>Every day from 2 to 4 PM.',
        { category: 'slushes' },
      ],
    ],
    forMembers: [['Rewards on Board', '🎁🍦', 'E40046', 'Check your rewards before you pull in.']],
    forGuests: ['Ride with Us', '🎁🚗', 'E40046', 'Sign up and treats start landing in your account.'],
    more: [
      ['Stay in Park', '🛵🍔', '58B88A', 'The drive-in comes to you, within four miles.'],
      [
        'Cookie Pileup',
        '🍨🍪',
        '9C7BD4',
        'Soft-serve with more cookie than seems sensible.',
        { category: 'frozen-treats', ...NO_DETAILS },
      ],
    ],
  },
};

/** `experiments` can change the page's layout, which then needs other pictures. */
export function homeContent(
  brand: Brand,
  isLoggedIn: boolean,
  url: string,
  experiments: Experiments,
): AssembledContent {
  const picture = createGetPictureUrl(url);
  const { banner, savings, news, forMembers, forGuests, more } = HOMES[brand];
  const [layout, emojis, ground] = banner.picture;
  const hasLowBanner = experiments.remove_underutilized_space_in_home_screen?.enabled;
  const isSwitched = experiments.switch_marketing_tiles_flag?.enabled;

  const tile = (
    [title, emoji, colour, description, { category, ...changes } = {}]: Card,
    action = MENU,
    actionText = 'Order Now',
  ): ContentTile => ({
    id: title.toLowerCase().replaceAll(' ', '-'),
    image: picture(isSwitched ? 'cutout' : 'card', emoji, colour),
    title,
    description,
    descriptionDetails: `${description.replace('<br>', ' ')} Order in the app for pickup or delivery.`,
    legalText: 'At participating restaurants, while supplies last. Prices may vary. Tax not included.',
    primaryCTAText: actionText,
    primaryCTAAction: category ? { ...MENU, additionalData: { nameInUrl: appLink(url, `menu/${category}`) } } : action,
    showOnlyForAuthenticatedUsers: '',
    ...changes,
  });

  const invitations = isLoggedIn
    ? forMembers.map((card) => tile(card, savings, 'Take a Look'))
    : [tile(forGuests, SIGN_UP, 'Join Now')];
  const headline: Partial<ContentTile> = {
    badge: { title: 'New' },
    subtitle: 'Just in',
    secondaryCTAText: 'Nutrition Facts',
    secondaryCTAAction: { ...MENU, additionalData: { nameInUrl: pageUrl(url, brand, 'nutrition') } },
  };

  return {
    homeMainBanner: {
      title: banner.title,
      description: banner.description,
      bannerTextColor: banner.textColour,
      // A low banner has no room for food below its texts, so use a picture with the food on the side.
      backgroundImage: { uri: picture(hasLowBanner ? 'banner' : layout, emojis, ground) },
      bannerCTAType: HomeMainBannerCTA.PRIMARY,
      ctaText1: 'Join Now',
      ctaLink1: SIGN_UP,
      ctaSubtext2: 'Already a member?',
      ctaText2: 'Sign In',
      ctaLink2: SIGN_IN,
      bannerLogo: banner.logo ? { uri: picture('icon', banner.logo) } : undefined,
      ...banner.more,
    },
    whatsNew: {
      title: "What's New",
      cards: news.map((card, index) => ({
        ...tile(card),
        image: picture(isSwitched ? 'card' : 'cutout', card[1], card[2]),
        ...(index === 0 && headline),
      })),
    },
    exploreMore: {
      title: 'Explore More',
      cards: [
        ...invitations.map((card) => ({ ...card, showOnlyForAuthenticatedUsers: isLoggedIn })),
        ...more.map((card) => tile(card)),
      ],
    },
    nationalPromotions: {
      title: 'Featured Deals',
      cards: news.map((card) => ({ ...tile(card), description: card[3].replace('<br>', ' '), subtitle: 'Featured' })),
    },
    signUpBanner: {
      icon: { uri: picture('icon', '🎁') },
      titleText: forGuests[0],
      descriptionText: forGuests[3],
      buttonText: 'Join Now',
    },
  };
}
