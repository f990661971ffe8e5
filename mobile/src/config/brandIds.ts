export const BRAND_IDS = {
  Mervos: 'MERVOS',
  ZAQ: 'ZAQ',
  // No app is built for this brand yet, but some tables already have an entry for it.
  Vedevoz: 'OSV',
  Nobix: 'NOBIX',
} as const;

export type BrandId = (typeof BRAND_IDS)[keyof typeof BRAND_IDS];

/**
 * Read it with `isBrandIn`, because `not OSV` excludes a brand. Before you add a brand, look at all uses of the list.
 */
export type BrandList = readonly (BrandId | `not ${BrandId}`)[];
