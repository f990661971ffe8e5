import { randomUUID } from 'node:crypto';
import { setTimeout as sleep } from 'node:timers/promises';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { routeOf } from './requestLog';

type Fault = {
  /** How many requests get this fault, by default 1. */
  times?: number;
  /** Later requests without this fault can get their responses first. */
  delayMs?: number;
  /** Delays the response until `release()` or `clear()` is called. */
  isHeld?: boolean;
  /** Responds with this status and `body`, without running the route. */
  status?: number;
  headers?: Record<string, string>;
  body?: unknown;
  /** With 'after', the server has processed the request, but the response is lost. */
  breakOff?: 'before' | 'after';
  /** Runs the route, but sends this instead of its response. */
  garbled?: { status?: number; body?: string };
  /** In the response, all fields with this name, such as 'fees', are `null`. */
  nullMember?: string;
  /** In the response, all fields with this name, such as 'title', have the wrong type: an object. */
  recordMember?: string;
};

export type Faults = ReturnType<typeof createFaults>;

export function createFaults() {
  let waiting: { routeStart: string; fault: Fault; left: number }[] = [];
  let challenge: string | undefined;
  const held: (() => void)[] = [];

  return {
    /** `add('POST /bag/tally', { status: 500, times: 2 })` affects the next two requests to such a route. */
    add(routeStart: string, fault: Fault): void {
      waiting.push({ routeStart, fault: { ...fault }, left: fault.times ?? 1 });
    },
    /** Like a protection against bots, rejects all calls to the back end, until the app has solved a challenge. */
    challenge(): void {
      challenge = randomUUID();
    },
    /** Sends the responses that `isHeld` has delayed, and turns off `isHeld` in all existing faults. */
    release(): void {
      for (const { fault } of waiting) fault.isHeld = false;
      for (const letGo of held.splice(0)) letGo();
    },
    clear(): void {
      for (const letGo of held.splice(0)) letGo();
      waiting = [];
      challenge = undefined;
    },
    heldCount: () => held.length,
    openChallenge: () => challenge,
    released: () => new Promise<void>((resolve) => held.push(resolve)),
    take(route: string): Fault | undefined {
      const entry = waiting.find(({ routeStart, left }) => left > 0 && route.startsWith(routeStart));
      if (entry) entry.left--;
      return entry?.fault;
    },
  };
}

const withMember = (answer: string, member: string, spoilt: object | null): string =>
  JSON.stringify(JSON.parse(answer, (name, value) => (name === member ? spoilt : value)));

export function applyFaults(server: FastifyInstance, faults: Faults): void {
  const taken = new WeakMap<FastifyRequest, Fault>();

  async function holdBack({ isHeld, delayMs }: Fault): Promise<void> {
    if (isHeld) await faults.released();
    if (delayMs) await sleep(delayMs, undefined, { ref: false });
  }

  server.addHook('preHandler', async (request, reply) => {
    if (request.url.startsWith('/control/')) return;
    const challenge = faults.openChallenge();
    if (challenge && request.url.startsWith('/api') && request.headers['x-bot-proof'] !== challenge) {
      return reply.code(403).send({ challenge });
    }
    const fault = faults.take(routeOf(request));
    if (!fault) return;
    taken.set(request, fault);
    // Delay the identity provider's responses here, because most of them never reach the `onSend` hook below.
    if (request.url.startsWith('/oidc/')) await holdBack(fault);
    if (fault.breakOff === 'before') return reply.send();
    if (fault.status)
      return reply
        .code(fault.status)
        .headers(fault.headers ?? {})
        .send(fault.body ?? { code: 'FAULT', message: 'Asked to fail' });
  });

  server.addHook('onSend', async (request, reply, payload) => {
    const fault = taken.get(request);
    if (fault && !request.url.startsWith('/oidc/')) await holdBack(fault);
    if (fault?.breakOff) request.socket.destroy();
    if (fault?.garbled) {
      reply.code(fault.garbled.status ?? 200).removeHeader('content-length');
      return fault.garbled.body ?? '';
    }
    if (fault?.nullMember) return withMember(String(payload), fault.nullMember, null);
    return fault?.recordMember ? withMember(String(payload), fault.recordMember, { not: 'expected' }) : payload;
  });
}
