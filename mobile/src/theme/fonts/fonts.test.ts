/*
 * Checks that the font files, the names inside them and the tables of faces agree for three
 * brands, and that the icon font has the glyphs of its definition. The helpers parse the binary
 * TrueType tables directly: `tableOf` finds a table, and the two readers built on it return a
 * font's PostScript name or a check for code points.
 */
import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { loadAs } from '../../../../testing/loadAs';
import { mervosFontFiles, nobixFontFiles, zaqFontFiles } from '../../assets/fonts/faces';
import iconFontDefinition from '../../assets/icons/iconFontDefinition.json';
import { FontTypes } from './FontTypes';
import { configureFonts, getFont } from './fontRegistry';
import { getMervosFont } from './mervosTypographyMapper';

const FONTS = path.join(__dirname, '../../assets/fonts');

function tableOf(file: string, tag: string) {
  const font = readFileSync(path.join(FONTS, file));
  // After the 12-byte header, each table record holds a tag, a checksum, an offset and a length of
  // 4 bytes each, so the offset is 8 bytes after the tag. The result runs on to the end of the
  // file.
  return font.subarray(font.readUInt32BE(font.indexOf(tag, 12) + 8));
}

/**
 * The positions of equal records: `offsets(3, 6, 12)` is [6, 18, 30].
 */
const offsets = (count: number, first: number, step: number) =>
  Array.from({ length: count }, (_, place) => first + place * step);

function postScriptNameOf(file: string) {
  const names = tableOf(file, 'name');
  // Platform 3 is Windows, and name 6 is the PostScript name.
  const isWindowsPostScriptName = (at: number) => names.readUInt16BE(at) === 3 && names.readUInt16BE(at + 6) === 6;
  const record = offsets(names.readUInt16BE(2), 6, 12).find(isWindowsPostScriptName) ?? 0;
  const start = names.readUInt16BE(4) + names.readUInt16BE(record + 10);
  // The name is stored as big-endian UTF-16, but Node decodes only little-endian, so the bytes are
  // swapped first.
  return names
    .subarray(start, start + names.readUInt16BE(record + 8))
    .swap16()
    .toString('utf16le');
}

/** Reads the character map that lists ranges of 32-bit code points (format 12). */
function codePointCheckOf(file: string) {
  const maps = tableOf(file, 'cmap');
  const starts = offsets(maps.readUInt16BE(2), 8, 8).map((at) => maps.readUInt32BE(at));
  const start = starts.find((at) => maps.readUInt16BE(at) === 12) ?? 0;
  const ranges = offsets(maps.readUInt32BE(start + 12), start + 16, 12);
  return (code: number) => ranges.some((at) => maps.readUInt32BE(at) <= code && code <= maps.readUInt32BE(at + 4));
}

describe.each([
  ['Mervos', 'mervos', mervosFontFiles],
  ['ZAQ', 'zaq', zaqFontFiles],
  ['Nobix', 'nobix', nobixFontFiles],
] as const)('the fonts of %s', (brand, folder, faces) => {
  it('have the same names in a browser, on Android (the file’s name) and on iOS (the name inside the file)', () => {
    const files = readdirSync(path.join(FONTS, folder)).filter((file) => file.endsWith('.ttf'));
    const names = files.map((file) => path.basename(file, '.ttf'));
    expect(Object.keys(faces).sort()).toEqual([...names].sort());
    expect(files.map((file) => postScriptNameOf(`${folder}/${file}`))).toEqual(names);
  });

  it('hold a face for every role', () => {
    // The brand is chosen when a module loads, so the registry has to be loaded again for each
    // brand.
    const registry: typeof import('./fontRegistry') = loadAs(brand, () => require('./fontRegistry'));
    expect(Object.keys(faces)).toEqual(expect.arrayContaining(Object.values(FontTypes).map(registry.getFont)));
  });
});

it("uses the header's face for a role without a face", () => {
  // Nothing restores the previous set, so later tests that call `getFont` would get these faces
  // too.
  configureFonts({ header: 'Heavy', hint: 'Light' });
  expect([getFont(FontTypes.form), getFont(FontTypes.hint)]).toEqual(['Heavy', 'Light']);
});

it.each([
  ['MervosSmoked-Regular', '400', 'MervosSmoked-Regular'],
  ['MervosSmoked-Bold', undefined, 'MervosSmoked-Bold'],
  ['HelveticaNeueLTStd-BdCn', '700', 'HelveticaNeueLTStd-BdCn'],
  ['MervosSirloin', '900', 'MervosSirloin-Black'],
] as const)('finds the face of %s at weight %s', (family, weight, face) => {
  expect(getMervosFont(family, weight).fontFamily).toBe(face);
  expect(Object.keys(mervosFontFiles)).toContain(face);
});

describe('the icon font', () => {
  const { name, glyphs } = iconFontDefinition;

  it('is packaged under its family name with every glyph of the definition', () => {
    expect(postScriptNameOf(`${name}.ttf`)).toBe(name);
    const isInFont = codePointCheckOf(`${name}.ttf`);
    expect(glyphs.filter(({ code }) => !isInFont(code)).map(({ css }) => css)).toEqual([]);
    // Proves that the check can also fail.
    expect(isInFont(0xe80b)).toBe(false);
  });

  it('names each glyph once and keeps its code points', () => {
    const codes = new Map(glyphs.map(({ css, code }) => [css, code]));
    // The map merges repeated names, so a duplicate would make it smaller than the list.
    expect(codes.size).toBe(glyphs.length);
    expect(['home', 'check', 'expand_more', 'gift-card'].map((css) => codes.get(css))).toEqual([
      0xe800, 0xe80f, 0xe827, 0xe830,
    ]);
  });
});
