import type { ValidityInterval } from '@corvane/core';
import { select } from '../../store/select/select';
import { useSelectorAsTimePasses } from '../time/useAsTimePasses';

/** Whether a dish is served at the order's time. A link and a favourite know of no list with hours. */
export const useIsServed = (productId?: string, categoryValidity?: ValidityInterval[]): boolean =>
  useSelectorAsTimePasses((state) => select.menu.isServed(state, { productId, categoryValidity }));
