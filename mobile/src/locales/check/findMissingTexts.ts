import { BRAND_IDS, type BrandId } from '../../config/brandIds';
import { localeResources } from '../localeResources';
import type { StringTable } from '../StringTable';
import { tUnchecked } from '../t';

export type SourceFile = { path: string; code: string };

const BRANDS: readonly BrandId[] = [BRAND_IDS.Mervos, BRAND_IDS.ZAQ, BRAND_IDS.Nobix];

const LITERAL = /(?<lookup>\bt\(\s*|\btextKey=)?(?<quote>['"])(?<key>\w+(?:\.\w+)*)\k<quote>/g;
const TEMPLATE = /\bt\(\s*`([^`]+)`/g;

// What follows the key in `t('key', { ns: BRAND_IDS.ZAQ })`, or the first key in `t(isA ? 'a' : 'b', { ns: 'ZAQ' })`.
const NAMED_NAMESPACE = /^(?:\s*:\s*'[\w.]+')?,\s*\{[^}]*\bns: ([\w.']+)/;

const hasText = (key: string, brand: BrandId) =>
  !tUnchecked(key, { ns: brand, count: 2 }).startsWith('Translation missed: ');

const brandsNamedIn = (text: string) => BRANDS.filter((brand) => text.toUpperCase().includes(brand));

const listPaths = (table: StringTable = {}): string[] =>
  Object.entries(table).flatMap(([key, node]) =>
    typeof node === 'string' ? key.replace(/_(one|other)$/, '') : listPaths(node).map((below) => `${key}.${below}`),
  );

const ALL_KEYS = [...new Set(Object.values(localeResources.en).flatMap(listPaths))];

/** A constant of the same file is filled in. Any other part of the template may be any one word. */
function findMatchingKeys(template: string, code: string): string[] {
  const constant = (name: string) => new RegExp(`const ${name} = '([\\w.]+)'`).exec(code)?.[1];
  const pattern = template.replace(/\$\{(?:(\w+)|.*?)\}/g, (_, name) => (name && constant(name)) || '\\w+');
  const key = new RegExp(`^${pattern.replaceAll('.', '\\.')}$`);
  return ALL_KEYS.filter((candidate) => key.test(candidate));
}

/**
 * One line for each key in the file that a brand can reach and has no text for. A literal counts as a key when it is
 * looked up on the spot, or when any brand has a text for it, which covers keys kept in maps and passed around.
 * A template that is looked up counts as every key that it could give.
 */
export function findMissingTexts(
  { path, code }: SourceFile,
  brandsByTextKey: Record<string, readonly BrandId[]>,
): string[] {
  function check(key: string, match: RegExpExecArray, isLookedUp: boolean): string[] {
    const line = () => code.slice(0, match.index).split('\n').length;

    if (!BRANDS.some((brand) => hasText(key, brand))) {
      const isUnseen = findBrands(key, brandsByTextKey).length === 0;
      return isLookedUp && !isUnseen ? [`${path}:${line()} "${key}" is in no table`] : [];
    }

    const namespace = NAMED_NAMESPACE.exec(code.slice(match.index + match[0].length))?.[1] ?? '';
    const reachingBrands = [brandsNamedIn(namespace), brandsNamedIn(path)].find((brands) => brands.length > 0);
    const brandsWithoutText = (reachingBrands ?? findBrands(key, brandsByTextKey)).filter(
      (brand) => !hasText(key, brand),
    );
    return brandsWithoutText.length > 0
      ? [`${path}:${line()} "${key}" is missing for ${brandsWithoutText.join(', ')}`]
      : [];
  }

  return [
    ...[...code.matchAll(LITERAL)].flatMap((match) => check(match.groups?.key ?? '', match, !!match.groups?.lookup)),
    ...[...code.matchAll(TEMPLATE)].flatMap((match) =>
      findMatchingKeys(match[1] ?? '', code).flatMap((key) => check(key, match, true)),
    ),
  ];
}

function findBrands(keyPath: string, brandsByTextKey: Record<string, readonly BrandId[]>): readonly BrandId[] {
  if (keyPath === '') return BRANDS;
  return brandsByTextKey[keyPath] ?? findBrands(keyPath.replace(/\.?\w+$/, ''), brandsByTextKey);
}
