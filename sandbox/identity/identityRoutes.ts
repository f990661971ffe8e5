import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import { z } from 'zod';
import { brandSchema } from '../brand';
import { checked } from '../http/checked';
import type { World } from '../world';
import { createProvider } from './createProvider';
import { signInPage } from './signInPage';

const PREFIX = '/oidc';

const screenSchema = z.enum(['signin', 'signup']);
const formSchema = z.object({
  screen: screenSchema,
  email: z.email(),
  password: z.string().min(1),
  firstName: z.string().default(''),
  lastName: z.string().default(''),
});
const passwordResetSchema = z.strictObject({ client_id: z.string(), email: z.email(), connection: z.string() });

export function addIdentityRoutes(server: FastifyInstance, { url, accounts }: World): void {
  const provider = createProvider(`${url}${PREFIX}`, accounts);
  const handToProvider = provider.callback();

  async function interactionOf(request: FastifyRequest, reply: FastifyReply) {
    const { uid, params } = await provider.interactionDetails(request.raw, reply.raw);
    return { uid, brand: brandSchema.parse(String(params.client_id).toUpperCase()), hint: params.screen_hint };
  }

  // The identity provider reads the request bodies itself, and a body can be read only once.
  server.register(async (scope) => {
    scope.removeAllContentTypeParsers();
    scope.addContentTypeParser('*', (_request, _payload, done) => done(null));
    scope.all(`${PREFIX}/*`, (request, reply) => {
      reply.hijack();
      Object.assign(request.raw, { originalUrl: request.url, url: request.url.slice(PREFIX.length) });
      handToProvider(request.raw, reply.raw);
    });
  });

  server.post(`${PREFIX}/dbconnections/change_password`, async ({ body }) => {
    checked('body', passwordResetSchema, body);
    return "We've just sent you an email to reset your password.";
  });

  server.get<{ Querystring: { screen?: string } }>('/sign-in/:uid', async (request, reply) => {
    const { uid, brand, hint } = await interactionOf(request, reply);
    const screen = screenSchema.catch('signin').parse(request.query.screen ?? hint);
    return reply.type('text/html').send(signInPage(brand, uid, screen));
  });

  server.post('/sign-in/:uid', async (request, reply) => {
    const { uid, brand } = await interactionOf(request, reply);
    const { screen, ...details } = checked('form', formSchema, request.body);
    const known = accounts.byEmail(brand, details.email);
    const finish = async (result: Record<string, unknown>) =>
      reply.redirect(await provider.interactionResult(request.raw, reply.raw, result), 303);

    if (screen === 'signup') {
      if (known) return finish({ error: 'access_denied', error_description: 'emailAlreadyExists' });
      return finish({ login: { accountId: accounts.add({ ...details, brand }).id } });
    }
    if (known?.password !== details.password) {
      return reply
        .code(401)
        .type('text/html')
        .send(signInPage(brand, uid, screen, 'Wrong email or password.'));
    }
    known.isNew = false;
    return finish({ login: { accountId: known.id } });
  });
}
