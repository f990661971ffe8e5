/*
 * Turns the name of a size into the text to display.
 */
import { NONE_STRING } from '../../config/constants/menu';
import { t } from '../../locales/t';

/** The size "12" becomes "12 count", unless `keepsName` is true. */
export function getItemSize(sizeName = '', keepsName = false): string {
  if (sizeName.toLowerCase() === NONE_STRING) return '';
  // `Number('')` is 0, so a blank name would otherwise pass as a count.
  const isCount = sizeName.trim() !== '' && !Number.isNaN(Number(sizeName));
  return isCount && !keepsName ? t('menu.productDetails.productCount', { sizeName }) : sizeName;
}
