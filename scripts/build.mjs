import path from 'node:path';
import { exportApp } from './exportApp.mjs';
import { BRAND_OPTION, exitWithMessage, readOptions, setBuildVariables } from './options.mjs';
import { ROOT } from './processes.mjs';

const { brand, platform } = readOptions('npm run build', {
  brand: BRAND_OPTION,
  platform: { type: 'string', default: 'web', help: 'web, android or ios' },
});
if (!['web', 'android', 'ios'].includes(platform)) {
  exitWithMessage(`Unknown platform "${platform}". Choose web, android or ios.`);
}
setBuildVariables({ BRAND: brand });

await import('./install.mjs');

const output = path.relative(ROOT, await exportApp(`${brand}-${platform}`, platform, {}));
console.log(`Built ${output}`);
if (platform === 'web') console.log(`To try it with the sandbox: npm run serve ${output}`);
