import { readFileSync, rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';

const PIECE_LENGTH = 500_000;
const SCRIPT_TAG = /<script src="([^"]+\/index-\w+)\.js" defer><\/script>/;
const BETWEEN_MODULES = /\n(?=__d\()/;

/** Browsers can parse several files in parallel, so the app starts sooner. */
export function splitStartScript(folder) {
  const page = path.join(folder, 'index.html');
  const html = readFileSync(page, 'utf8');
  const [tag, address] = SCRIPT_TAG.exec(html);
  const script = path.join(folder, `${address}.js`);

  const pieces = [''];
  for (const module of readFileSync(script, 'utf8').split(BETWEEN_MODULES)) {
    if (pieces.at(-1).length > PIECE_LENGTH) pieces.push('');
    pieces[pieces.length - 1] += `${module}\n`;
  }

  const tags = pieces.map((piece, index) => {
    writeFileSync(path.join(folder, `${address}-${index}.js`), piece);
    return `<script src="${address}-${index}.js" defer></script>`;
  });
  writeFileSync(page, html.replace(tag, tags.join('')));
  rmSync(script);
}
