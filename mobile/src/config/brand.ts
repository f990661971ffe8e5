import { BuildConfig } from './BuildConfig';
import type { BrandId, BrandList } from './brandIds';

// An app can reuse the features of another brand, `BRAND`. Its own brand is `BRAND_ID`.

/** Also true for the brand whose features the app reuses, unless an entry excludes the app. */
export function isBrandIn(brands: BrandList | BrandId, brand = BuildConfig.BRAND): boolean {
  const listed: readonly string[] = typeof brands === 'string' ? [brands] : brands;
  const ownId = brand === BuildConfig.BRAND ? BuildConfig.BRAND_ID : brand;
  // "not ZAQ" excludes ZAQ, even if its app reuses a listed brand's features.
  const isExcluded = listed.includes(`not ${ownId}`);
  return listed.includes(ownId) || (listed.includes(brand) && !isExcluded);
}

/** Returns the value for the app's own brand (`BRAND_ID`), or else for `BRAND`, or else `fallback`. */
export function byBrand<Row>(table: Partial<Record<BrandId, Row>>, fallback: Row): Row {
  const rows: Partial<Record<string, Row>> = table;
  const ownRow = rows[BuildConfig.BRAND_ID];
  const row = ownRow === undefined ? rows[BuildConfig.BRAND] : ownRow;
  return row === undefined ? fallback : row;
}
