import { startCase } from '@corvane/ui-kit';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { getItemSize } from '../../utils/product/getItemSize';
import { useBagItemSize } from '../bag/useBagItemSize';

/** Returns the size or variant, such as "6 Count", or "". */
export function useProductSizeForNotice(productId: string, alwaysHasSize = false): string {
  const { size, displayName, optionProducts } = useAppSelector(select.product.byId(productId));
  const sizeName = useAppSelector((state) => select.menu.sizeGroups(state)[size ?? '']?.name);
  const { shouldShowProductSize } = useBagItemSize(productId);

  const optionName = optionProducts?.length ? displayName : '';
  const words = startCase(shouldShowProductSize || alwaysHasSize ? getItemSize(sizeName) : optionName);
  return startCase(words.toLowerCase());
}
