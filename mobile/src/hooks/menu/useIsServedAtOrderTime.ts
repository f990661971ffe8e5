import type { ValidityInterval } from '@corvane/core';
import { select } from '../../store/select/select';
import { useTimeDependentSelector } from '../time/useTimeDependentValue';

/**
 * True if the dish is served at the chosen pickup or delivery time. `categoryValidity` contains the hours in which its
 * category is served. This parameter is missing if a deep link has opened the dish, and not a list.
 */
export const useIsServedAtOrderTime = (productId?: string, categoryValidity?: ValidityInterval[]): boolean =>
  useTimeDependentSelector((state) => select.menu.isServedAtOrderTime(state, { productId, categoryValidity }));
