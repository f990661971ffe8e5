/*
 * Decides which products and categories a menu shows, by visibility, availability and category
 * membership. `getProductCategories` reuses `filterCategoryProducts` with the availability check
 * off, so that a sold-out product still leads to its categories. The exported functions return new
 * arrays and leave their input unchanged.
 */
import type { CategoryProduct, MenuCategory, MenuProduct, MenuProducts } from '../../domain/records/menu';
import { getFlatProducts } from './combos';

type WithProducts = { products?: CategoryProduct[] };

/**
 * A product without `isVisible` counts as hidden.
 */
const withVisibleProducts = <List extends WithProducts>(list: List): List =>
  list.products ? { ...list, products: list.products.filter(({ isVisible }) => isVisible) } : list;

export function filterInvisibleItemsFromCategories<Category extends WithProducts & { subcategories?: WithProducts[] }>(
  categories: readonly Category[] = [],
): Category[] {
  return categories
    .map(withVisibleProducts)
    .map((category) =>
      category.subcategories
        ? { ...category, subcategories: category.subcategories.map(withVisibleProducts) }
        : category,
    );
}

/** In a combo, a main dish must be available, too. */
function isOrderable(product: MenuProduct, products: MenuProducts): boolean {
  // A combo's main dishes, such as the burgers, are in the first slot.
  const [firstSlot] = product.childProducts ?? [];
  // One available main dish is enough. A combo whose first slot is empty, or lists only products
  // that `products` lacks, can't be ordered.
  return (
    !!product.isAvailable && (!firstSlot || getFlatProducts([firstSlot]).some(({ id }) => products[id]?.isAvailable))
  );
}

type CategoryIds = Partial<Pick<MenuCategory, 'categoryId' | 'categoryIdList'>>;

function idsOf({ categoryId, categoryIdList }: CategoryIds = {}): string[] {
  // A filled `categoryIdList` replaces `categoryId` instead of adding to it.
  if (categoryIdList?.length) return categoryIdList;
  return categoryId ? [categoryId] : [];
}

/** An empty `categoryIds` means "any category". */
const belongsTo = (product: MenuProduct, categoryIds: readonly (string | undefined)[]) =>
  categoryIds.length === 0 || !!product.categoryIds?.some((id) => categoryIds.includes(id));

/** By default, leaves out unavailable products. */
export function filterCategoryProducts<Entry extends { id: string }>({
  categoryProducts = [],
  menuProducts = {},
  category,
  availableCategories = [],
  skipAvailabilityFilter = false,
}: {
  categoryProducts?: readonly Entry[];
  menuProducts?: MenuProducts;
  category?: CategoryIds;
  /** An empty list allows all categories. */
  availableCategories?: readonly CategoryIds[];
  skipAvailabilityFilter?: boolean;
}): Entry[] {
  const ownIds = idsOf(category);
  // An entry without a `categoryId` leaves `undefined` here, which matches nothing but keeps the
  // list from being empty and so from allowing every category.
  const availableIds = availableCategories.map(({ categoryId }) => categoryId);
  return categoryProducts.filter(({ id }) => {
    const product = menuProducts[id];
    // Products that the menu lacks are dropped even with `skipAvailabilityFilter`.
    if (!product || !(skipAvailabilityFilter || isOrderable(product, menuProducts))) return false;
    return belongsTo(product, ownIds) && belongsTo(product, availableIds);
  });
}

/** Also searches nested categories. */
export function getProductCategories<Category extends MenuCategory>(
  categories: readonly Category[],
  allCategories: readonly MenuCategory[],
  menuProducts: MenuProducts | undefined,
  product?: { id?: string },
): Category[] {
  // Subcategories come without a `category`, so both id checks are off and being listed is enough.
  const listsProduct = (categoryProducts?: CategoryProduct[], category?: MenuCategory) =>
    filterCategoryProducts({
      categoryProducts: categoryProducts?.filter(({ id }) => id === product?.id),
      menuProducts,
      category,
      availableCategories: category && allCategories,
      skipAvailabilityFilter: true,
    }).length > 0;

  const holdsProduct = (category: MenuCategory) =>
    listsProduct(category.products, category) ||
    !!category.subcategories?.some(({ products }) => listsProduct(products));

  // A category with nested ones is judged only by its direct children in `allCategories`, not by
  // its own `products`.
  return categories.filter((category) =>
    category.hasNestedCategories
      ? allCategories.some((nested) => nested.parentCategoryId === category.id && holdsProduct(nested))
      : holdsProduct(category),
  );
}

/** Of categories with the same name, keeps the one with the largest `metadata.DEFAULT_REASON`, which is a rank. */
export function removeCategoriesDuplicates<Category extends Pick<MenuCategory, 'categoryName' | 'metadata'>>(
  categories: readonly Category[] = [],
): Category[] {
  // A missing rank is -1, so it loses even to rank 0.
  const rankOf = (category: Category) => category.metadata?.DEFAULT_REASON ?? -1;
  const kept = new Map<string, Category>();
  for (const category of categories) {
    const rival = kept.get(category.categoryName);
    // On a tie, the earlier category stays.
    if (rival && rankOf(category) <= rankOf(rival)) continue;
    // A `Map` keeps a key's first position when its value is replaced. Deleting first moves the
    // winner to its own place: A (rank 1), B, A (rank 3) becomes B, A.
    kept.delete(category.categoryName);
    kept.set(category.categoryName, category);
  }
  return [...kept.values()];
}
