// npm start -- [--brand ZAQ] [--os ios] [--port 8081] [--host lan] [--gallery]
import './install.mjs';
import { parseArgs } from 'node:util';
import { brandNamed } from '../mobile/build/buildKeys.js';
import { firstAnswer, freePort, launch, launchSandbox } from './processes.mjs';

const { values: options } = parseArgs({
  options: {
    brand: { type: 'string', default: 'Mervos' },
    os: { type: 'string', default: 'android' },
    port: { type: 'string', default: '8081' },
    // "lan" lets others on the network read the development bundle.
    host: { type: 'string', default: 'localhost' },
    gallery: { type: 'boolean', default: false },
  },
});
const { name } = brandNamed(options.brand);
if (!['android', 'ios'].includes(options.os)) throw new Error(`Unknown system "${options.os}". Choose android or ios.`);

console.log(`Building ${name}…`);
const sandboxUrl = await launchSandbox(await freePort(4000));
const port = await freePort(Number(options.port));
const address = `http://localhost:${port}`;

const expo = launch('expo', ['start', '--web', '--port', String(port), '--host', options.host], {
  cwd: 'mobile',
  env: {
    BRAND: options.brand,
    APP_OS: options.os,
    SANDBOX_URL: sandboxUrl,
    // One script holds every screen, so that no press waits for a build.
    EXPO_NO_METRO_LAZY: '1',
    ...(options.gallery && { APP_MAIN: 'gallery/main.ts' }),
  },
});
expo.on('exit', (code) => process.exit(code ?? 0));
expo.stderr.pipe(process.stderr);
expo.stdout.on('data', (chunk) => /error|failed/i.test(chunk) && process.stdout.write(chunk));

// Fetching the page's script builds it, so the address opens at once.
const page = await (await firstAnswer(address)).text();
const script = await fetch(new URL(/<script src="([^"]+)"/.exec(page)[1].replaceAll('&amp;', '&'), address));
await script.arrayBuffer();

console.log(
  `\n  ${script.ok ? `${name} is ready` : 'The build failed (see above); once mended, reload'}: ${address}\n`,
);
console.log(`  Its servers are at ${sandboxUrl}. Ctrl-C stops everything.`);
