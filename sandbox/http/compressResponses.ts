import { promisify } from 'node:util';
import { gzip } from 'node:zlib';
import type { FastifyInstance } from 'fastify';

/** In characters. Shorter responses fit into one network packet anyway. */
const SHORTEST = 1400;

/** Real servers also compress long responses, such as a menu. */
export function compressResponses(server: FastifyInstance): void {
  server.addHook('onSend', async (request, reply, payload) => {
    const isLongText = typeof payload === 'string' && payload.length >= SHORTEST;
    if (!isLongText || !/\bgzip\b/.test(String(request.headers['accept-encoding']))) return payload;
    reply.header('content-encoding', 'gzip').removeHeader('content-length');
    return promisify(gzip)(payload);
  });
}
