import type { MenuProducts, SizeGroups } from '@corvane/core';
import { getNextAvailableProductId } from './getNextAvailableProductId';

export type ListEntry = {
  /** The product's id, even if the entry is a favorite. */
  id: string;
  /** The product's page preselects the favorite's choices by this hash. */
  favHashCode?: string;
  /** The favorite's id in the back end. */
  favItemUuid?: string;
};

/** `title` names the category, and `subTitle` the subcategory, if the products belong to one. */
export type ProductListSection = { title: string; subTitle?: string; data: ListEntry[] };

/** `position` is the tile's number in the whole list, from 1. */
export type ListedTile = {
  key: string;
  productId: string;
  isAnotherSize: boolean;
  favHashCode?: string;
  position: number;
};

/** Returns the products that are listed in several sizes. Each size is a product with its own id. */
function getRelatedProductsInPLP(sections: readonly ProductListSection[], products: MenuProducts): Set<string> {
  const listed = new Set(sections.flatMap(({ data }) => data.map(({ id }) => id)));
  return new Set([...listed].filter((id) => products[id]?.relatedProducts?.some((other) => listed.has(other))));
}

/** An experiment can choose another size of the product. */
function getRelatedProduct(id: string, products: MenuProducts, wantedSizes: Record<string, unknown>): string {
  return products[id]?.relatedProducts?.find((other) => other === wantedSizes[id]) ?? id;
}

/** Decides which size of a product a tile shows. */
export function createTileProductResolver(
  sections: readonly ProductListSection[],
  products: MenuProducts,
  sizeGroups: SizeGroups,
  wantedSizes: Record<string, unknown>,
) {
  const listedInSeveralSizes = getRelatedProductsInPLP(sections, products);
  return (entryId: string): string => {
    const id = getRelatedProduct(entryId, products, wantedSizes);
    // If another size has its own tile, keep the sold-out one, to avoid duplicates.
    return listedInSeveralSizes.has(id) ? id : getNextAvailableProductId(id, products, sizeGroups);
  };
}

export function groupIntoRows(sections: readonly ProductListSection[], productOf: (entryId: string) => string) {
  let position = 0;
  const toTile = ({ id, favHashCode, favItemUuid }: ListEntry): ListedTile => {
    position += 1;
    const productId = productOf(id);
    return {
      key: favItemUuid ?? favHashCode ?? id,
      productId,
      isAnotherSize: productId !== id,
      favHashCode,
      position,
    };
  };

  return sections.map((section) => {
    const tiles = section.data.map(toTile);
    const rows = Array.from({ length: Math.ceil(tiles.length / 2) }, (_, row) => tiles.slice(2 * row, 2 * row + 2));
    return { ...section, data: rows };
  });
}
