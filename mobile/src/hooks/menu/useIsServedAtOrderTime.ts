import type { ValidityInterval } from '@corvane/core';
import { select } from '../../store/select/select';
import { useTimeDependentSelector } from '../time/useTimeDependentValue';

export const useIsServedAtOrderTime = (productId?: string, categoryValidity?: ValidityInterval[]): boolean =>
  useTimeDependentSelector((state) => select.menu.isServedAtOrderTime(state, { productId, categoryValidity }));
