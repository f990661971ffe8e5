export const BRAND_IDS = {
  Mervos: 'MERVOS',
  ZAQ: 'ZAQ',
  // No app is built for this brand yet, but some tables already have an entry for it, such as its tabs and colors.
  Vedevoz: 'OSV',
  Nobix: 'NOBIX',
} as const;

export type BrandId = (typeof BRAND_IDS)[keyof typeof BRAND_IDS];

/**
 * A list of the brands that have a feature. Entries such as `not OSV` exclude a brand, so check this list with
 * `isBrandIn`. Before you add a brand to a list, look at all its uses: some lists decide more than their comment says.
 */
export type BrandList = readonly (BrandId | `not ${BrandId}`)[];
