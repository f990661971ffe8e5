import { promisify } from 'node:util';
import { gzip } from 'node:zlib';
import type { FastifyInstance } from 'fastify';

/** A shorter one fits into one packet as it is. */
const SHORTEST = 1400;

/** Compresses texts, as real servers do. A whole menu is long. */
export function compressAnswers(server: FastifyInstance): void {
  server.addHook('onSend', async (request, reply, payload) => {
    const isLongText = typeof payload === 'string' && payload.length >= SHORTEST;
    if (!isLongText || !/\bgzip\b/.test(String(request.headers['accept-encoding']))) return payload;
    reply.header('content-encoding', 'gzip').removeHeader('content-length');
    return promisify(gzip)(payload);
  });
}
