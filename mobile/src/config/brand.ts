import { BuildConfig } from './BuildConfig';
import type { BrandId, FeatureList } from './brandIds';

// `BRAND_ID` is this app's own brand. `BRAND` is usually the same, but can be another brand whose features this app
// reuses.

/** True if the app's brand is in `brands`, which is a feature list or the id of a single brand. */
export function isBrandIn(brands: FeatureList | BrandId, brand = BuildConfig.BRAND): boolean {
  const listed: readonly string[] = typeof brands === 'string' ? [brands] : brands;
  const ownId = brand === BuildConfig.BRAND ? BuildConfig.BRAND_ID : brand;
  // Also return true if the app reuses a listed brand's features. An entry such as `not OSV` excludes the brand `OSV`.
  return listed.includes(ownId) || (listed.includes(brand) && !listed.includes(`not ${ownId}`));
}

/** Returns the table's value for the app's brand, or `fallback` if the table has none. */
export function byBrand<Row>(table: Partial<Record<BrandId, Row>>, fallback: Row): Row {
  const rows: Partial<Record<string, Row>> = table;
  const ownRow = rows[BuildConfig.BRAND_ID];
  // If the app's own brand has no value, use the value of the brand whose features the app reuses (`BRAND`).
  const row = ownRow === undefined ? rows[BuildConfig.BRAND] : ownRow;
  return row === undefined ? fallback : row;
}
