export const BRAND_IDS = {
  Mervos: 'MERVOS',
  ZAQ: 'ZAQ',
  // No app is built for this brand yet. The tables hold what is known of its look and its features.
  Vedevoz: 'OSV',
  Nobix: 'NOBIX',
} as const;

export type BrandId = (typeof BRAND_IDS)[keyof typeof BRAND_IDS];

/** The brands that have a feature. An entry such as `not OSV` excludes a brand that is modelled on a listed one. */
export type FeatureList = readonly (BrandId | `not ${BrandId}`)[];
