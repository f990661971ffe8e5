// npm run build -- [--brand ZAQ] [--platform web|android|ios], into dist/<brand>-<platform>
import './install.mjs';
import { parseArgs } from 'node:util';
import { exportApp } from './exportApp.mjs';

const { values: options } = parseArgs({
  options: { brand: { type: 'string', default: 'Mervos' }, platform: { type: 'string', default: 'web' } },
});

const output = await exportApp(`${options.brand}-${options.platform}`, options.platform, { BRAND: options.brand });
console.log(`Built ${output}`);
