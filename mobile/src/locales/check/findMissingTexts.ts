import { BRAND_IDS, type BrandId } from '../../config/brandIds';
import { localeResources } from '../localeResources';
import type { StringTable } from '../StringTable';
import { tUnchecked } from '../t';

export type SourceFile = { path: string; code: string };

const BRANDS: readonly BrandId[] = [BRAND_IDS.Mervos, BRAND_IDS.ZAQ, BRAND_IDS.Nobix];

const LITERAL = /(?<lookup>\bt\(\s*|\btextKey=)?(?<quote>['"])(?<key>\w+(?:\.\w+)*)\k<quote>/g;
const TEMPLATE = /\bt\(\s*`([^`]+)`/g;

// Finds the brand that the code names after a text key, such as "ZAQ" in `t('key', { ns: 'ZAQ' })`. If the code chooses
// between two keys (`isA ? 'a' : 'b'`), the brand counts for both.
const NAMED_NAMESPACE = /^(?:\s*:\s*'[\w.]+')?,\s*\{[^}]*\bns: ([\w.']+)/;

const hasText = (key: string, brand: BrandId) =>
  !tUnchecked(key, { ns: brand, count: 2 }).startsWith('Translation missed: ');

const brandsNamedIn = (text: string) => BRANDS.filter((brand) => text.toUpperCase().includes(brand));

const listPaths = (table: StringTable = {}): string[] =>
  Object.entries(table).flatMap(([key, node]) =>
    typeof node === 'string' ? key.replace(/_(one|other)$/, '') : listPaths(node).map((below) => `${key}.${below}`),
  );

const ALL_KEYS = [...new Set(Object.values(localeResources.en).flatMap(listPaths))];

/**
 * Returns the keys that a template can produce. A constant of the same file is replaced by its value, and any other
 * expression by any word.
 */
function findMatchingKeys(template: string, code: string): string[] {
  const constant = (name: string) => new RegExp(`const ${name} = '([\\w.]+)'`).exec(code)?.[1];
  const pattern = template.replace(/\$\{(?:(\w+)|.*?)\}/g, (_, name) => (name && constant(name)) || '\\w+');
  const key = new RegExp(`^${pattern.replaceAll('.', '\\.')}$`);
  return ALL_KEYS.filter((candidate) => key.test(candidate));
}

/**
 * Returns a line for each key in the file that a brand can reach but has no text for. A string counts as a key if it is
 * passed to `t`, or if any brand has a text for it, because keys are also kept in maps. A template that is passed to
 * `t` counts as every key that it can produce.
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
