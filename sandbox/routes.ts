/*
 * Builds the whole set of sandbox routes by handing one Fastify server and one shared world to
 * each feature's own registration function. Routes come in two kinds: some are put straight on the
 * server, and the rest go through an endpoint adder made from the same server and world. Some
 * features receive the whole world, while others get just the part they work on, such as the
 * catalog or the flags. Requests to different features therefore read and change the same state.
 */
import type { FastifyInstance } from 'fastify';
import { addMenuRoutes } from './catalog/menuRoutes';
import { addStoreRoutes } from './catalog/storeRoutes';
import { addAppVersionRoute } from './content/appVersion';
import { addContentCardsRoute } from './content/contentCards';
import { addContentRoutes } from './content/contentRoutes';
import { addFavoriteRoutes } from './customers/favoriteRoutes';
import { addPhoneRoutes } from './customers/oneTimeCodes';
import { addProfileRoutes } from './customers/profileRoutes';
import { addSurveyRoutes } from './customers/surveyRoutes';
import { addFlagRoutes } from './flags/flags';
import { createEndpointAdder } from './http/backEnd';
import { addIdentityRoutes } from './identity/identityRoutes';
import { addLoyaltyRoutes } from './loyalty/loyaltyRoutes';
import { addMapsRoutes } from './maps/mapsRoutes';
import { addOfferRoutes } from './offers/offerRoutes';
import { addOrderRoutes } from './orders/orderRoutes';
import { addTimeSlotRoutes } from './orders/timeSlotRoutes';
import { addPageRoutes } from './pages/pageRoutes';
import { addFormRoutes } from './payments/forms/formRoutes';
import { addGiftCardRoutes } from './payments/giftCardRoutes';
import { addPaymentSessionRoutes } from './payments/sessionRoutes';
import { addWalletRoutes } from './payments/walletRoutes';
import { addPictureRoutes } from './pictures/pictureRoutes';
import { addPricingRoutes } from './pricing/pricingRoutes';
import type { World } from './world';

/**
 * `startSandbox` calls this before `server.ready()`, because Fastify accepts no new routes once it
 * is ready.
 */
export function addRoutes(server: FastifyInstance, world: World): void {
  addIdentityRoutes(server, world);
  addFlagRoutes(server, world.flags);
  addMapsRoutes(server);
  addPageRoutes(server, world);
  addContentCardsRoute(server, world.url);
  addPictureRoutes(server);
  addFormRoutes(server, world);

  // One adder serves the features below, so they share its handling of requests. The groups above
  // don't use it.
  const endpoint = createEndpointAdder(server, world);
  addAppVersionRoute(endpoint, world.url, world.appVersion);
  addStoreRoutes(endpoint, world.catalog);
  addMenuRoutes(endpoint, world);
  addContentRoutes(endpoint, world);

  // Takes both, because this feature registers some routes through the adder and has the plain
  // server for others. Payment sessions do the same.
  addProfileRoutes(server, endpoint, world);
  addPhoneRoutes(endpoint, world.oneTimeCodes, world.profiles);
  addSurveyRoutes(endpoint, world.teams);
  addFavoriteRoutes(endpoint, world);
  addWalletRoutes(endpoint, world);
  addPaymentSessionRoutes(server, endpoint, world);
  addGiftCardRoutes(endpoint, world);
  addLoyaltyRoutes(endpoint, world);
  addOfferRoutes(endpoint, world);
  addTimeSlotRoutes(endpoint, world);
  addPricingRoutes(endpoint, world);
  addOrderRoutes(endpoint, world);
}
