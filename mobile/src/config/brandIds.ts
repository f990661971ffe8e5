export const BRAND_IDS = {
  Mervos: 'MERVOS',
  ZAQ: 'ZAQ',
  Vedevoz: 'OSV',
  Nobix: 'NOBIX',
} as const;

export type BrandId = (typeof BRAND_IDS)[keyof typeof BRAND_IDS];

/** The brands that have a feature. "not" takes out a brand that is modelled on a listed one. */
export type FeatureList = readonly (BrandId | `not ${BrandId}`)[];
