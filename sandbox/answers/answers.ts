import type { FastifyInstance } from 'fastify';
import { routeOf } from '../http/requestLog';
import { LEAST_ANSWERS } from './leastAnswers';
import { OTHER_FORMS, type OtherForm } from './otherForms';
import { type IdSpelling, idForms, ownIdOf, sentIdOf } from './otherIds';

export type Answers = ReturnType<typeof createAnswers>;

/**
 * Changes how the sandbox writes its responses, because real servers omit more fields, or write some of them
 * differently.
 */
export function createAnswers() {
  let isBare = false;
  let otherForms: OtherForm[] = [];
  let ownForms: OtherForm[] = [];
  const isOther = () => otherForms.length > 0;
  return {
    /** From now on, responses contain only what every server sends. */
    setBare(bare: boolean): void {
      isBare = bare;
    },
    /**
     * From now on, responses have the alternative forms that servers are likely to use, and ids are written in this
     * way.
     */
    setOther(other: boolean, ids: IdSpelling = 'longNumbers'): void {
      otherForms = other ? [...idForms(ids), ...OTHER_FORMS] : [];
    },
    /** Adds these forms to all further responses. They are written like the rows of `otherForms.ts`. */
    write(...forms: OtherForm[]): void {
      ownForms = forms;
    },
    forms: () => [...otherForms, ...ownForms],
    isBare: () => isBare,
    isOther,
    /**
     * Returns the id that the app gets for a sandbox id, such as 'cruiser-burger'. Also converts all ids in an object.
     */
    idInApp: <T>(own: T): T => (isOther() ? withIds(own, sentIdOf) : own),
    /** Returns the sandbox id for an id that the app has got. */
    idInSandbox: <T>(inApp: T): T => (isOther() ? withIds(inApp, ownIdOf) : inApp),
  };
}

/** Returns a copy in which `idOf` has converted each value that can be an id. */
const withIds = <T>(record: T, idOf: (id: unknown) => unknown): T =>
  record && JSON.parse(JSON.stringify(record), (_name, value) => (typeof value === 'object' ? value : idOf(value)));

const LEAST_FORMS = Object.entries(LEAST_ANSWERS).map(([route, form]) => ({
  route: new RegExp(`^${route.replaceAll('*', '[^/]+')}$`),
  form,
}));

function leastOf(route: string, answer: string): string {
  const form = LEAST_FORMS.find((least) => least.route.test(route))?.form;
  return form ? JSON.stringify(form(JSON.parse(answer)) ?? {}) : answer;
}

function otherwise(route: string, answer: string, otherForms: OtherForm[]): string {
  const forms = otherForms
    .filter(([routeStart]) => route.startsWith(routeStart))
    .map(([, names, write]) => ({ names: names.split(' '), write }));
  return JSON.stringify(
    JSON.parse(answer, function (this: Record<string, unknown>, name, value) {
      return forms.reduce((sent, { names, write }) => (names.includes(name) ? write(sent, this) : sent), value);
    }),
  );
}

export function formAnswers(server: FastifyInstance, answers: Answers): void {
  server.addHook('preValidation', async (request) => {
    // Convert the ids in the request back to sandbox ids. In URLs, they are strings.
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
