import type { FastifyInstance } from 'fastify';
import { routeOf } from '../http/requestLog';
import { LEAST_ANSWERS } from './leastAnswers';
import { OTHER_FORMS, type ResponseChange } from './otherForms';
import { type IdSpelling, idForms, originalIdOf, sentIdOf } from './otherIds';

/** The functions by which a test changes the format of the sandbox's responses, such as `setBare`. */
export type Answers = ReturnType<typeof createAnswers>;

/**
 * Returns functions that change the format of the sandbox's responses. Tests need them, because real servers omit more
 * fields than the sandbox, and write some of them differently.
 */
export function createAnswers() {
  let isBare = false;
  let otherForms: ResponseChange[] = [];
  let ownForms: ResponseChange[] = [];
  const isOther = () => otherForms.length > 0;
  return {
    /** If `bare` is true, further responses omit the fields that only some servers send (`leastAnswers.ts`). */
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
     * Changes further responses. Each argument is a row like those in `OTHER_FORMS`. A new call replaces the rows of
     * the previous call, but not the changes of `setOther`.
     */
    write(...forms: ResponseChange[]): void {
      ownForms = forms;
    },
    forms: () => [...otherForms, ...ownForms],
    isBare: () => isBare,
    isOther,
    /**
     * Returns the id that the app gets instead of a sandbox id such as 'cruiser-burger'. The two differ after
     * `setOther(true)`. If `own` is an object, converts all ids in it.
     */
    idInApp: <T>(own: T): T => (isOther() ? withIds(own, sentIdOf) : own),
    /** Returns the sandbox id for an id that the app has got. */
    idInSandbox: <T>(inApp: T): T => (isOther() ? withIds(inApp, originalIdOf) : inApp),
  };
}

/** Returns a deep copy in which `idOf` has converted the ids. `idOf` returns values that aren't ids unchanged. */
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

/** Adds the server hooks that give all JSON responses the format that a test has set by `answers`. */
export function applyResponseFormats(server: FastifyInstance, answers: Answers): void {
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
