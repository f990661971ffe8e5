import { NO_ITEMS } from '@corvane/core';
import {
  type CheckoutSequence,
  DEFAULT_CHECKOUT_HEADERS_JSON,
  DEFAULT_SHOW_SUGGESTED_SELL,
} from '../../analytics/experiments/flagDefaults';
import {
  OPTIMIZELY_CHECKOUT_HEADERS_FLAG,
  OPTIMIZELY_CHECKOUT_REORDER_FLAG,
  OPTIMIZELY_SUGGESTED_SELL_FLAG,
} from '../../analytics/experiments/flags';
import { useBrandFlag } from '../../config/Flag';
import { OPTIMIZELY_SUGGESTED_SELL_BRANDS } from '../../config/features/analytics';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { compareSequenceIds, entriesMatchItems, hasSequenceId, readEntries } from './decisionFields';
import { useAccumulatedValue, useGatedDecision, useLastDecision } from './useGatedDecision';

/** An experiment can change the titles of checkout's sections, and some other labels. */
export function useCheckoutHeaders() {
  const decision = useGatedDecision(OPTIMIZELY_CHECKOUT_HEADERS_FLAG);
  return useAccumulatedValue(decision, DEFAULT_CHECKOUT_HEADERS_JSON, (held, titles) =>
    titles ? { ...held, ...titles } : DEFAULT_CHECKOUT_HEADERS_JSON,
  );
}

/** Returns the sections from top to bottom. If the experiment's list is incomplete or wrong, uses the default. */
export function useCheckoutReorder(): CheckoutSequence['checkoutSequence'] {
  const decision = useLastDecision(OPTIMIZELY_CHECKOUT_REORDER_FLAG);
  const defaultSequence = OPTIMIZELY_CHECKOUT_REORDER_FLAG.flagDefaultValue.checkoutSequence ?? NO_ITEMS;
  const entries = readEntries(decision, 'checkoutSequence');
  const fits = entries.every(hasSequenceId) && entriesMatchItems(entries, defaultSequence, 'sectionName');
  return fits && decision.checkoutSequence ? [...decision.checkoutSequence].sort(compareSequenceIds) : defaultSequence;
}

/** Depending on the brand, an experiment or the remote configuration decides this. */
export function useSuggestedSell(): boolean {
  const isExperiment = useBrandFlag(OPTIMIZELY_SUGGESTED_SELL_BRANDS);
  const decision = useGatedDecision(OPTIMIZELY_SUGGESTED_SELL_FLAG);
  const isSwitchedOn = useAppSelector(select.remoteConfig.showSuggestedSell);
  return isExperiment ? (decision ?? DEFAULT_SHOW_SUGGESTED_SELL) : isSwitchedOn;
}
