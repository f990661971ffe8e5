import { BuildConfig } from './BuildConfig';
import type { BrandId, FeatureList } from './brandIds';

/** Whether the brand (the build's, unless another is given) is in a feature list, or is the one id given. */
export function isBrandIn(brands: FeatureList | BrandId, brand = BuildConfig.BRAND): boolean {
  return typeof brands === 'string' ? brands === brand : brands.some((id) => id === brand);
}

/** The build's row of a table keyed by `BRAND_IDS` values, or `fallback` where the table has none. */
export function byBrand<Row>(table: Partial<Record<BrandId, Row>>, fallback: Row): Row {
  const rows: Partial<Record<string, Row>> = table;
  const row = rows[BuildConfig.BRAND];
  return row === undefined ? fallback : row;
}
