import { BuildConfig } from './BuildConfig';
import type { BrandId, FeatureList } from './brandIds';

/**
 * Whether the brand (the build's, unless another is given) is in a feature list, or is the one id given. A brand that
 * is modelled on another is in that one's lists, except for those with "not" and its own id: `[Nobix, 'not OSV']`.
 */
export function isBrandIn(brands: FeatureList | BrandId, brand = BuildConfig.BRAND): boolean {
  const listed: readonly string[] = typeof brands === 'string' ? [brands] : brands;
  const ownId = brand === BuildConfig.BRAND ? BuildConfig.BRAND_ID : brand;
  return listed.includes(ownId) || (listed.includes(brand) && !listed.includes(`not ${ownId}`));
}

/** The build's row of a table keyed by `BRAND_IDS` values, else its model's row, or `fallback` where there is none. */
export function byBrand<Row>(table: Partial<Record<BrandId, Row>>, fallback: Row): Row {
  const rows: Partial<Record<string, Row>> = table;
  const ownRow = rows[BuildConfig.BRAND_ID];
  const row = ownRow === undefined ? rows[BuildConfig.BRAND] : ownRow;
  return row === undefined ? fallback : row;
}
