/*
 * Declares back-end routes whose requests are checked before their code runs. The returned
 * function turns a route, its rules and an answer into a Fastify handler. For each request, the
 * handler checks the headers, then finds the account, then checks the query and the body, and the
 * first failure throws a `Refusal`. So a bad token gives 401 even if the query is wrong, too. What
 * passes goes to the answer as one `Call`, whose types follow from the rules.
 */
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import { z } from 'zod';
import { type Brand, brandSchema } from '../brand';
import type { Account } from '../identity/accounts';
import type { World } from '../world';
import { checked } from './checked';
import { Refusal } from './Refusal';

type Route = `${'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE'} /${string}`;

type Rules<Query, Body, SignedIn> = {
  /** `brandId` is always allowed, and unknown parameters are rejected. */
  query?: Query;
  /** Use `z.strictObject`, so that unknown fields are rejected. */
  body?: z.ZodType<Body>;
  /**
   * With `true`, a request without a token gets 401. Otherwise guests may call the route, but a
   * token that is sent must still be valid.
   */
  signedIn?: SignedIn;
};

type Call<Query extends z.ZodRawShape, Body, SignedIn> = {
  brand: Brand;
  account: SignedIn extends true ? Account : Account | undefined;
  /** From the header "Session-Id". Also identifies guests. */
  deviceId: string;
  /**
   * The path's parameters come straight from the URL. No schema checks them, so each route must do
   * so itself.
   */
  params: Record<string, string | undefined>;
  query: z.infer<z.ZodObject<Query>>;
  /**
   * Undefined if the rules have no `body`, even if the request sent one.
   */
  body: Body;
  request: FastifyRequest;
  reply: FastifyReply;
};

/** For example, `endpoint('GET /greeting', {}, () => ({ text: 'Hello' }))`. */
export type AddEndpoint = ReturnType<typeof createEndpointAdder>;

/**
 * The names are in lower case because Node.js delivers headers that way. Other headers are
 * ignored, unlike unknown query parameters. An `authorization` without "Bearer " fails here with
 * 400, not 401.
 */
const headersSchema = z.object({
  brandid: brandSchema,
  'channel-id': z.string().min(1),
  'corv-api-key': z.literal('sandbox'),
  'session-id': z.string().min(1),
  authorization: z.string().startsWith('Bearer ').optional(),
});

/** Each route exists under both `/api` and `/api-v3`. */
export function createEndpointAdder(server: FastifyInstance, world: World) {
  async function accountOf(authorization: string | undefined, isRequired = false) {
    if (!authorization && !isRequired) return undefined;
    // `headersSchema` has already checked the prefix, so cutting off a fixed length is enough:
    // "Bearer abc" becomes "abc".
    const account = await world.accounts.ownerOfToken(authorization?.slice('Bearer '.length) ?? '');
    if (!account) throw new Refusal(401, 'UNAUTHORIZED', 'A valid access token is required');
    return account;
  }

  return <Query extends z.ZodRawShape = Record<never, never>, Body = undefined, SignedIn extends boolean = false>(
    route: Route,
    rules: Rules<Query, Body, SignedIn>,
    answer: (call: Call<Query, Body, SignedIn>) => unknown,
  ): void => {
    const [method = '', path] = route.split(' ');
    const querySchema = z.strictObject({ brandId: brandSchema.optional(), ...rules.query });

    async function handler(request: FastifyRequest, reply: FastifyReply) {
      const headers = checked('headers', headersSchema, request.headers);
      const call = {
        brand: headers.brandid,
        account: await accountOf(headers.authorization, rules.signedIn),
        deviceId: headers['session-id'],
        params: request.params,
        query: checked('query', querySchema, request.query),
        body: rules.body && checked('body', rules.body, request.body),
        request,
        reply,
      };
      // Only null and undefined become `{}`. Other empty values, such as `false` or 0, are
      // returned as they are. The cast is needed because the compiler can't see that `accountOf`
      // and the schemas fulfil the types that the rules promise.
      return (await answer(call as Call<Query, Body, SignedIn>)) ?? {};
    }

    for (const base of ['/api', '/api-v3']) server.route({ method, url: `${base}${path}`, handler });
  };
}
