import type { ThemeStyles } from '@corvane/ui-kit';
import { t } from '../../locales/t';
import { createPriceCaloriesString } from '../../utils/product/priceAndCalories';
import { upper } from '../textStyle';
import { centredContent } from './boxes';

/** Also for `NotificationTooltip`, the "added to bag" toast. */
export const commonPriceButtonProps = {
  freePriceLabel: t('common.free'),
  createPriceCaloriesString: (price?: number | string) => createPriceCaloriesString(price, undefined),
};

export const commonPriceButtonStyles = {
  // If the price and the label don't fit side by side, the price is above the label.
  btnStyle: {
    flexDirection: 'row-reverse',
    flexWrap: 'wrap-reverse',
    ...centredContent,
    alignContent: 'center',
    columnGap: 6,
    paddingVertical: 4,
  },
  priceStyle: { lineHeight: 18, ...upper },
  textStyle: { fontSize: 18 },
  totalDiscountPriceContainer: { flexDirection: 'row', ...centredContent },
} satisfies ThemeStyles;
