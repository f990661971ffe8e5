import { BuildConfig } from './BuildConfig';
import type { BrandId, FeatureList } from './brandIds';

/**
 * True if the brand is in the feature list, or is the given brand id. `brand` defaults to the build's. A brand that is
 * modelled on another one shares its features. A list can exclude such a brand, as in `[Nobix, 'not OSV']`.
 */
export function isBrandIn(brands: FeatureList | BrandId, brand = BuildConfig.BRAND): boolean {
  const listed: readonly string[] = typeof brands === 'string' ? [brands] : brands;
  const ownId = brand === BuildConfig.BRAND ? BuildConfig.BRAND_ID : brand;
  return listed.includes(ownId) || (listed.includes(brand) && !listed.includes(`not ${ownId}`));
}

/**
 * Returns the build's entry in a table keyed by brand id. A brand that is modelled on another one gets the other one's
 * entry if it has none itself. Without any entry, returns `fallback`.
 */
export function byBrand<Row>(table: Partial<Record<BrandId, Row>>, fallback: Row): Row {
  const rows: Partial<Record<string, Row>> = table;
  const ownRow = rows[BuildConfig.BRAND_ID];
  const row = ownRow === undefined ? rows[BuildConfig.BRAND] : ownRow;
  return row === undefined ? fallback : row;
}
