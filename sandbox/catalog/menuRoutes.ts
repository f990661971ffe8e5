/*
 * Registers the endpoints for a brand's menu, pictures, unavailable items, cache checks and
 * recommendations, all answered from the `catalog`. The zod schemas describe the queries and
 * bodies that the handlers receive. A request with a location gets the menu of that store, and the
 * menu itself and the unavailable items go through `tagged`, which spares callers a body they
 * already have.
 */
import { createHash, randomUUID } from 'node:crypto';
import {
  type ClearCacheResponse,
  CustomerSegmentationGroup,
  ECacheTypes,
  EMenuTypes,
  type MenuResponse,
  type Recommendation,
  Section,
  type UnavailableMenuItems,
} from '@corvane/core/domain';
import type { FastifyReply } from 'fastify';
import { z } from 'zod';
import { type Brand, brandSchema } from '../brand';
import type { AddEndpoint } from '../http/backEnd';
import { Refusal } from '../http/Refusal';
import type { World } from '../world';

/**
 * A strict object rejects unknown keys, so callers must use exactly these names, including the
 * spelling `numberOfRecomendations`.
 */
const recommendationRequest = z.strictObject({
  customerSegmentationGroup: z.enum(CustomerSegmentationGroup),
  correlationId: z.string().optional(),
  items: z.array(z.string()),
  section: z.enum(Section),
  numberOfRecomendations: z.int().positive(),
});

const clearCacheRequest = z.strictObject({
  platform: z.enum(['android', 'ios']),
  menu: z.strictObject({ loadedAt: z.iso.datetime() }),
});

/** Sends 304 if the caller already has this version, which the ETag identifies. */
function tagged<Body>(reply: FastifyReply, body: Body): Body | '' {
  // The tag is a hash of the JSON text, so a different order of keys or items also changes it. The
  // quotation marks belong to the tag, and callers must send them back.
  const etag = `"${createHash('sha1').update(JSON.stringify(body)).digest('base64url')}"`;
  // Browsers needn't cache this response, because the app itself keeps the data and the ETag.
  reply.headers({ etag, 'cache-control': 'no-store' });
  // The whole header is compared, so a list of tags or a weak tag gets the full body. The headers
  // are already set at this point, so a 304 carries the tag too.
  if (reply.request.headers['if-none-match'] !== etag) return body;
  reply.code(304);
  return '';
}

export function addMenuRoutes(endpoint: AddEndpoint, { answers, catalog }: World): void {
  // The location is resolved to a store first, and the menu is requested by that store's
  // `storeId`. Without a location, or with an empty one, the menu is requested for the brand
  // alone.
  const menuAt = (brand: Brand, locationId?: string) =>
    catalog.menuOf(brand, locationId ? catalog.storeOf(brand, locationId).storeId : undefined);

  endpoint(
    'GET /menu/products',
    { query: { brand: brandSchema, locationId: z.string().optional(), etag: z.string().optional() } },
    ({ brand, query, reply }) => {
      if (answers.isBare() && !query.locationId) throw new Refusal(400, 'INVALID_REQUEST', 'No restaurant, no menu');
      // The response nests `categories` and `topPicks` under `mappedCategories`, while the other
      // parts of the menu stay at the top level.
      const { categories, topPicks, ...menu } = menuAt(brand, query.locationId);
      return tagged<MenuResponse>(reply, { ...menu, mappedCategories: { categories, topPicks } });
    },
  );

  endpoint('GET /menu/images', { query: { timestamp: z.iso.datetime({ offset: true }).optional() } }, ({ brand }) =>
    catalog.imagesOf(brand),
  );

  endpoint(
    'GET /menu/unavailableMenuItems',
    { query: { brandId: brandSchema, locationId: z.string().optional(), channelId: z.literal('WEBOA') } },
    ({ brand, query: { locationId, channelId }, reply }) => {
      // A product whose `isAvailable` is missing counts as unavailable, just like one where it is
      // false. The recommendations below treat it the same way.
      const itemUnavailabilityList = Object.values(menuAt(brand, locationId).products)
        .filter(({ isAvailable }) => !isAvailable)
        .map(({ id }) => ({ itemId: id }));
      return tagged<UnavailableMenuItems>(reply, { brand, locationId, channelId, itemUnavailabilityList });
    },
  );

  // Names the menu cache only if the menu has changed since the caller loaded it. An empty list
  // tells the caller to keep what it has.
  endpoint(
    'POST /clearCache',
    { body: clearCacheRequest },
    ({ body }): ClearCacheResponse => ({
      cachesToClear: catalog.hasMenuChangedSince(Date.parse(body.menu.loadedAt)) ? [ECacheTypes.menu] : [],
    }),
  );

  endpoint(
    'POST /recommendation',
    {
      query: { brandId: brandSchema, locationId: z.string(), channelId: z.string(), menuTypeId: z.enum(EMenuTypes) },
      body: recommendationRequest,
    },
    ({ brand, query, body }): Recommendation => {
      const { products } = menuAt(brand, query.locationId);
      // Related products count as if they were in the bag. If the bag holds A, which is related to
      // B, the suggestions A, B and C leave only C. An id that the menu doesn't know adds just
      // itself.
      const inBag = body.items.flatMap((id) => [id, ...(products[id]?.relatedProducts ?? [])]);
      // Suggestions are filtered before they are cut to the requested number, so unsuitable ones
      // don't use up places. The result can still be shorter, or empty.
      return {
        correlationId: body.correlationId ?? randomUUID(),
        recommendationId: randomUUID(),
        recommendedItems: catalog
          .suggestionsOf(brand)
          .filter((id) => products[id]?.isAvailable && !inBag.includes(id))
          .slice(0, body.numberOfRecomendations),
      };
    },
  );
}
