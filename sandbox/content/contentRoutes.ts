import type { AlertBanner, AssembledContent, ECommunicationModalType, PromotionBanner } from '@corvane/core/domain';
import { z } from 'zod';
import { type Brand, brandSchema } from '../brand';
import type { AddEndpoint } from '../http/backEnd';
import { createGetPictureUrl } from '../pictures/pictureUrl';
import type { World } from '../world';
import { homeContent } from './homeContent';
import { pageUrl } from './links';
import { locationPromotions, restaurantKindsContent } from './locationContent';
import { guestRewardsContent, loyaltyContent } from './loyaltyContent';
import { orderingContent, sodiumWarnings } from './orderingContent';

const BAG_BANNERS: Record<Brand, string> = {
  MERVOS: 'Make it a meal and save a dollar.',
  ZAQ: 'Twice the wings, every Tuesday.',
  NOBIX: 'Drinks cost less from 2 to 4 PM.',
};

export function createContentControls() {
  const changes: AssembledContent = {};
  const campaigns: string[] = [];
  let alert: AlertBanner = { showGlobalAlertBanner: false };
  return {
    /** Overrides fields of the response to `GET /contentful/get-mobile-content-data`, for all brands. */
    set: (members: AssembledContent): void => void Object.assign(changes, members),
    showAlert(text: string, more?: AlertBanner): void {
      const looks = { backgroundColor: '#1C1C1C', textColor: '#FFFFFF' };
      alert = { text, showGlobalAlertBanner: true, isDismissible: true, showOnCheckout: true, ...looks, ...more };
    },
    /** ZAQ's app shows this message as a modal. `kind` decides who can see it: `post-launch-guest` is for guests. */
    showModal: (kind: `${ECommunicationModalType}`): void => void campaigns.push(kind),
    campaigns: (): string[] => campaigns,
    changes: (): AssembledContent => changes,
    alert: (): AlertBanner => alert,
  };
}

export function addContentRoutes(endpoint: AddEndpoint, { url, content, flags }: World): void {
  const picture = createGetPictureUrl(url);

  endpoint(
    'GET /contentful/get-mobile-content-data',
    { query: { brandId: brandSchema, isLoggedIn: z.stringbool(), locationId: z.string().min(1).optional() } },
    ({ brand, query }): AssembledContent => ({
      ...homeContent(brand, query.isLoggedIn, url, flags.experimentsOf(brand)),
      ...orderingContent(picture, pageUrl(url, brand, 'nutrition-info')),
      ...(brand === 'ZAQ' && loyaltyContent(picture, pageUrl(url, brand, 'promos'), content.campaigns())),
      ...content.changes(),
    }),
  );

  endpoint('GET /contentful/alert-banner-data', {}, content.alert);
  endpoint('GET /contentful/get-promotion-banner', {}, ({ brand }): PromotionBanner => ({ text: BAG_BANNERS[brand] }));
  endpoint('GET /contentful/get-sodium-warning', {}, () => sodiumWarnings(picture));
  endpoint('GET /contentful/location-service-details', {}, () => restaurantKindsContent(picture));
  endpoint('GET /contentful/location-promo-info', {}, ({ brand }) =>
    brand === 'ZAQ' ? locationPromotions(picture, pageUrl(url, brand, 'promos')) : [],
  );
  endpoint('GET /guestRewardsScreenContent', {}, ({ brand }) =>
    guestRewardsContent(picture, pageUrl(url, brand, 'loyalty-disclosure')),
  );
}
