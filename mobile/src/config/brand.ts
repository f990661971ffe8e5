import { BuildConfig } from './BuildConfig';
import type { BrandId, BrandList } from './brandIds';

// An app can reuse another brand's features. `BRAND` is the brand whose features the app uses, and `BRAND_ID` is the
// app's own brand.

/** True if the app's brand is in `brands`, which is a list of brands or the id of a single brand. */
export function isBrandIn(brands: BrandList | BrandId, brand = BuildConfig.BRAND): boolean {
  const listed: readonly string[] = typeof brands === 'string' ? [brands] : brands;
  const ownId = brand === BuildConfig.BRAND ? BuildConfig.BRAND_ID : brand;
  // An entry such as "not ZAQ" excludes ZAQ, even if its app reuses a listed brand's features.
  const isExcluded = listed.includes(`not ${ownId}`);
  return listed.includes(ownId) || (listed.includes(brand) && !isExcluded);
}

/** Returns the table's value for the app's brand, or `fallback` if the table has none. */
export function byBrand<Row>(table: Partial<Record<BrandId, Row>>, fallback: Row): Row {
  const rows: Partial<Record<string, Row>> = table;
  const ownRow = rows[BuildConfig.BRAND_ID];
  const row = ownRow === undefined ? rows[BuildConfig.BRAND] : ownRow;
  return row === undefined ? fallback : row;
}
