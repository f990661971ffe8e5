import type { FastifyInstance } from 'fastify';
import { routeOf } from '../http/requestLog';
import { LEAST_ANSWERS } from './leastAnswers';
import { OTHER_FORMS, type OtherForm } from './otherForms';
import { type IdSpelling, idForms, ownIdOf, sentIdOf } from './otherIds';

export type Answers = ReturnType<typeof createAnswers>;

/** How answers are written. Real servers leave out more than the sandbox does, or write some members otherwise. */
export function createAnswers() {
  let isBare = false;
  let otherForms: OtherForm[] = [];
  let ownForms: OtherForm[] = [];
  const isOther = () => otherForms.length > 0;
  return {
    /** From now on, answers hold only what every server sends. */
    setBare(bare: boolean): void {
      isBare = bare;
    },
    /** From now on, answers are written in the other forms that servers are likely to choose, and ids in this spelling. */
    setOther(other: boolean, ids: IdSpelling = 'longNumbers'): void {
      otherForms = other ? [...idForms(ids), ...OTHER_FORMS] : [];
    },
    /** From now on, answers also have these forms, which are written as the rows of `otherForms.ts` are. */
    write(...forms: OtherForm[]): void {
      ownForms = forms;
    },
    forms: () => [...otherForms, ...ownForms],
    isBare: () => isBare,
    isOther,
    /** What the app calls a product, an offer or anything else whose id the sandbox has: 'cruiser-burger', or a record of ids. */
    idInApp: <T>(own: T): T => (isOther() ? withIds(own, sentIdOf) : own),
    /** The other way round. */
    idInSandbox: <T>(inApp: T): T => (isOther() ? withIds(inApp, ownIdOf) : inApp),
  };
}

/** Everything in a record that may be an id is given to `idOf`. */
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
    // A request may name an id as the answers do, also as a text.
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
