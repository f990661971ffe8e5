import { BRAND_IDS, type BrandId } from '../../config/brandIds';
import { localeResources } from '../localeResources';
import type { StringTable } from '../StringTable';
import { tUnchecked } from '../t';

export type SourceFile = { path: string; code: string };

const BRANDS: readonly BrandId[] = [BRAND_IDS.Mervos, BRAND_IDS.ZAQ, BRAND_IDS.Nobix];

const LITERAL = /(?<lookup>\bt\(\s*|\btextKey=)?(?<quote>['"])(?<key>\w+(?:\.\w+)*)\k<quote>/g;
const TEMPLATE = /\bt\(\s*`([^`]+)`/g;

// The option `ns` after a text key, as in `t('bag.navTitle', { ns: 'ZAQ' })`.
const NAMESPACE_OPTION = /^(?:\s*:\s*'[\w.]+')?,\s*\{[^}]*\bns: ([\w.']+)/;

const hasText = (key: string, brand: BrandId) =>
  !tUnchecked(key, { ns: brand, count: 2 }).startsWith('Translation missed: ');

const brandsNamedIn = (text: string) => BRANDS.filter((brand) => text.toUpperCase().includes(brand));

const listPaths = (table: StringTable = {}): string[] =>
  Object.entries(table).flatMap(([key, node]) =>
    typeof node === 'string' ? key.replace(/_(one|other)$/, '') : listPaths(node).map((below) => `${key}.${below}`),
  );

const ALL_KEYS = [...new Set(Object.values(localeResources.en).flatMap(listPaths))];

/** The existing keys that match a template such as `bag.${name}`. */
function findMatchingKeys(template: string, code: string): string[] {
  // `${name}` is the value of a constant `name` in this file, or else any word.
  const constant = (name: string) => new RegExp(`const ${name} = '([\\w.]+)'`).exec(code)?.[1];
  const pattern = template.replace(/\$\{(?:(\w+)|.*?)\}/g, (_, name) => (name && constant(name)) || '\\w+');
  const key = new RegExp(`^${pattern.replaceAll('.', '\\.')}$`);
  return ALL_KEYS.filter((candidate) => key.test(candidate));
}

/** Returns an error for each text key without a text for a brand that needs it. */
export function findMissingTexts(
  { path, code }: SourceFile,
  brandsByTextKey: Record<string, readonly BrandId[]>,
): string[] {
  function check(key: string, match: RegExpExecArray, isLookedUp: boolean): string[] {
    const line = () => code.slice(0, match.index).split('\n').length;

    if (!BRANDS.some((brand) => hasText(key, brand))) {
      const isUnseen = findBrands(key, brandsByTextKey).length === 0;
      // Other strings may be colors, such as "common.white". No brand shows texts whose list in `brandsByTextKey` is
      // empty.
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
    // Not only strings in `t(…)`, because some keys are stored in an object first.
    ...[...code.matchAll(LITERAL)].flatMap((match) => check(match.groups?.key ?? '', match, !!match.groups?.lookup)),
    ...[...code.matchAll(TEMPLATE)].flatMap((match) =>
      findMatchingKeys(match[1] ?? '', code).flatMap((key) => check(key, match, true)),
    ),
  ];
}

/** If "catering.navTitle" isn't in `brandsByTextKey`, the entry for "catering" counts. */
function findBrands(keyPath: string, brandsByTextKey: Record<string, readonly BrandId[]>): readonly BrandId[] {
  // Without an entry, the text must exist for all brands.
  if (keyPath === '') return BRANDS;
  return brandsByTextKey[keyPath] ?? findBrands(keyPath.replace(/\.?\w+$/, ''), brandsByTextKey);
}
