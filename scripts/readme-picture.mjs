// npm run readme-picture: creates docs/brands.png. To skip the build, set APP_URL to the URL of a running app.
import './install.mjs';
import { execFileSync } from 'node:child_process';
import { readdir, rm } from 'node:fs/promises';
import path from 'node:path';
import { ROOT } from './processes.mjs';

const { default: sharp } = await import('sharp');

const SHOTS = path.join(ROOT, 'dist/readme-picture');
const BRANDS = ['Mervos', 'ZAQ', 'Nobix'];
const [WIDTH, HEIGHT, GAP] = [312, 675, 20];
const ROUND_CORNERS = Buffer.from(
  `<svg width="${WIDTH}" height="${HEIGHT}"><rect width="${WIDTH}" height="${HEIGHT}" rx="16"/></svg>`,
);

await rm(SHOTS, { recursive: true, force: true });
const config = ['--config', 'browser-tests/readmePicture', ...process.argv.slice(2)];
execFileSync(process.execPath, ['scripts/test-browser.mjs', ...config], { cwd: ROOT, stdio: 'inherit' });

const screens = [];
for (const [row, brand] of BRANDS.entries()) {
  for (const [column, file] of (await readdir(path.join(SHOTS, brand))).sort().entries()) {
    const input = await sharp(path.join(SHOTS, brand, file))
      .resize(WIDTH, HEIGHT)
      .composite([{ input: ROUND_CORNERS, blend: 'dest-in' }])
      .toBuffer();
    screens.push({ input, left: GAP + column * (WIDTH + GAP), top: GAP + row * (HEIGHT + GAP) });
  }
}

const { left, top } = screens.at(-1);
await sharp({ create: { width: left + WIDTH + GAP, height: top + HEIGHT + GAP, channels: 3, background: '#d9d6d0' } })
  .composite(screens)
  .png({ palette: true })
  .toFile(path.join(ROOT, 'docs/brands.png'));
console.log('Wrote docs/brands.png');
