import { textAt } from '@corvane/core';
import { DEFAULT_PRODUCT_DETAIL_HEADERS_JSON } from '../../../analytics/experiments/flagDefaults';
import { OPTIMIZELY_PRODUCT_DETAIL_HEADERS_FLAG } from '../../../analytics/experiments/flags';
import { readEntries } from '../../../hooks/experiments/decisionFields';
import { useAccumulatedValue, useGatedDecision } from '../../../hooks/experiments/useGatedDecision';

/** Each function returns the given heading, unless an A/B experiment (Optimizely) changes this text. */
export function useProductDetailHeaders() {
  const decision = useGatedDecision(OPTIMIZELY_PRODUCT_DETAIL_HEADERS_FLAG);
  const names = useAccumulatedValue(decision, DEFAULT_PRODUCT_DETAIL_HEADERS_JSON, (current, changes) => ({
    ...current,
    ...changes,
  }));

  function getProductNameFromOptimizely(productId: string | undefined, name = '') {
    const product = names.productNameByOptimizely;
    return (product?.productId === productId && textAt(product, 'optimizelyName')) || name;
  }

  function getModifierGroupNameFromOptimizely(groupId: string | undefined, name = '') {
    const group = readEntries(names, 'productModifierGroupsByOptimizely').find(
      ({ productGroupId }) => productGroupId === groupId,
    );
    return textAt(group, 'optimizelyName') || name;
  }

  return {
    getProductNameFromOptimizely,
    getModifierGroupNameFromOptimizely,
    getExtrasSectionTitleFromOptimizely: (title = '') => textAt(names, 'extrasNameByOptimizely') || title,
  };
}
