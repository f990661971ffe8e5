import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { BRANDS_BY_TEXT_KEY } from './brandsByTextKey';
import { findMissingTexts, type SourceFile } from './findMissingTexts';

const ROOT = join(__dirname, '../../../..');
const NOT_APP_CODE = /\.test\.|\b(testing|locales|node_modules)\b/;

const ADVICE = `Customers would see "Translation missed: …". For each key:
- misspelt: mend it;
- that brand's customers can see it: add the row to the brand's table in mobile/src/locales/en;
- they cannot: name the brands that can in mobile/src/locales/check/brandsByTextKey.ts.
A file whose path names a brand counts as that brand's alone, a lookup with \`ns\` as the named brand's.`;

function readSources(folder: string): SourceFile[] {
  return readdirSync(join(ROOT, folder), { recursive: true, encoding: 'utf8' })
    .map((path) => join(folder, path))
    .filter((path) => /\.tsx?$/.test(path) && !NOT_APP_CODE.test(path))
    .map((path) => ({ path, code: readFileSync(join(ROOT, path), 'utf8') }));
}

test('every key that the code asks for has a text for every brand that can reach it', () => {
  // The core doesn't look up any texts, but its errors contain text keys.
  const sources = ['mobile/src', 'core'].flatMap(readSources);
  expect(sources.some(({ code }) => /\bt\('/.test(code))).toBe(true);

  const missing = sources.flatMap((source) => findMissingTexts(source, BRANDS_BY_TEXT_KEY));
  if (missing.length > 0) throw new Error(`${missing.join('\n')}\n\n${ADVICE}`);
});

test.each([
  ['a misspelt key', 'Bag.tsx', "\nt('bag.navTitel')", 'Bag.tsx:2 "bag.navTitel" is in no table'],
  ['a section', 'Bag.tsx', '<RichText textKey="bag.dealAlert" />', '"bag.dealAlert" is in no table'],
  ['a key kept in a map', 'Bag.tsx', "const KEYS = { a: 'bag.easy' }", '"bag.easy" is missing for MERVOS, ZAQ'],
  ['a key built at run time', 'Bag.tsx', `t(\`bag.\${level}sy\`)`, '"bag.easy" is missing for MERVOS, ZAQ'],
  ['a listed brand without the text', 'Bag.tsx', "t('tip.noTip')", '"tip.noTip" is missing for NOBIX'],
  ["another brand's key in a brand's file", 'zaq/bag.ts', "t('bag.easy')", '"bag.easy" is missing for ZAQ'],
  ['the wrong namespace', 'Bag.tsx', "t('bag.easy', { ns: BRAND_IDS.ZAQ })", '"bag.easy" is missing for ZAQ'],
])('finds %s', (_, path, code, finding) => {
  expect(findMissingTexts({ path, code }, { tip: ['ZAQ', 'NOBIX'] })).toEqual([expect.stringContaining(finding)]);
});

test.each([
  ['a shared key with plural variants only', 'Bag.tsx', "t('bag.unavailableCountDescription', { count })"],
  ['a literal that is no key', 'Bag.tsx', "format('common.white')"],
  ['a key in a listed section', 'Teams.tsx', "t('myTeams.title')"],
  ["a brand's key in its own file", 'NobixTile.tsx', "t('bag.easy')"],
  ['keys asked of their namespace', 'Bag.tsx', "t(isEasy ? 'bag.easy' : 'bag.extra', { ns: 'NOBIX' })"],
])('accepts %s', (_, path, code) => {
  expect(findMissingTexts({ path, code }, { myTeams: ['ZAQ'] })).toEqual([]);
});
