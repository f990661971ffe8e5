import type { FastifyInstance } from 'fastify';
import { routeOf } from '../http/requestLog';
import { RESPONSE_FILTERS } from './leastAnswers';
import { FORMAT_CHANGES, type ResponseChange } from './otherForms';
import { createIdChanges, type IdFormat, originalIdOf, sentIdOf } from './otherIds';

export type ResponseFormatControls = ReturnType<typeof createResponseFormatControls>;

/** With these functions, a test changes the format of the sandbox's responses, to imitate real servers. */
export function createResponseFormatControls() {
  let isBare = false;
  let otherForms: ResponseChange[] = [];
  let ownForms: ResponseChange[] = [];
  const isOther = () => otherForms.length > 0;
  return {
    /** Removes optional fields from later responses (see leastAnswers.ts). */
    setBare(bare: boolean): void {
      isBare = bare;
    },
    /** Later responses use other formats, as real servers may do. For example, amounts are strings. */
    setOther(other: boolean, ids: IdFormat = 'longNumbers'): void {
      otherForms = other ? [...createIdChanges(ids), ...FORMAT_CHANGES] : [];
    },
    /** Replaces the changes from the previous call of `write`. */
    write(...forms: ResponseChange[]): void {
      ownForms = forms;
    },
    forms: () => [...otherForms, ...ownForms],
    isBare: () => isBare,
    isOther,
    /** Converts the sandbox's ids to those that the app receives after `setOther(true)`. */
    idInApp: <T>(own: T): T => (isOther() ? withIds(own, sentIdOf) : own),
    /** The reverse of `idInApp`. */
    idInSandbox: <T>(inApp: T): T => (isOther() ? withIds(inApp, originalIdOf) : inApp),
  };
}

/** Also calls `idOf` for values that aren't ids, such as names. `idOf` must return these unchanged. */
const withIds = <T>(record: T, idOf: (id: unknown) => unknown): T =>
  record && JSON.parse(JSON.stringify(record), (_name, value) => (typeof value === 'object' ? value : idOf(value)));

const LEAST_FORMS = Object.entries(RESPONSE_FILTERS).map(([route, form]) => ({
  route: new RegExp(`^${route.replaceAll('*', '[^/]+')}$`),
  form,
}));

function leastOf(route: string, answer: string): string {
  const form = LEAST_FORMS.find((least) => least.route.test(route))?.form;
  return form ? JSON.stringify(form(JSON.parse(answer)) ?? {}) : answer;
}

function otherwise(route: string, answer: string, otherForms: ResponseChange[]): string {
  const forms = otherForms
    .filter(([routeStart]) => route.startsWith(routeStart))
    .map(([, names, write]) => ({ names: names.split(' '), write }));
  return JSON.stringify(
    JSON.parse(answer, function (this: Record<string, unknown>, name, value) {
      return forms.reduce((sent, { names, write }) => (names.includes(name) ? write(sent, this) : sent), value);
    }),
  );
}

export function applyResponseFormats(server: FastifyInstance, answers: ResponseFormatControls): void {
  server.addHook('preValidation', async (request) => {
    request.params = answers.idInSandbox(request.params);
    request.query = answers.idInSandbox(request.query);
    request.body = answers.idInSandbox(request.body);
  });

  server.addHook('onSend', async (request, reply, payload) => {
    const isJson = String(reply.getHeader('content-type')).startsWith('application/json');
    const forms = answers.forms();
    if (!(answers.isBare() || forms.length > 0) || !isJson || typeof payload !== 'string' || !payload) return payload;
    const route = routeOf(request);
    const kept = answers.isBare() && reply.statusCode === 200 ? leastOf(route, payload) : payload;
    reply.removeHeader('content-length').removeHeader('etag');
    return forms.length > 0 ? otherwise(route, kept, forms) : kept;
  });
}
