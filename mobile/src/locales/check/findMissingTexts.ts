import { BRAND_IDS, type BrandId, type FeatureList } from '../../config/brandIds';
import { tUnchecked } from '../t';

export type SourceFile = { path: string; code: string };

const BRANDS: FeatureList = [BRAND_IDS.Mervos, BRAND_IDS.ZAQ, BRAND_IDS.Nobix];

const LITERAL = /(?<lookup>\bt\(\s*|\btextKey=)?(?<quote>['"])(?<key>\w+(?:\.\w+)*)\k<quote>/g;

// What follows the key in `t('key', { ns: BRAND_IDS.ZAQ })`, or the first key in `t(isA ? 'a' : 'b', { ns: 'ZAQ' })`.
const NAMED_NAMESPACE = /^(?:\s*:\s*'[\w.]+')?,\s*\{[^}]*\bns: ([\w.']+)/;

const hasText = (key: string, brand: BrandId) =>
  !tUnchecked(key, { ns: brand, count: 2 }).startsWith('Translation missed: ');

const brandsNamedIn = (text: string) => BRANDS.filter((brand) => text.toUpperCase().includes(brand));

/**
 * One line for each key in the file that a brand can reach and has no text for. A literal counts as a key when it is
 * looked up on the spot, or when any brand has a text for it, which covers keys kept in maps and passed around.
 * Keys put together at run time are beyond its sight.
 */
export function findMissingTexts({ path, code }: SourceFile, onlyReachedBy: Record<string, FeatureList>): string[] {
  return [...code.matchAll(LITERAL)].flatMap((match) => {
    const { lookup, key = '' } = match.groups ?? {};
    const line = () => code.slice(0, match.index).split('\n').length;

    if (!BRANDS.some((brand) => hasText(key, brand))) {
      const isUnseen = listedBrands(key, onlyReachedBy).length === 0;
      return lookup && !isUnseen ? [`${path}:${line()} "${key}" is in no table`] : [];
    }

    const namespace = NAMED_NAMESPACE.exec(code.slice(match.index + match[0].length))?.[1] ?? '';
    const reaching = [brandsNamedIn(namespace), brandsNamedIn(path)].find((brands) => brands.length > 0);
    const lacking = (reaching ?? listedBrands(key, onlyReachedBy)).filter((brand) => !hasText(key, brand));
    return lacking.length > 0 ? [`${path}:${line()} "${key}" is missing for ${lacking.join(', ')}`] : [];
  });
}

function listedBrands(keyPath: string, onlyReachedBy: Record<string, FeatureList>): FeatureList {
  if (keyPath === '') return BRANDS;
  return onlyReachedBy[keyPath] ?? listedBrands(keyPath.replace(/\.?\w+$/, ''), onlyReachedBy);
}
