import type { ValidityInterval } from '@corvane/core';
import { select } from '../../store/select/select';
import { useTimeDependentSelector } from '../time/useTimeDependentValue';

/**
 * True if the dish is served when the customer will get the order. `categoryValidity` contains the serving hours of the
 * dish's category.
 */
export const useIsServedAtOrderTime = (productId?: string, categoryValidity?: ValidityInterval[]): boolean =>
  useTimeDependentSelector((state) => select.menu.isServedAtOrderTime(state, { productId, categoryValidity }));
