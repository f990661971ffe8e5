// npm run icons: builds the icon font from artwork/glyphs.mjs, and two files that tell the app which icons the font
// has. Commit the results.
import { createHash } from 'node:crypto';
import { readFileSync, writeFileSync } from 'node:fs';
import pathBounds from 'svg-path-bounds';
import svg2ttf from 'svg2ttf';
import svgpath from 'svgpath';
import { glyphs } from './artwork/glyphs.mjs';

const FAMILY = 'zaderuzuzar';
const EM = 1000;
const ASCENT = 850;
const FIRST_CODE = 0xe800;
const assets = new URL('../mobile/src/assets/', import.meta.url);

function outlineOf(shape) {
  if (shape.startsWith('M')) return shape;
  const weight = shape.match(/-(bold|fill)$/)?.[1] ?? 'regular';
  const svg = readFileSync(new URL(import.meta.resolve(`@phosphor-icons/core/assets/${weight}/${shape}.svg`)), 'utf8');
  return [...svg.matchAll(/ d="([^"]+)"/g)].map(([, path]) => svgpath(path).abs().toString()).join('');
}

function fitted(outline, width) {
  const [left, top, right, bottom] = pathBounds(outline);
  return svgpath(outline)
    .translate(-(left + right) / 2, -(top + bottom) / 2)
    .scale(Math.min(width / (right - left), EM / (bottom - top)))
    .translate(width / 2, EM / 2)
    .rel()
    .round(1)
    .toString();
}

function recordOf([name, shape, width = EM], place) {
  return {
    uid: createHash('md5').update(name).digest('hex'),
    css: name,
    code: FIRST_CODE + place,
    src: 'custom_icons',
    selected: true,
    svg: { path: fitted(outlineOf(shape), width), width },
    search: [name.replace(/-1$/, '')],
  };
}

// Returns the icon as a `<glyph>` element of an SVG font. Flips the outline, because a font's y axis points up from the
// baseline.
function glyphElement({ css, code, svg }) {
  // Convert arcs to curves (`unarc`) before `scale`. In the other order, svgpath bends mirrored arcs the wrong way.
  const outline = svgpath(svg.path).abs().unarc().translate(0, -ASCENT).scale(1, -1).round(1);
  return `<glyph glyph-name="${css}" unicode="&#${code};" horiz-adv-x="${svg.width}" d="${outline}"/>`;
}

const definition = {
  name: FAMILY,
  css_prefix_text: 'icon-',
  css_use_suffix: false,
  hinting: true,
  units_per_em: EM,
  ascent: ASCENT,
  glyphs: glyphs.flatMap((glyph, place) => (glyph ? [recordOf(glyph, place)] : [])),
};

const svgFont = `<svg xmlns="http://www.w3.org/2000/svg"><defs><font id="${FAMILY}" horiz-adv-x="${EM}">
  <font-face font-family="${FAMILY}" units-per-em="${EM}" ascent="${ASCENT}" descent="${ASCENT - EM}"/>
  ${definition.glyphs.map(glyphElement).join('')}
</font></defs></svg>`;

// Set a fixed creation date (`ts`), so that the same glyphs always produce the same file.
writeFileSync(new URL(`fonts/${FAMILY}.ttf`, assets), svg2ttf(svgFont, { ts: 0 }).buffer);
writeFileSync(new URL('icons/iconFontDefinition.json', assets), `${JSON.stringify(definition, null, 2)}\n`);

const names = definition.glyphs.map(({ css }) => `\n  '${css}',`).join('');
writeFileSync(
  new URL('../ui-kit/icon/iconNames.ts', import.meta.url),
  `// Written by \`npm run icons\` from scripts/artwork/glyphs.mjs.
const ICON_NAMES = [${names}
] as const;

export type IconName = (typeof ICON_NAMES)[number];

export const isIconName = (name: unknown): name is IconName => ICON_NAMES.some((known) => known === name);
`,
);
