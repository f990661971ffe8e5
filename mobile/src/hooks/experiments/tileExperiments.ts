/*
 * Turns two decisions into button labels for tiles and, by id, into names, images and badges. Both
 * pass through `useGatedDecision`, so switching experiments off brings back the default labels and
 * removes the overrides. A blank field leaves the existing text in place.
 */
import { isRecord, type MenuCategory, textAt } from '@corvane/core';
import { DEFAULT_PLP_CTA } from '../../analytics/experiments/flagDefaults';
import { OPTIMIZELY_PLP_CTA_FLAG, OPTIMIZELY_PLP_PRODUCT_UPDATE_FLAG } from '../../analytics/experiments/flags';
import { readNonBlankText } from './decisionFields';
import { useAccumulatedValue, useGatedDecision } from './useGatedDecision';

/** With "", a button keeps its own label. */
export type TileLabels = typeof DEFAULT_PLP_CTA;

/** An empty string changes nothing. */
export type TileOverrides = { displayName: string; image: string; badge: string };

/**
 * Lays a new decision over the held labels: if 'Grab it' is held and the next decision leaves that
 * field blank, 'Grab it' stays. Without a decision, all labels reset.
 */
function withLabelsOf(held: TileLabels, decision?: Partial<TileLabels>): TileLabels {
  if (!decision) return DEFAULT_PLP_CTA;
  const label = (field: keyof TileLabels) => readNonBlankText(decision, field) ?? held[field];
  return {
    addToBagByOptimizely: label('addToBagByOptimizely'),
    modifyByOptimizely: label('modifyByOptimizely'),
    viewItemByOptimizely: label('viewItemByOptimizely'),
  };
}

export function useProductListCTA(): TileLabels {
  return useAccumulatedValue(useGatedDecision(OPTIMIZELY_PLP_CTA_FLAG), DEFAULT_PLP_CTA, withLabelsOf);
}

function overridesOf(entry: unknown): TileOverrides | null {
  const text = (field: string) => textAt(entry, field)?.trim() ?? '';
  return isRecord(entry) ? { displayName: text('displayName'), image: text('image'), badge: text('badge') } : null;
}

function withOverrides<Category extends { categoryName?: string; image?: string }>(
  category: Category,
  overrides: TileOverrides | null,
): Category {
  if (!overrides) return category;
  const { displayName, image } = overrides;
  // Ignores case in names, so 'A' doesn't rename 'a'. A match returns the same object instead of a
  // copy.
  const isAlike =
    (category.categoryName ?? '').toLowerCase() === displayName.toLowerCase() && (category.image ?? '') === image;
  return isAlike
    ? category
    : { ...category, categoryName: displayName || category.categoryName, image: image || category.image };
}

export function useProductAndBadgeCustomization() {
  const byId = useGatedDecision(OPTIMIZELY_PLP_PRODUCT_UPDATE_FLAG);
  const getProductDetails = (id = '') => overridesOf(byId?.[id]);

  return {
    getProductDetails,
    // Category ids are looked up in the same record as product ids, so one decision can cover
    // both.
    updateNestedMenuCategories: <Category extends Pick<MenuCategory, 'categoryId' | 'categoryName' | 'image'>>(
      categories: Category[],
    ) => categories.map((category) => withOverrides(category, getProductDetails(category.categoryId))),
  };
}
