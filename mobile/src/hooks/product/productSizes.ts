import { EBogoTypes, type MenuProduct, sizeSorter } from '@corvane/core';
import { NONE_STRING } from '../../config/constants/menu';
import { t } from '../../locales/t';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

/** The menu gives a size that is never shown a sequence from here on. */
const FIRST_HIDDEN_SEQUENCE = 10000;

/** The name of the product's size, or "" where none is shown. */
export function useProductSize(productId?: string, showsComboSize = false): string {
  const { size, hasChildItems } = useAppSelector(select.product.byId(productId));
  const name = useAppSelector(select.menu.sizeGroupName(size));
  const sequence = useAppSelector(select.menu.sizeGroupSequence(size));
  return Number(sequence) < FIRST_HIDDEN_SEQUENCE && (showsComboSize || !hasChildItems) ? name : '';
}

/** The product in all its sizes, smallest first; empty when it comes in one size. */
export function useRelatedProducts(productId?: string): Partial<MenuProduct>[] {
  const product = useAppSelector(select.product.byId(productId));
  const related = useAppSelector(select.product.byRelatedId(productId));
  const sizeGroups = useAppSelector(select.menu.sizeGroups);
  return related.length > 0 ? sizeSorter([product, ...related], sizeGroups) : [];
}

/** The labels of a two-for-one product: its piece count in all, for lists (`plp`) and for its own page (`pdp`). */
export function useBogoLabel({ productId, isButtonLabel }: { productId?: string; isButtonLabel?: boolean }) {
  const { size, bogoType } = useAppSelector(select.product.byId(productId));
  const quantity = useAppSelector(select.menu.sizeGroupName(size));
  const pieces = 2 * Number(quantity);
  const labels = (plp: string, pdp: string) => ({
    total: Number.isNaN(pieces) ? '' : t('menu.productDetails.bogoLabels.bogoTotal', { quantity: pieces }),
    plp,
    pdp,
  });

  switch (bogoType) {
    case EBogoTypes.BOG6:
      return labels(
        t('menu.productDetails.bogoLabels.bog6'),
        t('menu.productDetails.bogoLabels.bogoLabel', { quantity: 6 }),
      );
    case EBogoTypes.BOGO:
      return labels(
        t('menu.productDetails.bogoLabels.bogo'),
        t('menu.productDetails.bogoLabels.bogoLabel', { quantity }),
      );
    case EBogoTypes.BOGO50:
      return labels(
        t('menu.productDetails.bogoLabels.bogo50Off'),
        t('menu.productDetails.bogoLabels.bogo50Label', { quantity, lineBreak: isButtonLabel ? '\n' : '' }),
      );
    default:
      return { total: '', plp: '', pdp: '' };
  }
}

/** The size as a bag line prints it. It is worth printing only for a product that comes in several. */
export function useBagItemSize(productId?: string) {
  const size = useProductSize(productId);
  const sizes = useRelatedProducts(productId);
  const { pdp } = useBogoLabel({ productId });
  return {
    productSizeBogoAware: pdp ? `${size} ${pdp}` : size,
    shouldShowProductSize: size !== '' && size.toLowerCase() !== NONE_STRING && sizes.length > 0,
  };
}
