import type { FastifyInstance } from 'fastify';
import { routeOf } from '../http/requestLog';
import { LEAST_ANSWERS } from './leastAnswers';
import { ownIdOf, sentIdOf } from './numberIds';
import { OTHER_FORMS } from './otherForms';

export type Answers = ReturnType<typeof createAnswers>;

/** How answers are written. Real servers leave out more than the sandbox does, or write some members otherwise. */
export function createAnswers() {
  let isBare = false;
  let isOther = false;
  return {
    /** From now on, answers hold only what every server sends. */
    setBare(bare: boolean): void {
      isBare = bare;
    },
    /** From now on, answers are written in the other forms that servers are likely to choose. */
    setOther(other: boolean): void {
      isOther = other;
    },
    isBare: () => isBare,
    isOther: () => isOther,
    /** What the app calls a product, an offer or anything else whose id the sandbox has: 'cruiser-burger'. */
    idInApp: (id: string): string => (isOther ? sentIdOf(id) : id),
  };
}

const LEAST_FORMS = Object.entries(LEAST_ANSWERS).map(([route, form]) => ({
  route: new RegExp(`^${route.replaceAll('*', '[^/]+')}$`),
  form,
}));

function leastOf(route: string, answer: string): string {
  const form = LEAST_FORMS.find((least) => least.route.test(route))?.form;
  return form ? JSON.stringify(form(JSON.parse(answer)) ?? {}) : answer;
}

function otherwise(route: string, answer: string): string {
  const forms = OTHER_FORMS.filter(([routeStart]) => route.startsWith(routeStart)).map(([, names, write]) => ({
    names: names.split(' '),
    write,
  }));
  return JSON.stringify(
    JSON.parse(answer, function (this: Record<string, unknown>, name, value) {
      return forms.reduce((sent, { names, write }) => (names.includes(name) ? write(sent, this) : sent), value);
    }),
  );
}

/** A request may name an id as the answers do, also as a text. */
const withOwnIds = (sent: unknown) =>
  sent && JSON.parse(JSON.stringify(sent), (_name, value) => (typeof value === 'object' ? value : ownIdOf(value)));

export function formAnswers(server: FastifyInstance, answers: Answers): void {
  server.addHook('preValidation', async (request) => {
    if (!answers.isOther()) return;
    request.params = withOwnIds(request.params);
    request.query = withOwnIds(request.query);
    request.body = withOwnIds(request.body);
  });

  server.addHook('onSend', async (request, reply, payload) => {
    const isJson = String(reply.getHeader('content-type')).startsWith('application/json');
    if (!(answers.isBare() || answers.isOther()) || !isJson || typeof payload !== 'string' || !payload) return payload;
    const route = routeOf(request);
    const kept = answers.isBare() && reply.statusCode === 200 ? leastOf(route, payload) : payload;
    reply.removeHeader('content-length').removeHeader('etag');
    return answers.isOther() ? otherwise(route, kept) : kept;
  });
}
