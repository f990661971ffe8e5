export const BRAND_IDS = {
  Mervos: 'MERVOS',
  ZAQ: 'ZAQ',
  // No app is built for this brand yet, but some tables already have an entry for it, such as its tabs and colours.
  Vedevoz: 'OSV',
  Nobix: 'NOBIX',
} as const;

export type BrandId = (typeof BRAND_IDS)[keyof typeof BRAND_IDS];

/**
 * The ids of the brands that have a feature. `[Nobix, 'not OSV']` excludes Vedevoz (`OSV`), even if its app reuses
 * Nobix's features.
 */
export type FeatureList = readonly (BrandId | `not ${BrandId}`)[];
