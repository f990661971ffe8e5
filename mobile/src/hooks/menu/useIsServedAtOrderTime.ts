import type { ValidityInterval } from '@corvane/core';
import { select } from '../../store/select/select';
import { useTimeDependentSelector } from '../time/useTimeDependentValue';

/** Whether a dish is served at the order's time. A link and a favourite know of no list with hours. */
export const useIsServedAtOrderTime = (productId?: string, categoryValidity?: ValidityInterval[]): boolean =>
  useTimeDependentSelector((state) => select.menu.isServedAtOrderTime(state, { productId, categoryValidity }));
