import { BuildConfig } from './BuildConfig';
import type { BrandId, BrandList } from './brandIds';

// An app can reuse another brand's features. `BRAND` is the brand whose features the app uses, and `BRAND_ID` is the
// app's own brand.

/**
 * True if `brands` contains the app's own brand. The brand whose features the app reuses also counts, unless an entry
 * excludes the app.
 */
export function isBrandIn(brands: BrandList | BrandId, brand = BuildConfig.BRAND): boolean {
  const listed: readonly string[] = typeof brands === 'string' ? [brands] : brands;
  const ownId = brand === BuildConfig.BRAND ? BuildConfig.BRAND_ID : brand;
  // An entry such as "not ZAQ" excludes ZAQ, even if its app reuses a listed brand's features.
  const isExcluded = listed.includes(`not ${ownId}`);
  return listed.includes(ownId) || (listed.includes(brand) && !isExcluded);
}

/**
 * Returns the table's value for the app's own brand (`BRAND_ID`). If the table has none, returns the value for `BRAND`,
 * or else `fallback`.
 */
export function byBrand<Row>(table: Partial<Record<BrandId, Row>>, fallback: Row): Row {
  const rows: Partial<Record<string, Row>> = table;
  const ownRow = rows[BuildConfig.BRAND_ID];
  const row = ownRow === undefined ? rows[BuildConfig.BRAND] : ownRow;
  return row === undefined ? fallback : row;
}
