export const BRAND_IDS = {
  Mervos: 'MERVOS',
  ZAQ: 'ZAQ',
  Vedevoz: 'OSV',
  Nobix: 'NOBIX',
} as const;

export type BrandId = (typeof BRAND_IDS)[keyof typeof BRAND_IDS];

/** The brands that have a feature. */
export type FeatureList = readonly BrandId[];
