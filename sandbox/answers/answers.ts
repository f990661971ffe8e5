import type { FastifyInstance } from 'fastify';
import { routeOf } from '../http/requestLog';
import { LEAST_ANSWERS } from './leastAnswers';
import { OTHER_FORMS, type OtherForm } from './otherForms';
import { type IdSpelling, idForms, ownIdOf, sentIdOf } from './otherIds';

/** The format of the sandbox's responses, which tests can change. */
export type Answers = ReturnType<typeof createAnswers>;

/**
 * Lets a test change the format of all responses, because real servers omit more fields than the sandbox, and write
 * some of them differently.
 */
export function createAnswers() {
  let isBare = false;
  let otherForms: OtherForm[] = [];
  let ownForms: OtherForm[] = [];
  const isOther = () => otherForms.length > 0;
  return {
    /** If `bare` is true, all further responses contain only the fields that every server sends. */
    setBare(bare: boolean): void {
      isBare = bare;
    },
    /**
     * If `other` is true, all further responses have formats that real servers are likely to use (`otherForms.ts`).
     * `ids` is the format of their ids.
     */
    setOther(other: boolean, ids: IdSpelling = 'longNumbers'): void {
      otherForms = other ? [...idForms(ids), ...OTHER_FORMS] : [];
    },
    /**
     * Changes all further responses by these rows, in addition to the changes of `setOther`. Each row has the format of
     * those in `OTHER_FORMS`. Each call replaces the rows of the previous one.
     */
    write(...forms: OtherForm[]): void {
      ownForms = forms;
    },
    forms: () => [...otherForms, ...ownForms],
    isBare: () => isBare,
    isOther,
    /**
     * Converts a sandbox id, such as 'cruiser-burger', to the id that the app gets, because `setOther` changes the ids
     * in responses. If `own` is an object, converts all ids in it.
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

/**
 * Adds the server hooks that change all responses as a test has requested by `answers`. The hooks also convert changed
 * ids in requests back to the sandbox's own ids.
 */
export function formAnswers(server: FastifyInstance, answers: Answers): void {
  server.addHook('preValidation', async (request) => {
    // Convert the ids in the request back to the sandbox's own ids, because `setOther` has changed them in the
    // responses.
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
