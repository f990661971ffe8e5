import { once } from 'node:events';
import { readFile } from 'node:fs/promises';
import { createServer } from 'node:http';
import path from 'node:path';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';
import { webHeaders } from './webHeaders.mjs';

const TYPES = {
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.css': 'text/css',
  '.svg': 'image/svg+xml',
  '.wasm': 'application/wasm',
};

/** Worth compressing, unlike PNG files. */
const IS_TEXT = /\.(html|js|css|svg|wasm|ttf)$/;

/** The sandbox has no https. */
const withSandbox = (policy) => policy.replaceAll(' https:', ' https: http:');

const compressed = new Map();

/** Cached, because the end-to-end tests load the same files hundreds of times. */
async function compress(file, content) {
  const known = compressed.get(file);
  if (known?.content.equals(content)) return known.result;
  const result = await promisify(gzip)(content);
  compressed.set(file, { content, result });
  return result;
}

/** Serves a built app until this process ends. Port 0 stands for any free port. */
export async function serveFolder(folder, port = 0) {
  const server = createServer(async (request, response) => {
    const { pathname } = new URL(request.url, 'http://localhost');
    const file = path.join(folder, pathname === '/' ? 'index.html' : pathname);
    const content = await readFile(file).catch(() => undefined);
    const isCompressed = content && IS_TEXT.test(file) && /\bgzip\b/.test(request.headers['accept-encoding']);
    const headers = webHeaders(pathname);
    response.writeHead(content ? 200 : 404, {
      ...headers,
      'content-security-policy': withSandbox(headers['content-security-policy']),
      'content-type': TYPES[path.extname(file)] ?? 'application/octet-stream',
      ...(isCompressed && { 'content-encoding': 'gzip' }),
    });
    response.end(isCompressed ? await compress(file, content) : content);
  });
  // No time limit, because a request can fail at the moment when Node closes an idle connection.
  server.keepAliveTimeout = 0;
  await once(server.listen(port, '127.0.0.1'), 'listening');
  return `http://localhost:${server.address().port}`;
}
