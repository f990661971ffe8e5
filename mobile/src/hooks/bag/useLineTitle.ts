import { isBrandIn } from '../../config/brand';
import { BRANDS_TO_SHOW_PRODUCT_NAME_WITH_SIZE } from '../../config/features/bag';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { getItemSize } from '../../utils/product/getItemSize';
import { useBogoLabel } from '../product/useBogoLabel';

/** The title can include the size: "Cola (Large)". `fallbackName` is for products that aren't in the menu. */
export function useLineTitle(productId: string, fallbackName = '') {
  const { displayName, size } = useAppSelector(select.product.byId(productId));
  const sizeName = getItemSize(
    useAppSelector((state) => select.menu.sizeGroups(state)[size ?? '']?.name),
    true,
  );
  const bogoTotal = useBogoLabel({ productId }).total;
  const name = displayName || fallbackName;
  const sizeText = sizeName && isBrandIn(BRANDS_TO_SHOW_PRODUCT_NAME_WITH_SIZE) ? `(${sizeName})` : '';

  return { name, title: [name, bogoTotal || sizeText].filter(Boolean).join(' ') };
}
