import { BuildConfig } from './BuildConfig';
import type { BrandId, FeatureList } from './brandIds';

/**
 * True if the brand is in the feature list, or is the given brand. Without `brand`, checks the app's own brand. If the
 * app's brand is based on another one, it also has the other brand's features, unless the list excludes it, as in
 * `[Nobix, 'not OSV']`.
 */
export function isBrandIn(brands: FeatureList | BrandId, brand = BuildConfig.BRAND): boolean {
  const listed: readonly string[] = typeof brands === 'string' ? [brands] : brands;
  const ownId = brand === BuildConfig.BRAND ? BuildConfig.BRAND_ID : brand;
  return listed.includes(ownId) || (listed.includes(brand) && !listed.includes(`not ${ownId}`));
}

/**
 * Returns the value for the app's brand from a table keyed by brand id. If the table has none, and the app's brand is
 * based on another one, returns the other brand's value. Otherwise, returns `fallback`.
 */
export function byBrand<Row>(table: Partial<Record<BrandId, Row>>, fallback: Row): Row {
  const rows: Partial<Record<string, Row>> = table;
  const ownRow = rows[BuildConfig.BRAND_ID];
  const row = ownRow === undefined ? rows[BuildConfig.BRAND] : ownRow;
  return row === undefined ? fallback : row;
}
