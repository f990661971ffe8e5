import { NONE_STRING } from '../../config/constants/menu';
import { t } from '../../locales/t';

/** A size's label: "Large", "12 count", or "" for a product without one. With `keepsName` a count stays "12". */
export function getItemSize(sizeName = '', keepsName = false): string {
  if (sizeName.toLowerCase() === NONE_STRING) return '';
  const isCount = sizeName.trim() !== '' && !Number.isNaN(Number(sizeName));
  return isCount && !keepsName ? t('menu.productDetails.productCount', { sizeName }) : sizeName;
}
