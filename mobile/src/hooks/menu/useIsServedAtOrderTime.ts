import type { ValidityInterval } from '@corvane/core';
import { select } from '../../store/select/select';
import { useTimeDependentSelector } from '../time/useTimeDependentValue';

/**
 * True if the dish is served at the chosen pickup or delivery time. `categoryValidity` contains the serving hours of
 * the category in which the customer found the dish. Leave it out if there is no such category, for example after a
 * deep link.
 */
export const useIsServedAtOrderTime = (productId?: string, categoryValidity?: ValidityInterval[]): boolean =>
  useTimeDependentSelector((state) => select.menu.isServedAtOrderTime(state, { productId, categoryValidity }));
