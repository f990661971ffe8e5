import { NONE_STRING } from '../../config/constants/menu';
import { t } from '../../locales/t';

/**
 * Returns the label of a size, such as "Large" or "12 count" (only "12" with `keepsName`), or an empty string for a
 * product without a size.
 */
export function getItemSize(sizeName = '', keepsName = false): string {
  if (sizeName.toLowerCase() === NONE_STRING) return '';
  const isCount = sizeName.trim() !== '' && !Number.isNaN(Number(sizeName));
  return isCount && !keepsName ? t('menu.productDetails.productCount', { sizeName }) : sizeName;
}
