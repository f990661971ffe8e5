/*
 * Lets customers read and change their profile, upload a picture and check a name. Profiles come
 * from the shared profile store and are changed in place, while pictures are kept here in a map
 * under their full URL. An upload only returns that URL; the profile shows it once the app sends
 * it as `profileAvatarUrl` with the profile update.
 */
import { randomUUID } from 'node:crypto';
import { EPromotionsOptions } from '@corvane/core/domain';
import type { FastifyInstance } from 'fastify';
import { z } from 'zod';
import type { AddEndpoint } from '../http/backEnd';
import { Refusal } from '../http/Refusal';
import type { World } from '../world';
import { isNameAllowed } from './nameCheck';

const channelType = z.enum(EPromotionsOptions);
/** `{ type: 'EMAIL' }` or only `'EMAIL'`. The app sends the format that it has received. */
const channel = z.union([z.strictObject({ type: channelType }), channelType.transform((type) => ({ type }))]);

/**
 * Unknown keys are refused, except in `preferences`, where they are accepted and kept.
 */
const profileBody = z.strictObject({
  firstName: z.string().min(1),
  lastName: z.string().min(1),
  phones: z.array(z.strictObject({ number: z.string(), isPreferred: z.boolean() })),
  birthDate: z.string().min(1).nullish(),
  preferences: z.looseObject({
    postalCode: z.string().optional(),
    marketing: z.array(channel).optional(),
  }),
  profileAvatarUrl: z.string().optional(),
  termsAndConditions: z
    .strictObject({
      isAccepted: z.boolean(),
      acceptedTime: z.string(),
      link: z.string(),
      version: z.string(),
      type: z.string(),
    })
    .partial()
    .optional(),
});

const MAX_AVATAR_BYTES = 20 * 1024 * 1024;

export function addProfileRoutes(server: FastifyInstance, endpoint: AddEndpoint, { profiles, url }: World): void {
  const avatars = new Map<string, { ownerId: string; picture: Buffer }>();

  const { profileOf } = profiles;

  endpoint(
    'GET /retrieveCustomerinfo',
    { query: { isIncludeTandC: z.stringbool().optional() }, signedIn: true },
    ({ account, query }) => {
      // The terms are taken out first and returned only on request. `stringbool` reads the text
      // "false" as false, where a plain truth test would take it as true.
      const { termsAndConditions, ...profile } = profileOf(account);
      return { ...profile, termsAndConditions: query.isIncludeTandC ? termsAndConditions : undefined };
    },
  );

  endpoint('PUT /customerInfo', { body: profileBody, signedIn: true }, ({ account, body }) => {
    // Fields that the body leaves out keep their old value, but `preferences` is replaced as a
    // whole. The birth date is the exception: null or a missing value clears it.
    Object.assign(profileOf(account), { ...body, birthDate: body.birthDate ?? undefined });
  });

  endpoint('POST /customer/account/avatar', { signedIn: true }, async ({ account, request }) => {
    const part = request.isMultipart() ? await request.file({ limits: { fileSize: MAX_AVATAR_BYTES } }) : undefined;
    // A request that is not multipart has no part, so it fails this check too.
    if (part?.fieldname !== 'file') throw new Refusal(400, 'INVALID_REQUEST', 'Send the picture as the part "file"');
    const profileAvatarUrl = `${url}/avatars/${randomUUID()}`;
    // The picture is read in full before the map changes, so a failed upload leaves no entry.
    avatars.set(profileAvatarUrl, { ownerId: account.id, picture: await part.toBuffer() });
    return { profileAvatarUrl };
  });

  endpoint('DELETE /customer/account/avatar', { query: { avatarPath: z.string() }, signedIn: true }, (call) => {
    // Only the uploader can delete a picture. An unknown path or another customer's picture is
    // left alone without an error.
    if (avatars.get(call.query.avatarPath)?.ownerId === call.account.id) avatars.delete(call.query.avatarPath);
  });

  server.get('/avatars/:id', (request, reply) => {
    // Rebuilds the key made at upload from the request's path, so the two must match exactly. A
    // query string would already make the lookup fail.
    const avatar = avatars.get(`${url}${request.url}`);
    if (!avatar) throw new Refusal(404, 'NOT_FOUND', 'No such avatar');
    return reply.type('image/jpeg').send(avatar.picture);
  });

  endpoint(
    'POST /customer/account/customerNameValidation',
    { body: z.strictObject({ stringForValidation: z.base64() }) },
    ({ body }) => {
      if (!isNameAllowed(body.stringForValidation)) throw new Refusal(400, 'INVALID_NAME', 'This name is not allowed');
    },
  );
}
