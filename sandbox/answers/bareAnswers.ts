import type { FastifyInstance } from 'fastify';
import { routeOf } from '../http/requestLog';
import { LEAST_ANSWERS } from './leastAnswers';

export type BareAnswers = ReturnType<typeof createBareAnswers>;

export function createBareAnswers() {
  let isBare = false;
  return {
    /** From now on, answers hold only what every server sends. */
    setBare(bare: boolean): void {
      isBare = bare;
    },
    isBare: () => isBare,
  };
}

const FORMS = Object.entries(LEAST_ANSWERS).map(([route, form]) => ({
  route: new RegExp(`^${route.replaceAll('*', '[^/]+')}$`),
  form,
}));

export function sendBareAnswers(server: FastifyInstance, { isBare }: BareAnswers): void {
  server.addHook('onSend', async (request, reply, payload) => {
    const form = isBare() && FORMS.find(({ route }) => route.test(routeOf(request)))?.form;
    if (!form || reply.statusCode !== 200 || typeof payload !== 'string' || !payload) return payload;
    reply.removeHeader('content-length').removeHeader('etag');
    return JSON.stringify(form(JSON.parse(payload)) ?? {});
  });
}
