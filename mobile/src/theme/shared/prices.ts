import type { ThemeStyles } from '@corvane/ui-kit';
import { t } from '../../locales/t';
import { createPriceCaloriesString } from '../../utils/product/priceAndCalories';
import { upper } from '../textStyle';
import { centredContent } from './boxes';

export const commonPriceButtonProps = {
  freePriceLabel: t('common.free'),
  createPriceCaloriesString: (price?: number | string) => createPriceCaloriesString(price, undefined),
};

export const commonPriceButtonStyles = {
  btnStyle: { flexDirection: 'row-reverse', alignItems: 'center' },
  priceStyle: { lineHeight: 18, ...upper, marginRight: 6 },
  textStyle: { fontSize: 18 },
  totalDiscountPriceContainer: { flexDirection: 'row', ...centredContent },
} satisfies ThemeStyles;
