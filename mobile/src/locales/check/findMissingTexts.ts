import { BRAND_IDS, type BrandId } from '../../config/brandIds';
import { localeResources } from '../localeResources';
import type { StringTable } from '../StringTable';
import { tUnchecked } from '../t';

/** A file of the app's code, to be searched for text keys. */
export type SourceFile = { path: string; code: string };

const BRANDS: readonly BrandId[] = [BRAND_IDS.Mervos, BRAND_IDS.ZAQ, BRAND_IDS.Nobix];

const LITERAL = /(?<lookup>\bt\(\s*|\btextKey=)?(?<quote>['"])(?<key>\w+(?:\.\w+)*)\k<quote>/g;
const TEMPLATE = /\bt\(\s*`([^`]+)`/g;

// Finds the option `ns` after a text key, as in `t('bag.navTitle', { ns: 'ZAQ' })`.
const NAMESPACE_OPTION = /^(?:\s*:\s*'[\w.]+')?,\s*\{[^}]*\bns: ([\w.']+)/;

const hasText = (key: string, brand: BrandId) =>
  !tUnchecked(key, { ns: brand, count: 2 }).startsWith('Translation missed: ');

const brandsNamedIn = (text: string) => BRANDS.filter((brand) => text.toUpperCase().includes(brand));

const listPaths = (table: StringTable = {}): string[] =>
  Object.entries(table).flatMap(([key, node]) =>
    typeof node === 'string' ? key.replace(/_(one|other)$/, '') : listPaths(node).map((below) => `${key}.${below}`),
  );

const ALL_KEYS = [...new Set(Object.values(localeResources.en).flatMap(listPaths))];

/** Returns the existing keys that match a template such as `bag.${name}`. */
function findMatchingKeys(template: string, code: string): string[] {
  // Replace `${name}` with its value if the file defines a constant `name`. Otherwise, accept any word.
  const constant = (name: string) => new RegExp(`const ${name} = '([\\w.]+)'`).exec(code)?.[1];
  const pattern = template.replace(/\$\{(?:(\w+)|.*?)\}/g, (_, name) => (name && constant(name)) || '\\w+');
  const key = new RegExp(`^${pattern.replaceAll('.', '\\.')}$`);
  return ALL_KEYS.filter((candidate) => key.test(candidate));
}

/** Checks that every text key in the file has a text for each brand that needs the text. Returns the error messages. */
export function findMissingTexts(
  { path, code }: SourceFile,
  brandsByTextKey: Record<string, readonly BrandId[]>,
): string[] {
  function check(key: string, match: RegExpExecArray, isLookedUp: boolean): string[] {
    const line = () => code.slice(0, match.index).split('\n').length;

    if (!BRANDS.some((brand) => hasText(key, brand))) {
      const isUnseen = findBrands(key, brandsByTextKey).length === 0;
      // Report only keys that are passed to `t` or `RichText`. Other strings may be colors, such as "common.white".
      // Also ignore keys whose list in `brandsByTextKey` is empty (`[]`).
      return isLookedUp && !isUnseen ? [`${path}:${line()} "${key}" is in no table`] : [];
    }

    const namespace = NAMESPACE_OPTION.exec(code.slice(match.index + match[0].length))?.[1] ?? '';
    const reachingBrands = [brandsNamedIn(namespace), brandsNamedIn(path)].find((brands) => brands.length > 0);
    const brandsWithoutText = (reachingBrands ?? findBrands(key, brandsByTextKey)).filter(
      (brand) => !hasText(key, brand),
    );
    return brandsWithoutText.length > 0
      ? [`${path}:${line()} "${key}" is missing for ${brandsWithoutText.join(', ')}`]
      : [];
  }

  return [
    // Check all quoted strings that could be text keys, not only those in `t(…)`. Some keys are stored in an object
    // first, and passed to `t` later.
    ...[...code.matchAll(LITERAL)].flatMap((match) => check(match.groups?.key ?? '', match, !!match.groups?.lookup)),
    ...[...code.matchAll(TEMPLATE)].flatMap((match) =>
      findMatchingKeys(match[1] ?? '', code).flatMap((key) => check(key, match, true)),
    ),
  ];
}

/**
 * Returns the brands that need this text. If "catering.navTitle" isn't in `brandsByTextKey`, uses the entry for
 * "catering".
 */
function findBrands(keyPath: string, brandsByTextKey: Record<string, readonly BrandId[]>): readonly BrandId[] {
  // An empty path means that neither the text nor its section has an entry. Texts without an entry must exist for all
  // brands.
  if (keyPath === '') return BRANDS;
  return brandsByTextKey[keyPath] ?? findBrands(keyPath.replace(/\.?\w+$/, ''), brandsByTextKey);
}
