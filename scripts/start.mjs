import { createRequire } from 'node:module';
import { stripVTControlCharacters } from 'node:util';
import { brandNamed, buildKeys } from '../mobile/build/buildKeys.js';
import { BRAND_OPTION, exitWithMessage, readOptions, setBuildVariables } from './options.mjs';
import { findFreePort, launch, launchSandbox, waitForResponse } from './processes.mjs';

const options = readOptions('npm start', {
  brand: BRAND_OPTION,
  os: { type: 'string', default: 'android', help: 'the phone that the browser stands for: android or ios' },
  port: { type: 'string', default: '8081', help: "the app's port, or the next free one" },
  host: { type: 'string', default: 'localhost', help: '"lan" lets others on your network open the app' },
  gallery: { type: 'boolean', help: "the kit's components in place of the app" },
});
if (!['android', 'ios'].includes(options.os)) exitWithMessage(`Unknown system "${options.os}". Choose android or ios.`);
if (!['localhost', 'lan'].includes(options.host))
  exitWithMessage(`Unknown host "${options.host}". Choose localhost or lan.`);
if (!/^\d+$/.test(options.port) || options.port < 1 || options.port > 65_535) {
  exitWithMessage('A port is a number from 1 to 65535.');
}
setBuildVariables({ BRAND: options.brand, APP_OS: options.os });
const { name } = brandNamed(options.brand);

await import('./install.mjs');

async function networkAddress() {
  const require = createRequire(import.meta.url);
  const { lanNetwork } = require('lan-network');
  return (await lanNetwork({ noDhcp: true })).address;
}

process.stdout.write(`Building ${name}…`);
const host = options.host === 'lan' ? await networkAddress() : 'localhost';
// With BUILD_KEYS_FILE, the app uses the servers in that file.
const sandboxUrl = process.env.BUILD_KEYS_FILE ? undefined : await launchSandbox(await findFreePort(4000), host);
const port = await findFreePort(Number(options.port));
const address = `http://localhost:${port}`;

const expo = launch('expo', ['start', '--web', '--port', String(port), '--host', options.host], {
  cwd: 'mobile',
  env: {
    ...(sandboxUrl && { SANDBOX_URL: sandboxUrl }),
    // Put all screens into one script, so that no press has to wait until a screen is built.
    EXPO_NO_METRO_LAZY: '1',
    ...(options.gallery && { APP_MAIN: 'gallery/main.ts' }),
  },
});
expo.on('exit', (code) => process.exit(code ?? 0));

/** Stack traces and other logs of the browser would hide the error's message. */
const errorsIn = (lines) => String(lines).replace(/^( +at |Web +(?! *ERROR)).*\n?/gm, '');

expo.stderr.on('data', (lines) => process.stderr.write(errorsIn(lines)));
expo.stdout.on('data', (lines) => {
  if (/^(Web )? *ERROR /m.test(stripVTControlCharacters(String(lines)))) process.stdout.write(`\n${errorsIn(lines)}`);
});

/** Builds the script early, so that the page opens at once. Resolves with false if the build fails. */
async function buildScript() {
  const page = await (await waitForResponse(address)).text();
  const [, script] = /<script src="([^"]+\.bundle[^"]*)"/.exec(page);
  // With this header, Metro sends its progress before the script, as parts of the response.
  const { body } = await fetch(new URL(script.replaceAll('&amp;', '&'), address), {
    headers: { accept: 'multipart/mixed' },
  });
  let isBuilt = true;
  for await (const part of body.pipeThrough(new TextDecoderStream())) {
    const percent = /"percent":(\d+)\}$/.exec(part)?.[1];
    if (percent && process.stdout.isTTY) process.stdout.write(`\rBuilding ${name}… ${percent} %`);
    if (part.includes('X-Http-Status: 500')) isBuilt = false;
  }
  return isBuilt;
}

const isBuilt = await buildScript();
console.log(
  `\n\n  ${isBuilt ? `${name} is ready:` : 'The build failed. The page shows why, and goes on once it is mended:'} ${address}`,
);
if (host !== 'localhost') console.log(`  Others on your network open http://${host}:${port}`);
console.log(`\n  Its servers are at ${sandboxUrl ?? buildKeys().BASE_API_URL}. Ctrl-C stops everything.`);
