import { BRAND_IDS, type BrandId } from '../../config/brandIds';
import { localeResources } from '../localeResources';
import type { StringTable } from '../StringTable';
import { tUnchecked } from '../t';

/** A file of the app's code, to be searched for text keys. */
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
 * Returns the keys that a template such as `bag.${name}` can produce. If `name` is a constant of the same file, its
 * value is used. Otherwise, `${name}` matches any word.
 */
function findMatchingKeys(template: string, code: string): string[] {
  const constant = (name: string) => new RegExp(`const ${name} = '([\\w.]+)'`).exec(code)?.[1];
  const pattern = template.replace(/\$\{(?:(\w+)|.*?)\}/g, (_, name) => (name && constant(name)) || '\\w+');
  const key = new RegExp(`^${pattern.replaceAll('.', '\\.')}$`);
  return ALL_KEYS.filter((candidate) => key.test(candidate));
}

/**
 * Returns a message for each text that the file uses, but that is missing for a brand whose customers can see it. A
 * string counts as a text's key if it is passed to `t`, or if any brand has a text for it, because keys are also kept
 * in maps. A template that is passed to `t` counts as every key that it can produce.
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
