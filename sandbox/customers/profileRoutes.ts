import { randomUUID } from 'node:crypto';
import { EPromotionsOptions } from '@corvane/core/domain';
import type { FastifyInstance } from 'fastify';
import { z } from 'zod';
import { DAY, isoOf } from '../durations';
import type { BackEnd } from '../http/backEnd';
import { Refusal } from '../http/Refusal';
import type { World } from '../world';
import { isNameAllowed } from './nameCheck';
import { perAccount } from './perAccount';

const profileBody = z.strictObject({
  firstName: z.string().min(1),
  lastName: z.string().min(1),
  phones: z.array(z.strictObject({ number: z.string(), isPreferred: z.boolean() })),
  birthDate: z.string().min(1).nullish(),
  preferences: z.looseObject({
    postalCode: z.string().optional(),
    marketing: z.array(z.strictObject({ type: z.enum(EPromotionsOptions) })).optional(),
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

type Profile = z.infer<typeof profileBody> & { createdDate: string };

export function addProfileRoutes(server: FastifyInstance, endpoint: BackEnd, { clock, url }: World): void {
  const avatars = new Map<string, { ownerId: string; picture: Buffer }>();

  const profileOf = perAccount(({ firstName, lastName }, isSample): Profile => {
    if (!isSample) return { firstName, lastName, phones: [], preferences: {}, createdDate: isoOf(clock.now()) };
    const createdDate = isoOf(clock.now() - 400 * DAY);
    return {
      firstName,
      lastName,
      createdDate,
      phones: [{ number: '(312) 555-0142', isPreferred: true }],
      birthDate: '1991-04-17',
      preferences: { postalCode: '60614', marketing: [{ type: EPromotionsOptions.EMAIL }] },
      termsAndConditions: { isAccepted: true, acceptedTime: createdDate, version: '1', type: 'MOBILE' },
    };
  });

  endpoint(
    'GET /retrieveCustomerinfo',
    { query: { isIncludeTandC: z.stringbool().optional() }, signedIn: true },
    ({ account, query }) => {
      const { termsAndConditions, ...profile } = profileOf(account);
      return {
        ...profile,
        customerId: account.id,
        email: account.email,
        references: [{ type: 'OMS', id: `oms-${account.id}` }],
        segments: [],
        termsAndConditions: query.isIncludeTandC ? termsAndConditions : undefined,
      };
    },
  );

  endpoint('PUT /customerInfo', { body: profileBody, signedIn: true }, ({ account, body }) => {
    Object.assign(profileOf(account), { ...body, birthDate: body.birthDate ?? undefined });
  });

  endpoint('POST /customer/account/avatar', { signedIn: true }, async ({ account, request }) => {
    const part = request.isMultipart() ? await request.file({ limits: { fileSize: 10_000_000 } }) : undefined;
    if (part?.fieldname !== 'file') throw new Refusal(400, 'INVALID_REQUEST', 'Send the picture as the part "file"');
    const profileAvatarUrl = `${url}/avatars/${randomUUID()}`;
    avatars.set(profileAvatarUrl, { ownerId: account.id, picture: await part.toBuffer() });
    return { profileAvatarUrl };
  });

  endpoint('DELETE /customer/account/avatar', { query: { avatarPath: z.string() }, signedIn: true }, (call) => {
    if (avatars.get(call.query.avatarPath)?.ownerId === call.account.id) avatars.delete(call.query.avatarPath);
  });

  server.get('/avatars/:id', (request, reply) => {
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
