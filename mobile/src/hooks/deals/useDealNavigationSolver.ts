/*
 * Gives `getDealTarget` the brand, the migration flag and the suggested step, all read through
 * hooks, so a component rerenders when the flag or the step changes. `initialStep` travels beside
 * the suggested step, and nothing here chooses between the two.
 */
import type { OfferApplicability } from '@corvane/core';
import { BRAND_IDS } from '../../config/brandIds';
import { useBrandFlag } from '../../config/Flag';
import { useAppSelector } from '../../store/hooks';
import type { PageTarget } from '../../store/openPage';
import { select } from '../../store/select/select';
import { getDealTarget } from './getDealTarget';
import { useSuggestedStep } from './useSuggestedStep';

/** Unused. @public */
export function useDealNavigationSolver(
  id?: string,
  applicability?: OfferApplicability,
  initialStep?: number,
): PageTarget {
  const isMigrated = useAppSelector(select.remoteConfig.newOMSMigrationFlagEnabled);
  const isNobix = useBrandFlag(BRAND_IDS.Nobix);
  const suggested = useSuggestedStep(id);
  return getDealTarget({ id, applicability, initialStep }, { isNobix, isMigrated, suggested });
}
