import { isValidAtTime, type ValidityInterval } from '@corvane/core';
import { select } from '../../store/select/select';
import { isSelectedItemValidAtDate } from '../../utils/menu/productCategories';
import { useSelectorAsTimePasses } from '../time/useAsTimePasses';

/**
 * Whether a dish is served at the order's time, by the hours of the category that it was opened from. A link and a
 * favourite name none; then those of the dish's own categories decide.
 */
export const useIsServed = (productId?: string, categoryValidity?: ValidityInterval[]): boolean =>
  useSelectorAsTimePasses((state) => {
    const time = select.checkout.menuTime(state);
    const zone = select.checkout.timezone(state) || select.user.storeTimezone(state);
    if (categoryValidity?.length) return isValidAtTime({ validityIntervals: categoryValidity }, time, zone);
    const { categoryIds } = select.product.byId(productId)(state);
    return isSelectedItemValidAtDate(select.menu.categories(state), time, zone, categoryIds);
  });
