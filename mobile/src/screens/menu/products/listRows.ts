import type { MenuProducts, SizeGroups } from '@corvane/core';
import { getNextAvailableProductId } from './getNextAvailableProductId';

/** A category's product, or a favourite with its product's id. */
export type ListEntry = { id: string; favHashCode?: string; favItemUuid?: string };

export type ProductListSection = { title: string; subTitle?: string; data: ListEntry[] };

export type ListedTile = { key: string; productId: string; favHashCode?: string; position: number };

/** The products of the list of which another size is listed too. */
function getRelatedProductsInPLP(sections: readonly ProductListSection[], products: MenuProducts): Set<string> {
  const listed = new Set(sections.flatMap(({ data }) => data.map(({ id }) => id)));
  return new Set([...listed].filter((id) => products[id]?.relatedProducts?.some((other) => listed.has(other))));
}

/** The size that an experiment wants in this product's place, if it is one of the product's own. */
function getRelatedProduct(id: string, products: MenuProducts, wantedSizes: Record<string, unknown>): string {
  return products[id]?.relatedProducts?.find((other) => other === wantedSizes[id]) ?? id;
}

/** Tells which product stands on an entry's tile: a sold-out one gives way to another size, unless that is listed too. */
export function createTileProductResolver(
  sections: readonly ProductListSection[],
  products: MenuProducts,
  sizeGroups: SizeGroups,
  wantedSizes: Record<string, unknown>,
) {
  const listedInSeveralSizes = getRelatedProductsInPLP(sections, products);
  return (entryId: string): string => {
    const id = getRelatedProduct(entryId, products, wantedSizes);
    return listedInSeveralSizes.has(id) ? id : getNextAvailableProductId(id, products, sizeGroups);
  };
}

/** The sections with their tiles in rows of two. Positions count from 1 and run on across the sections. */
export function groupIntoRows(sections: readonly ProductListSection[], productOf: (entryId: string) => string) {
  let position = 0;
  const toTile = ({ id, favHashCode, favItemUuid }: ListEntry): ListedTile => {
    position += 1;
    return { key: favItemUuid ?? favHashCode ?? id, productId: productOf(id), favHashCode, position };
  };

  return sections.map((section) => {
    const tiles = section.data.map(toTile);
    const rows = Array.from({ length: Math.ceil(tiles.length / 2) }, (_, row) => tiles.slice(2 * row, 2 * row + 2));
    return { ...section, data: rows };
  });
}
