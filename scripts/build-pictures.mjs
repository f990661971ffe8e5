// npm run pictures: converts the drawings of artwork/ to PNG files. Commit the results.
import { mkdirSync } from 'node:fs';
import path from 'node:path';
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';
import { backgrounds } from './artwork/backgrounds.mjs';
import { illustrations } from './artwork/illustrations.mjs';
import { launcherIcons, logoPictures } from './artwork/logos.mjs';
import { pins } from './artwork/pins.mjs';

async function render(folder, pictures, pngOptions) {
  for (const [name, svg] of Object.entries(pictures)) {
    const file = fileURLToPath(new URL(`../mobile/${folder}/${name}.png`, import.meta.url));
    mkdirSync(path.dirname(file), { recursive: true });
    await sharp(Buffer.from(svg))
      .png({ compressionLevel: 9, ...pngOptions })
      .toFile(file);
  }
}

await render(
  'src/assets/images',
  { ...backgrounds, ...illustrations, ...logoPictures, ...pins },
  { palette: true, dither: 0 },
);
await render('public/launcher', launcherIcons);
