import { ECarouselCardButtonLinkType, type LocationPromoCard, type RestaurantKindsContent } from '@corvane/core/domain';
import type { GetPictureUrl } from '../pictures/pictureUrl';

export const locationPromotions = (picture: GetPictureUrl, promotionsUrl: string): LocationPromoCard[] => [
  {
    title: 'Doubleheader Tuesday',
    description: 'Order bone-in wings on a Tuesday and we double them.',
    backgroundImage: picture('backdrop', '🔥🍟', '3B2A12'),
    icon: picture('icon', '🍗'),
    buttonText: 'See the Menu',
    buttonLinkType: ECarouselCardButtonLinkType.CHANGE_STORE_SHOW_MENU,
  },
  {
    title: 'Every Game, Every Screen',
    description: 'Thirty screens, and the sound on for the home team.',
    backgroundImage: picture('backdrop', '📺🏀', '16283B'),
    icon: picture('icon', '🏈'),
    buttonText: 'Get Directions',
    buttonLinkType: ECarouselCardButtonLinkType.MAPS_NAVIGATION_LINK,
  },
  {
    title: 'Points at the Bar',
    description: 'Check in when you arrive and your visit counts.',
    backgroundImage: picture('backdrop', '🍔🍺', '1F1D1B'),
    icon: picture('icon', '🏆'),
    buttonText: 'View Rewards',
    buttonLinkType: ECarouselCardButtonLinkType.NAVIGATION_LINK,
    buttonLink: { routeName: 'APP_TABS', screenName: 'REWARDS_STACK' },
  },
  {
    title: 'Trivia Night',
    description: 'Thursdays at eight. The winning table eats for free.',
    backgroundImage: picture('backdrop', '🍟🍻', '2E1F3D'),
    icon: picture('icon', '🧠'),
    buttonText: 'Learn More',
    buttonLinkType: ECarouselCardButtonLinkType.EXTERNAL_NAVIGATION_LINK,
    buttonLink: { url: promotionsUrl },
  },
];

/** ZAQ has restaurants with table service, and others without. */
export const restaurantKindsContent = (picture: GetPictureUrl): RestaurantKindsContent => ({
  fullServiceTitle: 'Sports bar',
  fullServiceDescription: 'Table service, a full bar and every game, with takeout and delivery too.',
  fullServiceAssetUrl: picture('icon', '🏈'),
  goServiceTitle: 'Takeout counter',
  goServiceDescription: 'The same wings and sauces, for pickup and delivery only.',
  goServiceAssetUrl: picture('icon', '🥡'),
});
